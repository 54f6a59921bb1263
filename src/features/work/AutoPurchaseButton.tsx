/*
 * Unfolds a small card from a button in the player's controls, in which a season's automatic
 * purchase is switched. Whether the card is open is state of this component, and the control panel
 * follows it: opening holds the panel, closing through the button starts its countdown again.
 */
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { useBack } from '../../navigation/useBack'
import { classes } from '../../ui/classes'
import { isLandscape } from '../../ui/useScreenSize'
import type { ControlPanel } from '../player/controls'
import { AutoPurchaseCard } from '../unlock/AutoPurchaseCard'
import { showAutoPurchaseSettings } from '../unlock/showAutoPurchaseSettings'
import { useAutoPurchase } from '../unlock/useAutoPurchase'
import styles from './AutoPurchaseButton.module.css'
import { ControlPanelButton } from './ControlPanelButton'

/** Opens a small card beside itself, in which the automatic purchase is switched. */
export function AutoPurchaseButton({ panel, seasonId }: { panel: ControlPanel; seasonId: string }) {
  const app = useApp()
  const texts = useTexts()
  const [isOn] = useAutoPurchase(seasonId)
  // The card stays mounted while it is closed; `inert` then keeps focus and presses out of it.
  const [isOpen, setIsOpen] = useState(false)

  // `isOpen` is still the value of this render, so true means that the card is just closing.
  function toggle() {
    setIsOpen(!isOpen)
    if (isOpen) panel.release()
    else panel.hold()
  }
  useBack(toggle, isOpen)

  return (
    <div className={styles.place}>
      <ControlPanelButton
        repeatable
        path={imagePath(isOn ? 'ic_player_on' : 'ic_player')}
        label={texts.auto_purchase.title}
        aria-expanded={isOpen}
        onPressed={toggle}
      />
      {isOpen && (
        <div
          className={styles.barrier}
          onClick={() => {
            // Not `toggle`, which would start the countdown: `hide` ends it and takes the panel
            // away at once.
            setIsOpen(false)
            panel.hide()
          }}
        />
      )}
      <div className={classes(styles.card, !isOpen && styles.closed)} inert={!isOpen}>
        <AutoPurchaseCard
          seasonId={seasonId}
          onDetails={() => {
            toggle()
            showAutoPurchaseSettings(app, seasonId, { isLandscape: isLandscape() })
          }}
        />
      </div>
    </div>
  )
}

/*
 * Puts a button in the player's controls together with the card that it opens, and keeps the open
 * state of the card in step with the panel around it. Opening takes a hold on the panel so that
 * the controls stay, and closing by the button gives it back, while a click beside the card hides
 * the panel as well.
 */
import { useState } from 'react'

import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { useBack } from '../../../navigation/useBack'
import { classes } from '../../../ui/classes'
import type { WorkPage } from '../page/workPage'
import { AutoPurchaseCard } from '../unlock/AutoPurchaseCard'
import { useAutoPurchase } from '../unlock/useAutoPurchase'
import styles from './AutoPurchaseButton.module.css'
import { ControlPanelButton } from './ControlPanelButton'
import { showAutoPurchaseWhilePlaying } from './showAutoPurchaseWhilePlaying'

interface Props {
  page: WorkPage
  seasonId: string
  /** With the button goes its card. */
  isVisible: boolean
}

/** Opens a small card beside itself, in which the automatic purchase is switched. */
export function AutoPurchaseButton({ page, seasonId, isVisible }: Props) {
  const { panel } = page
  const app = useApp()
  const texts = useTexts()
  const [isOn] = useAutoPurchase(seasonId)
  const [isOpen, setIsOpen] = useState(false)
  // Setting state while rendering makes React render again at once, before the children. The check
  // of isOpen ends this after one round, since it is false by then.
  if (isOpen && !isVisible) setIsOpen(false)

  // The hold follows the value that isOpen had in this render: true means that the card now
  // closes, so the panel is released, and false means that it opens and the panel is held.
  function toggle() {
    setIsOpen(!isOpen)
    if (isOpen) panel.release()
    else panel.hold()
  }
  useBack(toggle, isOpen)

  // The card closes and the hold ends first, so the panel isn't kept by a card that has given way
  // to the details.
  function showDetails() {
    toggle()
    showAutoPurchaseWhilePlaying(app, page, seasonId)
  }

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
            setIsOpen(false)
            panel.hide()
          }}
        />
      )}
      <div
        className={classes(styles.card, !isOpen && styles.closed)}
        inert={!isOpen}
        // The controls stay as long as it is open.
        onClickCapture={panel.hold}
      >
        <AutoPurchaseCard seasonId={seasonId} onDetails={showDetails} />
      </div>
    </div>
  )
}

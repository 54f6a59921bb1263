/*
 * Draws a button for each tab it is given and passes taps on; what a tap does is up to the owner.
 * Selection and badge come in as props, and only whether the tabs are covered is read from the
 * store.
 */
import { useAtomValue } from 'jotai'

import { useTexts } from '../i18n/locale'
import { areTabsCoveredAtom } from '../navigation/stack'
import { classes } from '../ui/classes'
import { Icon } from '../ui/pictures/Icon'
import { NewsBadge } from '../ui/texts/NewsBadge'
import styles from './HubTabBar.module.css'
import type { HubTab } from './hubTabs'

interface Props {
  tabs: readonly HubTab[]
  current: HubTab | undefined
  hasBadge: boolean
  onSelect: (tab: HubTab) => void
}

export function HubTabBar({ tabs, current, hasBadge, onSelect }: Props) {
  const texts = useTexts()
  // Makes the bar inert, so it takes neither taps nor focus while something covers the tabs.
  const isCovered = useAtomValue(areTabsCoveredAtom)
  return (
    <nav className={classes(styles.bar, current?.dark && styles.dark)} inert={isCovered}>
      {tabs.map((tab) => {
        // Compared by identity: `current` has to be one of the objects in `tabs`, not a copy with
        // the same route.
        const selected = tab === current
        return (
          <button
            key={tab.route.path}
            type="button"
            className={styles.tab}
            aria-current={selected ? 'page' : undefined}
            onClick={() => onSelect(tab)}
          >
            <Icon path={selected ? tab.selectedIcon : tab.icon} tinted={!selected} />
            {tab.label(texts)}
            {tab.badge && hasBadge && <NewsBadge className={styles.badge} />}
          </button>
        )
      })}
    </nav>
  )
}

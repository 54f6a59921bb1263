/*
 * Shows two large tiles that lead to the announcements and to the purchase history. Both are drawn
 * by one shared `Tile`, which gets its texts, picture and tap handler from outside and knows
 * nothing of where it leads. Whether there is news is decided by the caller and handed in.
 */
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { announceListLocation, purchaseHistoryLocation } from '../../navigation/routes'
import { Pressable } from '../../ui/controls/Pressable'
import { Icon } from '../../ui/pictures/Icon'
import { NewsBadge } from '../../ui/texts/NewsBadge'
import styles from './MyPageTiles.module.css'

export function MyPageTiles({ hasNews }: { hasNews: boolean }) {
  const app = useApp()
  const texts = useTexts().mypage
  return (
    <section className={styles.tiles}>
      <Tile
        title={texts.notification_title}
        iconPath={imagePath('icon_announce')}
        hasBadge={hasNews}
        buttonLabel={texts.notification_confirm}
        onTap={() => open(app, announceListLocation())}
      />
      <Tile
        title={texts.history_title}
        iconPath={imagePath('history')}
        buttonLabel={texts.history_confirm}
        onTap={() => open(app, purchaseHistoryLocation())}
      />
    </section>
  )
}

interface TileProps {
  title: string
  iconPath: string
  /**
   * The history tile leaves it out; undefined then draws no badge, just as false does.
   */
  hasBadge?: boolean
  buttonLabel: string
  onTap: () => void
}

/**
 * What is styled as a button is a plain span: the tap belongs to the `Pressable` around it, so the
 * whole tile reacts.
 */
function Tile({ title, iconPath, hasBadge, buttonLabel, onTap }: TileProps) {
  return (
    <Pressable className={styles.tile} onPressed={onTap}>
      <span className={styles.title}>
        {title}
        {hasBadge && <NewsBadge className={styles.badge} />}
      </span>
      <Icon path={iconPath} />
      <span className={styles.button}>{buttonLabel}</span>
    </Pressable>
  )
}

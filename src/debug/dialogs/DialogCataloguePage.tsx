/*
 * Turns the `dialogs` table into a page: an entry with a function becomes a button that runs it
 * with the app, and one without becomes a heading. Names serve as React keys, so they must be
 * unique across the table, headings included.
 */
import { useApp } from '../../core/useApp'
import { usePreventMultiTap } from '../../ui/controls/usePreventMultiTap'
import { DebugButton } from '../kit/controls'
import { DebugPage } from '../kit/DebugPage'
import styles from '../kit/kit.module.css'
import { dialogs } from './dialogs'

/** The app's dialogs with sample content: none of their buttons does more than close them. */
export function DialogCataloguePage() {
  const app = useApp()
  // One guard is shared by all the buttons, so each opening goes through the same one.
  const guard = usePreventMultiTap()
  return (
    <DebugPage title="Dialog確認">
      {dialogs.map(([name, show]) =>
        show ? (
          <DebugButton
            key={name}
            label={name}
            look="start"
            onPressed={() => guard(() => show(app))}
          />
        ) : (
          <h2 key={name} className={styles.heading}>
            {name}
          </h2>
        ),
      )}
    </DebugPage>
  )
}

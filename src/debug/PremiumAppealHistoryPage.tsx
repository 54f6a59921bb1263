/*
 * Reads the stored times of each kind of appeal into the module-level `histories`, and shows them
 * beside the limits from `appeals`. The page resets `histories` when it is removed, so that old
 * times don't outlive it there.
 */
import { loadable } from '../core/loadable'
import { useApp } from '../core/useApp'
import { appeals, readHistory, resetAppeals } from '../features/subscription/appealHistory'
import { premiumAppealDialogTypes } from '../navigation/routes'
import { usePage } from '../navigation/usePage'
import { showToast } from '../ui/layers/toasts'
import { LoadedView } from '../ui/states/LoadedView'
import { formatDate } from '../ui/texts/formatDate'
import { useRemoval } from '../ui/useRemoval'
import { Card } from './kit/cards'
import { DebugButton } from './kit/controls'
import { DebugPage } from './kit/DebugPage'
import styles from './kit/kit.module.css'

/**
 * The types are read side by side, and the result keeps the order of `premiumAppealDialogTypes`.
 * One failed read rejects the whole, so no partial list is shown.
 */
const histories = loadable((app) =>
  Promise.all(
    premiumAppealDialogTypes.map(async (type) => ({ type, shown: await readHistory(app, type) })),
  ),
)

/** When the viewer was invited to a subscription, which decides when that may happen again. */
export function PremiumAppealHistoryPage() {
  const app = useApp()
  const { id: pageId } = usePage()
  useRemoval(() => histories.reset(app))

  // The order matters: loading before the stored times are cleared would bring the old ones back.
  // If clearing them fails, neither the reload nor the toast follows.
  async function reset() {
    await resetAppeals(app)
    await histories.load(app)
    showToast(app, '表示履歴をリセットしました', { pageId })
  }

  return (
    <DebugPage title="サブスク訴求Popup 表示履歴">
      <LoadedView source={histories}>
        {(all) => (
          <>
            <DebugButton label="すべての表示履歴をリセット" onPressed={reset} />
            {all.map(({ type, shown }) => (
              <Card key={type} title={type}>
                <p className={styles.note}>{capsText(type)}</p>
                <p className={styles.note}>
                  {shown.map((at) => formatDate(at, 'yyyy-MM-dd HH:mm:ss')).join('\n') ||
                    '表示履歴なし'}
                </p>
              </Card>
            ))}
          </>
        )}
      </LoadedView>
    </DebugPage>
  )
}

/**
 * The daily cap holds for every type, and a rolling one is added where `limit` is set: 7 days and
 * a count of 3 give `1日1回まで / 直近7日で3回まで`.
 */
function capsText(type: keyof typeof appeals): string {
  const { limit } = appeals[type]
  return limit ? `1日1回まで / 直近${limit.days}日で${limit.count}回まで` : '1日1回まで'
}

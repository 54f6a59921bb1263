/*
 * Shows testers the viewer's experiment assignments, one card for the service and one for each
 * listed experiment. Everything is derived from atoms on each render, so the cards follow the
 * viewer and the state of the loading. The same rows feed the screen and the copied text.
 */
import { useAtomValue } from 'jotai'

import { currentUserIdAtom } from '../core/currentUser'
import { useApp } from '../core/useApp'
import { usePage } from '../navigation/usePage'
import { snakeCase } from '../net/eventNames'
import {
  accessRegionAtom,
  experimentAssignmentsAtom,
  experimentTier,
  type ExperimentKey,
} from '../net/experiments'
import { KeyValueCard, type Rows } from './kit/cards'
import { CopyButton } from './kit/controls'
import { copy } from './kit/copy'
import { DebugPage } from './kit/DebugPage'

/**
 * Sets which cards appear and in what order. A key left out here still compiles, but gets no card.
 */
const experimentKeys: readonly ExperimentKey[] = [
  'ltvImprovementEligible',
  'topicsContent',
  'episodeTransitionRestriction',
  'episodePricing',
  'reproPopupAbTest',
  'reproPushAbTest',
  'dailyBonusLiveActivityEnabled',
]

const kinds = { assigned: 'assigned', notAssigned: 'notAssigned', unknown: 'unavailable' }

/** In which experiments the viewer takes part, and how the service that decides it is doing. */
export function AbTestAssignmentsPage() {
  const app = useApp()
  const { id: pageId } = usePage()
  const userId = useAtomValue(currentUserIdAtom)
  const region = useAtomValue(accessRegionAtom)
  const { state, data, error } = useAtomValue(experimentAssignmentsAtom)
  const settled = state === 'data' ? 'initialized' : state === 'error' ? 'failed' : 'loading'
  // Without a user the state of the loading is not shown, whatever it is.
  const status = userId === undefined ? 'notInitialized' : settled
  // Data that may remain beside a failed or running load is not shown as current.
  const shown = state === 'data' ? data : undefined

  const service: Rows = [
    ['status', status],
    ['environment', experimentTier(app)],
  ]
  const cards = experimentKeys.map((key) => {
    const assignment = shown?.[key]
    const variant = assignment?.kind === 'assigned' ? assignment.variant : '-'
    // Without an assignment the card repeats the service's status: after a failure it reads
    // `failed`, with `-` as its variant.
    const rows: Rows = [
      ['status', assignment ? kinds[assignment.kind] : status],
      ['variant', variant],
    ]
    // The title is also the React key of the card, so it must be unique.
    return { title: snakeCase(key), rows }
  })

  // Writes one `label: value` per line, with an empty line and a bracketed title before each
  // experiment. The error shown on screen is not copied.
  function copyAll() {
    const lines = [
      'configured: true',
      ...service.map(lineOf),
      `user_id: ${userId ?? '-'}`,
      `access_region: ${region}`,
      ...cards.flatMap(({ title, rows }) => ['', `[${title}]`, ...rows.map(lineOf)]),
    ]
    const notice = 'A/Bテストの割り当てをコピーしました'
    return copy(app, lines.join('\n'), { notice, pageId })
  }

  return (
    <DebugPage
      title="A/Bテストの割り当て"
      action={<CopyButton label="すべてコピー" onPressed={copyAll} />}
    >
      <KeyValueCard
        title="SDK status"
        rows={[
          ['configured', 'yes'],
          ...service,
          ['user id', userId ?? '-'],
          ['access_region', region],
          ...(state === 'error' ? [['error', String(error)] as const] : []),
        ]}
      />
      {cards.map((card) => (
        <KeyValueCard key={card.title} {...card} />
      ))}
    </DebugPage>
  )
}

const lineOf = ([label, value]: Rows[number]) => `${label}: ${value}`

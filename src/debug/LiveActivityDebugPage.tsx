import { useAtomValue } from 'jotai'
import { useState } from 'react'

import { countryIsJapanAtom } from '../core/country'
import { subscriptionStatusAtom } from '../core/subscriber'
import { experimentAssignmentsAtom } from '../net/experiments'
import { Card } from './kit/cards'
import { ChoiceRow, DebugButton } from './kit/controls'
import { DebugPage } from './kit/DebugPage'

/** A browser shows no live activities: each step ends at once, and never with an id. */
const runStep = () => {}

/** When the daily bonus would be shown as a live activity, and its steps by hand. */
export function LiveActivityDebugPage() {
  const [progress, setProgress] = useState(0)
  const assignment = useAtomValue(experimentAssignmentsAtom).data?.dailyBonusLiveActivityEnabled
  const conditions = {
    isLiveActivityEnabled: assignment?.kind === 'assigned' && assignment.variant === 'B',
    isDeviceInJapan: useAtomValue(countryIsJapanAtom),
    isSubscriptionInactive: useAtomValue(subscriptionStatusAtom).lastSync === 'notSubscribed',
    // The midnight that is meant is that of the coming night.
    isBeforeMidnight: true,
  }
  return (
    <DebugPage title="Live Activity">
      <Card>
        <p>Activity ID: (未作成)</p>
      </Card>
      <Card title="表示条件">
        {Object.entries(conditions).map(([name, holds]) => (
          <p key={name}>{`${name}: ${holds}`}</p>
        ))}
      </Card>
      <ChoiceRow
        label="dailyBonusProgress: "
        value={progress}
        choices={[0, 1, 2, 3, 4].map((step) => [step, `${step}`])}
        onChange={setProgress}
      />
      <DebugButton label="Create" onPressed={runStep} />
      <DebugButton label="Update" onPressed={runStep} />
      <DebugButton label="End" look="danger" onPressed={runStep} />
    </DebugPage>
  )
}

/*
 * Shows how a season's free ways stand: a ticket that charges with time, and a number of episodes
 * for watching ads. Each status is turned into the texts and numbers of its row, and both rows
 * share one layout with a sign that opens the matching tips. A way that is disabled has no row.
 */
import type { ReactNode } from 'react'

import { useApp } from '../../../core/useApp'
import { imagePath } from '../../../i18n/images'
import { useTexts } from '../../../i18n/locale'
import { gapBefore } from '../../../i18n/sentence'
import { classes } from '../../../ui/classes'
import { IconButton } from '../../../ui/controls/IconButton'
import { ProgressBar } from '../../../ui/states/ProgressBar'
import { FreeAfterAdLabel, FreeAfterWaitLabel } from '../../../ui/texts/FreeAccessLabel'
import { SeasonWaitFreeBadgeLabel } from '../../../ui/texts/SeasonWaitFreeBadgeLabel'
import {
  WAIT_TICKET_PERIOD,
  type FreeAfterAdStatus,
  type FreeAfterWaitStatus,
} from '../../watching/freeAccess'
import styles from './FreeAccessRows.module.css'
import { showFreeAccessTips } from './showFreeAccessTips'

/** Two ways to go on with a season for free, as far as it has them. */
export function FreeAccessRows({
  afterWait,
  afterAd,
}: {
  afterWait: FreeAfterWaitStatus
  afterAd: FreeAfterAdStatus
}) {
  // Without this, the container would stay behind as an empty box.
  if (afterWait.kind === 'disable' && afterAd.kind === 'disable') return null
  return (
    <div className={styles.rows}>
      {afterWait.kind !== 'disable' && <WaitRow status={afterWait} />}
      {afterAd.kind !== 'disable' && <AdRow status={afterAd} />}
    </div>
  )
}

/**
 * The type shuts out 'disable', so the caller has to check for it first.
 */
function WaitRow({ status }: { status: Exclude<FreeAfterWaitStatus, { kind: 'disable' }> }) {
  const texts = useTexts()
  const free = texts.work_detail_free_after_wait_title2
  // Whole seconds until the ticket is charged, and 0 in any other state. The bar shows what has
  // passed: with 90.7 left it stands at the period less 90, and with 0 left it is full. The badge
  // gets the same rounded number, so the two agree.
  const remaining = status.kind === 'charging' ? Math.floor(status.remainingTime) : 0
  return (
    <Row
      tips="wait"
      label={<FreeAfterWaitLabel size="large" />}
      title={
        <>
          <span className={styles.period}>{texts.work_detail_free_after_wait_title1}</span>
          {gapBefore(free)}
          <span className={styles.free}>{free}</span>
        </>
      }
      message={texts.work_detail_free_after_wait_message}
      progress={
        <ProgressBar
          look="wait"
          height={6}
          position={WAIT_TICKET_PERIOD - remaining}
          length={WAIT_TICKET_PERIOD}
        />
      }
    >
      <SeasonWaitFreeBadgeLabel
        status={
          status.kind === 'available' ? status : { kind: 'charging', remainingSeconds: remaining }
        }
      />
    </Row>
  )
}

function AdRow({ status }: { status: Exclude<FreeAfterAdStatus, { kind: 'disable' }> }) {
  const texts = useTexts()
  // Any state but 'available' counts as none left. With a maximum of 3, two remaining read 2/3,
  // and otherwise it is 0/3.
  const left = status.kind === 'available' ? status.availableCount : 0
  return (
    <Row
      tips="ad"
      label={<FreeAfterAdLabel size="large" />}
      title={texts.work_detail_free_after_ad_title}
      message={texts.work_detail_free_after_ad_message}
    >
      <p className={styles.count}>
        {left}/{status.maxCount} {texts.free_after_ad_times}
      </p>
      <p className={styles.resets}>{texts.work_detail_free_after_ad_time_note}</p>
    </Row>
  )
}

/**
 * The frame of both rows; what differs comes in as props. A progress bar is optional, and the ad
 * row has none.
 */
function Row({
  tips,
  label,
  title,
  message,
  progress,
  children,
}: {
  /**
   * Chooses three things at once: the row's style, the label of the sign and the tips it opens.
   * The stylesheet needs a class of the same name for each value.
   */
  tips: 'wait' | 'ad'
  label: ReactNode
  title: ReactNode
  message: string
  /** Below the status. */
  progress?: ReactNode
  /** How it stands. */
  children: ReactNode
}) {
  const app = useApp()
  const { free_label, free_after_ad } = useTexts()
  return (
    <section className={classes(styles.row, styles[tips])}>
      {label}
      <div className={styles.about}>
        <h3>{title}</h3>
        <p>{message}</p>
      </div>
      <div className={styles.state}>
        <div className={styles.status}>{children}</div>
        <IconButton
          path={imagePath('warning')}
          label={tips === 'wait' ? free_label.free_wait : free_after_ad}
          size={16}
          onPressed={() => showFreeAccessTips(app, tips)}
        />
        {progress}
      </div>
    </section>
  )
}

/*
 * Draws a gallery of labels, cards and pictures in which each component gets fixed sample values,
 * often several variants side by side. The two countdowns and the two dates beside them share one
 * end time, which is taken from the app's clock when the gallery mounts. Press handlers given to
 * the cards are empty, so a tap changes no state here.
 */
import { useState } from 'react'

import { useApp } from '../../core/useApp'
import { NumberedStepRow } from '../../features/account/NumberedStepRow'
import { OutlinedLabel } from '../../features/coins/OutlinedLabel'
import { ContinueWatchingThumbnail } from '../../features/home/sections/ContinueWatchingThumbnail'
import { EmptyNewsView } from '../../features/mypage/EmptyNewsView'
import { BulletLinkNote } from '../../features/subscription/BulletLinkNote'
import { HighlightCard } from '../../features/subscription/HighlightCard'
import { SelectedSeasonThumbnail } from '../../features/work/views/SelectedSeasonThumbnail'
import { useTexts } from '../../i18n/locale'
import { Countdown } from '../../ui/texts/Countdown'
import { formatDate } from '../../ui/texts/formatDate'
import { GradientText } from '../../ui/texts/GradientText'
import { NoticeBlock } from '../../ui/texts/NoticeBlock'
import { SeasonWaitFreeBadgeLabel } from '../../ui/texts/SeasonWaitFreeBadgeLabel'
import { SmallCaption } from '../../ui/texts/SmallCaption'
import { FittedLabel } from '../../ui/unseen/FittedLabel'
import { GlowBackground } from '../../ui/unseen/GlowBackground'
import { OrangeBadge } from '../../ui/unseen/OrangeBadge'
import { StatusLabel } from '../../ui/unseen/StatusLabel'
import styles from './pieces.module.css'
import { samplePoster } from './samples'
import { Section } from './Section'

/**
 * The samples are chosen to show differing forms of one component. FittedLabel gets a short and a
 * long text, and the charging badge gets 11_159 seconds, which is 3 h 5 min 59 s, next to 59
 * seconds, which is less than a minute.
 */
export function DisplayPieces() {
  const app = useApp()
  const texts = useTexts()
  // The lazy initialiser keeps one end time for as long as the component is mounted. If it were
  // computed in the body, each render would move the end to 90 seconds from then and the countdown
  // would never run out. The time comes from app.clock, not from Date.now(), so it follows
  // whatever clock the app was given.
  const [end] = useState(() => new Date(app.clock.now().getTime() + 90_000))
  // Countdown takes a function as its child and leaves the wording to it. The first hands the
  // whole remainder to the localised text, while the second builds its own string and pads only
  // the seconds: 1 minute and 5 seconds gives 1:05, not 1:5.
  return (
    <>
      <Section name="Labels">
        <div className={styles.row}>
          <OrangeBadge caption="New" />
          <OutlinedLabel>Romance</OutlinedLabel>
          <StatusLabel code={0} />
          <StatusLabel code={3} />
          <FittedLabel text="Free" />
          <FittedLabel text="Two episodes free today" />
        </div>
        <div className={styles.row}>
          <SeasonWaitFreeBadgeLabel status={{ kind: 'available' }} />
          <SeasonWaitFreeBadgeLabel status={{ kind: 'charging', remainingSeconds: 11_159 }} />
          <SeasonWaitFreeBadgeLabel status={{ kind: 'charging', remainingSeconds: 59 }} />
        </div>
        <div className={styles.row}>
          <Countdown end={end}>{(left) => texts.using_ticket_label.remaining_time(left)}</Countdown>
          <span className={styles.number}>
            <Countdown end={end}>
              {({ minutes, seconds }) => `${minutes}:${String(seconds).padStart(2, '0')}`}
            </Countdown>
          </span>
          {formatDate(end)} – {formatDate(end, 'yyyy/MM/dd HH:mm')}
        </div>
        <GradientText text="Unlimited episodes" className={styles.large} />
        <div>
          <SmallCaption text="Renews every month" />
          <SmallCaption dimmed text="Renews every month" />
        </div>
      </Section>
      <Section name="Cards">
        <HighlightCard>
          <div className={styles.padded}>DORV Premium</div>
        </HighlightCard>
        <NumberedStepRow number="1" step="Open the app on the old phone and note the code." />
        <NumberedStepRow number="2" step="Enter the code here." />
        <NoticeBlock
          title="Nothing here yet"
          message="Works that you add to your favourites wait for you here."
          buttonLabel="Find a work"
          onPressed={() => {}}
        />
        <BulletLinkNote
          before="To resume your plan, "
          link="restore it here"
          after="."
          onLinkTap={() => {}}
        />
      </Section>
      <Section name="Season and episode pictures">
        <div className={styles.row}>
          <SelectedSeasonThumbnail thumbnailUrl={samplePoster(2)} />
          <ContinueWatchingThumbnail
            thumbnailUrl={samplePoster(1)}
            width={160}
            height={90}
            title="Episode 12: The letter that nobody wrote"
            progress={0.4}
          />
        </div>
      </Section>
      <div className={styles.screen}>
        <GlowBackground>
          <EmptyNewsView />
        </GlowBackground>
      </div>
    </>
  )
}

/*
 * Shows one promotion with its works and rules, from the page state that freePromoEventPage loads.
 * The outer component decides between Promotion and a message that closes the page, and Promotion
 * in turn closes the page when it has no seasons to list.
 */
import { useEffect } from 'react'

import { useApp } from '../../core/useApp'
import { useTexts } from '../../i18n/locale'
import type { FreePromo, SegmentSeasonFreePromo } from '../../models/freePromos'
import { openWork } from '../../navigation/links'
import { usePageState } from '../../navigation/perPage'
import { usePage } from '../../navigation/usePage'
import { track } from '../../net/track'
import { BarPage } from '../../ui/screen/BarPage'
import { LoadedView } from '../../ui/states/LoadedView'
import { MessagePanel } from '../../ui/states/MessagePanel'
import { Notes } from '../../ui/texts/Notes'
import { freePromoEventPage } from './freePromoEventPage'
import styles from './FreePromoEventPage.module.css'
import { FreePromoSection } from './FreePromoSection'

/** All works of one promotion, and its rules. */
export function FreePromoEventPage() {
  const app = useApp()
  const page = usePage()
  const { title, campaign_ended } = useTexts().free_promo_topic.event_page
  // Runs after mounting and not on each render, so redrawing the page doesn't count as another
  // view.
  useEffect(() => track.screen(app, 'freePromoEvent'), [app])
  return (
    <BarPage title={title}>
      <LoadedView source={usePageState(freePromoEventPage)}>
        {({ promo }) =>
          promo ? (
            <Promotion promo={promo} />
          ) : (
            <MessagePanel message={campaign_ended} action={{ onTap: () => page.close() }} />
          )
        }
      </LoadedView>
    </BarPage>
  )
}

function Promotion({ promo }: { promo: FreePromo }) {
  const app = useApp()
  const page = usePage()
  const { attention_title, attention_description } = useTexts().free_promo_topic.event_page
  const isEmpty = promo.seasons.length === 0
  // Closing the page changes state outside this component, which React forbids while rendering, so
  // it waits for the effect. It also runs if the seasons become empty later.
  useEffect(() => {
    if (isEmpty) page.close()
  }, [isEmpty, page])

  function select({ workId, seasonId }: SegmentSeasonFreePromo) {
    // The tracked list is named after the topic, so without one nothing is tracked, but the work
    // still opens.
    if (promo.topic) track.selectItem(app, `countdownEvent_${promo.topic.topicId}`, seasonId)
    openWork(app, { workId, seasonId })
  }

  return (
    <>
      <FreePromoSection promo={promo} onSelect={select} />
      <section className={styles.precautions}>
        <h2 className={styles.title}>{attention_title}</h2>
        <Notes text={attention_description} className={styles.rules} />
      </section>
    </>
  )
}

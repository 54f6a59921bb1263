/*
 * Leads to the offer wall in one of three forms: a plain row, a list of campaigns or a skeleton
 * while the list is loading. Country, subscription and the state of the campaigns load decide
 * between them, with the plain row as the fallback. Presses end in openOfferWall, which gets an
 * address of its own when a campaign was chosen.
 */
import { useAtomValue } from 'jotai'

import type { App } from '../../core/app'
import { countryIsJapanAtom } from '../../core/country'
import { isPremiumAtom } from '../../core/subscriber'
import { useApp } from '../../core/useApp'
import { useLoaded } from '../../core/useLoaded'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import { open } from '../../navigation/open'
import { offerWallLocation } from '../../navigation/routes'
import type { GfrCampaign } from '../../net/sources/offerWall'
import { track } from '../../net/track'
import { Pressable } from '../../ui/controls/Pressable'
import { Icon } from '../../ui/pictures/Icon'
import { NetworkImage } from '../../ui/pictures/NetworkImage'
import { SkeletonBlock, SkeletonShimmer } from '../../ui/states/Skeleton'
import { campaigns } from './campaigns'
import styles from './OfferWallCard.module.css'

/** The way to the offer wall, for viewers in Japan with a look at what stands there. */
export function OfferWallCard() {
  const isInJapan = useAtomValue(countryIsJapanAtom)
  const isPremium = useAtomValue(isPremiumAtom)
  const { state, data } = useLoaded(campaigns)
  // A list that is there counts even if reading it again has failed. Without one, an error is
  // taken as empty, but loading is not.
  const isEmpty = data ? data.length === 0 : state === 'error'
  // This comes before the skeleton, so viewers abroad and subscribers see the row without waiting
  // for campaigns.
  if (!isInJapan || isPremium || isEmpty) return <OfferWallRow />
  if (data) return <Campaigns list={data} />
  // What remains is a viewer in Japan without a subscription whose first list is still on its way.
  return (
    <SkeletonShimmer>
      <SkeletonBlock height={325} radius={8} />
    </SkeletonShimmer>
  )
}

function OfferWallRow() {
  const app = useApp()
  const texts = useTexts()
  return (
    <Pressable feedback="row" className={styles.single} onPressed={() => openOfferWall(app)}>
      <Icon path={imagePath('coin')} size={44} />
      <span className={styles.about}>
        <span className={styles.caption}>{texts.adding_projects}</span>
        <span className={styles.title}>{texts.condition_fulfilled_coin_get_2}</span>
      </span>
      <span className={styles.button}>{texts.purchase_coin.get_free_title}</span>
    </Pressable>
  )
}

/**
 * Expects a list with at least one campaign; the caller shows the plain row for an empty one.
 */
function Campaigns({ list }: { list: readonly GfrCampaign[] }) {
  const app = useApp()
  const texts = useTexts()

  function openCampaign({ campaignId, name, campaignUrl }: GfrCampaign) {
    // The choice is reported before the page changes.
    track.selectItem(app, 'purchaseCoin', campaignId, name)
    openOfferWall(app, campaignUrl)
  }

  return (
    <div className={styles.card}>
      <Pressable feedback="row" className={styles.head} onPressed={() => openOfferWall(app)}>
        {texts.condition_fulfilled_coin_get}
        <Icon tinted path={imagePath('right')} size={16} />
      </Pressable>
      {list.map((campaign) => (
        <Pressable
          key={campaign.campaignId}
          feedback="row"
          className={styles.campaign}
          onPressed={() => openCampaign(campaign)}
        >
          <NetworkImage className={styles.icon} url={campaign.iconUrl ?? ''} />
          <span className={styles.about}>
            <span className={styles.name}>{campaign.name}</span>
            {campaign.description && (
              <span className={styles.description}>{campaign.description}</span>
            )}
          </span>
          <span className={styles.button}>
            {texts.purchase_coin.coin_reward({ coins: campaign.coin })}
          </span>
        </Pressable>
      ))}
    </div>
  )
}

/**
 * Without directUrl the web wall asks for the address of the whole wall; with it, the page opens
 * at that one offer.
 */
function openOfferWall(app: App, directUrl?: string) {
  // Read at the press, since the plain row is shown abroad too. The value decides whether the page
  // holds the web wall or the vendor's.
  const isDeviceInJapan = app.store.get(countryIsJapanAtom)
  open(app, offerWallLocation({ entrypoint: 'coinPurchasePage', isDeviceInJapan, directUrl }))
}

/*
 * Shows the viewer's coin history and bought episodes in two tabs, each list below the coin
 * balance. Both tabs read the one purchaseHistory source, so balance and lists come from the same
 * data. Coins gets its list in pages and asks coinHistories for more, while Episodes has its whole
 * array at once. Both put their rows into List, which owns the scrolling element and lends it to
 * the list inside.
 */
import { useEffect, useRef, useState, type ReactNode, type RefObject } from 'react'

import type { PagedItems } from '../../core/pagedList'
import { useApp } from '../../core/useApp'
import { imagePath } from '../../i18n/images'
import { useTexts } from '../../i18n/locale'
import type { CoinBalance, CoinHistory, PurchasedEpisodeHistory } from '../../models/coins'
import { open } from '../../navigation/open'
import { purchaseCoinLocation, workListLocation } from '../../navigation/routes'
import { go } from '../../navigation/stack'
import { track } from '../../net/track'
import { TabPager } from '../../ui/controls/TabPager'
import { LongList } from '../../ui/lists/LongList'
import { PaginatedList } from '../../ui/lists/PaginatedList'
import { AppBar } from '../../ui/screen/AppBar'
import { LoadedView } from '../../ui/states/LoadedView'
import { CoinBalanceCard } from '../../ui/texts/CoinBalanceCard'
import { CoinHistoryRow } from './CoinHistoryRow'
import { EmptyListView } from './EmptyListView'
import { coinExpiryInfoFor, coinHistories, purchaseHistory } from './purchaseHistory'
import styles from './PurchaseHistoryPage.module.css'

/** Where the viewer's coins came from, and which episodes they bought. */
export function PurchaseHistoryPage() {
  const app = useApp()
  const texts = useTexts().purchase_history
  const [active, setActive] = useState(0)
  useEffect(() => track.screen(app, 'purchaseHistory'), [app])
  // The id, not the position, decides what renderPage draws: 'purchasedCoin' gives the coins and
  // anything else the episodes.
  const tabs = [
    { id: 'purchasedCoin', name: texts.coin_acquisition_history },
    { id: 'purchasedEpisode', name: texts.purchase_history },
  ]
  // Each page has its own LoadedView on the shared source, and isInView tells it whether its tab
  // is the active one.
  return (
    <div className={styles.page}>
      <AppBar title={texts.history} />
      <TabPager
        small
        tabs={tabs}
        active={active}
        onSelect={setActive}
        renderPage={({ id }, isActive) => (
          <LoadedView source={purchaseHistory} isInView={isActive}>
            {({ coinBalance, coinHistories, purchasedEpisodeHistories }) =>
              id === 'purchasedCoin' ? (
                <Coins balance={coinBalance} histories={coinHistories} />
              ) : (
                <Episodes balance={coinBalance} purchases={purchasedEpisodeHistories} />
              )
            }
          </LoadedView>
        )}
      />
    </div>
  )
}

/**
 * The coins that came in, page by page. Reading on and refreshing shown rows go through
 * coinHistories, whose results come back here as new props.
 */
function Coins({
  balance,
  histories: { items, hasMore, isLoadingMore, moreError },
}: {
  balance: CoinBalance
  histories: PagedItems<CoinHistory>
}) {
  const app = useApp()
  const { empty, purchase_history } = useTexts()
  // No items isn't enough to call the history empty: while hasMore is true the list is drawn, so
  // that it can ask for the next page.
  if (items.length === 0 && !hasMore)
    return (
      <EmptyListView
        iconPath={imagePath('coin')}
        title={empty.no_purchase_coin_history}
        message={empty.buying_coins_displays}
        buttonLabel={empty.buying_coins}
        onPressed={() => open(app, purchaseCoinLocation())}
      />
    )
  // The promises of more and show are dropped with void, as the list doesn't wait for them;
  // progress and failure reach it through isLoadingMore and moreError.
  return (
    <List balance={balance}>
      {(scroller) => (
        <PaginatedList
          scroller={scroller}
          itemCount={items.length}
          renderItem={(index) => {
            // The index stays below itemCount, which is items.length, hence the assertion.
            const history = items[index]!
            return (
              <CoinHistoryRow
                key={history.id}
                title={history.sourceDisplayName}
                amount={history.totalCoin}
                dateText={history.createdAt}
                expiry={coinExpiryInfoFor(history, purchase_history)}
              />
            )
          }}
          hasMore={hasMore}
          isLoading={isLoadingMore}
          error={moreError}
          onLoadMore={() => void coinHistories.more(app)}
          onShown={(...rows) => void coinHistories.show(app, ...rows)}
        />
      )}
    </List>
  )
}

/**
 * The bought episodes. They come as a plain array without a hasMore, so an empty one is enough for
 * the empty view, and LongList does without the loading props.
 */
function Episodes({
  balance,
  purchases,
}: {
  balance: CoinBalance
  purchases: readonly PurchasedEpisodeHistory[]
}) {
  const app = useApp()
  const { empty } = useTexts()
  if (purchases.length === 0)
    return (
      <EmptyListView
        iconPath={imagePath('history')}
        title={empty.no_purchase_history}
        message={empty.buy_premium_content}
        buttonLabel={empty.find_show}
        onPressed={() => go(app, workListLocation())}
      />
    )
  return (
    <List balance={balance}>
      {(scroller) => (
        <LongList
          scroller={scroller}
          itemCount={purchases.length}
          renderItem={(index) => {
            const { episodeNumber, seasonName, totalCoin, createdAt } = purchases[index]!
            // Episode 48 of a season named "Moon Inn" reads "#48 Moon Inn".
            const title = `#${episodeNumber} ${seasonName}`
            // No expiry is passed: these rows are coins spent, not coins that can still run out.
            return <CoinHistoryRow title={title} amount={totalCoin} dateText={createdAt} />
          }}
        />
      )}
    </List>
  )
}

/** A long list below the balance. It holds no buttons, so it takes the focus itself for the keyboard. */
function List({
  balance,
  children,
}: {
  balance: CoinBalance
  children: (scroller: RefObject<HTMLDivElement | null>) => ReactNode
}) {
  // The ref itself is handed to the children, not the element: on the first render its current is
  // still null and is set once the div is mounted. The balance lies inside the same div, so it
  // scrolls away with the rows.
  const scroller = useRef<HTMLDivElement>(null)
  return (
    <div ref={scroller} className={styles.list} tabIndex={0}>
      <div className={styles.balance}>
        <CoinBalanceCard hasExpiry balance={balance} />
      </div>
      {children(scroller)}
    </div>
  )
}

/*
 * Draws the offers as a list of cards in a vendor layer over the app. Each button calls `complete`
 * for its own offer and shows how that went, independently of the others. The promise resolves
 * when the layer is closed, whether or not an offer was completed, and it never carries a result.
 */
import { draw, drawClose, inPhoneLanguage, openVendorLayer } from '../vendorLayer'
import type { Offer, ShowOffers } from './offerWall'

/**
 * Every language needs the same keys, since the code below reads them without knowing which
 * language was chosen.
 */
const texts = {
  ja: {
    title: 'オファー一覧',
    intro: 'お試し用のオファーです。「達成する」を押すと、条件を達成したことになります。',
    coins: (coins: number) => `+${coins}コイン`,
    complete: '達成する',
    done: '達成しました',
    failed: 'もう一度',
    none: 'いまご案内できるオファーはありません。',
    close: '閉じる',
  },
  en: {
    title: 'Offers',
    intro: 'These offers are a simulation: “Complete” counts as having done what they ask for.',
    coins: (coins: number) => `+${coins} coins`,
    complete: 'Complete',
    done: 'Completed',
    failed: 'Try again',
    none: 'There are no offers at the moment.',
    close: 'Close',
  },
  ko: {
    title: '오퍼 목록',
    intro: '체험용 오퍼입니다. “달성하기”를 누르면 조건을 달성한 것으로 처리됩니다.',
    coins: (coins: number) => `+${coins}코인`,
    complete: '달성하기',
    done: '달성 완료',
    failed: '다시 시도',
    none: '지금은 진행 중인 오퍼가 없습니다.',
    close: '닫기',
  },
  zh: {
    title: '任務列表',
    intro: '這些是模擬任務：按下「完成」即視為達成條件。',
    coins: (coins: number) => `+${coins} 金幣`,
    complete: '完成',
    done: '已完成',
    failed: '再試一次',
    none: '目前沒有可進行的任務。',
    close: '關閉',
  },
}

export const showOffers: ShowOffers = (offers, complete) =>
  new Promise((resolve) => {
    const text = inPhoneLanguage(texts)
    const close = drawClose(text.close)

    function card(offer: Offer) {
      const icon = draw('img', '')
      icon.src = offer.icon
      // The name stands beside the icon, so a screen reader may pass over the picture.
      icon.alt = ''
      const button = draw('button', 'complete', text.complete)
      button.onclick = async () => {
        // Disabled before the call, so that a second tap can't ask for the coins twice while the
        // first is under way. After a success it stays so; only a failure enables it again.
        button.disabled = true
        try {
          await complete(offer)
          button.textContent = text.done
        } catch {
          // The reason of the failure isn't shown: the label merely invites another try.
          button.textContent = text.failed
          button.disabled = false
        }
      }
      const coins = draw('b', '', text.coins(offer.coins))
      const about = draw(
        'div',
        'about',
        draw('h2', '', offer.name),
        draw('p', '', offer.task),
        coins,
      )
      return draw('li', '', icon, about, button)
    }

    const list = draw('ul', '', ...offers.map(card))
    // An empty list still opens the layer, with a sentence in place of the cards.
    const intro = draw('p', 'intro', offers.length > 0 ? text.intro : text.none)
    const bar = draw('header', '', draw('h1', '', text.title), close)
    const content = draw('div', 'content', intro, list)
    // `end` is handed over before `layer` has its value. That works as long as nobody calls it
    // until `openVendorLayer` has returned.
    const layer = openVendorLayer(text.title, style, [bar, content], end)
    close.onclick = end

    // Both the layer and the close button may lead here. A second `resolve` does nothing.
    function end() {
      layer.close()
      resolve()
    }
  })

/**
 * `display: flex` is tied to `[open]`, because on a plain `dialog` it would override the browser's
 * rule that hides a closed one. Only `.content` scrolls, so the header with the close button stays
 * in reach.
 */
const style = `
dialog { background: #f3f1ec; color: #23262e; }
dialog[open] { display: flex; flex-direction: column; }
header {
  display: flex; align-items: center; justify-content: space-between;
  padding: max(8px, env(safe-area-inset-top)) 8px 8px 20px; background: #fff;
}
h1 { font-size: 1.0625rem; }
.close { display: grid; place-items: center; width: 48px; height: 48px; }
.close svg { width: 24px; height: 24px; }
.content { flex: 1; overflow: auto; padding: 16px 16px max(24px, env(safe-area-inset-bottom)); }
.intro { margin-bottom: 12px; color: #5c6270; font-size: 0.8125rem; }
ul { display: grid; gap: 8px; list-style: none; }
li { display: flex; flex-wrap: wrap; gap: 12px; align-items: center; padding: 12px; border-radius: 16px; background: #fff; }
img { flex: none; width: 56px; height: 56px; border-radius: 14px; }
.about { flex: 1 1 5rem; }
h2 { font-size: 0.9375rem; line-height: 1.35; }
p { color: #5c6270; font-size: 0.8125rem; line-height: 1.4; }
b { color: #c2410c; font-size: 0.875rem; }
.complete {
  flex: none; min-width: 84px; min-height: 44px; padding: 8px 12px; border-radius: 12px;
  background: #1f4bd8; color: #fff; font-weight: 600; font-size: 0.8125rem;
}
.complete:disabled { background: #e3e0d8; color: #5c6270; }
`

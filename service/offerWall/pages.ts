/*
 * Writes the three pages of the web offer wall as HTML strings: the list of campaigns, one
 * campaign, and the simulated advertiser where it is completed. Each leads to the next by a link,
 * and the last one posts a form. The functions keep no state; whether a campaign is done comes
 * from the caller and decides between reward and mark, or button and none. All three share one
 * frame, dark for the wall and light for the advertiser.
 */
import { escapeHtml } from '../../src/ui/texts/escapeHtml'
import type { Campaign } from '../catalogue/campaigns'
import { inLanguage } from '../catalogue/catalogue'
import type { Language, LocalText } from '../catalogue/types'
import { markPhrases, phrasesStyle } from '../pages/phrases'

/**
 * The English word for coins begins with a space, since it follows the number directly: "+50
 * coins", but "+50コイン".
 */
const texts = {
  intro: {
    ja: '条件を達成すると、コインがもらえます。',
    en: 'Do what an offer asks for, and the coins are yours.',
    ko: '조건을 달성하면 코인을 받을 수 있어요.',
    'zh-Hant': '達成條件即可獲得金幣。',
  },
  done: { ja: '獲得済み', en: 'Received', ko: '획득 완료', 'zh-Hant': '已獲得' },
  coins: { ja: 'コイン', en: ' coins', ko: '코인', 'zh-Hant': '金幣' },
  back: { ja: '一覧へ戻る', en: 'All offers', ko: '목록으로', 'zh-Hant': '返回列表' },
  how: { ja: '獲得条件', en: 'What to do', ko: '획득 조건', 'zh-Hant': '獲得條件' },
  once: {
    ja: 'おひとり様1回限り。達成後すぐにコインが届きます。',
    en: 'Once for each viewer. The coins arrive at once.',
    ko: '1인 1회 한정. 달성 후 바로 코인이 지급됩니다.',
    'zh-Hant': '每人限一次，達成後金幣立即入帳。',
  },
  leave: { ja: 'サイトへ進む', en: 'Go to the site', ko: '사이트로 이동', 'zh-Hant': '前往網站' },
  trial: {
    ja: 'お試し用の広告主ページです。押すと条件を達成したことになります。',
    en: 'This advertiser is a simulation: the button counts as having done it.',
    ko: '체험용 광고주 페이지입니다. 누르면 조건을 달성한 것으로 처리됩니다.',
    'zh-Hant': '這是模擬的廣告主頁面，按下按鈕即視為達成條件。',
  },
  complete: { ja: '条件を達成する', en: 'Do it', ko: '조건 달성하기', 'zh-Hant': '達成條件' },
  thanks: {
    ja: 'ありがとうございました！DORVにコインが届いています。',
    en: 'Thank you! Your coins are waiting in DORV.',
    ko: '감사합니다! DORV에서 코인을 확인하세요.',
    'zh-Hant': '謝謝您！金幣已送到 DORV。',
  },
} satisfies Record<string, LocalText>

/**
 * Every text of a campaign or of the table passes through here on its way into a page, so it is
 * escaped in one place.
 */
const say = (text: LocalText, language: Language) => escapeHtml(inLanguage(text, language))

const reward = ({ coins }: Campaign, language: Language) =>
  `<b class="reward">+${coins}${say(texts.coins, language)}</b>`

/**
 * The alt text is empty because the name of the campaign stands beside or below the picture. The
 * path goes in as it is, so it has to fit into an attribute.
 */
const icon = ({ icon: path }: Campaign) =>
  `<img src="/media/${path}" alt="" width="56" height="56">`

/** All campaigns, as the viewer sees them inside the app. */
export function wallPage(
  wall: string,
  campaigns: readonly Campaign[],
  isDone: (campaign: Campaign) => boolean,
  language: Language,
): string {
  // The wall is a path from the root, such as "/offers/id.signature", so its links work from
  // whatever page they stand on.
  const card = (campaign: Campaign) => `<li><a href="${wall}/${campaign.id}">
${icon(campaign)}
<span><strong>${say(campaign.name, language)}</strong><small>${say(campaign.task, language)}</small></span>
${isDone(campaign) ? `<i>${say(texts.done, language)}</i>` : reward(campaign, language)}
</a></li>`
  // False counts as 0 and true as 1, so open campaigns come first. The sort is stable and keeps
  // the catalogue's order within both groups. toSorted makes a copy, which matters because the
  // caller passes the list that everybody shares.
  const sorted = campaigns.toSorted((a, b) => Number(isDone(a)) - Number(isDone(b)))
  return page(
    language,
    `<p class="intro">${say(texts.intro, language)}</p>
<ul>${sorted.map(card).join('\n')}</ul>`,
  )
}

/**
 * A completed campaign has the mark in place of the button, so the page offers no way to the
 * advertiser. The link back to the list stays in both cases.
 */
export function campaignPage(
  wall: string,
  campaign: Campaign,
  isDone: boolean,
  language: Language,
): string {
  const address = `${wall}/${campaign.id}/advertiser?eb=true`
  return page(
    language,
    `<section>
${icon(campaign)}
<h1>${say(campaign.name, language)}</h1>
${reward(campaign, language)}
<h2>${say(texts.how, language)}</h2>
<p>${say(campaign.task, language)}</p>
<small>${say(texts.once, language)}</small>
${isDone ? `<i>${say(texts.done, language)}</i>` : `<a class="button" href="${address}">${say(texts.leave, language)}</a>`}
<a href="${wall}">${say(texts.back, language)}</a>
</section>`,
  )
}

/** Stands outside of the app, in the phone's browser. */
export function advertiserPage(campaign: Campaign, isDone: boolean, language: Language): string {
  // The form names no action, so it posts to the address of the page itself. Once the campaign is
  // done, form and hint are left out and the thanks take the place of the task.
  return page(
    language,
    `<section>
${icon(campaign)}
<h1>${say(campaign.name, language)}</h1>
<p>${say(isDone ? texts.thanks : campaign.task, language)}</p>
${isDone ? '' : `<form method="post"><button class="button">${say(texts.complete, language)}</button></form><small>${say(texts.trial, language)}</small>`}
</section>`,
    'light',
  )
}

/** Whoever comes back to it sees what has changed meanwhile. */
const renewal = `<script>
document.addEventListener('visibilitychange', () => document.hidden || location.reload())
</script>`

/**
 * Expects a body that is already escaped. The dark pages also get the script that reloads them
 * when they become visible again: the viewer completes a campaign elsewhere, and the wall would go
 * on showing it as open. The advertiser's page changes by its own post and does without.
 */
function page(language: Language, body: string, look: 'dark' | 'light' = 'dark'): string {
  return `<!doctype html>
<html lang="${language}" class="${look}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>DORV</title>
<style>${style}</style>
</head>
<body>
${markPhrases(body)}
${look === 'dark' ? renewal : ''}
</body>
</html>
`
}

/**
 * The look is a class on the root element, so ":root" and ".light" both match it and are equally
 * specific. The later one wins: ".light" has to stay below, or the advertiser's page turns dark.
 * The shared rules for phrases come first for the same reason, so that those here can override
 * them. The last rule reaches only the link back to the list, not a button that happens to stand
 * at the end.
 */
const style = `${phrasesStyle}
:root { --page: #1b1d2a; --card: #2c2e3b; --text: #fff; --soft: #b5b7c4; color-scheme: dark; }
.light { --page: #fff7ee; --card: #fff; --text: #2b2430; --soft: #6d6473; color-scheme: light; }
* { box-sizing: border-box; margin: 0; }
body {
  max-width: 560px; min-height: 100vh; margin: 0 auto; padding: 16px 16px 48px; background: var(--page);
  color: var(--text); font: 0.875rem/1.5 'Noto Sans JP', 'Noto Sans CJK JP', system-ui, sans-serif;
}
strong, small, .intro { word-break: var(--phrases); }
small, .intro { text-wrap: balance; }
:lang(ko) { word-break: keep-all; }
a { color: inherit; text-decoration: none; }
ul { display: grid; grid-template-columns: minmax(0, 1fr); gap: 8px; padding: 0; list-style: none; }
li a { display: flex; flex-wrap: wrap; gap: 12px; align-items: center; padding: 12px; border-radius: 12px; background: var(--card); }
li a:active { filter: brightness(0.85); }
img { flex: none; border-radius: 12px; }
span { flex: 1 1 5rem; }
strong, small { display: block; }
small, .intro, p { color: var(--soft); }
small { font-size: 0.75rem; }
.intro { margin-bottom: 12px; }
.reward { color: #ff9137; white-space: nowrap; }
i { color: var(--soft); font-style: normal; font-size: 0.75rem; white-space: nowrap; }
section { display: grid; gap: 12px; justify-items: center; padding: 32px 20px; border-radius: 16px; background: var(--card); text-align: center; }
section img { width: 96px; height: 96px; border-radius: 22px; }
h1 { font-size: 1.25rem; line-height: 1.4; }
h2 { margin-top: 12px; font-size: 0.8125rem; }
section .reward { font-size: 1.5rem; }
form { width: 100%; }
.button {
  width: 100%; min-height: 48px; margin-top: 12px; padding: 12px; border: 0; border-radius: 999px;
  background: linear-gradient(to right, #ff7575, #ffa800); color: #1b1d2a; font: inherit;
  font-weight: 700; font-size: 0.9375rem; cursor: pointer;
}
section > a:last-child:not(.button) { padding: 12px; color: var(--soft); text-decoration: underline; }
`

/*
 * Serves the page of a campaign that pairs seven nights with seven works. A request's language
 * picks texts and pictures, each pair in the table becomes a card linking into the app, and page()
 * wraps the result. Unlike the creator page it uses plain links and sends the app no messages.
 */
import { Hono, type Context } from 'hono'

import { escapeHtml } from '../../src/ui/texts/escapeHtml'
import { languageOf } from '../api'
import { inLanguage, lettered, mainSeason, worksById } from '../catalogue/catalogue'
import type { Language, LocalText, MediaPath } from '../catalogue/types'
import { page } from './page'

const texts = {
  title: {
    ja: '七夜連続 イッキ見ナイト',
    en: 'Seven Nights, Seven Dramas',
    ko: '일곱 밤, 일곱 드라마',
    'zh-Hant': '七夜七劇 一次追完',
  },
  intro: {
    ja: '月曜の夜から日曜の夜まで。編集部が一晩に一本、朝まで止まらないドラマを選びました。',
    en: 'From Monday to Sunday: one drama for each night, picked by editors who couldn’t stop watching.',
    ko: '월요일 밤부터 일요일 밤까지. 멈출 수 없는 드라마를 하룻밤에 한 편씩 골랐습니다.',
    'zh-Hant': '從週一到週日，編輯部為每晚挑選一部停不下來的短劇。',
  },
  premium: {
    ja: 'プレミアムなら、待たずに全話',
    en: 'Don’t wait between episodes: go premium',
    ko: '프리미엄이라면 기다리지 않고 모든 화를',
    'zh-Hant': '加入 Premium，全集不用等',
  },
  terms: {
    ja: 'プレミアムについてのよくある質問',
    en: 'Questions about premium',
    ko: '프리미엄 자주 묻는 질문',
    'zh-Hant': 'Premium 常見問題',
  },
} satisfies Record<string, LocalText>

/**
 * The cards follow this order, and the night's label is the only sign of it, since the style
 * removes the list's numbers. Each id must exist in worksById.
 */
const nights: [night: LocalText, workId: string][] = [
  [{ ja: '月', en: 'MON', ko: '월', 'zh-Hant': '一' }, 'last-train'],
  [{ ja: '火', en: 'TUE', ko: '화', 'zh-Hant': '二' }, 'divorce-day'],
  [{ ja: '水', en: 'WED', ko: '수', 'zh-Hant': '三' }, 'poison-taster'],
  [{ ja: '木', en: 'THU', ko: '목', 'zh-Hant': '四' }, 'room-404'],
  [{ ja: '金', en: 'FRI', ko: '금', 'zh-Hant': '五' }, 'seven-keys'],
  [{ ja: '土', en: 'SAT', ko: '토', 'zh-Hant': '六' }, 'dragon-accountant'],
  [{ ja: '日', en: 'SUN', ko: '일', 'zh-Hant': '日' }, 'rainy-husband'],
]

/**
 * The help route accepts only ja, en, ko and zh, so 'zh-Hant' must become 'zh' in the link;
 * help.ts maps it back. The Record type demands an entry for each language.
 */
const helpLanguages: Record<Language, string> = { ja: 'ja', en: 'en', ko: 'ko', 'zh-Hant': 'zh' }

/** A campaign whose links lead into the app. */
export const eventPage = new Hono().get('/event/seven-nights', sevenNights)

/**
 * A function declaration is hoisted, which lets the route above name it already.
 */
function sevenNights(c: Context) {
  const language = languageOf(c.req.header('accept-language'))
  const say = (text: LocalText) => escapeHtml(inLanguage(text, language))
  // The banner and the posters both go through here, so one language decides all the lettered
  // pictures of the page.
  const picture = (path: MediaPath) => `/media/${lettered(path, language)}`
  const cards = nights.map(([night, workId]) => {
    // The "!" only quiets the type checker: an id without a work makes the whole page fail, not
    // just its card.
    const work = worksById.get(workId)!
    return `<li><a href="com.kinso.dorv://workdetail?workid=${workId}">
<b>${say(night)}</b><img src="${picture(mainSeason(work).poster)}" alt="" loading="lazy">
<span><strong>${say(work.name)}</strong>${say(work.hook)}</span></a></li>`
  })
  // The title goes in unescaped because page() escapes it; passing say(texts.title) would turn "&"
  // into "&amp;amp;".
  return c.html(
    page(
      language,
      inLanguage(texts.title, language),
      `${style}<img class="head" src="${picture('banners/seven-nights.webp')}" alt="">
<h1>${say(texts.title)}</h1>
<p>${say(texts.intro)}</p>
<ol>${cards.join('\n')}</ol>
<a class="premium" href="https://link.dorv.example/subscriptions">${say(texts.premium)}</a>
<p class="more"><a href="/help/${helpLanguages[language]}/subscription-faq">${say(texts.terms)}</a></p>`,
    ),
  )
}

/**
 * This stands in the body, after the styles of page(), so at equal specificity its rules win, as
 * with the body's top padding. The banner undoes the 16px side padding: on a 360px screen the
 * content is 328px wide, and 328 + 32 fills the screen.
 */
const style = `<style>
body { padding-top: 0; }
.head { display: block; width: calc(100% + 32px); margin: 0 -16px 24px; }
ol { padding: 0; list-style: none; }
li { margin: 0 0 12px; }
li a {
  position: relative; display: flex; flex-wrap: wrap; gap: 8px 16px; align-items: center; padding: 12px; border-radius: 12px;
  background: #2c2e3b; color: #c3c5d1; font-size: 0.8125rem; line-height: 1.6; text-decoration: none;
}
li b {
  position: absolute; top: 0; left: 0; padding: 4px 10px; border-radius: 12px 0 12px; z-index: 1;
  background: linear-gradient(to right, #ff7575, #ffa800); color: #1b1d2a; font-size: 0.75rem; line-height: 1.4;
}
li img { flex: none; width: 96px; aspect-ratio: 12 / 17; border-radius: 8px; object-fit: cover; }
li span { flex: 1 1 5rem; }
li strong {
  display: block; margin-bottom: 4px; font-size: 0.9375rem; line-height: 1.5; word-break: var(--phrases);
}
.premium {
  display: block; margin: 32px 0 20px; padding: 14px 16px; border-radius: 999px;
  background: linear-gradient(to right, #ff7575, #ffa800); color: #1b1d2a; font-weight: 700;
  font-size: 0.875rem; line-height: 1.5; text-align: center; text-decoration: none;
}
.more { text-align: center; font-size: 0.8125rem; }
</style>`

/*
 * Builds the two pages of the identity check as HTML strings: a form that asks for a number, and a
 * notice that leads back. Both take their words from one table by language and hand their body to
 * the same frame, which adds the head and the style. Nothing is kept here between requests, so
 * whatever the check has to remember goes out in hidden fields and returns with the next post.
 */
import { escapeHtml } from '../../src/ui/texts/escapeHtml'
import { inLanguage } from '../catalogue/catalogue'
import type { Language, LocalText } from '../catalogue/types'

/** What a page of the check has sent, by field. */
export type CheckForm = Readonly<Record<string, string | undefined>>

/**
 * "satisfies" checks that each entry is a LocalText, yet keeps the exact names, so that a misspelt
 * name given to say does not compile.
 */
const texts = {
  title: { ja: '本人確認', en: 'Identity check', ko: '본인 확인', 'zh-Hant': '身分驗證' },
  lead: {
    ja: '年齢を確認するため、住民登録番号の最初の7桁を入力してください。',
    en: 'Enter the first seven digits of your resident registration number, which tell your age.',
    ko: '연령 확인을 위해 주민등록번호 앞 7자리를 입력해 주세요.',
    'zh-Hant': '請輸入居民登錄號碼的前七碼，以確認年齡。',
  },
  number: {
    ja: '住民登録番号',
    en: 'Resident registration number',
    ko: '주민등록번호',
    'zh-Hant': '居民登錄號碼',
  },
  wrong: {
    ja: '番号が正しくありません。',
    en: 'There is no such number.',
    ko: '번호가 올바르지 않습니다.',
    'zh-Hant': '號碼不正確。',
  },
  confirm: { ja: '確認する', en: 'Confirm', ko: '확인', 'zh-Hant': '確認' },
  decline: {
    ja: '確認せずに戻る',
    en: 'Return without the check',
    ko: '확인하지 않고 돌아가기',
    'zh-Hant': '不驗證並返回',
  },
  trial: {
    ja: 'お試し用の本人確認です。番号は照合されません。950314-1は成人、150314-3は未成年として扱われます。',
    en: 'A simulated check: every number is believed. 950314-1 is an adult, 150314-3 a minor.',
    ko: '시뮬레이션 본인 확인으로, 번호를 조회하지 않습니다. 950314-1은 성인, 150314-3은 미성년자입니다.',
    'zh-Hant': '這是模擬驗證，不會查核號碼。950314-1 為成年人，150314-3 為未成年人。',
  },
  done: {
    ja: '確認が完了しました',
    en: 'Your identity is confirmed',
    ko: '본인 확인이 완료되었습니다',
    'zh-Hant': '驗證完成',
  },
  back: { ja: 'DORVに戻る', en: 'Return to DORV', ko: 'DORV로 돌아가기', 'zh-Hant': '返回 DORV' },
} satisfies Record<string, LocalText>

/**
 * Escapes here, once, so that the templates below can insert the result as it is.
 */
const say = (language: Language, name: keyof typeof texts) =>
  escapeHtml(inLanguage(texts[name], language))

/**
 * A wrong answer shows the same form again: isWrong adds the alert, and the number from the form
 * is put back, so the viewer can correct it instead of typing it anew.
 */
export function questionPage(
  language: Language,
  form: CheckForm,
  declineLink: string,
  isWrong = false,
): string {
  // These three and the number are the fields that survive a round; others in the form are
  // dropped. A field that is absent becomes an empty value, not the word "undefined".
  const hidden = ['token_version_id', 'enc_data', 'integrity_value'].map(
    (name) => `<input type="hidden" name="${name}" value="${escapeHtml(form[name] ?? '')}">`,
  )
  // Eight characters are room for seven digits and the hyphen, as in 950314-1. That limit and
  // "required" are kept by the browser alone, so whatever receives the post can't count on them.
  return page(
    language,
    `<h1>${say(language, 'title')}</h1>
<p>${say(language, 'lead')}</p>
<form method="post" action="/CheckPlusSafeModel/result.cb">
${hidden.join('\n')}
<label>${say(language, 'number')}
<input name="number" inputmode="numeric" placeholder="950314-1" maxlength="8" autocomplete="off" required value="${escapeHtml(form.number ?? '')}">
</label>
${isWrong ? `<p class="wrong" role="alert">${say(language, 'wrong')}</p>` : ''}
<button>${say(language, 'confirm')}</button>
</form>
<a href="${escapeHtml(declineLink)}">${say(language, 'decline')}</a>
<aside>${say(language, 'trial')}</aside>`,
  )
}

/** Returns by itself, once the viewer has seen why. */
export function resultPage(language: Language, returnLink: string): string {
  // The script clicks the first link of the document after 900 ms. A link added above this one
  // would be followed instead. Without scripts the viewer can still press it.
  return page(
    language,
    `<div class="done"><svg viewBox="0 0 24 24" aria-hidden="true"><path d="m6 12.5 4 4 8-9"/></svg>
<h1>${say(language, 'done')}</h1></div>
<a class="main" href="${escapeHtml(returnLink)}">${say(language, 'back')}</a>
<script>setTimeout(() => document.querySelector('a').click(), 900)</script>`,
  )
}

/**
 * Inserts the body as it is, so callers escape what they put into it. The language also becomes
 * the "lang" of the document, which the :lang(ko) rule of the style depends on. As a constant,
 * this can be called only once the module has loaded, which holds for both exported functions.
 */
const page = (language: Language, body: string) => `<!doctype html>
<html lang="${language}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${say(language, 'title')}</title>
<style>${style}</style>
</head>
<body>
${body}
</body>
</html>
`

/**
 * The link that looks like a button matches "a.main" and also the plain "a" rule further down. The
 * former is more specific, so its padding and colour win although it comes first.
 */
const style = `
:root { color-scheme: light; }
* { box-sizing: border-box; margin: 0; }
body {
  max-width: 480px; min-height: 100vh; margin: 0 auto; padding: 32px 20px 48px; background: #fff; color: #23262e;
  font: 0.9375rem/1.6 system-ui, 'Noto Sans KR', 'Noto Sans CJK KR', sans-serif; overflow-wrap: anywhere;
}
:lang(ko) { word-break: keep-all; }
h1 { font-size: 1.375rem; line-height: 1.35; }
h1 + p { margin: 8px 0 28px; color: #5c6270; }
label { display: block; font-size: 0.8125rem; font-weight: 600; }
input {
  display: block; width: 100%; min-height: 52px; margin-top: 6px; padding: 8px 16px; border: 1px solid #c3c8d4;
  border-radius: 12px; background: #fff; color: inherit; font-family: inherit; font-size: 1.25rem; font-weight: 600; letter-spacing: 0.06em;
}
input::placeholder { color: #a7adbb; font-weight: 400; }
input:focus { border-color: #14735a; outline: 2px solid #14735a33; }
.wrong { margin-top: 8px; color: #b3261e; font-size: 0.8125rem; }
button, a.main {
  display: grid; place-items: center; width: 100%; min-height: 52px; margin-top: 20px; padding: 8px 16px; border: 0;
  border-radius: 12px; background: #14735a; color: #fff; font-family: inherit; font-size: 1rem; font-weight: 600;
  text-decoration: none; cursor: pointer;
}
a { display: block; padding: 16px; color: #14735a; text-align: center; text-underline-offset: 3px; }
aside { margin-top: 24px; padding: 16px; border-radius: 12px; background: #f1f4f3; color: #5c6270; font-size: 0.8125rem; }
.done { display: grid; justify-items: center; gap: 16px; padding-top: 18vh; text-align: center; }
.done svg { width: 72px; padding: 14px; border-radius: 50%; background: #14735a; }
.done path { fill: none; stroke: #fff; stroke-width: 2.4; stroke-linecap: round; stroke-linejoin: round; }
`

/*
 * Serves a small help centre: a list of questions, a contact form, the receipt for a sent form,
 * and the page of a separate operator. The questions lead to the form, which posts to its own
 * address, and the receipt shows the fields again without storing them. Between the app and these
 * pages go short texts through tellApp; the app in turn fills in hidden fields and calls a
 * function of the form page.
 */
import { Hono } from 'hono'

import { escapeHtml } from '../../src/ui/texts/escapeHtml'
import { languageOf } from '../api'
import { inLanguage } from '../catalogue/catalogue'
import type { Language, LocalText } from '../catalogue/types'
import { readDocument } from './document'
import { page } from './page'
import { tellApp, tellTitle } from './tellApp'

const texts = {
  title: { ja: 'お問い合わせ', en: 'Contact us', ko: '문의하기', 'zh-Hant': '聯絡我們' },
  unsolved: {
    ja: '解決しないときは、お気軽にご相談ください。',
    en: 'Still stuck? Write to us.',
    ko: '해결되지 않으면 편하게 문의해 주세요.',
    'zh-Hant': '問題還沒解決嗎？歡迎與我們聯絡。',
  },
  topic: { ja: 'ご用件', en: 'What is it about?', ko: '문의 유형', 'zh-Hant': '問題類型' },
  message: { ja: '内容', en: 'What happened?', ko: '문의 내용', 'zh-Hant': '問題內容' },
  hint: {
    ja: 'いつ、どの画面で、何が起きましたか？',
    en: 'When, on which screen, and what did you see?',
    ko: '언제, 어느 화면에서, 어떤 문제가 있었나요?',
    'zh-Hant': '何時、在哪個畫面、發生了什麼事？',
  },
  photo: {
    ja: '画面の写真を添える（任意）',
    en: 'Add a screenshot (optional)',
    ko: '화면 사진 첨부(선택)',
    'zh-Hant': '附上畫面截圖（選填）',
  },
  along: {
    ja: '調査のため、ユーザーID、アプリのバージョン、端末の情報も送信します。',
    en: 'Your user ID, app version and phone model are sent along, so that we can look into it.',
    ko: '확인을 위해 사용자 ID, 앱 버전, 기기 정보도 함께 전송됩니다.',
    'zh-Hant': '為了協助調查，用戶ID、應用程式版本與裝置資訊會一併送出。',
  },
  send: { ja: '送信する', en: 'Send', ko: '보내기', 'zh-Hant': '送出' },
  offers: {
    ja: '「無料でコインGET！」のコインが届かない場合は、運営会社がお答えします。',
    en: 'Missing coins from an offer? Its operator can help.',
    ko: '‘무료로 코인 받기!’의 코인이 들어오지 않으면 운영사가 답변해 드립니다.',
    'zh-Hant': '「免費獲得金幣！」的金幣未入帳時，將由其營運商回覆。',
  },
  toOperator: {
    ja: '運営会社に問い合わせる',
    en: 'Ask the operator',
    ko: '운영사에 문의하기',
    'zh-Hant': '聯絡營運商',
  },
  sent: {
    ja: 'お問い合わせを受け付けました',
    en: 'We got your message',
    ko: '문의가 접수되었습니다',
    'zh-Hant': '已收到您的訊息',
  },
  trial: {
    ja: 'お試し用のヘルプセンターのため、返信はありません。届いた内容は次のとおりです。',
    en: 'This help center is a simulation, so nobody will answer. This is what it received:',
    ko: '체험용 고객센터이므로 답변은 오지 않습니다. 접수된 내용은 다음과 같습니다.',
    'zh-Hant': '這是模擬的客服中心，不會有人回覆。收到的內容如下：',
  },
  operator: {
    ja: '条件達成コインのお問い合わせ',
    en: 'Coins from offers',
    ko: '조건 달성 코인 문의',
    'zh-Hant': '達成條件金幣諮詢',
  },
  operatorTrial: {
    ja: 'お試し用の窓口のため、お問い合わせは受け付けていません。本来はここで、次の番号からお客さまの達成状況を調べます。',
    en: 'This operator is a simulation and takes no questions. A real one would look up your offers by this number:',
    ko: '체험용 창구이므로 문의를 받지 않습니다. 실제로는 다음 번호로 달성 내역을 조회합니다.',
    'zh-Hant': '這是模擬的窗口，不受理諮詢。實際上會以下列編號查詢您的達成狀況：',
  },
  close: { ja: '閉じる', en: 'Close', ko: '닫기', 'zh-Hant': '關閉' },
} satisfies Record<string, LocalText>

/**
 * The chosen label itself is what the form submits, so the receipt shows it in the language the
 * form had.
 */
const topics: LocalText[] = [
  {
    ja: 'コイン・お支払い',
    en: 'Coins and payments',
    ko: '코인 및 결제',
    'zh-Hant': '金幣與付款',
  },
  { ja: '動画の再生', en: 'Playing videos', ko: '영상 재생', 'zh-Hant': '影片播放' },
  { ja: 'アカウント', en: 'My account', ko: '계정', 'zh-Hant': '帳戶' },
  { ja: 'その他', en: 'Something else', ko: '기타', 'zh-Hant': '其他' },
]

const say = (text: LocalText, language: Language) => escapeHtml(inLanguage(text, language))

/**
 * Shared by the link, the form and its receiver. The form has no action attribute, so the browser
 * posts to the address it was loaded from; GET and POST must therefore stay on the same path.
 */
const formPath = '/hc/ja/requests/new'

/**
 * Plays the help centre, and the operator of the offer wall, who answers for missing coins. The addresses say
 * "ja" in every language; the texts follow the browser's.
 */
export const helpCentre = new Hono()
  .get('/hc/ja/sections/:section', (c) =>
    c.html(questionsPage(languageOf(c.req.header('accept-language')))),
  )
  .get(formPath, (c) => c.html(formPage(languageOf(c.req.header('accept-language')))))
  .post(formPath, async (c) => {
    // Text fields arrive as strings and the photo as a File, which is why receiptPage has to tell
    // them apart.
    const request = await c.req.parseBody()
    return c.html(await receiptPage(request, languageOf(c.req.header('accept-language'))))
  })
  .get('/ad/p/ow/bear/contact', (c) => {
    const language = languageOf(c.req.header('accept-language'))
    const title = inLanguage(texts.operator, language)
    // With ?suid=42 the page shows 42; without the parameter the line stays empty. The value comes
    // from the address, so it is escaped.
    const viewer = `<p><strong>${escapeHtml(c.req.query('suid') ?? '')}</strong></p>`
    const text = `<h1>${escapeHtml(title)}</h1><p>${say(texts.operatorTrial, language)}</p>${viewer}`
    // Sends no title to the app, so the h1 stays visible here.
    return c.html(page(language, title, text))
  })

/**
 * Takes no section, so each section address shows the same questions.
 */
function questionsPage(language: Language): string {
  const { title, html } = readDocument('help/faq', language)
  // Cuts the finished HTML at its h2 headings and drops what comes before the first, the h1
  // included. This relies on toHtml writing h2 tags without attributes.
  const [, ...questions] = html.split('<h2>')
  const items = questions.map((question) => {
    // From "B</h2>\n<p>C</p>" come the heading "B" and the answer with its paragraph. Both are
    // already HTML, so escaping them again would show the tags.
    const [heading, answer] = question.split('</h2>')
    // The shared name lets the browser keep one answer open at a time. The span directly inside
    // summary is what markPhrases looks for, so without it Japanese questions would lose their
    // break marks.
    return `<details name="question"><summary><span>${heading}</span></summary>${answer}</details>`
  })
  // There is no h1 left to hide, so tellTitle only sends the title to the app.
  return page(
    language,
    title,
    `${style}${items.join('\n')}
<p class="unsolved">${say(texts.unsolved, language)}</p>
<a class="button" href="${formPath}">${say(texts.title, language)}</a>${tellTitle}`,
  )
}

/** The app fills in the hidden fields. */
function formPage(language: Language): string {
  const options = topics.map((topic) => `<option>${say(topic, language)}</option>`)
  // The id counts from 1 by position: userId gets request_custom_fields_1, version 2 and device 3.
  // Reordering the names would put the app's values into the wrong fields; the receipt reads them
  // by name.
  const hidden = ['userId', 'version', 'device'].map(
    (name, index) =>
      `<input type="hidden" id="request_custom_fields_${index + 1}" name="${name}" value="">`,
  )
  // On pageshow the script first sends the Japanese title, which the app answers with the phone's
  // facts, and then the page's own if it differs: in English "Contact us" follows, in Japanese
  // nothing does. Submitting disables the button against a second tap, and pageshow enables it
  // again for a page restored by Back. The button is found as the form's last element, so nothing
  // may be added after it.
  return page(
    language,
    inLanguage(texts.title, language),
    `${style}<form method="post" enctype="multipart/form-data">
<label>${say(texts.topic, language)}<select name="topic">${options.join('')}</select></label>
<label>${say(texts.message, language)}
<textarea name="message" rows="6" maxlength="2000" required placeholder="${say(texts.hint, language)}"></textarea></label>
<label class="photo"><span>${say(texts.photo, language)}</span><img alt="" hidden>
<input type="file" name="photo" accept="image/*"></label>
${hidden.join('')}
<p class="note">${say(texts.along, language)}<br><span id="device"></span></p>
<button class="button">${say(texts.send, language)}</button>
</form>
<p class="unsolved">${say(texts.offers, language)}</p>
<button class="button quiet" onclick="tellApp('OFFER_WALL_CONTACT')">${say(texts.toOperator, language)}</button>
${tellApp}
<script>
const form = document.querySelector('form')
const photo = document.querySelector('.photo img')
form.photo.addEventListener('change', () => {
  const [file] = form.photo.files
  photo.hidden = !file
  if (file) photo.src = URL.createObjectURL(file)
})
form.addEventListener('submit', () => { form.lastElementChild.disabled = true })
// The app answers the Japanese title with facts about the phone.
function receiveDeviceInfo(...facts) {
  document.getElementById('device').textContent = facts.filter(Boolean).join(' · ')
}
addEventListener('pageshow', () => {
  form.lastElementChild.disabled = false
  tellApp('お問い合わせ')
  if (document.title !== 'お問い合わせ') tellApp(document.title)
})
</script>`,
  )
}

/**
 * Asynchronous only because the photo has to be read; it goes back inside the page itself, so no
 * file is kept for it.
 */
async function receiptPage(
  request: Record<string, string | File | (string | File)[]>,
  language: Language,
): Promise<string> {
  const { photo, ...fields } = request
  // A fixed list sets the order and leaves out unexpected fields. A missing field gives an empty
  // item instead of the word "undefined".
  const rows = ['topic', 'message', 'userId', 'version', 'device'].map(
    (name) => `<li>${escapeHtml(String(fields[name] ?? ''))}</li>`,
  )
  // A form sent without a photo still carries a File, of size 0, hence the size check. A filled
  // image/png becomes a data address starting with "data:image/png;base64,"; other kinds of file
  // are left out without an error.
  const picture =
    photo instanceof File && photo.size > 0 && photo.type.startsWith('image/')
      ? `<img class="received" alt="" src="data:${escapeHtml(photo.type)};base64,${Buffer.from(await photo.arrayBuffer()).toString('base64')}">`
      : ''
  // The h1 repeats the title word for word, which lets tellTitle hide it inside the app. tellTitle
  // also brings the tellApp function that the close button calls.
  return page(
    language,
    inLanguage(texts.sent, language),
    `${style}<h1>${say(texts.sent, language)}</h1>
<p>${say(texts.trial, language)}</p>
<ul>${rows.join('\n')}</ul>${picture}
<button class="button" onclick="tellApp('CONTACT_COMPLETE')">${say(texts.close, language)}</button>${tellTitle}`,
  )
}

/**
 * The file input is transparent rather than display: none, so it can still take focus and light up
 * the dashed border; taps reach it through its label. A display rule on the preview image would
 * override its hidden attribute and show it while empty.
 */
const style = `<style>
details { border-bottom: 1px solid #ffffff1f; }
summary {
  display: flex; gap: 12px; align-items: center; justify-content: space-between; padding: 16px 0;
  color: #fff; font-weight: 600; line-height: 1.5; list-style: none; word-break: var(--phrases); cursor: pointer;
}
summary::-webkit-details-marker { display: none; }
summary::after {
  flex: none; width: 8px; height: 8px; margin: 0 4px; border: solid #ff9137; border-width: 0 2px 2px 0;
  transform: translateY(-2px) rotate(45deg); transition: transform .2s; content: '';
}
details[open] summary::after { transform: translateY(2px) rotate(225deg); }
.unsolved { margin: 40px 0 12px; font-size: 0.8125rem; text-align: center; text-wrap: balance; }
.button {
  display: block; box-sizing: border-box; width: 100%; padding: 12px 16px; border: 0; border-radius: 999px;
  background: linear-gradient(to right, #ff7575, #ffa800); color: #1b1d2a; font: inherit;
  font-size: 0.875rem; font-weight: 700; text-align: center; text-decoration: none; cursor: pointer;
}
.button:disabled { background: #777980; color: #ffffffb3; }
.quiet { background: #2c2e3b; color: #fff; }
form { display: grid; gap: 20px; }
label { display: grid; gap: 8px; color: #fff; font-size: 0.875rem; font-weight: 600; }
select, textarea {
  box-sizing: border-box; width: 100%; padding: 12px; border: 1px solid #ffffff33; border-radius: 8px;
  background: #2c2e3b; color: #fff; font: inherit; font-size: 1rem; font-weight: 400;
}
.photo {
  place-items: center; padding: 20px; border: 1px dashed #ffffff4d; border-radius: 8px; color: #ff9137;
  cursor: pointer;
}
.photo:focus-within { border-color: #ff9137; }
.photo input { position: absolute; opacity: 0; pointer-events: none; }
.photo img { max-width: 100%; max-height: 240px; border-radius: 8px; }
.note { margin: 0; color: #9a9dae; font-size: 0.75rem; }
.received { display: block; max-width: 60%; margin: 0 0 24px; border-radius: 8px; }
</style>`

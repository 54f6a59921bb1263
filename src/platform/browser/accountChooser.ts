/*
 * Draws a simulated account chooser over the app and turns what the viewer does there into one
 * promise. The rows of known accounts and the address form both end in `choose`, which runs the
 * caller's `signIn` and passes on its result or its failure. The ways of leaving without a choice
 * end in `cancel`, which gives null. Both functions share `isSigningIn`, so once a choice is made
 * neither can run again.
 */
import type { ChooseAccount } from './authentication'
import { draw, drawClose, inPhoneLanguage, openVendorLayer } from './vendorLayer'

const texts = {
  ja: {
    title: { google: 'Googleアカウントを選択', apple: 'Apple IDを選択' },
    app: '「DORV」に進む',
    other: 'メールアドレス',
    next: '次へ',
    close: '選択せずに閉じる',
    simulation: 'お試し用のログインです。どのメールアドレスも使えます。',
  },
  en: {
    title: { google: 'Choose a Google account', apple: 'Choose an Apple ID' },
    app: 'to continue to DORV',
    other: 'E-mail address',
    next: 'Next',
    close: 'Close without choosing',
    simulation: 'A simulated sign-in: it takes any e-mail address.',
  },
  ko: {
    title: { google: 'Google 계정 선택', apple: 'Apple ID 선택' },
    app: 'DORV(으)로 이동',
    other: '이메일 주소',
    next: '다음',
    close: '선택하지 않고 닫기',
    simulation: '시뮬레이션 로그인입니다. 아무 이메일 주소나 사용할 수 있습니다.',
  },
  zh: {
    title: { google: '選擇 Google 帳戶', apple: '選擇 Apple ID' },
    app: '以繼續使用 DORV',
    other: '電子郵件地址',
    next: '下一步',
    close: '關閉，不選擇',
    simulation: '這是模擬登入，可使用任何電子郵件地址。',
  },
}

/** The chooser that Google or Apple would draw over the app. */
export const chooseAccountOnScreen: ChooseAccount = ({ provider, known }, signIn) =>
  new Promise((resolve, reject) => {
    const text = inPhoneLanguage(texts)
    const title = text.title[provider]
    const close = drawClose(text.close)
    const address = draw('input', '')
    // `required` and the type let the browser hold back the submit event, so `choose` never gets
    // an empty address from the form.
    Object.assign(address, { type: 'email', required: true, placeholder: 'viewer@example.com' })
    address.autocomplete = 'email'
    const other = draw(
      'form',
      'other',
      draw('label', '', text.other, address),
      draw('button', 'next', text.next),
    )
    const sheet = draw(
      'div',
      'sheet',
      draw('header', '', draw('h1', '', title), close),
      draw('p', 'app', text.app),
      ...known.map(accountRow),
      other,
      draw('p', 'note', text.simulation),
    )
    let isSigningIn = false
    // `cancel` is hoisted and can be passed before it is written, but it reads `layer`, which has
    // no value until this call returns: it must not be called before then.
    const layer = openVendorLayer(title, style, [sheet], cancel)

    function accountRow(email: string) {
      const row = draw('button', 'account', draw('i', '', email[0]!.toUpperCase()), email)
      row.onclick = () => choose(email)
      return row
    }

    function cancel() {
      // Taps on an inert sheet fall through to the dialog behind it, so this can still be reached
      // while `signIn` runs. Without the check the promise would give null although an account was
      // chosen.
      if (isSigningIn) return
      layer.close()
      resolve(null)
    }

    function choose(email: string) {
      if (isSigningIn) return
      // Never set back, because the layer closes whether `signIn` succeeds or fails; another try
      // needs a new chooser.
      isSigningIn = true
      sheet.inert = true
      signIn(email)
        .finally(() => layer.close())
        .then(resolve, reject)
    }

    close.onclick = cancel
    layer.dialog.onclick = ({ target }) => {
      // Clicks bubble up from the sheet as well; only one that hit the dialog itself was beside
      // the sheet.
      if (target === layer.dialog) cancel()
    }
    other.onsubmit = (event) => {
      // Otherwise the browser would send the form and load the page anew, which ends the app and
      // its pending promise.
      event.preventDefault()
      choose(address.value)
    }
  })

const style = `
dialog { background: rgb(10 11 18 / 62%); color: #1f2430; animation: appear 0.16s ease-out; }
.sheet {
  position: absolute; inset: auto 0 0; max-height: 100%; overflow-y: auto; overscroll-behavior: contain;
  padding: 12px 20px max(20px, env(safe-area-inset-bottom)); border-radius: 24px 24px 0 0;
  background: #fff; animation: rise 0.26s cubic-bezier(0.2, 0.9, 0.3, 1); transition: opacity 0.15s;
}
.sheet[inert] { opacity: 0.5; }
header { display: flex; align-items: center; justify-content: space-between; gap: 8px; }
h1 { font-size: 1.1875rem; line-height: 1.35; }
.close { display: grid; place-items: center; flex: none; width: 48px; height: 48px; margin-right: -14px; color: #5c6270; }
.close svg { width: 22px; height: 22px; }
.app { margin-bottom: 12px; color: #5c6270; font-size: 0.875rem; }
.account {
  display: flex; align-items: center; gap: 14px; width: 100%; min-height: 60px; padding: 8px 0;
  border-bottom: 1px solid #e7e9ee; text-align: left; overflow-wrap: anywhere;
}
.account:active { background: #f2f4f8; }
.account i {
  display: grid; place-items: center; flex: none; width: 36px; height: 36px; border-radius: 50%;
  background: #3c5a99; color: #fff; font-style: normal; font-weight: 600;
}
.other { display: flex; flex-wrap: wrap; align-items: end; gap: 12px; margin-top: 16px; }
label { flex: 1 1 8rem; color: #5c6270; font-size: 0.8125rem; }
input {
  display: block; width: 100%; min-height: 48px; margin-top: 4px; padding: 8px 14px; border: 1px solid #c3c8d4;
  border-radius: 12px; background: #fff; color: #1f2430; font: inherit; font-size: 1rem;
}
input::placeholder { color: #a0a6b4; }
input:focus { border-color: #3c5a99; outline: 2px solid #3c5a9940; }
.next { flex: none; min-height: 48px; padding: 8px 22px; border-radius: 12px; background: #3c5a99; color: #fff; font-weight: 600; }
.next:active { background: #304a80; }
.note { margin-top: 16px; color: #5c6270; font-size: 0.75rem; text-align: center; }
@keyframes appear { from { opacity: 0; } }
@keyframes rise { from { transform: translateY(60%); } }
@media (prefers-reduced-motion: reduce) { *, dialog { animation: none !important; } }
`

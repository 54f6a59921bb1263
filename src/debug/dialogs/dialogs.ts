/*
 * Holds the table behind the dialog catalogue: names, and functions that open a dialog when they
 * are given the app. Plain dialogs are built by `dialog` from localized texts, and nothing here
 * acts on the button that was pressed, so even the one for deleting an account only closes. Others
 * call the function that the feature itself exports, with sample values and, where one is asked
 * for, an empty callback. Those that appear more than once or differ in one detail are made by the
 * helpers above the table.
 */
import type { App } from '../../core/app'
import { showDiscountCoinDialog } from '../../features/coins/showDiscountCoinDialog'
import { purchaseError } from '../../features/store/purchaseError'
import { showAppeal } from '../../features/subscription/appealForPremium'
import { loadAppealPicture } from '../../features/subscription/appealPicture'
import { showRenewalFailure } from '../../features/subscription/showRenewalFailure'
import { confirmPlanChange } from '../../features/subscription/subscriptionDialogs'
import { askAboutAutoPurchase } from '../../features/work/unlock/showAutoPurchaseWarning'
import { textsOf } from '../../i18n/locale'
import type { Texts } from '../../i18n/texts'
import type { PremiumAppealDialogType } from '../../navigation/routes'
import type { AppDialogOptions } from '../../ui/layers/AppDialog'
import { showAppDialog } from '../../ui/layers/showAppDialog'
import { logoutQuestion } from '../menu/actions'

/**
 * The result is `unknown` because the entries differ in what they return, and no caller may rely
 * on it.
 */
type Show = (app: App) => unknown

/** Nothing but one of its buttons closes it. */
const insistent = { dismissOnBarrierTap: false, allowBackDismiss: false }

/**
 * Takes the options as a function, not as a value, because this module is evaluated before there
 * is an app. The texts are read anew from the store at each press, so a dialog follows the
 * language that is set at that moment. `app` is passed on for options that need more than texts,
 * as in `failedPurchase`.
 */
const dialog =
  (options: (texts: Texts, app: App) => AppDialogOptions): Show =>
  (app) =>
    showAppDialog(app, options(textsOf(app.store), app))

/**
 * The wording comes from `purchaseError`, as the message for the reason `unknown`, and isn't
 * repeated here. The message is used as the title, and the dialog has no body. The coin variant
 * serves two entries of the table, for normal and for discounted coins.
 */
const failedPurchase = (of: 'coins' | 'subscription') =>
  dialog(({ custom_dialog }, app) => ({
    title: purchaseError(app, of, 'unknown').userMessage,
    primaryLabel: custom_dialog.ok,
  }))

/**
 * Shared by two entries, the failed check and the error of the web view, so a change here shows in
 * both. `insistent` is spread first, so that an option written after it would win.
 */
const failedAgeCheck = dialog(({ age_verification_fail_modal: texts }) => ({
  ...insistent,
  title: texts.title,
  message: texts.message,
  primaryLabel: texts.button_label,
}))

/**
 * Stands for the warning before a take-over with Apple and the one with Google, which have the
 * same content. Confirming it takes nothing over.
 */
const takeOver = dialog(({ account_inherit_select: texts, custom_dialog }) => ({
  title: texts.note,
  message: texts.will_be_initialized,
  primaryLabel: custom_dialog.execution,
  secondaryLabel: custom_dialog.cancel,
}))

/**
 * The two questions differ only in their text, so the key of that text is the parameter. Its type
 * allows just these two keys, both of which take a `count`; 3 is a sample that shows how the
 * number is worked into the sentence.
 */
const hiding = (question: 'hide_favorite_confirm' | 'hide_viewing_history_confirm') =>
  dialog(({ library, yes_button, cancel_button }) => ({
    title: library[question]({ count: 3 }),
    primaryLabel: yes_button.yes,
    secondaryLabel: cancel_button.cancel,
  }))

/** Without a picture there is nothing to show. */
const appeal =
  (type: PremiumAppealDialogType): Show =>
  async (app) => {
    // A failed load is turned into `null`, so it ends like a missing picture: the button does
    // nothing visible and no rejection reaches the page.
    const picture = await loadAppealPicture(app, type).catch(() => null)
    // Awaiting keeps the returned promise pending until `showAppeal` is done, so a caller that
    // waits for it covers both the load and the display.
    if (picture) await showAppeal(app, picture)
  }

/** In the order in which they are listed; those without a dialog are headings. */
export const dialogs: readonly (readonly [name: string, show?: Show])[] = [
  ['コイン購入'],
  [
    'コイン購入: 未反映購入のリトライDialog',
    dialog(({ purchase_coin: { retry_dialog: texts } }) => ({
      title: texts.title,
      message: texts.body,
      primaryLabel: texts.positive_button,
      secondaryLabel: texts.negative_button,
    })),
  ],
  ['コイン購入: 購入失敗Dialog', failedPurchase('coins')],
  ['割引コイン購入: 購入エラーDialog', failedPurchase('coins')],
  [
    '割引コイン購入: 購入確認Dialog',
    (app) => showDiscountCoinDialog(app, { coins: '120', price: '¥160', onBuy() {} }),
  ],
  ['サブスク'],
  ['サブスク購入: 購入失敗Dialog', failedPurchase('subscription')],
  ['サブスク: プランアップグレードDialog', (app) => confirmPlanChange(app, 'weekly', 'monthly')],
  ['サブスク: プランダウングレードDialog', (app) => confirmPlanChange(app, 'monthly', 'weekly')],
  [
    'サブスク: 移行失敗Dialog',
    dialog(({ subscription: texts, custom_dialog }) => ({
      title: texts.subscription_transfer_error,
      message: texts.subscription_transfer_error_message({ store: 'App Store' }),
      primaryLabel: custom_dialog.ok,
    })),
  ],
  ['サブスク更新失敗Dialog', (app) => showRenewalFailure(app, () => {})],
  ['作品視聴'],
  ['自動購入ON確認Dialog', askAboutAutoPurchase],
  [
    '作品詳細: 作品閲覧前の年齢確認Dialog',
    dialog(({ age_verification_modal: texts }) => ({
      ...insistent,
      title: texts.title,
      message: texts.description,
      primaryLabel: texts.positive_button,
      secondaryLabel: texts.cancel_button,
    })),
  ],
  [
    '年齢確認: 視聴制限Dialog',
    dialog(({ age_access_denied_modal: texts }) => ({
      ...insistent,
      title: texts.title,
      message: texts.message,
      primaryLabel: texts.button_label,
    })),
  ],
  ['年齢確認: 確認失敗Dialog', failedAgeCheck],
  ['本人確認: WebViewエラー時の確認Dialog', failedAgeCheck],
  ['キャンペーン / ライブラリ'],
  [
    '無料キャンペーン: 注意事項Dialog',
    dialog(({ free_promo_topic: { Precautions_dialog: texts } }) => ({
      ...insistent,
      title: texts.title,
      message: texts.message,
      isLeftAligned: true,
      primaryLabel: texts.button_label,
    })),
  ],
  [
    'デイリーボーナス: 広告読み込み失敗Dialog',
    dialog(({ daily_bonus_dialog: texts }) => ({
      title: texts.ad_load_failure_dialog.title,
      primaryLabel: 'OK',
    })),
  ],
  ['ライブラリ: 閲覧履歴の非表示確認Dialog', hiding('hide_viewing_history_confirm')],
  ['ライブラリ: お気に入りの非表示確認Dialog', hiding('hide_favorite_confirm')],
  ['サブスク訴求Popup'],
  ['サブスク訴求: 完全有料話Popup', appeal('paidOnlyEpisode')],
  ['サブスク訴求: 視聴完了Popup', appeal('seasonCompleted')],
  ['サブスク訴求: CM Free使い切りPopup', appeal('cmFreeExhausted')],
  ['アカウント / その他'],
  [
    '利用規約改定のお知らせDialog',
    dialog(({ tos_revised: texts }) => ({
      ...insistent,
      title: texts.dialog_title,
      message: texts.dialog_message,
      primaryLabel: texts.dialog_button_label,
    })),
  ],
  ['アカウント引き継ぎ: Apple引き継ぎ前の注意Dialog', takeOver],
  ['アカウント引き継ぎ: Google引き継ぎ前の注意Dialog', takeOver],
  [
    'アカウント削除: 削除確認Dialog',
    dialog(({ account_deletion: texts, cancel_button }) => ({
      title: texts.confirm_title,
      message: texts.confirm_subtitle,
      primaryLabel: texts.delete_button,
      secondaryLabel: cancel_button.cancel,
      dismissOnBarrierTap: false,
    })),
  ],
  [
    'デバッグ: ログアウトして終了Dialog',
    dialog(({ custom_dialog }) => ({
      ...logoutQuestion,
      primaryLabel: custom_dialog.execution,
      secondaryLabel: custom_dialog.cancel,
    })),
  ],
  [
    '開発用Remote Endpoint: 保存確認Dialog',
    dialog(({ remote_endpoint: { save } }) => ({
      title: save.confirm_modal.title,
      message: save.confirm_modal.message({ endpoint: 'https://api.example.com' }),
      primaryLabel: save.confirm_modal.ok,
      secondaryLabel: save.confirm_modal.cancel,
    })),
  ],
]

/** Where the code of every page is that the app does not begin with. */
import '../ui/pictures/laterIcons'

/**
 * Nothing is fetched until the function is called. Each call runs `import()`, which loads the
 * module the first time and afterwards gives the one already loaded, so nothing needs to be
 * remembered here. The path is written out in full in each entry because a bundler has to see it
 * to split the code there.
 */
export const RevisedTermsPage = async () =>
  (await import('../features/account/RevisedTermsPage')).RevisedTermsPage
/**
 * The component is picked by its export name, so renaming it in its own file means changing it
 * here too.
 */
export const ServiceTermsPage = async () =>
  (await import('../features/account/ServiceTermsPage')).ServiceTermsPage
export const PrivacyPolicyPage = async () =>
  (await import('../features/account/PrivacyPolicyPage')).PrivacyPolicyPage
/**
 * The brackets around the `await` matter: without them the name would be looked up on the promise
 * instead of the module.
 */
export const AccountInheritDescriptionPage = async () =>
  (await import('../features/account/AccountInheritDescriptionPage')).AccountInheritDescriptionPage
export const AccountInheritSelectPage = async () =>
  (await import('../features/account/AccountInheritSelectPage')).AccountInheritSelectPage
export const AccountSettingPage = async () =>
  (await import('../features/account/AccountSettingPage')).AccountSettingPage
export const AccountRegisterPage = async () =>
  (await import('../features/account/AccountRegisterPage')).AccountRegisterPage
export const AccountDeletionPage = async () =>
  (await import('../features/account/AccountDeletionPage')).AccountDeletionPage
/**
 * A module apart from the deletion page, so having fetched that one doesn't mean that this one is
 * there.
 */
export const AccountDeletionCompletedPage = async () =>
  (await import('../features/account/AccountDeletionCompletedPage')).AccountDeletionCompletedPage
export const EditProfilePage = async () =>
  (await import('../features/account/EditProfilePage')).EditProfilePage
export const AvatarListPage = async () =>
  (await import('../features/account/AvatarListPage')).AvatarListPage
export const IdentityVerificationPage = async () =>
  (await import('../features/account/IdentityVerificationPage')).IdentityVerificationPage
/**
 * The hub offers a tab for recommendations only in Japan; listing the page here costs other
 * viewers no fetch by itself.
 */
export const RecommendFeedPage = async () =>
  (await import('../features/feed/RecommendFeedPage')).RecommendFeedPage
export const LibraryPage = async () => (await import('../features/library/LibraryPage')).LibraryPage
export const SearchPage = async () => (await import('../features/search/SearchPage')).SearchPage
export const FreePromoEventPage = async () =>
  (await import('../features/promotions/FreePromoEventPage')).FreePromoEventPage
export const WorkDetailPage = async () =>
  (await import('../features/work/views/WorkDetailPage')).WorkDetailPage
export const PurchaseHistoryPage = async () =>
  (await import('../features/library/PurchaseHistoryPage')).PurchaseHistoryPage
export const SubscriptionDetailPage = async () =>
  (await import('../features/subscription/SubscriptionDetailPage')).SubscriptionDetailPage
export const MySubscriptionPage = async () =>
  (await import('../features/subscription/MySubscriptionPage')).MySubscriptionPage
export const CoinPurchasePage = async () =>
  (await import('../features/rewards/CoinPurchasePage')).CoinPurchasePage
export const OfferWallPage = async () =>
  (await import('../features/rewards/OfferWallPage')).OfferWallPage
/**
 * A failed fetch rejects the promise. No entry here catches that or tries again, so it falls to
 * the caller.
 */
export const WebContentsPage = async () =>
  (await import('../features/links/WebContentsPage')).WebContentsPage
export const CreatorDetailPage = async () =>
  (await import('../features/work/views/CreatorDetailPage')).CreatorDetailPage
/**
 * Bears the name of the component but is a function that promises it, so it can't be put into JSX
 * as it stands.
 */
export const MyPage = async () => (await import('../features/mypage/MyPage')).MyPage
export const AnnounceListPage = async () =>
  (await import('../features/mypage/AnnounceListPage')).AnnounceListPage
export const AnnounceDetailPage = async () =>
  (await import('../features/mypage/AnnounceDetailPage')).AnnounceDetailPage
export const NewsPage = async () => (await import('../features/mypage/NewsPage')).NewsPage
export const HelpPage = async () => (await import('../features/mypage/HelpPage')).HelpPage
export const CommercialTransactionsPage = async () =>
  (await import('../features/mypage/CommercialTransactionsPage')).CommercialTransactionsPage
export const UserIdPage = async () => (await import('../features/mypage/UserIdPage')).UserIdPage
export const LicensePage = async () => (await import('../features/mypage/LicensePage')).LicensePage
/**
 * This page and the next both build on StatusPage, so whichever is loaded first brings that along
 * for the other.
 */
export const ForceUpdatePage = async () => (await import('./ForceUpdatePage')).ForceUpdatePage
export const MaintenancePage = async () => (await import('./MaintenancePage')).MaintenancePage
export const ServiceWebPage = async () =>
  (await import('../features/links/ServiceWebPage')).ServiceWebPage

import type {NativeStackScreenProps} from '@react-navigation/native-stack'

import type {BannerTarget} from './bannerTarget'

// The one vocabulary of screens. Route parameters are written to storage and outlive the session:
// never put a password, a PIN, a code or a token into them.

export type RootStackName = 'IntroductionStack' | 'AfterAuthStack' | 'BeforeAuthStack'

export type MainTabName =
  'DeDarUriza' | 'QuellipStack' | 'MarketplaceStack' | 'ChatStack' | 'ProfileStack'

/** Carries a guest's destination through sign-in: the tab to select and the screen to open on it. */
export type PrevRoute = {stack: MainTabName; screen?: RouteName; params?: object}

export type SigninParams = {prevRoute?: PrevRoute; cantGoBack?: boolean}

/** Presets the filters of a brand page. */
export type AddtionalFilter = {
  sorting?: {sortby: string; sorttype?: string}
  serverId?: string
  groupId?: string
  variantId?: string
  rating?: boolean
}

type BrandParams = {
  brandId: string
  brandName?: string
  categoryId?: string
  categoryName?: string
  addtionalFilter?: AddtionalFilter
}

type SectionParams = {
  slug?: string
  name?: string
  /** Set when all of the section's products are of one brand. */
  brandId?: string
  sectionId?: string
  isInstant?: boolean
  isKilat?: boolean
}

type SearchParams = {searchQuery: string}

/** What any route of a product listing may carry. */
export type ListingParams = Partial<BrandParams & SectionParams & SearchParams>

/** True in a route opened by the app, the text "true" in one opened by a link. */
type IsRequest = boolean | 'true'

type Nested<Routes> = {[Name in keyof Routes]: {screen: Name; params?: Routes[Name]}}[keyof Routes]

type OfPost = {timelineId: string}
/** Without an id it is the signed-in member. */
type OfMember = {memberId?: string} | undefined

export type HubRoutes = {
  HomeHub: undefined
  OnboardingHub: undefined
  OnboardingNavigator: undefined
  Timeline: {profileId?: string} | undefined
  /** With a post of the member's own, that one is edited. Who comes for a photo or video gets no keyboard. */
  CreatePost: (Partial<OfPost> & {isForMedia?: IsRequest}) | undefined
  Comment: OfPost & {isRequest?: IsRequest}
  ReportList: OfPost
  ReportReason: OfPost
  VideoDetail: OfPost
  DashboardProfile: {memberId: string; isRequest?: IsRequest}
  SearchProfileTimeline: undefined
  AllFollowing: undefined
  AllFollowRecommendation: undefined
  Information: {memberId?: string; initialRoute?: 'Follower' | 'Following'} | undefined
  EditProfileTimeline: undefined
  ComingSoon: undefined
}

type ProfileRoutes = {
  Profile: {memberId?: string; isRequest?: IsRequest} | undefined
  StoreDashboard: {memberId: string}
  OthersNFT: OfMember
  SocialHub: OfMember
  InformationStack: OfMember
  Follower: OfMember
  Following: OfMember
}

type FrameRoutes = Record<RootStackName | MainTabName | 'MainTabStack', SigninParams | undefined>

type RoutesWithParams = {
  Signin: SigninParams | undefined
  Register: {name: string; email: string; isGoogle: boolean} | undefined
  CategoryDetail: {categoryId: string; categoryName?: string}
  BrandDetail: BrandParams
  AllProduct: SectionParams
  ListSearchProduct: SearchParams
  AllBrand: {slug: string; brandName?: string}
  ProductDetail: {slug?: string; productid?: string}
  ReportReasonProduct: {title?: string} | undefined
  Store: {slug: string}
  /** "1" opens the goods that need restocking. */
  Product: {filterStock?: string} | undefined
  PaymentConfirmationBuyNow: {transactionCode: string}
  TrasactionDetail: {id_pesanan: string}
  TransactionDetailStore: {id_pesanan: string}
  /** With the id of one of its variations, a stored product is changed. */
  AddProduct: {idProductEdit?: string} | undefined
  /** The place in the draft of the variation to change; without it, a new one. */
  AddProductVariation: {position?: number} | undefined
  Complaint: {id_pesanan: string; transaction_detail_id: string}
  ComplaintChat: {transaction_id: string; name: string; code: string; isSeller?: boolean}
  /** One picked file, or with `transaction_id` all proofs of that case. */
  ComplaintImageView: {
    image?: string
    ratio?: number
    type?: 'image' | 'video'
    transaction_id?: string
    /** The `resolusi_created` of the proof to begin with. */
    currentImageId?: string
  }
  Voucher: {variationId: string}
  CreateVoucher: {variationId: string}
  AfterInputVoucher: {variationId: string}
  Chat: {receiver_type?: string; initialRouteName?: string; isDashboard?: boolean} | undefined
  ChatDetail: {
    receiverid: string
    memberid: string
    type: string
    lastMessage?: string
    /** The counterpart, from an opener that knows it. */
    senderName?: string
    senderPhoto?: string
    senderCode?: string
  }
  EventDetail: BannerTarget & {
    id: string
    title?: string
    description?: string
    bannerUrl?: string
    eventUrl?: string
  }
  TimelineNavigator: Nested<HubRoutes> | undefined
  ProfileNavigator: Nested<ProfileRoutes> | undefined
}

type PlainRouteName =
  | 'Introduction'
  | 'ResetPassword'
  | 'Marketplace'
  | 'Quellip'
  | 'QuellipBrands'
  | 'ChatTopTab'
  | 'Account'
  | 'StoreStack'
  | 'My Store'
  | 'Verification'
  | 'Bank'
  | 'RegisterStore'
  | 'StepOne'
  | 'StepTwo'
  | 'StepThree'
  | 'BurgerMenu'
  | 'SettingMenu'
  | 'PaymentConfirmation'
  | 'SearchProduct'
  | 'Cart'
  | 'Checkout'
  | 'Wishlist'
  | 'EditProfile'
  | 'ChangePassword'
  | 'Trasaction'
  | 'ComplaintList'
  | 'Balance'
  | 'TopUp'
  | 'PaymentConfirmationTopUp'
  | 'Withdrawal'
  | 'VerifAndAccount'
  | 'Notification'
  | 'NotifTopTab'
  | 'StoreNotification'
  | 'Announcment'
  | 'RazurNotification'
  | 'SellerTransaction'
  | 'SellerWithdrawal'
  | 'SellerBalanceHistory'
  | 'AddProductVariationList'
  | 'ArenaNavigator'
  | 'SellerSetting'
  | 'RequestInstant'
  | 'RequestKilat'
  | 'SellerModerationList'
  | 'AddProductVariationVoucher'
  | 'CreateVoucherAddProduct'
  | 'AfterInputVoucherAddProduct'
  | 'Promocode'
  | 'CheckoutBuyNow'
  | 'NotificationSetting'
  | 'BadgesSetting'
  | 'SocialHubSetting'
  | 'MarketplaceSetting'
  | 'MarketplaceNftSetting'
  | 'Setting'
  | 'MarketDashboard'
  | 'NFTDashboard'
  | 'AllFanpages'
  | 'AllGroups'

export type RouteParams = FrameRoutes &
  HubRoutes &
  ProfileRoutes &
  RoutesWithParams &
  Record<PlainRouteName, undefined>

export type RouteName = keyof RouteParams

/** The routes that cannot open without parameters. */
export type NameWithParams = {
  [Name in RouteName]: undefined extends RouteParams[Name] ? never : Name
}[RouteName]

/** The props of a route's screen. */
export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>

/** A route with its parameters, where the name is only known at run time. */
export type Destination = {name: RouteName; params?: object}

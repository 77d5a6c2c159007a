import type {NativeStackScreenProps} from '@react-navigation/native-stack'

import type {BannerTarget} from './bannerTarget'

// Route parameters are saved on the phone: never put a password, a PIN, a code or a token into
// them.

export type RootStackName = 'IntroductionStack' | 'AfterAuthStack' | 'BeforeAuthStack'

export type MainTabName =
  'DeDarUriza' | 'QuellipStack' | 'MarketplaceStack' | 'ChatStack' | 'ProfileStack'

/** What opens after a guest has signed in: the tab to select, and the screen to open in it. */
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

/** The parameters that a list of products can have, whichever route opens it. */
export type ListingParams = Partial<BrandParams & SectionParams & SearchParams>

/** In a link, true is the text "true". */
type RouteFlag = boolean | 'true'

type Nested<Routes> = {[Name in keyof Routes]: {screen: Name; params?: Routes[Name]}}[keyof Routes]

type OfPost = {timelineId: string}
/** Without a `memberId`, the screen is about the signed-in member. */
type OfMember = {memberId?: string} | undefined

export type HubRoutes = {
  HomeHub: undefined
  OnboardingHub: undefined
  OnboardingNavigator: undefined
  Timeline: {profileId?: string} | undefined
  /**
   * With a `timelineId`, the member edits that post. With `isForMedia`, the keyboard stays closed.
   */
  CreatePost: (Partial<OfPost> & {isForMedia?: RouteFlag}) | undefined
  /** With `isRequest`, a screen loads its post or profile even if the app has it already. */
  Comment: OfPost & {isRequest?: RouteFlag}
  ReportList: OfPost
  ReportReason: OfPost
  VideoDetail: OfPost
  DashboardProfile: {memberId: string; isRequest?: RouteFlag}
  SearchProfileTimeline: undefined
  AllFollowing: undefined
  AllFollowRecommendation: undefined
  Information: {memberId?: string; initialRoute?: 'Follower' | 'Following'} | undefined
  EditProfileTimeline: undefined
  ComingSoon: undefined
}

type ProfileRoutes = {
  Profile: {memberId?: string; isRequest?: RouteFlag} | undefined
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
  /** With `filterStock: "1"`, only the products that need restocking are shown. */
  Product: {filterStock?: string} | undefined
  PaymentConfirmationBuyNow: {transactionCode: string}
  TrasactionDetail: {id_pesanan: string}
  TransactionDetailStore: {id_pesanan: string}
  /**
   * `idProductEdit` is the id of a variation, whose product is then edited. Without it, a new
   * product is added.
   */
  AddProduct: {idProductEdit?: string} | undefined
  /**
   * `position` is the variation's place in the product's draft. Without it, a new variation is
   * added.
   */
  AddProductVariation: {position?: number} | undefined
  Complaint: {id_pesanan: string; transaction_detail_id: string}
  ComplaintChat: {transaction_id: string; name: string; code: string; isSeller?: boolean}
  /** Shows one picked file, or with `transaction_id` all pictures and videos of that complaint. */
  ComplaintImageView: {
    image?: string
    ratio?: number
    type?: 'image' | 'video'
    transaction_id?: string
    /** The `resolusi_created` time of the picture or video that is shown first. */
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
    /** The chat partner, if the screen that opens the chat knows them. */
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

export type ScreenProps<Name extends RouteName> = NativeStackScreenProps<RouteParams, Name>

/** A route with its parameters, for code that knows the route's name only at run time. */
export type Destination = {name: RouteName; params?: object}

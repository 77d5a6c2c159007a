import * as banners from '../drawings/banners.ts'
import * as empty from '../drawings/emptyScenes.ts'
import {hexagonPlate, hexagonRing, uploadStrip, uploadTile} from '../drawings/frames.ts'
import {gem, openCrate} from '../drawings/goods.ts'
import * as hub from '../drawings/hubScenes.ts'
import {centred, medium, square} from '../drawings/icon.ts'
import * as labels from '../drawings/labels.ts'
import {coin, logoMark, logoOutline, productLogo} from '../drawings/logo.ts'
import * as marks from '../drawings/marks.ts'
import {mascotHead} from '../drawings/mascot.ts'
import {colors, paints} from '../drawings/paints.ts'
import {spot} from '../drawings/stage.ts'
import {at, hexagon, sized} from '../drawings/svg.ts'
import * as welcome from '../drawings/welcomeScenes.ts'

/** Kept in `assets/illustrations`. */
export const illustrations = {
  logo: sized(360, centred(100, 100, logoMark)),
  logoGrey: square(at(0, 0, logoOutline(colors.darkGrey), 0.3)),
  logoNuGoods: productLogo('t-shirt-fill', paints.orange),
  logoNuNews: productLogo('newspaper-fill', paints.sky),
  logoNXAToken: medium(square(at(0, 0, coin(), 0.32))),
  logoNuLaunchpad: productLogo('rocket-launch-fill', paints.purple),

  illustrationStoreFrame: hexagonPlate(colors.backgroundImage),
  illustrationStoreFrameProgress: hexagonPlate(paints.brand),
  illustrationFrameLevel: sized(
    93,
    hexagonPlate(colors.background, 93, hexagon(0, 0, 44, paints.purple)),
  ),
  illustrationFrameStore: hexagonRing(paints.brand, 5),
  polygonPurpleFrame: hexagonRing(paints.purple, 6),
  polygonBackgroundFrame: hexagonRing(colors.background, 4),
  frameWithAvatar: hexagonPlate(
    paints.brand,
    93,
    hexagon(0, 0, 46, paints.slate),
    at(0, 16, mascotHead('calm'), 0.52),
  ),
  illustrationDefaultAvatar: hub.defaultAvatar,
  storeOnlineMarker: marks.presence(colors.primary),
  storeOfflineMarker: marks.presence(colors.shades4),

  upload: uploadTile('image', 'Unggah Logo', colors.darkGrey),
  uploadProof: uploadTile('file-arrow-up', 'Unggah Bukti', colors.darkGrey),
  uploadCover: uploadStrip('Unggah Sampul'),
  uploadOneMb: uploadTile('plus', 'Maks. 1 MB', colors.darkGrey),
  uploadImage: uploadTile('camera-plus', 'Tambah Foto', colors.primary),
  uploadImageBorder: uploadTile('image', '', colors.textField),

  illustrationOnboard1st: sized(1170, welcome.findGoods),
  illustrationOnboard2nd: sized(1170, welcome.paySafely),
  illustrationOnboard3rd: sized(1170, welcome.sellGoods),
  rafikiEmailStore: welcome.confirmCode,
  padlock3: welcome.lockedWithPin,
  mailSent: welcome.letterSent,
  pointReward: welcome.reward,
  paymentNuCoinSuccess: welcome.paidWithCoins,
  loginBG1: banners.signInWallpaper,

  notFound: empty.unplugged,
  variationNoData: empty.nothingFound,
  variationNoData2: empty.nothingBrowsed,
  emptyChat: empty.noChats,
  emptyComplaint: empty.noComplaints,
  emptyChatModeration: empty.noRecords,
  emptyReview: empty.noReviews,
  noTransaction: empty.noProducts,
  noDashboardStore: empty.noStore,
  noDashboardNFT: empty.noCollectibles,
  illustration404: empty.pageMissing,
  comingSoon: empty.comingSoon,
  maintenanceWarning: empty.maintenance,
  pobboReport: empty.reported,

  onboardHub: hub.hubWelcome,
  finishOnboardHub: hub.liftOff,
  sharePosting: hub.sharePost,
  shareFun: hub.shareFun,
  giveReaction: hub.react,
  giveComment: hub.comment,
  muchMore: hub.muchMore,
  pobmonLevelUp: hub.levelUp,
  illustrationCrate: spot(at(0, -32, gem, 0.5), at(0, 8, openCrate, 0.9)),
  illustrationBadge: labels.rewardBadge,
  bannerArena: banners.arenaWallpaper,
  comingSoonArena: banners.arenaPreview,
  comingSoonArenaBadges: banners.comingSoonRibbon,

  badgeInstant: labels.instantBadge,
  badgeKilat: labels.kilatBadge,
  instantNoBackground: labels.instantLettering,
  frameInstantRequest1: labels.standOut,
  frameInstantRequest2: labels.drawBuyers,
  frameInstantRequest3: labels.automatic,
  frameInstantRequest4: labels.saveTime,
  frameKilatRequest3: labels.sellMore,
  frameKilatRequest4: labels.trusted,
}

/** Kept in `assets/compressedIllustrations`. */
export const compressedIllustrations = {
  pobmon: welcome.greeting,
  pobmonpobmin: welcome.twoFriends,
  pobboVR: welcome.virtualReality,
  pobboArena: hub.champion,
  pobmonSorry: empty.sorry,
  pobmonOops: empty.oops,
  emptySearchProduct: empty.startSearching,
  illustrationCartEmpty: empty.emptyCart,
  image404: empty.missingPicture,
  backgroundOnboard: banners.hubWallpaper,
  bannerInstant: banners.instantBanner,
  bannerKilat: banners.kilatBanner,
  bannerQuellip: banners.quellipBanner,
  comingSoonQuellipBadges: banners.quellipMark,
  comingSoonQuellipInfo: banners.quellipSteps,
}

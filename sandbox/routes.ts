/*
 * Joins the areas of the sandbox into one, which decides under which prefix each is reached and
 * which of them gets a request that several could answer. A request first passes the step that
 * meets deadlines and then goes to the areas in the order of the calls below. That order is part
 * of the behaviour, so a new area has to be placed with care.
 */
import {arenaRoutes} from './account/arenaRoutes.ts'
import {deviceRoutes} from './account/deviceRoutes.ts'
import {mailLinkRoutes} from './auth/mailLinks.ts'
import {pinRoutes} from './account/pinRoutes.ts'
import {profileRoutes} from './account/profileRoutes.ts'
import {signInRoutes} from './auth/signInRoutes.ts'
import {withdrawalRoutes} from './balance/withdrawals/routes.ts'
import {walletRoutes} from './account/walletRoutes.ts'
import {balanceHistoryRoutes} from './balance/history/routes.ts'
import {topUpRoutes} from './balance/top-ups/routes.ts'
import {buyNowRoutes} from './cart/routes/buyNow.ts'
import {cartRoutes} from './cart/routes/cart.ts'
import {payRoutes} from './cart/routes/pay.ts'
import {promoRoutes} from './cart/routes/promos.ts'
import {webCheckoutRoutes} from './cart/routes/webCheckout.ts'
import {pictureRoutes} from './catalogue/pictures/routes.ts'
import {catalogueRoutes} from './catalogue/routes.ts'
import {promotionPageRoutes} from './catalogue/routes/promotionPages.ts'
import {chatRoutes} from './chat/routes.ts'
import {createArea} from './frame/area.ts'
import {hubFileRoutes} from './hub-feed/files.ts'
import {hubFeedRoutes} from './hub-feed/routes.ts'
import {hubPeopleRoutes} from './hub-people/routes.ts'
import {notificationRoutes} from './notifications/routes.ts'
import {mediaRoutes} from './media/routes.ts'
import {complaintRoutes} from './orders/complaints/routes.ts'
import {proofRoutes} from './orders/complaints/proofs.ts'
import {meetDeadlines} from './orders/deadlines.ts'
import {orderRoutes} from './orders/routes.ts'
import {salesRoutes} from './orders/sales/routes.ts'
import {productRoutes} from './product/routes.ts'
import {billPageRoutes} from './payment/billPage.ts'
import {paymentPictureRoutes} from './payment/pictures.ts'
import {paymentRoutes} from './payment/routes.ts'
import {quellipRoutes} from './catalogue/quellip/routes.ts'
import {quellipWebRoutes} from './catalogue/quellip/webRoutes.ts'
import {codeRoutes} from './seller-products/codeRoutes.ts'
import {outsidePageRoutes} from './services/outsidePages.ts'
import {serviceRoutes} from './services/routes.ts'
import {registrationRoutes} from './seller-store/registration/routes.ts'
import {storeDashboardRoutes} from './seller-store/dashboardRoutes.ts'
import {sellerStoreRoutes} from './seller-store/routes.ts'
import {labelRoutes} from './seller-store/labels/routes.ts'
import {editorRoutes} from './seller-products/editor/routes.ts'
import {shelfRoutes} from './seller-products/shelfRoutes.ts'
import {sharedPageRoutes, webRoutes} from './web/routes.ts'
import {staticFileRoutes} from './web/staticFiles.ts'

/**
 * All routes of the sandbox. If two areas serve the same path, the one that is listed first gets
 * the request.
 */
export const routes = createArea()

// Stands before the areas, so that a handler finds the state as `meetDeadlines` leaves it.
// Registered after them, it would come too late for requests that they had already answered.
routes.use(async (c, next) => {
  // The call isn't awaited, so its changes have to be made by the time it returns. If it became
  // asynchronous, a handler could start before they were done.
  meetDeadlines(c.var.state)
  await next()
})

// Must come before `chatRoutes`. Both serve "/marketplace/chat/listmobile": `complaintRoutes`
// answers only the requests about complaints, and leaves the others to `chatRoutes`.
routes.route('/api', complaintRoutes)
routes.route('/api', signInRoutes)
routes.route('/api', profileRoutes)
routes.route('/api', deviceRoutes)
routes.route('/api', pinRoutes)
routes.route('/api', walletRoutes)
routes.route('/api', balanceHistoryRoutes)
routes.route('/api', topUpRoutes)
routes.route('/api', hubPeopleRoutes)
routes.route('/api', hubFeedRoutes)
routes.route('/api', notificationRoutes)
routes.route('/api', cartRoutes)
routes.route('/api', buyNowRoutes)
routes.route('/api', promoRoutes)
routes.route('/api', payRoutes)
routes.route('/api', paymentRoutes)
routes.route('/api', orderRoutes)
// An area's own paths leave out the prefix: "/store/voucherins/list" in `codeRoutes` is reached as
// "/api/store/voucherins/list".
routes.route('/api', codeRoutes)
routes.route('/api', salesRoutes)
routes.route('/api', chatRoutes)
routes.route('/api', storeDashboardRoutes)
routes.route('/api', sellerStoreRoutes)
routes.route('/api', registrationRoutes)
routes.route('/api', withdrawalRoutes)
routes.route('/api', productRoutes)
routes.route('/api', shelfRoutes)
// Must come before `catalogueRoutes`. Both serve the lists of servers and groups: `editorRoutes`
// answers sellers, and leaves the requests of buyers to `catalogueRoutes`.
routes.route('/api', editorRoutes)
routes.route('/api', labelRoutes)
routes.route('/api', catalogueRoutes)
routes.route('/api', quellipRoutes)

routes.route('/services', serviceRoutes)
routes.route('/services', outsidePageRoutes)
// These areas share "/web" with `webRoutes`, which answers whatever is left. A new area below
// "/web" belongs here, because after `webRoutes` it would get no requests.
routes.route('/web', mailLinkRoutes)
routes.route('/web', promotionPageRoutes)
routes.route('/web', quellipWebRoutes)
// `productDetailRecord` writes product addresses that begin with "/market" as plain text, so they
// don't follow a change of this prefix.
routes.route('/market', webCheckoutRoutes)
routes.route('/market', billPageRoutes)
routes.route('/arena', arenaRoutes)
// From here on, areas are mounted at the root and their own paths are the full ones. They come
// after the areas with a prefix, so where both match a path, the one with the prefix answers.
routes.route('/', mediaRoutes)
routes.route('/', proofRoutes)
routes.route('/', hubFileRoutes)
routes.route('/', paymentPictureRoutes)
routes.route('/', pictureRoutes)
routes.route('/', staticFileRoutes)
// Comes from the same module as `webRoutes` but is mounted apart from it, because its paths don't
// begin with the "/web" prefix that `webRoutes` gets.
routes.route('/', sharedPageRoutes)
// Last, because it answers every path below "/web" that no other area serves.
routes.route('/web', webRoutes)

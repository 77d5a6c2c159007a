import {deviceRoutes} from './accounts/deviceRoutes.ts'
import {mailLinkRoutes} from './accounts/mailLinks.ts'
import {pinRoutes} from './accounts/pinRoutes.ts'
import {profileRoutes} from './accounts/profileRoutes.ts'
import {signInRoutes} from './accounts/signInRoutes.ts'
import {walletRoutes} from './accounts/walletRoutes.ts'
import {pictureRoutes} from './catalogue/pictures/routes.ts'
import {catalogueRoutes} from './catalogue/routes.ts'
import {promotionPageRoutes} from './catalogue/routes/promotionPages.ts'
import {createArea} from './frame/area.ts'
import {hubRoutes} from './hub/routes.ts'
import {inboxRoutes} from './inbox/routes.ts'
import {mediaRoutes} from './media/routes.ts'
import {orderRoutes} from './orders/routes.ts'
import {quellipRoutes} from './quellip/routes.ts'
import {quellipWebRoutes} from './quellip/webRoutes.ts'
import {serviceRoutes} from './services/routes.ts'
import {storeRoutes} from './store/routes.ts'
import {webRoutes} from './web/routes.ts'

/** Every area of the sandbox, under the path where it answers. */
export const routes = createArea()

routes.route('/api', signInRoutes)
routes.route('/api', profileRoutes)
routes.route('/api', deviceRoutes)
routes.route('/api', pinRoutes)
routes.route('/api', walletRoutes)
routes.route('/api', hubRoutes)
routes.route('/api', inboxRoutes)
routes.route('/api', orderRoutes)
routes.route('/api', storeRoutes)
routes.route('/api', catalogueRoutes)
routes.route('/api', quellipRoutes)

routes.route('/services', serviceRoutes)
routes.route('/web', webRoutes)
routes.route('/web', mailLinkRoutes)
routes.route('/web', promotionPageRoutes)
routes.route('/web', quellipWebRoutes)
routes.route('/', mediaRoutes)
routes.route('/', pictureRoutes)

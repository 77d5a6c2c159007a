import {walletRoutes} from './accounts/walletRoutes.ts'
import {createArea} from './frame/area.ts'
import {serviceRoutes} from './services/routes.ts'

/** Every area of the sandbox, under the path where it answers. */
export const routes = createArea()

routes.route('/api', walletRoutes)

routes.route('/services', serviceRoutes)

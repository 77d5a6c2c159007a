/*
 * Joins four route areas under one shared prefix, so the paths inside each area are written
 * without "/marketplace".
 */
import {createArea} from '../frame/area.ts'
import {filterListRoutes} from './routes/filterLists.ts'
import {homeRoutes} from './routes/home.ts'
import {listingRoutes} from './routes/listings.ts'
import {railRoutes} from './routes/rails.ts'

export const catalogueRoutes = createArea()
  .route('/marketplace', homeRoutes)
  .route('/marketplace', listingRoutes)
  .route('/marketplace', railRoutes)
  .route('/marketplace', filterListRoutes)

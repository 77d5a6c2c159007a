/*
 * Joins the product areas into one, which puts the detail routes below "/marketplace" and the
 * wishlist below "/marketplace/wishlist".
 */
import {createArea} from '../frame/area.ts'
import {detailRoutes} from './detailRoutes.ts'
import {storeRoutes} from './storeRoutes.ts'
import {wishlistRoutes} from './wishlistRoutes.ts'

export const productRoutes = createArea()
  .route('/marketplace', detailRoutes)
  .route('/marketplace/wishlist', wishlistRoutes)
  .route('/', storeRoutes)

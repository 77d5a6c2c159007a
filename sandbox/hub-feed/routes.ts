/*
 * Joins the feed's route groups into one area. All are mounted at the root, so their paths stay as
 * written.
 */
import {createArea} from '../frame/area.ts'
import {postingRoutes} from './postingRoutes.ts'
import {readingRoutes} from './readingRoutes.ts'
import {reportRoutes} from './reportRoutes.ts'
import {responseRoutes} from './responseRoutes.ts'

export const hubFeedRoutes = createArea()
  .route('/', readingRoutes)
  .route('/', postingRoutes)
  .route('/', responseRoutes)
  .route('/', reportRoutes)

/*
 * Joins the hub's profile, follow and onboarding routes into one area, all mounted at the root.
 */
import {createArea} from '../frame/area.ts'
import {followRoutes} from './followRoutes.ts'
import {onboardingRoutes} from './onboardingRoutes.ts'
import {hubProfileRoutes} from './profileRoutes.ts'

export const hubPeopleRoutes = createArea()
  .route('/', hubProfileRoutes)
  .route('/', followRoutes)
  .route('/', onboardingRoutes)

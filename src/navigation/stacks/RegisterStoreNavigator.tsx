/*
 * Draws the registration of a store as a stack of steps inside one frame, which stays mounted
 * while the steps change.
 */
import type {ScreenProps} from '@/core/navigation/routes'
import {
  RegistrationFrame,
  StepOne,
  StepThree,
  StepTwo,
} from '@/features/seller-store/registration/screens'

import type {RouteTable} from '../table/routeTable'
import {TableStack} from '../table/TableStack'

/**
 * `RegisterStore` and `StepOne` draw the same screen. The first slides in from the right, the
 * second from the left, so that coming from step two looks like going back.
 */
const stepRoutes = {
  RegisterStore: {header: 'none', transition: 'slide_from_right', screen: StepOne},
  StepOne: {header: 'none', transition: 'slide_from_left', screen: StepOne},
  StepTwo: {header: 'none', transition: 'slide_from_right', screen: StepTwo},
  StepThree: {header: 'none', transition: 'slide_from_right', screen: StepThree},
} satisfies RouteTable

/**
 * The three steps of registering a store. This file imports their code, so load it with
 * `lazyScreen`.
 */
export function RegisterStoreNavigator({navigation}: ScreenProps<'Verification'>) {
  // This `navigation` belongs to the route around the steps, so leaving closes the whole
  // registration and not just one step.
  return (
    <RegistrationFrame onLeave={() => navigation.goBack()}>
      <TableStack routes={stepRoutes} />
    </RegistrationFrame>
  )
}

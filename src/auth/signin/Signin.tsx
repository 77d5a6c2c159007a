/*
 * Shows the sign-in form to a guest, and a spinner once a customer is set. The route's params
 * decide whether there is a way back, and with it the header and the exit on a double back press.
 */
import {aCustomer} from '@/core/member/cells'
import type {ScreenProps} from '@/core/navigation/routes'
import {useExitOnDoubleBack} from '@/core/navigation/useExitOnDoubleBack'
import {useCellValue} from '@/core/state/useCell'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'

import {AuthHeader} from '../components/AuthHeader'
import {IllustratedScreen} from '../components/IllustratedScreen'
import {SigninForm} from './SigninForm'

/** Where a guest signs in: a screen of its own, or in place of a members' tab. */
export function Signin({route: {params}}: ScreenProps<'Signin'>) {
  // `startSignIn` sets the customer before it loads the profile and opens the members' screens.
  // The spinner fills that gap, so the form can't be used again meanwhile.
  const isAccepted = useCellValue(aCustomer) !== null
  const canGoBack = params !== undefined && !params.cantGoBack
  useExitOnDoubleBack(!canGoBack)

  if (isAccepted) {
    return (
      <Screen>
        <Spinner />
      </Screen>
    )
  }

  return (
    <IllustratedScreen edges={params?.cantGoBack ? ['top'] : ['top', 'bottom']}>
      {canGoBack && <SignInHeader />}
      <SigninForm destination={params} />
    </IllustratedScreen>
  )
}

const SignInHeader = () => <AuthHeader title="Selamat Datang" />

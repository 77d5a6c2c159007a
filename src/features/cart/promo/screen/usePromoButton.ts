import {useNavigation} from '@react-navigation/native'

import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {goBack} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'

import {usePromoRequest} from '../usePromoRequest'

/** A button of the promo screen. It tells of a refusal; a success leads back unless told otherwise. */
export function usePromoButton(key: string) {
  const navigation = useNavigation()
  const {run, loading} = usePromoRequest(key)

  // The member may have gone back meanwhile, and the cart must not close too.
  const leave = () => navigation.isFocused() && goBack()

  const press = (request: () => Promise<Answer>, onSuccess: () => void = leave) =>
    run(request, answer => (agreed(answer) ? onSuccess() : showSnackbar(failureMessage(answer))))

  return {press, loading}
}

import {useNavigation} from '@react-navigation/native'

import {agreed, failureMessage, type Answer} from '@/core/api/envelope'
import {goBack} from '@/core/navigation/openRoute'
import {showSnackbar} from '@/core/snackbar'

import {usePromoRequest} from '../usePromoRequest'

/** After a success, the promo screen closes, unless `onSuccess` is given. */
export function usePromoButton(key: string) {
  const navigation = useNavigation()
  const {run, loading} = usePromoRequest(key)

  // If the member has already gone back, going back once more would close the cart.
  const leave = () => navigation.isFocused() && goBack()

  const press = (request: () => Promise<Answer>, onSuccess: () => void = leave) =>
    run(request, answer => (agreed(answer) ? onSuccess() : showSnackbar(failureMessage(answer))))

  return {press, loading}
}

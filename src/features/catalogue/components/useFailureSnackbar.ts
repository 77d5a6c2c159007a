import {useEffect} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'

/**
 * Tells the shopper that a search failed, since the results of the previous search stay on screen.
 */
export function useFailureSnackbar(hasFailed: boolean) {
  useEffect(() => {
    if (hasFailed) showSnackbar(GENERAL_FAILURE)
  }, [hasFailed])
}

import {useEffect} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'

/**
 * Tells the shopper that a search failed. What the previous search found stays on screen, and would
 * otherwise look like the result of the new one.
 */
export function useFailureSnackbar(hasFailed: boolean) {
  useEffect(() => {
    if (hasFailed) showSnackbar(GENERAL_FAILURE)
  }, [hasFailed])
}

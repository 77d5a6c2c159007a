import {useEffect} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'

/** The catalogue words a failed list as "not found". This tells the shopper the difference. */
export function useFailureSnackbar(hasFailed: boolean) {
  useEffect(() => {
    if (hasFailed) showSnackbar(GENERAL_FAILURE)
  }, [hasFailed])
}

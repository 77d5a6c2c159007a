import {useEffect} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import {showSnackbar} from '@/core/snackbar'

/** For a failed search that leaves the earlier hits on screen, which would pass for its own. */
export function useFailureSnackbar(hasFailed: boolean) {
  useEffect(() => {
    if (hasFailed) showSnackbar(GENERAL_FAILURE)
  }, [hasFailed])
}

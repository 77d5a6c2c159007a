import {derived} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'

import {aTextChat} from './conversationState'

const sHasUnsentText = derived(get => get(aTextChat).trim() !== '')

/** Used by the whole app, since a half-written message outlasts its screen. */
export const useUnsentTextWarning = () => useUnloadWarning(useCellValue(sHasUnsentText))

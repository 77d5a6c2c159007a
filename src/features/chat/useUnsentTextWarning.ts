import {derived} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'

import {aTextChat} from './conversationState'

const sHasUnsentText = derived(get => get(aTextChat).trim() !== '')

/** The half-written message outlasts its screen, so the app uses this hook as long as it is open. */
export const useUnsentTextWarning = () => useUnloadWarning(useCellValue(sHasUnsentText))

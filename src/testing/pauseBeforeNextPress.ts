import {delay} from '@/core/timing'
import {TAP_GUARD_MS} from '@/ui/buttons/Pressable'

/** The same control drops a second press that comes sooner, as the rest of a double tap. */
export const pauseBeforeNextPress = () => delay(TAP_GUARD_MS + 50)

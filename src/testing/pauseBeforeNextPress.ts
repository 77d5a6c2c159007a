import {delay} from '@/core/timing'
import {TAP_GUARD_MS} from '@/ui/buttons/Pressable'

/** A control ignores a second press that comes sooner, since it may be part of a double tap. */
export const pauseBeforeNextPress = () => delay(TAP_GUARD_MS + 50)

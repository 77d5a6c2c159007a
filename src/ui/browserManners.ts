import type {ReactNode} from 'react'
import type {NativeSyntheticEvent, ViewStyle} from 'react-native'

// What the kit's parts need in a browser to behave as they do on a phone. A phone needs none of it.

/** Properties for a view whose clicks must not reach a press area around it. */
export const keepClicks: object = {}

/**
 * Properties for a press area. The space bar also presses a switch, a check box, a radio button or a
 * tab; and a key that is still held when the focus comes presses nothing.
 */
export const pressByKey = (_role?: string): object | undefined => undefined

/** Is this the event of a key that has been held for a while, and repeats itself? */
export const isHeldKey = (_event: NativeSyntheticEvent<unknown>): boolean => false

/** Properties for a view that is only for the eye: the keyboard passes over all that is in it. */
export const inert: object = {}

/** The `useNativeDriver` of every animation; a browser has no such driver and warns when asked. */
export const HAS_NATIVE_DRIVER: boolean = true

/** Takes away the browser's focus ring, where a caret or a border of our own shows the focus. */
export const noFocusRing: ViewStyle = {}

/** Properties that make a text with `onPress` a stop for the keyboard, which Enter presses. */
export const pressOnEnter: object = {}

/** Properties for an area that only takes long presses: the keyboard makes one with Enter. */
export const longPressOnEnter = (_label: string, _onLongPress?: () => void): object => ({})

/** Properties for a row of choices that is one stop for the keyboard: the arrows step through it. */
export const stepOnArrows: object = {}

/** The child that gives a press area its `hitSlop`. */
export const slopArea = (_hitSlop: number): ReactNode => null

/** For a control beside a field: a press leaves the focus, and so the keyboard, where it is. */
export const keepFocus = {}

/**
 * Runs the work once the press that is under way has ended. A browser takes the focus from a field as a
 * press begins, and what changes then under the finger is never pressed. A phone presses first.
 */
export const afterPress = (work: () => void) => work()

/** A style: a field of several lines is as high as its text. */
export const growsWithText = {}

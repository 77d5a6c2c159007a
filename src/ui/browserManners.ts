import type {ReactNode} from 'react'
import type {NativeSyntheticEvent, TextInputChangeEvent, ViewStyle} from 'react-native'

// The phone's version, which mostly does nothing. The comments describe what `browserManners.web.ts` does
// in a browser.

/** Props for browsers only: a click doesn't also press the area around the view. */
export const stopClicks: object = {}

/**
 * Does nothing on phones. In a browser, lets the space bar press switches, check boxes and the
 * like, and makes a held key press only once.
 */
export const pressByKey = (_role?: string): object | undefined => undefined

/**
 * Does nothing on phones, where `aria-selected` is enough. In a browser, tells screen readers
 * whether a button, such as a like, is chosen.
 */
export const pressedState = (_isChosen?: boolean): object | undefined => undefined

/** In a browser, true for an event that repeats while a key is held down. */
export const isHeldKey = (_event: NativeSyntheticEvent<unknown>): boolean => false

/** Where the caret of a text field stands after a change. */
export const caretOf = ({nativeEvent}: TextInputChangeEvent) => nativeEvent.selection?.end

/** In a browser, the attribute `inert`: the Tab key, presses and screen readers skip the view. */
export const inert: object = {}

/** The `useNativeDriver` of every animation; false in browsers. */
export const HAS_NATIVE_DRIVER: boolean = true

/**
 * Hides the focus ring in a browser; empty on phones. Only for text fields, where the caret shows
 * the focus, and for views that the Tab key skips.
 */
export const noFocusRing: ViewStyle = {}

/** In a browser, these props let Tab reach a text with `onPress`, and Enter press it. */
export const pressOnEnter: object = {}

/** Props for browsers only: Enter works like a long press. */
export const longPressOnEnter = (_label: string, _onLongPress?: () => void): object => ({})

/** Props for browsers only: the arrow keys step through a row of choices. */
export const stepOnArrows: object = {}

/**
 * Draws nothing on phones. In a browser, which ignores `hitSlop`, it draws an invisible child that
 * enlarges the press area.
 */
export const slopArea = (_hitSlop: number): ReactNode => null

/** Props for browsers only: a press leaves the focus in the text field. */
export const keepFocus = {}

/** In browsers only, `work` waits until no press is going on. */
export const afterPress = (work: () => void) => work()

/** Only browsers need this style for a field to grow with its text. */
export const growsWithText = {}

import type {ReactNode} from 'react'
import type {NativeSyntheticEvent, ViewStyle} from 'react-native'

// What `src/ui` needs in a browser to behave as on a phone. This is the phone's version, which does
// nothing: the comments describe `browserManners.web.ts`.

/** Keeps a view's clicks from the press area around it. */
export const stopClicks: object = {}

/**
 * Lets the space bar press switches, check boxes, radio buttons and tabs, and makes a key that is
 * held down press only once.
 */
export const pressByKey = (_role?: string): object | undefined => undefined

/**
 * Tells a browser's screen readers whether a button, such as a like, is chosen. On phones,
 * `aria-selected` does.
 */
export const pressedState = (_isChosen?: boolean): object | undefined => undefined

/** True for an event that the browser repeats while a key is held down. */
export const isHeldKey = (_event: NativeSyntheticEvent<unknown>): boolean => false

/** A browser's `inert` attribute: the Tab key, presses and screen readers skip the view. */
export const inert: object = {}

/** The `useNativeDriver` of every animation. Browsers have no such driver. */
export const HAS_NATIVE_DRIVER: boolean = true

/** Hides the browser's focus ring, where a caret or a border of our own shows the focus. */
export const noFocusRing: ViewStyle = {}

/** Lets Tab reach a text with `onPress`, and Enter press it. */
export const pressOnEnter: object = {}

/** For an area that takes only long presses: Tab reaches it, and Enter works like a long press. */
export const longPressOnEnter = (_label: string, _onLongPress?: () => void): object => ({})

/** In a browser: lets the arrow keys step through a row of choices. */
export const stepOnArrows: object = {}

/**
 * In a browser: an invisible child that enlarges a press area, since browsers ignore `hitSlop`. A
 * phone needs none.
 */
export const slopArea = (_hitSlop: number): ReactNode => null

/** Keeps the focus in a text field when a control beside it is pressed. */
export const keepFocus = {}

/**
 * Call it when a text field has lost the focus. In a browser, `work` runs only after the press that
 * took the focus has ended. If `work` moved the pressed button sooner, the press would have no
 * effect.
 */
export const afterPress = (work: () => void) => work()

/** Makes a field of several lines as high as its text. Only browsers need this style. */
export const growsWithText = {}

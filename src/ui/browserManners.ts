import type {ReactNode} from 'react'
import type {NativeSyntheticEvent, ViewStyle} from 'react-native'

// What `src/ui` needs in a browser to behave as on a phone. This is the phone's version, which does
// nothing: the comments describe `browserManners.web.ts`.

/** In a browser: props for a view whose clicks must not reach the press area around it. */
export const stopClicks: object = {}

/**
 * Props for a press area. In a browser the space bar presses only buttons; with these props, also
 * switches, check boxes, radio buttons and tabs. A key that is held down presses only once, even if
 * the focus moves meanwhile.
 */
export const pressByKey = (_role?: string): object | undefined => undefined

/**
 * Props that tell screen readers whether a button, such as a like, is chosen. A phone reads
 * `aria-selected`. Browsers ignore that on buttons, and read `aria-pressed`.
 */
export const pressedState = (_isChosen?: boolean): object | undefined => undefined

/** True for an event that the browser repeats while a key is held down. */
export const isHeldKey = (_event: NativeSyntheticEvent<unknown>): boolean => false

/**
 * In a browser: props for a view that is only looked at. The Tab key, presses and screen readers
 * skip it.
 */
export const inert: object = {}

/** The `useNativeDriver` of every animation. It is false in a browser, which has no such driver. */
export const HAS_NATIVE_DRIVER: boolean = true

/** Hides the browser's focus ring, where a caret or a border of our own shows the focus. */
export const noFocusRing: ViewStyle = {}

/** In a browser: props for a text with `onPress`. The Tab key reaches it, and Enter presses it. */
export const pressOnEnter: object = {}

/**
 * In a browser: props for an area that takes only long presses. The Tab key reaches it, and Enter
 * counts as a long press.
 */
export const longPressOnEnter = (_label: string, _onLongPress?: () => void): object => ({})

/**
 * In a browser: props for a row of choices. The Tab key reaches one of them, and the arrow keys
 * choose another.
 */
export const stepOnArrows: object = {}

/**
 * In a browser: an invisible child that enlarges a press area, since browsers ignore `hitSlop`. A
 * phone needs none.
 */
export const slopArea = (_hitSlop: number): ReactNode => null

/**
 * In a browser: props for a control beside a text field. A press on the control leaves the focus in
 * the field.
 */
export const keepFocus = {}

/**
 * Runs `work` at once on a phone. In a browser, it waits until the current press has ended: a press
 * takes the focus from a text field as soon as it begins, and if `work` then moved the buttons, the
 * press would miss its button.
 */
export const afterPress = (work: () => void) => work()

/**
 * In a browser: a style that makes a field of several lines as high as its text. On a phone, such a
 * field grows by itself.
 */
export const growsWithText = {}

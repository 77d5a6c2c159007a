import type {Selectors} from '@playwright/test'

/* Two filters for locators. They run inside the page, so they can't use anything from this module. */

/**
 * Keeps what is on the front screen. Covered screens and tabs that were left stay in the page, with
 * `aria-hidden`.
 */
const onFrontScreen = () => ({
  queryAll(element: Element) {
    // Small elements with `aria-hidden`, such as a badge in a labelled button, are still visible.
    const isHiddenScreen = (node: Element) =>
      node.ariaHidden === 'true' &&
      node.clientWidth >= document.body.clientWidth &&
      node.clientHeight > document.body.clientHeight / 2

    for (let node: Element | null = element; node; node = node.parentElement) {
      if (isHiddenScreen(node)) return []
    }
    // The real input behind a row of boxes for a code is transparent on purpose. A person can still
    // type into it, so it counts as visible.
    const opacityProperty = !element.matches('input, textarea')
    return element.checkVisibility({opacityProperty}) ? [element] : []
  },
})

/** Leaves out elements behind an open sheet. A person can still read them, but can't press them. */
const notBehindModal = () => ({
  queryAll(element: Element) {
    const modal = [...document.querySelectorAll('[aria-modal="true"][role="dialog"]')].at(-1)
    const position = modal?.compareDocumentPosition(element) ?? 0
    return position & Node.DOCUMENT_POSITION_PRECEDING ? [] : [element]
  },
})

export const ON_FRONT_SCREEN = 'on-front-screen='
export const NOT_BEHIND_MODAL = 'not-behind-modal='

export async function registerSelectors(selectors: Selectors) {
  await selectors.register('on-front-screen', onFrontScreen)
  await selectors.register('not-behind-modal', notBehindModal)
}

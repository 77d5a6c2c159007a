import type {Selectors} from '@playwright/test'

/*
 * Two filters for locators. They run inside the page, so each must stand on its own.
 */

/** Screens below the top of a stack and tabs that were left stay in the page, hidden by ARIA. */
const onFrontScreen = () => ({
  queryAll(element: Element) {
    // Small hidden things, such as a badge inside a labelled button, are there for the eye.
    const isHiddenScreen = (node: Element) =>
      node.ariaHidden === 'true' &&
      node.clientWidth >= document.body.clientWidth &&
      node.clientHeight > document.body.clientHeight / 2

    for (let node: Element | null = element; node; node = node.parentElement) {
      if (isHiddenScreen(node)) return []
    }
    // The input behind a row of code cells is see-through on purpose.
    const opacityProperty = !element.matches('input, textarea')
    return element.checkVisibility({opacityProperty}) ? [element] : []
  },
})

/** What lies behind an open sheet can be read, but not touched. */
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

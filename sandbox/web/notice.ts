import {html} from 'hono/html'
import {createArea, type Call} from '../frame/area.ts'
import {answerError, Refusal} from '../frame/envelope.ts'
import {page, type Markup} from './page.ts'

const MARKS = {
  good: html`<div class="mark good" aria-hidden="true">✓</div>`,
  bad: html`<div class="mark" aria-hidden="true">!</div>`,
  none: html``,
}

/** Says in the middle of a page how something has ended, such as a payment. */
export const outcomeMessage = (mark: keyof typeof MARKS, title: string, line: string) =>
  html`<div class="notice">
    ${MARKS[mark]}
    <h1>${title}</h1>
    <p class="quiet">${line}</p>
  </div>`

/**
 * For a page with a secret in its URL: it must not be cached, and other sites must not see the URL.
 */
const PRIVATE = {'Cache-Control': 'no-store', 'Referrer-Policy': 'no-referrer'}

export const showPrivately = (c: Call, markup: Markup) => c.html(markup, 200, PRIVATE)

const plainRefusal = (message: string) =>
  page({title: 'Ooops!', content: outcomeMessage('bad', 'Ooops!', message)})

/**
 * Creates a group of routes that show web pages. When a request is refused, the answer is a page
 * with the reason, not JSON.
 */
export function createPageArea(refusalPage: (message: string, c: Call) => Markup = plainRefusal) {
  return createArea().onError((error, c) =>
    error instanceof Refusal
      ? c.html(refusalPage(error.message, c), error.httpStatus, PRIVATE)
      : answerError(error, c),
  )
}

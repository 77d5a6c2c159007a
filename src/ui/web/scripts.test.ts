/*
 * Runs the injected scripts against a hand-made window and document, without a web view, and
 * collects what they post.
 */
import {FIT_TO_SCREEN, REPORT_ADDRESS} from './scripts'

test('a page reports each move through its history once, however often the script is injected', () => {
  const posted: string[] = []
  const location = {href: '/brand'}
  // Changes `href` at once, because the script reads it right after the wrapped move returns.
  const move = (_state: null, _title: string, href: string) => void (location.href = href)
  const window = Object.assign(new EventTarget(), {
    location,
    history: {pushState: move, replaceState: move},
    ReactNativeWebView: {postMessage: (text: string) => posted.push(text)},
  })
  const document = {createElement: () => ({}), head: {appendChild: jest.fn()}}
  // As parameters, both names resolve to the fakes instead of globals.
  const inject = new Function('window', 'document', FIT_TO_SCREEN + REPORT_ADDRESS)

  inject(window, document)
  // This run stops at `reportsAddressToApp`; wrapping again would post each move twice.
  inject(window, document)
  window.history.pushState(null, '', '/checkout')
  window.history.replaceState(null, '', '/checkout/pay')
  location.href = '/brand'
  window.dispatchEvent(new Event('popstate'))

  expect(posted).toEqual(['/checkout', '/checkout/pay', '/brand'])
  expect(document.head.appendChild).toHaveBeenCalledWith({
    name: 'viewport',
    content: expect.stringContaining('user-scalable=no'),
  })
})

import {page, type Markup} from '../../web/page.ts'

/**
 * Tells the app the address of the page: through the web view's bridge on a phone, through the
 * parent window in a browser. The query is left out, since it may hold the member's token.
 */
const REPORT_ADDRESS = `
  addEventListener('pageshow', () => {
    const address = location.origin + location.pathname
    if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(address)
    else if (parent !== window) parent.postMessage(address, '*')
  })
`

export const layout = (title: string, content: Markup, headerControl?: Markup) =>
  page({site: 'Quellip', title, content, headerControl, script: REPORT_ADDRESS})

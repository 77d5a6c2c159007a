import {page, type Markup} from '../../web/page.ts'

/**
 * Tells the app where the page is: through the web view's bridge on a phone, or to the window
 * round the frame in a browser. The query stays out, since it may hold the member's token.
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

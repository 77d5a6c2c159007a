import {html, raw} from 'hono/html'

/** Made with the `html` tag, which escapes every value put into it. */
export type Markup = ReturnType<typeof html>

const STYLE = `
  * { box-sizing: border-box; margin: 0 }
  html { background: #161B28; color: #FFF; color-scheme: dark; font: 15px/1.4 system-ui, sans-serif }
  body { display: flex; flex-direction: column; max-width: 480px; min-height: 100vh; margin: auto }
  a, button { color: inherit; font: inherit; text-decoration: none; cursor: pointer }
  button { border: 0; background: none }
  header { position: sticky; top: 0; display: flex; align-items: center; height: 56px; padding: 0 16px; background: #161B28; border-bottom: 1px solid #2A334B }
  header b { flex: 1; font-size: 18px; font-style: italic; color: #B79BFF }
  header a, header button { padding: 12px 0 12px 16px; color: #9AA4BF; font-size: 14px }
  main { display: flex; flex: 1; flex-direction: column; gap: 16px; padding: 16px }
  h1 { font-size: 18px; line-height: 1.25 }
  h2 { font-size: 15px; margin-bottom: 8px }
  small, dt, .quiet { color: #9AA4BF }
  .card { padding: 14px; border-radius: 12px; background: #1D2333 }
  .subject { display: flex; align-items: center; gap: 14px }
  .subject img { flex: none; width: 64px; height: 64px; border-radius: 12px }
  .offers { display: grid; grid-template-columns: 1fr 1fr; gap: 10px }
  .offers a { display: grid; gap: 2px; align-content: start; border: 1px solid #2A334B }
  .offers a:active { border-color: #7750F7 }
  .price { color: #40D04F; font-weight: 700 }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 10px 16px }
  dd { text-align: right; overflow-wrap: anywhere }
  .actions { display: grid; gap: 10px; margin-top: auto }
  .button { padding: 13px; border-radius: 10px; background: #7750F7; font-weight: 700; text-align: center }
  .button.plain { background: #2A334B }
  .notice { display: grid; flex: 1; gap: 8px; place-content: center; justify-items: center; text-align: center }
  .mark { display: grid; place-items: center; width: 80px; height: 80px; margin-bottom: 12px; border-radius: 50%; background: #2A334B; font-size: 40px }
  .mark.good { background: #00BA88 }
`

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
  html`<!doctype html>
    <html lang="id">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} · Quellip</title>
        ${raw(`<style>${STYLE}</style><script>${REPORT_ADDRESS}</script>`)}
      </head>
      <body>
        <header><b>Quellip</b>${headerControl}</header>
        <main>${content}</main>
      </body>
    </html>`

/*
 * Builds the HTML shell around the content of a page: the head with its styles, a sticky header
 * with the logo of the chosen site, and a main column. Content comes as `Markup`, which the `html`
 * tag nests as it is, while plain strings such as the title are escaped on their way in. The style
 * sheet and the optional script go through `raw` instead, since their text must reach the browser
 * unchanged.
 */
import {html, raw} from 'hono/html'
import {STATIC_PATH} from './staticFiles.ts'

/** HTML made with the `html` tag, which escapes every value in it. */
export type Markup = ReturnType<typeof html>

/**
 * Text picks its file by weight: at 700 it uses `/web/static/bold.woff2`. The file must be one of
 * the names in staticFiles.ts, and the family must match the `font` of the `html` rule.
 */
const face = (weight: number, file: string) =>
  `@font-face { font-family: Rajdhani; font-weight: ${weight}; font-display: swap; src: url(${STATIC_PATH}/${file}) }`

/**
 * The body is at least as high as the window, and `main` grows to fill it. That is why
 * `margin-top: auto` can push `.actions` to the bottom of a short page, and why `.notice` has room
 * to centre itself.
 */
const STYLE = `
  ${face(500, 'medium.woff2')}
  ${face(700, 'bold.woff2')}
  * { box-sizing: border-box; margin: 0 }
  html { background: #161B28; color: #FFF; color-scheme: dark; font: 500 16px/1.35 Rajdhani, sans-serif; text-rendering: geometricPrecision }
  body { display: flex; flex-direction: column; max-width: 480px; min-height: 100vh; margin: auto }
  a, button { color: inherit; font: inherit; text-decoration: none; cursor: pointer }
  button { border: 0; background: none }
  header { position: sticky; top: 0; display: flex; align-items: center; height: 56px; padding: 0 16px; background: #161B28; border-bottom: 1px solid #2A334B }
  header b { display: flex; flex: 1; align-items: center; gap: 8px; font-size: 20px }
  header img { height: 32px }
  header a, header button { padding: 12px 0 12px 16px; color: #9AA4BF; font-size: 14px }
  main { display: flex; flex: 1; flex-direction: column; gap: 16px; padding: 16px }
  h1 { font-size: 20px; line-height: 1.25 }
  h2 { font-size: 16px; margin-bottom: 8px }
  small { font-size: 14px }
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
  .amounts { grid-template-columns: 1fr auto }
  input { color: inherit; font: inherit; border: 1px solid #2A334B; accent-color: #7750F7 }
  .choice { display: flex; align-items: center; gap: 12px; padding: 8px 14px; cursor: pointer }
  .choice img { width: 36px; height: 36px }
  .choice b { flex: 1 }
  .problem { color: #FF8A8A }
  .actions { display: grid; gap: 10px; margin-top: auto }
  .button { padding: 13px; border-radius: 10px; background: #7750F7; font-weight: 700; text-align: center }
  .button.plain { background: #2A334B }
  .notice { display: grid; flex: 1; gap: 8px; place-content: center; justify-items: center; text-align: center }
  .mark { display: grid; place-items: center; width: 80px; height: 80px; margin-bottom: 12px; border-radius: 50%; background: #2A334B; font-size: 40px }
  .mark.good { background: #00BA88 }
`

/**
 * A key is both a valid `site` and the name after the dot in the page's title. Nuvexa's image has
 * an empty `alt` because its name follows as text, while Quellip's image has to give the name
 * itself.
 */
const LOGOS = {
  Nuvexa: html`<img src="${STATIC_PATH}/nuvexa.png" alt="" />Nuvexa`,
  Quellip: html`<img src="${STATIC_PATH}/quellip.png" alt="Quellip" />`,
}

type Page = {
  title: string
  /**
   * Isn't escaped again, so text from a request must already have gone through the `html` tag.
   */
  content: Markup
  site?: keyof typeof LOGOS
  /** A link or a button at the right of the header. */
  headerControl?: Markup
  /** The sandbox's own code, which is not escaped: never put a request's values into it. */
  script?: string
}

/**
 * Every page that the sandbox serves is built with this. It has the app's colours, font and logos.
 */
export const page = ({title, content, site = 'Nuvexa', headerControl, script}: Page) =>
  html`<!doctype html>
    <html lang="id">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} · ${site}</title>
        ${raw(`<style>${STYLE}</style>`)} ${script && raw(`<script>${script}</script>`)}
      </head>
      <body>
        <header><b>${LOGOS[site]}</b>${headerControl}</header>
        <main>${content}</main>
      </body>
    </html>`

/**
 * The title is used for both the browser's tab and the heading. Each paragraph has its own `html`
 * template, which escapes it. An empty list leaves the heading alone.
 */
export const textPage = (title: string, paragraphs: string[]) =>
  page({
    title,
    content: html`<h1>${title}</h1>
      ${paragraphs.map(paragraph => html`<p>${paragraph}</p>`)}`,
  })

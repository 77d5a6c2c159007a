/*
 * Fills a self-contained HTML page with a heading and paragraphs and returns it as a plain string,
 * so the title and each paragraph pass through `escapeHtml`, because a template literal escapes
 * nothing by itself.
 */
import {escapeHtml} from '../frame/formats.ts'

export const textPage = (title: string, paragraphs: string[]) => `<!doctype html>
<html lang="id">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${escapeHtml(title)} · Nuvexa</title>
    <style>
      body { max-width: 36rem; margin: 0 auto; padding: 1.5rem; font: 16px/1.6 sans-serif; color: #1d2033 }
      header { font-weight: bold; letter-spacing: 0.1em; color: #5b3fd6 }
      h1 { font-size: 1.5rem; line-height: 1.3 }
    </style>
  </head>
  <body>
    <header>NUVEXA</header>
    <h1>${escapeHtml(title)}</h1>
    ${paragraphs.map(paragraph => `<p>${escapeHtml(paragraph)}</p>`).join('\n')}
  </body>
</html>`

import {Parser} from 'htmlparser2'

export type HtmlReader = {
  onopentag(name: string, attributes: Partial<Record<string, string>>): void
  ontext(text: string): void
  onclosetag(): void
}

/** Calls `reader` for each tag and text in turn. It decodes entities, and closes tags left open. */
export const readHtml = (html: string, reader: HtmlReader) => new Parser(reader).end(html)

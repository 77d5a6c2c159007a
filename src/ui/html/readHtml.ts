import {Parser} from 'htmlparser2'

export type HtmlReader = {
  onopentag(name: string, attributes: Partial<Record<string, string>>): void
  ontext(text: string): void
  onclosetag(): void
}

/** Calls `reader` for each tag and text in turn, with decoded entities and every tag closed. */
export const readHtml = (html: string, reader: HtmlReader) => new Parser(reader).end(html)

import {Parser} from 'htmlparser2'

export type HtmlReader = {
  onopentag(name: string, attributes: Partial<Record<string, string>>): void
  ontext(text: string): void
  onclosetag(): void
}

/** Tells the reader of each tag and text in turn, with entities decoded and open tags closed. */
export const readHtml = (html: string, reader: HtmlReader) => new Parser(reader).end(html)

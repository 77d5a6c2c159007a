import {Parser} from 'htmlparser2'

export type HtmlReader = {
  onopentag(name: string, attributes: Partial<Record<string, string>>): void
  ontext(text: string): void
  onclosetag(): void
}

/**
 * Calls `reader` for each tag and text in turn. Entities such as "&amp;" are decoded, and tags that
 * were never closed are closed at the end.
 */
export const readHtml = (html: string, reader: HtmlReader) => new Parser(reader).end(html)

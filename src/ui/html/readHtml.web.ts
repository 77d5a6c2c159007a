import type {HtmlReader} from './readHtml'

/** A browser has a parser already. What lies in a template neither runs nor loads. */
export function readHtml(html: string, reader: HtmlReader) {
  const template = document.createElement('template')
  template.innerHTML = html
  template.content.childNodes.forEach(node => readNode(node, reader))
}

function readNode(node: Node, reader: HtmlReader) {
  if (node instanceof Text) reader.ontext(node.data)
  // A form's fields can pose as its properties, so nothing is read from one.
  if (!(node instanceof Element) || node instanceof HTMLFormElement) return

  const attributes = Array.from(node.attributes, ({name, value}) => [name, value])
  reader.onopentag(node.localName, Object.fromEntries(attributes))
  node.childNodes.forEach(child => readNode(child, reader))
  reader.onclosetag()
}

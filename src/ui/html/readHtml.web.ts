import type {HtmlReader} from './readHtml'

/** Uses the browser's own parser. In a `<template>`, scripts don't run and pictures don't load. */
export function readHtml(html: string, reader: HtmlReader) {
  const template = document.createElement('template')
  template.innerHTML = html
  template.content.childNodes.forEach(node => readNode(node, reader))
}

function readNode(node: Node, reader: HtmlReader) {
  if (node instanceof Text) reader.ontext(node.data)
  // Forms are skipped: a field named "attributes" would hide the form's property of that name.
  if (!(node instanceof Element) || node instanceof HTMLFormElement) return

  const attributes = Array.from(node.attributes, ({name, value}) => [name, value])
  reader.onopentag(node.localName, Object.fromEntries(attributes))
  node.childNodes.forEach(child => readNode(child, reader))
  reader.onclosetag()
}

import {useDeferredValue} from 'react'

import {HtmlView} from '@/ui/html/HtmlView'

const FIRST_PARAGRAPHS = 8

/**
 * Draws the first paragraphs at once and the others later, so that the sheet opens quickly with a
 * long text.
 */
export function WholeHtml({html}: {html: string}) {
  const maxParagraphs = useDeferredValue(Infinity, FIRST_PARAGRAPHS)
  return <HtmlView html={html} maxParagraphs={maxParagraphs} />
}

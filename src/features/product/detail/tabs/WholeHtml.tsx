import {useDeferredValue} from 'react'

import {HtmlView} from '@/ui/html/HtmlView'

const FIRST_PARAGRAPHS = 8

/** Its top is drawn first, so that a long text does not hold back the sheet that shows it. */
export function WholeHtml({html}: {html: string}) {
  const maxParagraphs = useDeferredValue(Infinity, FIRST_PARAGRAPHS)
  return <HtmlView html={html} maxParagraphs={maxParagraphs} />
}

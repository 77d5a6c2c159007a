import {HtmlView, type RenderNode} from '@/ui/html/HtmlView'
import {Text} from '@/ui/Text'
import {fontType} from '@/ui/theme/fonts'

/** Only a text with a bare `<p>` or `<div>` counts as HTML. */
export function EventDescription({description}: {description: string}) {
  return /<(p|div)>/.test(description) ? (
    <HtmlView html={description} type="fs16fw400White" renderNode={renderNode} />
  ) : (
    <Text type="fs16fw400White">{description}</Text>
  )
}

/** The words were styled for a white web page, so our own colour and size win. */
const renderNode: RenderNode = ({name, style}, children) => {
  if (name === 'br') return ''
  if (name !== 'p' && name !== 'div') return undefined

  return (
    <Text style={[style, fontType.fs16fw400White]}>
      {children}
      {name === 'div' && '\n'}
    </Text>
  )
}

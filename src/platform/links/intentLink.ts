/** The addresses to try for a URL, in this order. An "intent:" link of Android can have two. */
export function addressesOf(url: string): string[] {
  const [, address = '', extras] = /^intent:([^#]*)#Intent;(.*)$/i.exec(url) ?? []
  if (extras === undefined) return [url]

  // "intent://pay?id=1#Intent;scheme=dompet;S.browser_fallback_url=https…;end"
  // gives "dompet://pay?id=1" and "https…".
  const fields = new Map(extras.split(';').map(extra => splitOnce(extra)))
  const scheme = fields.get('scheme')
  const webPage = decode(fields.get('S.browser_fallback_url') ?? '')
  return [
    ...(scheme ? [`${scheme}:${address}`] : []),
    ...(/^https:/i.test(webPage) ? [webPage] : []),
  ]
}

function splitOnce(extra: string): [name: string, value: string] {
  const [name = '', ...value] = extra.split('=')
  return [name, value.join('=')]
}

function decode(text: string) {
  try {
    return decodeURIComponent(text)
  } catch {
    return ''
  }
}

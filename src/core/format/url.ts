// No nested quantifiers: members type these texts, and backtracking on a long one could freeze the
// app.

const WEB_ADDRESS =
  /^(?:https?:\/\/)?([a-z\d.-]+)(?::\d+)?(?:\/[\w%.~+/-]*)?(?:\?[\w;&%.~+=-]*)?(?:#[\w-]*)?$/i
const IPV4_ADDRESS = /^\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}$/
const TOP_LEVEL_LABEL = /^[a-z]{2,}$/i

/** Every link in a text. It is global: use it with `match` or `matchAll`, not with `test`. */
export const LINK_PATTERN =
  /(?:https?:\/\/(?:www\.|(?!www))|www\.)(?:[a-z\d][a-z\d-]+[a-z\d]|[a-z\d]+)\.\S{2,}/gi

const isLabel = (label: string) => label !== '' && !label.startsWith('-') && !label.endsWith('-')

function isDomainName(host: string) {
  const labels = host.split('.')
  const topLevel = labels.pop() ?? ''
  return labels.length > 0 && labels.every(isLabel) && TOP_LEVEL_LABEL.test(topLevel)
}

/** Whether the whole text is a web address, with or without "http://" or "https://". */
export function isURLValid(text: string | null | undefined) {
  const host = text?.match(WEB_ADDRESS)?.[1]
  return host !== undefined && (isDomainName(host) || IPV4_ADDRESS.test(host))
}

/** Makes a web address of any typed text, so that a press on it can't run a script. */
export const withWebScheme = (address: string, scheme: 'http' | 'https') =>
  /^https?:\/\//i.test(address) ? address : `${scheme}://${address}`

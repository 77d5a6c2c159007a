/*
 * Fetches a page of another website and returns its content type with the beginning of its text.
 * The download races against a timer, and however the race ends, the timer is cleared and the
 * request aborted. Pictures and videos are recognised by their content type, and their bodies are
 * not read.
 */
import type {OutsidePages} from './contract'

/** The app calls itself a desktop browser, since websites send those the fullest page. */
const USER_AGENT =
  'Mozilla/5.0 (X11; Linux x86_64) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/74.0.3729.169 Safari/537.36'
const MOST_BYTES = 2_000_000
const MEDIA = /image|video/

export const outsidePages: OutsidePages = {
  read(url, timeLimitMs) {
    const controller = new AbortController()
    let timer: ReturnType<typeof setTimeout>
    const timeUp = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new Error('The page took too long')), timeLimitMs)
    })

    return Promise.race([fetchPage(url, controller.signal), timeUp]).finally(() => {
      clearTimeout(timer)
      // Stops the download of whatever has not been read.
      controller.abort()
    })
  },
}

async function fetchPage(url: string, signal: AbortSignal) {
  const headers = {'User-Agent': USER_AGENT}
  const response = await fetch(url, {headers, credentials: 'omit', signal})
  const contentType = response.headers.get('content-type') ?? ''
  const text = MEDIA.test(contentType) ? '' : await readBeginning(response, signal)
  return {contentType, text}
}

async function readBeginning({body}: Response, signal: AbortSignal) {
  const reader = body?.getReader()
  const decoder = new TextDecoder()
  let text = ''
  let byteCount = 0
  while (reader && byteCount < MOST_BYTES && !signal.aborted) {
    const {done, value} = await reader.read()
    if (done) break
    // Cuts the last chunk at the limit: after 1,990,000 bytes, a chunk of 65,536 is decoded up to
    // its 10,000th byte, and the count then ends the loop. `stream` holds back a character that is
    // split between two chunks.
    text += decoder.decode(value.subarray(0, MOST_BYTES - byteCount), {stream: true})
    byteCount += value.length
  }
  return text
}

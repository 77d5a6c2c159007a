import {useEffect, useEffectEvent, useImperativeHandle, useRef} from 'react'

import {originOf, type PageViewProps} from './contract'

const FRAME_STYLE = {flex: 1, width: '100%', border: 0}

/**
 * Shows a web page in an iframe. The app learns where a link has led only if the new page posts its
 * address.
 */
export function PageView({
  address,
  title,
  onLoadRequest,
  onAddressChange,
  onMessage,
  onLoaded,
  onFailed,
  ref,
}: PageViewProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const hasLoaded = useRef(false)
  const reported = useRef<{first: string; last: string}>(null)
  const origin = originOf(address)

  useImperativeHandle(ref, () => ({
    stepBack() {
      const canStepBack = reported.current?.first !== reported.current?.last
      // The newest entry in the window's history is the iframe's, so `back()` affects only the
      // iframe.
      if (canStepBack) window.history.back()
      return canStepBack
    },
  }))

  const receive = useEffectEvent(({source, origin: sender, data}: MessageEvent<unknown>) => {
    const isFromPage = source === frame.current?.contentWindow && sender === origin
    if (!isFromPage || typeof data !== 'string') return

    if (originOf(data)) {
      if (onLoadRequest?.(data) === false) return
      reported.current = {first: reported.current?.first ?? data, last: data}
      onAddressChange?.(data)
    }
    onMessage?.(data)
  })

  useEffect(() => {
    const listener = (event: MessageEvent) => receive(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])

  /**
   * Also called after a failure, when the iframe shows the browser's error page. The app can't read
   * that page's document.
   */
  function finishLoading() {
    if (hasLoaded.current) return
    hasLoaded.current = true
    // Pages of another origin are never readable, so their failures go unnoticed.
    const isErrorPage = origin === window.location.origin && !frame.current?.contentDocument
    if (isErrorPage) onFailed()
    else onLoaded()
  }

  return (
    <iframe
      ref={frame}
      title={title}
      referrerPolicy="no-referrer"
      sandbox="allow-scripts allow-forms allow-same-origin allow-top-navigation-to-custom-protocols"
      src={address}
      onLoad={finishLoading}
      style={FRAME_STYLE}
    />
  )
}

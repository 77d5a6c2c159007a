import {useImperativeHandle, useRef} from 'react'
import {StyleSheet} from 'react-native'
import {WebView} from 'react-native-webview'
import type {WebViewErrorEvent} from 'react-native-webview/lib/WebViewTypes'

import {openPaymentLink} from '@/core/openURL'

import {colors} from '../theme/colors'
import {originOf, type PageViewProps} from './contract'

/**
 * Makes the web view ask `handleLoadRequest` about every link. By default, it opens some links to
 * other apps itself.
 */
const EVERY_SCHEME = ['*']

const isPage = (address: string) => /^(https?|about):/i.test(address)

export function PageView({
  address,
  title,
  script,
  earlyScript,
  onLoadRequest,
  onAddressChange,
  onMessage,
  onLoaded,
  onFailed,
  ref,
}: PageViewProps) {
  const webView = useRef<WebView<object>>(null)
  const canStepBack = useRef(false)

  useImperativeHandle(ref, () => ({
    stepBack() {
      if (canStepBack.current) webView.current?.goBack()
      return canStepBack.current
    },
  }))

  function handleLoadRequest(next: string) {
    if (!next) return true
    if (!isPage(next)) void openPaymentLink(next)
    const isAllowed = isPage(next) && (onLoadRequest?.(next) ?? true)
    // Android waits only briefly for this answer and then loads the page anyway, so loading is
    // stopped here.
    if (!isAllowed) webView.current?.stopLoading()
    return isAllowed
  }

  function takeError(error: WebViewErrorEvent) {
    const {url, canGoBack} = error.nativeEvent
    if (isPage(url)) return onFailed()
    // Android has tried to load a link to another app as a page.
    error.preventDefault()
    if (canGoBack) webView.current?.goBack()
  }

  return (
    <WebView<object>
      ref={webView}
      testID="webPageTI"
      aria-label={title}
      source={{uri: address}}
      originWhitelist={EVERY_SCHEME}
      // With several windows, some links would open the phone's browser, without the page's
      // cookies.
      setSupportMultipleWindows={false}
      injectedJavaScript={script}
      injectedJavaScriptBeforeContentLoaded={earlyScript}
      onShouldStartLoadWithRequest={({url}) => handleLoadRequest(url)}
      onNavigationStateChange={({url, canGoBack}) => {
        canStepBack.current = canGoBack
        if (isPage(url)) onAddressChange?.(url)
      }}
      onMessage={({nativeEvent: {url, data}}) => {
        if (originOf(url) === originOf(address)) onMessage?.(data)
      }}
      onLoad={onLoaded}
      // Without this, the web view shows and logs the failed address, which may hold the member's
      // token.
      onError={takeError}
      onRenderProcessGone={onFailed}
      androidLayerType="hardware"
      showsVerticalScrollIndicator={false}
      style={styles.page}
    />
  )
}

const styles = StyleSheet.create({page: {backgroundColor: colors.background}})

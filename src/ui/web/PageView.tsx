import {useImperativeHandle, useRef} from 'react'
import {StyleSheet} from 'react-native'
import {WebView} from 'react-native-webview'
import type {WebViewErrorEvent} from 'react-native-webview/lib/WebViewTypes'

import {openPaymentLink} from '@/core/openURL'

import {colors} from '../theme/colors'
import {originOf, type PageViewProps} from './contract'

/** Left to itself, the web view keeps other schemes from us and opens none that is not listed. */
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

  function mayLoad(next: string) {
    if (!next) return true
    if (!isPage(next)) void openPaymentLink(next)
    const isAllowed = isPage(next) && (onLoadRequest?.(next) ?? true)
    // Android waits only briefly for the answer, and then loads without it.
    if (!isAllowed) webView.current?.stopLoading()
    return isAllowed
  }

  /** In a slow moment the web view has tried an app's link by itself, in the place of the page. */
  function takeError(error: WebViewErrorEvent) {
    const {url, canGoBack} = error.nativeEvent
    if (isPage(url)) return onFailed()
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
      // A link that wants a new window would leave for the phone's browser, without the page's cookies.
      setSupportMultipleWindows={false}
      injectedJavaScript={script}
      injectedJavaScriptBeforeContentLoaded={earlyScript}
      onShouldStartLoadWithRequest={({url}) => mayLoad(url)}
      onNavigationStateChange={({url, canGoBack}) => {
        canStepBack.current = canGoBack
        if (isPage(url)) onAddressChange?.(url)
      }}
      onMessage={({nativeEvent: {url, data}}) => {
        if (originOf(url) === originOf(address)) onMessage?.(data)
      }}
      onLoad={onLoaded}
      // Left to itself, the web view shows and logs the failed address, token and all.
      onError={takeError}
      onRenderProcessGone={onFailed}
      androidLayerType="hardware"
      showsVerticalScrollIndicator={false}
      style={styles.page}
    />
  )
}

const styles = StyleSheet.create({page: {backgroundColor: colors.background}})

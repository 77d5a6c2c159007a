import {useImperativeHandle, useRef} from 'react'
import {StyleSheet} from 'react-native'
import {WebView} from 'react-native-webview'

import {colors} from '../theme/colors'
import {originOf, type PageViewProps} from './contract'

export function PageView({
  address,
  title,
  script,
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
    const isAllowed = onLoadRequest?.(next) ?? true
    // Android waits only briefly for the answer, and then loads without it.
    if (!isAllowed) webView.current?.stopLoading()
    return isAllowed
  }

  return (
    <WebView<object>
      ref={webView}
      testID="webPageTI"
      aria-label={title}
      source={{uri: address}}
      injectedJavaScript={script}
      onShouldStartLoadWithRequest={({url}) => mayLoad(url)}
      onNavigationStateChange={({url, canGoBack}) => {
        canStepBack.current = canGoBack
        onAddressChange?.(url)
      }}
      onMessage={({nativeEvent: {url, data}}) => {
        if (originOf(url) === originOf(address)) onMessage?.(data)
      }}
      onLoad={onLoaded}
      // Left to itself, the web view shows and logs the failed address, token and all.
      onError={onFailed}
      onRenderProcessGone={onFailed}
      androidLayerType="hardware"
      showsVerticalScrollIndicator={false}
      style={styles.page}
    />
  )
}

const styles = StyleSheet.create({page: {backgroundColor: colors.background}})

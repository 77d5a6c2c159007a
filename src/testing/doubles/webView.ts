import {createElement, useImperativeHandle, type Ref} from 'react'
import type {WebViewProps} from 'react-native-webview'

/** What the app has told its web views to do. */
export const webViewCommands = {goBack: jest.fn(), stopLoading: jest.fn()}

/** Loads nothing. A test plays the page by firing the element's events. */
function WebView({ref, ...props}: WebViewProps & {ref?: Ref<typeof webViewCommands>}) {
  useImperativeHandle(ref, () => webViewCommands)
  return createElement('WebView', props)
}

export const webViewDouble = {default: WebView, WebView}

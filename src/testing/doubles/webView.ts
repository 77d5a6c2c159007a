import {createElement, useImperativeHandle, type Ref} from 'react'
import type {WebViewProps} from 'react-native-webview'

/** Records what the app tells its web views to do. */
export const webViewCommands = {goBack: jest.fn(), stopLoading: jest.fn()}

/** Loads nothing. A test fires the events that a page would cause. */
function WebView({ref, ...props}: WebViewProps & {ref?: Ref<typeof webViewCommands>}) {
  useImperativeHandle(ref, () => webViewCommands)
  return createElement('WebView', props)
}

export const webViewDouble = {default: WebView, WebView}

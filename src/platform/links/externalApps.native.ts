/*
 * Passes addresses to the phone's system, whose rejections reach the caller.
 */
import {Linking} from 'react-native'

import type {ExternalApps} from './contract'

export const externalApps: ExternalApps = {
  canOpen: url => Linking.canOpenURL(url),
  async open(url) {
    await Linking.openURL(url)
  },
}

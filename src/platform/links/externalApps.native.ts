import {Linking} from 'react-native'

import type {ExternalApps} from './contract'

export const externalApps: ExternalApps = {
  // Android answers truthfully only for the schemes that app.config.ts declares.
  canOpen: url => Linking.canOpenURL(url),
  async open(url) {
    await Linking.openURL(url)
  },
}

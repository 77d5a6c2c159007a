/*
 * Reads the links that the system hands to the app; a failed launch lookup counts as no link.
 */
import {Linking} from 'react-native'

import type {LinkSource} from './contract'

export const incomingLinks: LinkSource = {
  getLaunchLink: async () => (await Linking.getInitialURL().catch(() => null)) ?? null,
  subscribe(listener) {
    const subscription = Linking.addEventListener('url', ({url}) => listener(url))
    return () => subscription.remove()
  },
}

import {Share} from 'react-native'

import type {ShareSheet} from './contract'

export const shareSheet: ShareSheet = {
  // Android passes on only the message: an address given as `url` would be lost.
  open: ({title, url}) =>
    Share.share({title, message: url}, {dialogTitle: title}).then(
      () => true,
      () => false,
    ),
}

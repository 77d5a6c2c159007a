import {StyleSheet} from 'react-native'

import {LoadFailure} from '../feedback/LoadFailure'
import {Spinner} from '../feedback/Spinner'
import {colors} from '../theme/colors'
import {View} from '../View'

export type PageStatus = 'loading' | 'ready' | 'failed'

type Props = {status: PageStatus; onRetry: () => void}

/** Covers a web page with a spinner until it has loaded, or with a retry button if that failed. */
export function PageCover({status, onRetry}: Props) {
  if (status === 'ready') return null

  return (
    <View backgroundColor={colors.background} style={StyleSheet.absoluteFill}>
      {status === 'loading' ? <Spinner /> : <LoadFailure onRetry={onRetry} />}
    </View>
  )
}

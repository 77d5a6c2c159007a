import {StyleSheet} from 'react-native'

import {GENERAL_FAILURE} from '@/core/api/envelope'

import {Empty} from '../feedback/Empty'
import {Spinner} from '../feedback/Spinner'
import {colors} from '../theme/colors'
import {View} from '../View'

export type PageStatus = 'loading' | 'ready' | 'failed'

type Props = {status: PageStatus; onRetry: () => void}

/** Lies over a web page until it has loaded, and when it could not. */
export function PageCover({status, onRetry}: Props) {
  if (status === 'ready') return null

  return (
    <View size="plain" backgroundColor={colors.background} style={StyleSheet.absoluteFill}>
      {status === 'loading' ? (
        <Spinner />
      ) : (
        <Empty picture="connectionNotFound" text={GENERAL_FAILURE} onRetry={onRetry} />
      )}
    </View>
  )
}

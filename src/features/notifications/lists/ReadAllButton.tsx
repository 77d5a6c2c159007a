/*
 * Draws the read-all button, which shows a spinner and ignores presses while its task is loading.
 */
import {ActivityIndicator, StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'

type Props = {loading: boolean; onPress: () => void}

export function ReadAllButton({loading, onPress}: Props) {
  // The press handler calls onPress without arguments. Passed on directly, the press event would
  // reach readAll.execute in MarketNotificationList as its type.
  return (
    <Pressable
      aria-label="Baca Semua"
      aria-busy={loading}
      disabled={loading}
      onPress={() => onPress()}
      style={styles.button}
    >
      {loading ? (
        <ActivityIndicator color={colors.white} />
      ) : (
        <Text type="fs14fw600Primary">Baca Semua</Text>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  button: {
    alignSelf: 'flex-end',
    justifyContent: 'center',
    height: spacings.space44,
    paddingHorizontal: spacings.space16,
  },
})

/*
 * Builds the warnings of a chat on one shared text, `Warning`, which puts a red lead word before
 * the message. One warning checks for itself whether it applies and otherwise renders nothing. The
 * other has no condition, so its parent decides when it appears.
 */
import {StyleSheet} from 'react-native'

import {useNow} from '@/core/hooks/useNow'
import type {Presence} from '@/shared/store/usePresence'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {ChatSide} from '../../api'
import {isLongAway} from '../rules'

export function InactiveStoreWarning({type, presence}: {type: ChatSide; presence: Presence}) {
  // True from 14 full days on, and only while the store is offline. The hook must stay above the
  // early return, since React needs the same hooks in each render.
  const isAway = useNow(() => isLongAway(presence))
  if (type !== 'member' || !isAway) return null

  return (
    <View role="alert" style={styles.strip}>
      <Warning text=" Toko sudah tidak aktif lebih dari 14 hari" />
    </View>
  )
}

/** Shown in a conversation without messages. */
export function OutsideTradeWarning() {
  return (
    <View style={styles.box}>
      <Warning text=" Dilarang bertransaksi di luar Nuvexa." />
    </View>
  )
}

/**
 * The two texts touch, so `text` has to begin with a space.
 */
function Warning({text}: {text: string}) {
  return (
    <Text center type="fs14fw500White">
      <Text type="fs14fw700Red">Peringatan!</Text>
      <Text type="fs14fw500White">{text}</Text>
    </Text>
  )
}

const styles = StyleSheet.create({
  strip: {padding: spacings.space8, backgroundColor: colors.backgroundCard},
  box: {
    margin: spacings.space16,
    padding: spacings.space12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.darkGrey,
    borderRadius: radius.round10,
  },
})

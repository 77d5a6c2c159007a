/*
 * Draws the bar above a complaint chat as one pressable row with a title, a status chip and an
 * arrow. It keeps no state: the parent owns both flags and changes `showDetail` when
 * `toggleDetail` is called.
 */
import {StyleSheet} from 'react-native'

import {PressArea} from '@/ui/buttons/PressArea'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'

/**
 * The two flags are independent. `isOpen` is about the complaint and sets the chip's colour and
 * word; `showDetail` is about the panel and sets the arrow and what screen readers hear as
 * expanded.
 */
type Props = {isOpen: boolean; showDetail: boolean; toggleDetail: () => void}

/**
 * Says whether the complaint is open. A press switches between the chat and the complaint's
 * details.
 */
export function ComplaintChatStatusHeader({isOpen, showDetail, toggleDetail}: Props) {
  const backgroundColor = isOpen ? colors.statusWaiting : colors.primary

  return (
    <PressArea aria-expanded={showDetail} onPress={toggleDetail} style={styles.bar}>
      <Text type="fs16fw600White" style={styles.title}>
        Alasan dan Bukti Komplain
      </Text>
      <Text type="fs12fw700White" style={[styles.chip, {backgroundColor}]}>
        {isOpen ? 'DALAM PROSES' : 'SELESAI'}
      </Text>
      <Icon
        name={showDetail ? 'iconArrowDownCircle' : 'iconArrowRightCircle'}
        size={spacings.space25}
      />
    </PressArea>
  )
}

/**
 * The title takes the free width, which pushes the chip and the arrow to the right edge.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space8,
    height: spacings.space60,
    paddingHorizontal: spacings.space12,
    borderBottomWidth: 3,
    borderBottomColor: colors.disabled,
    backgroundColor: colors.backgroundImage,
  },
  title: {flex: 1},
  chip: {
    paddingHorizontal: spacings.space8,
    paddingVertical: spacings.space4,
    borderRadius: radius.round10,
  },
})

/*
 * Draws a menu button and, once it is pressed, a card with the actions for one complaint. A single
 * boolean holds whether the card shows: the button sets it, and the backdrop, a close request from
 * the overlay and a press on an entry clear it. The actions are the parent's callbacks, so
 * requests and their answers are handled there.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {PressArea} from '@/ui/buttons/PressArea'
import {useInsets} from '@/ui/layout/useInsets'
import {Backdrop} from '@/ui/modal/Backdrop'
import {Overlay} from '@/ui/modal/Overlay'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  /** Undefined for the seller: only the buyer may close a complaint. */
  onCloseCase?: () => void
  onInviteAdmin: () => void
}

export function CaseMenu({onCloseCase, onInviteAdmin}: Props) {
  const [isShown, setShown] = useState(false)
  // The card has an absolute position, so the top inset is added by hand to keep it clear of the
  // status bar.
  const insets = useInsets()
  const hide = () => setShown(false)

  // A plain function and not a component: defined inside the render, a component would be a new
  // type each time and its rows would mount again.
  const entry = (text: string, icon: ImageKey, onChosen: () => void) => (
    <Pressable
      onPress={() => {
        // An action may open a dialog, as the question before a close does, and the menu must not
        // stay open behind it.
        hide()
        onChosen()
      }}
      style={styles.entry}
    >
      <Icon name={icon} size={spacings.space20} />
      <Text type="fs14fw400White">{text}</Text>
    </Pressable>
  )

  return (
    <>
      <PressArea aria-label="Menu" hitSlop={12} onPress={() => setShown(true)}>
        <Icon name="iconMenuPopUpWhite" size={spacings.space24} />
      </PressArea>
      <Overlay visible={isShown} label="Menu komplain" onRequestClose={hide}>
        <Backdrop onPress={hide} />
        <View top={insets.top + spacings.space48} style={styles.card}>
          {onCloseCase && entry('Tutup Moderasi', 'iconDoneSquare', onCloseCase)}
          {entry('Undang Admin', 'iconProfileOn', onInviteAdmin)}
        </View>
      </Overlay>
    </>
  )
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    right: spacings.space24,
    paddingVertical: spacings.space4,
    borderRadius: radius.round10,
    borderTopRightRadius: 0,
    backgroundColor: colors.textField,
  },
  entry: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    height: spacings.space44,
    paddingHorizontal: spacings.space16,
  },
})

/*
 * Renders a list of options, each with an icon and a label, in a modal sheet. It keeps no state:
 * the parent decides whether it is visible, and each option brings its own handler.
 */
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'

/**
 * The label is also the React key of its row, so two options in one sheet must not share a label.
 */
export type SheetOption = {label: string; icon: ImageKey; onPress: () => void}

type Props = {visible: boolean; label: string; options: SheetOption[]; onClose: () => void}

/**
 * Lists what can be done with a post or a comment. A pressed option doesn't close the sheet: the
 * parent has to.
 */
export function OptionsSheet({visible, label, options, onClose}: Props) {
  // Inside the loop `label` is the option's text and hides the sheet's own label, which names the
  // modal.
  return (
    <ModalView visible={visible} label={label} onRequestClose={onClose}>
      {options.map(({label, icon, onPress}) => (
        <Pressable key={label} onPress={onPress} style={styles.option}>
          <Icon name={icon} size={spacings.space20} />
          <Text type="fs14fw600DarkGrey">{label}</Text>
        </Pressable>
      ))}
    </ModalView>
  )
}

const styles = StyleSheet.create({
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space12,
    minHeight: spacings.space52,
    marginHorizontal: spacings.space6,
    borderBottomWidth: spacings.space1,
    borderColor: colors.backgroundImage,
  },
})

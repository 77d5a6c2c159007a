/*
 * Holds small pieces shared by the revamped sections: a row for tiles, a grey tile icon and a
 * label that explains itself in a modal when pressed.
 */
import {useState, type ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Pressable} from '@/ui/buttons/Pressable'
import {ModalView} from '@/ui/modal/ModalView'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import type {ImageKey} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * Spreads its tiles over the full width, the first at the left edge and the last at the right.
 */
export function TileRow({children}: {children: ReactNode}) {
  return (
    <View row justifyContent="space-between" paddingVertical={spacings.space8}>
      {children}
    </View>
  )
}

export const TileIcon = ({name}: {name: ImageKey}) => (
  <Icon name={name} size={spacings.space22} color={colors.darkGrey} />
)

type LabelProps = {title: string; explanation: string; isBold?: boolean}

export function ExplainedLabel({title, explanation, isBold}: LabelProps) {
  // Each label keeps its own state, so several on one page open independently and the parent needs
  // no modal.
  const [isExplaining, setExplaining] = useState(false)

  // The label's title doubles as the modal's heading, so the explanation needn't repeat it.
  return (
    <View>
      <Pressable onPress={() => setExplaining(true)} style={styles.label}>
        <Text type={isBold ? 'fs14fw700DarkGrey' : 'fs14fw500DarkGrey'}>{title}</Text>
        <Icon name="iconInfo" size={spacings.space14} color={colors.darkGrey} />
      </Pressable>
      <ModalView
        separator
        visible={isExplaining}
        headerText={title}
        onRequestClose={() => setExplaining(false)}
      >
        <Text type="fs14fw500White" style={styles.explanation}>
          {explanation}
        </Text>
      </ModalView>
    </View>
  )
}

const styles = StyleSheet.create({
  label: {flexDirection: 'row', alignItems: 'center', gap: spacings.space6},
  explanation: {paddingHorizontal: spacings.space6, paddingVertical: spacings.space16},
})

import type {ReactNode} from 'react'

import {ModalView} from '@/ui/modal/ModalView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {
  visible: boolean
  title: string
  text: ReactNode
  onClose: () => void
  /** Buttons below the text. */
  children?: ReactNode
}

/** A sheet with a short text: "Informasi" about a fee, or the confirmation of a purchase. */
export function NoticeSheet({visible, title, text, onClose, children}: Props) {
  return (
    <ModalView
      visible={visible}
      onRequestClose={onClose}
      headerText={title}
      headerType="fs18fw700White"
      containerBackgroundColor={colors.backgroundImage}
    >
      <View paddingHorizontal={spacings.space6} marginBottom={spacings.space4}>
        <Text type="fs14fw500DarkGrey">{text}</Text>
        {children}
      </View>
    </ModalView>
  )
}

import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {useIsKeyboardOpen} from '@/platform/keyboard/keyboard'
import {images, type ImageKey} from '@/ui/theme/images'
import {percentOfHeight, spacings} from '@/ui/theme/metrics'

import {Image} from '../picture/Image'
import {LockedFields} from './LockedFields'
import {RevealingScroll} from './RevealingScroll'

type Props = {
  picture?: ImageKey
  /** The form is being sent, so its fields are locked. */
  isSaving?: boolean
  children: ReactNode
}

/** A form's scrolling column. The open keyboard hides the picture, to leave room for the fields. */
export function FormColumn({picture, isSaving = false, children}: Props) {
  const isTyping = useIsKeyboardOpen()

  return (
    <RevealingScroll showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
      <LockedFields when={isSaving} style={styles.column}>
        {picture && !isTyping && (
          <Image testID="formPictureTI" source={images[picture]} style={styles.picture} />
        )}
        {children}
      </LockedFields>
    </RevealingScroll>
  )
}

const styles = StyleSheet.create({
  column: {flexGrow: 1, gap: spacings.space12},
  content: {
    flexGrow: 1,
    paddingHorizontal: spacings.space24,
    paddingVertical: spacings.space12,
  },
  picture: {width: '100%', height: percentOfHeight(22)},
})

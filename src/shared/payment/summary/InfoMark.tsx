/*
 * A pressable icon that opens an explanation. Its spoken label includes `about`, so that several
 * marks can be told apart, and `hitSlop` widens the touch area.
 */
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {spacings} from '@/ui/theme/metrics'

export type InfoIcon = 'iconAlertCircle' | 'iconAlertCircleFillGrey'

type Props = {about: string; icon?: InfoIcon; onPress: () => void}

export function InfoMark({about, icon = 'iconAlertCircle', onPress}: Props) {
  return (
    <Pressable aria-label={`Informasi ${about}`} hitSlop={spacings.space12} onPress={onPress}>
      <Icon name={icon} size={spacings.space17p5} />
    </Pressable>
  )
}

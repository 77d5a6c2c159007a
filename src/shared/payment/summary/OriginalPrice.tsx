/*
 * Renders a struck-through price in rupiah, or nothing unless `show` is set, whatever text was
 * passed.
 */
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

type Props = {show: boolean; valueDiscount?: string}

export function OriginalPrice({show, valueDiscount = ''}: Props) {
  if (!show) return null
  return (
    <Text lineThrough type="fs14fw400DarkGrey" marginRight={spacings.space6}>
      {`Rp ${valueDiscount}`}
    </Text>
  )
}

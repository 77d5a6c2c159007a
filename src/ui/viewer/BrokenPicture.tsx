/*
 * Draws an icon above a short message, which both versions of `ZoomPager` show for an empty
 * address or a failed load.
 */
import {Icon} from '../picture/Icon'
import {Text} from '../Text'
import {spacings} from '../theme/metrics'
import {View} from '../View'

export function BrokenPicture() {
  return (
    <View size="normal" alignItems="center" gap={spacings.space12}>
      <Icon name="image404" size={spacings.space100} />
      <Text type="fs16fw400DarkGrey">Gambar gagal dimuat</Text>
    </View>
  )
}

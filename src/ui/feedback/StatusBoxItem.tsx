/*
 * Draws one line of small white text on a rounded box whose fill the caller chooses, so that fill
 * has to contrast with white.
 */
import {Text} from '../Text'
import {radius, spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {text: string; backgroundColor: string}

export function StatusBoxItem({text, backgroundColor}: Props) {
  return (
    <View size="normal">
      <View borderRadius={radius.round8} backgroundColor={backgroundColor}>
        <Text
          type="fs12fw400White"
          paddingHorizontal={spacings.space8}
          paddingVertical={spacings.space2}
        >
          {text}
        </Text>
      </View>
    </View>
  )
}

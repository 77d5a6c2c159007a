/*
 * Draws each colour of the theme as a swatch with its name, and each text preset as its name in
 * its own style. Both lists are read from the theme objects, so an entry added there appears here
 * too.
 */
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {fontType, type TextType} from '@/ui/theme/fonts'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {Specimen, Specimens} from '../Specimen'

/**
 * `Object.keys` returns `string[]`, so the cast is needed to pass a key as `type`.
 */
export function Theme() {
  return (
    <Specimens>
      <Specimen row title="Colours">
        {Object.entries(colors).map(([name, color]) => (
          <View key={name} width="30%">
            <View
              size="normal"
              height={spacings.space32}
              borderRadius={radius.round8}
              backgroundColor={color}
            />
            <Text type="fs14fw500DarkGrey" numberOfLines={1}>
              {name}
            </Text>
          </View>
        ))}
      </Specimen>
      <Specimen row title="Text presets">
        {(Object.keys(fontType) as TextType[]).map(type => (
          <Text key={type} type={type} numberOfLines={1}>
            {type}
          </Text>
        ))}
      </Specimen>
    </Specimens>
  )
}

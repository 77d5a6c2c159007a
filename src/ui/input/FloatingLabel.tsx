import {StyleSheet} from 'react-native'

import {Text} from '../Text'
import {colors} from '../theme/colors'
import {spacings} from '../theme/metrics'
import {View} from '../View'

type Props = {text: string; isMandatory?: boolean; disabled?: boolean}

/** The label that lies on the top edge of a field. */
export function FloatingLabel({text, isMandatory, disabled}: Props) {
  return (
    <View backgroundColor={!disabled && colors.background} style={styles.box}>
      {disabled && <View style={styles.strip} />}
      <Text type="fs14fw600DarkGrey">
        {text} {isMandatory && <Text type="fs14fw600Red"> *</Text>}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'flex-start',
    zIndex: 99,
    top: spacings.space6,
    marginLeft: spacings.space12,
    paddingHorizontal: spacings.space5,
    pointerEvents: 'none',
  },
  // A disabled label has no background, so this strip covers the field's border behind it.
  strip: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: spacings.space7,
    backgroundColor: colors.background,
  },
})

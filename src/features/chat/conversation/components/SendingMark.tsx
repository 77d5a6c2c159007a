import {StyleSheet, View} from 'react-native'

import {colors} from '@/ui/theme/colors'

/** A small clock, drawn with views, since an image would load too late. */
export function SendingMark() {
  return (
    <View testID="sendingTI" role="img" accessible aria-label="Mengirim" style={styles.face}>
      <View style={styles.hands} />
    </View>
  )
}

const styles = StyleSheet.create({
  face: {width: 11, height: 11, borderRadius: 6, borderWidth: 1, borderColor: colors.white},
  hands: {
    width: 3,
    height: 4,
    marginTop: 1,
    marginLeft: 4,
    borderLeftWidth: 1,
    borderBottomWidth: 1,
    borderColor: colors.white,
  },
})

/*
 * A row with a warning and a button to try again, shown above the form of an edit. It has no
 * state: the screen around it decides when it appears and what the button loads. The form stays
 * usable meanwhile, which is why the words speak of overwriting.
 */
import {StyleSheet} from 'react-native'

import {Button} from '@/ui/buttons/Button'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** Warns that the latest version of the edited post could not be loaded. */
export const OldPostNotice = ({onRetry}: {onRetry: () => void}) => (
  <View style={styles.notice}>
    <Icon name="iconInfo" size={spacings.space18} color={colors.yellowStatus} />
    <Text type="fs14fw500White" style={styles.words}>
      Versi terbaru postingan ini belum bisa dimuat. Jika disimpan, perubahan dari perangkat lain
      bisa tertimpa.
    </Text>
    <Button preset="button40darkGreyBorder" text="Coba Lagi" onPress={onRetry} />
  </View>
)

/**
 * `words` takes the width that the icon and the button leave, so the long text wraps and does not
 * push the button out of the row.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacings.space10,
    padding: spacings.space16,
  },
  words: {flex: 1},
})

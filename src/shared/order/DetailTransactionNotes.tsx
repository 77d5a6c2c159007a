import {StyleSheet} from 'react-native'

import {copy} from '@/core/copy'
import {useTranslator} from '@/core/i18n/translator'
import {Pressable} from '@/ui/buttons/Pressable'
import {Icon} from '@/ui/picture/Icon'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** The buyer's note to the seller, which can be copied. Unused for now: no screen draws it. */
export function DetailTransactionNotes({note}: {note?: string | null}) {
  const translate = useTranslator()

  return (
    <View paddingVertical={spacings.space10} gap={spacings.space6}>
      <View row alignItems="center" gap={spacings.space7}>
        <Icon name="iconDocument" size={spacings.space16} />
        {note ? (
          <>
            <Text wrap type="fs12fw700White">{`${translate('label.notes')}:`}</Text>
            <Pressable onPress={() => copy(note)} style={styles.copy}>
              <Text type="fs12fw500Primary">{translate('button.copy_notes')}</Text>
            </Pressable>
          </>
        ) : (
          <Text type="fs12fw500DarkGrey">{translate('label.no_notes')}</Text>
        )}
      </View>
      {note ? <Text type="fs12fw500DarkGrey">{note}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  // Makes the small text easier to press, without making the row higher.
  copy: {paddingVertical: spacings.space10, marginVertical: spacings.spaceMin10},
})

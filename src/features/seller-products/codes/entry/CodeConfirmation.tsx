/*
 * Shows the checked codes as a numbered list, with one button to return to editing and one to
 * store them. The codes, the warning and the running state come from the shared cell `aCodeCheck`,
 * while the storing state and both actions come from the caller.
 */
import {ScrollView, StyleSheet} from 'react-native'

import {useCell} from '@/core/state/useCell'
import {Button} from '@/ui/buttons/Button'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {VoucherBottomBar} from './VoucherBottomBar'
import {VoucherDuplicateWarning} from './VoucherDuplicateWarning'
import {aCodeCheck} from './voucherInputState'

/**
 * `isStoring` disables both buttons, so the listed codes can be neither edited nor sent again from
 * here meanwhile. Left out, it counts as not storing.
 */
type Props = {
  isStoring?: boolean
  onEdit: () => void
  onStore: (codes: string[]) => void
}

/**
 * Lists the codes left after the duplicate check, for the seller to add. A warning tells if others
 * were dropped.
 */
export function CodeConfirmation({isStoring, onEdit, onStore}: Props) {
  // Closing the warning clears its text alone and keeps the codes. While a warning is shown, the
  // spinner stays hidden. The number on the button and the argument of `onStore` come from the
  // same `codes`, so what is listed is what is handed over, and an empty list cannot be stored.
  const [{codes, warning, isRunning}, setCheck] = useCell(aCodeCheck)

  return (
    <Screen edges={[]}>
      <View flex style={styles.page}>
        {warning ? (
          <VoucherDuplicateWarning
            text={warning}
            onClose={() => setCheck(check => ({...check, warning: ''}))}
          />
        ) : null}
        <ScrollView style={styles.panel} contentContainerStyle={styles.lines}>
          {!warning && (isRunning || isStoring) && (
            <Spinner size="small" color={colors.primaryPurple} />
          )}
          {codes.map((code, index) => (
            <View row key={index}>
              <Text type="fs16fw500DarkGrey" style={styles.number}>{`${index + 1}.`}</Text>
              <Text type="fs16fw500White" style={styles.code}>
                {code}
              </Text>
            </View>
          ))}
        </ScrollView>
      </View>
      <VoucherBottomBar>
        <Button
          preset="button48border"
          text="Edit Data"
          disabled={isStoring}
          onPress={onEdit}
          style={styles.button}
        />
        <Button
          preset="button48active"
          text={`Masukkan ${codes.length} Data`}
          disabled={codes.length === 0 || isStoring}
          loading={isStoring}
          onPress={() => onStore(codes)}
          style={styles.button}
        />
      </VoucherBottomBar>
    </Screen>
  )
}

/**
 * The minimum width of `number` lines up the codes, and `code` takes the rest of the row.
 */
const styles = StyleSheet.create({
  page: {gap: spacings.space16, padding: spacings.space16},
  panel: {borderRadius: radius.round8, backgroundColor: colors.backgroundProduct},
  lines: {gap: spacings.space8, padding: spacings.space16},
  number: {minWidth: spacings.space36},
  code: {flex: 1, minWidth: 0},
  button: {flex: 1},
})

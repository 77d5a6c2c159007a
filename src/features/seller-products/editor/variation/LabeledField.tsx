import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {Spinner} from '@/ui/feedback/Spinner'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props = {title: string; loading?: boolean; problem?: string; children: ReactNode}

/** A field under its title. The line for `problem` is always there, so that nothing jumps. */
export function LabeledField({title, loading, problem, children}: Props) {
  return (
    <View gap={spacings.space4}>
      <View row alignItems="center" gap={spacings.space8} height={spacings.space20}>
        <Text type="fs14fw600White">{title}</Text>
        {loading && <Spinner inline />}
      </View>
      {children}
      <Text aria-live="polite" type="fs12fw600Red" style={styles.problem}>
        {problem}
      </Text>
    </View>
  )
}

/** The style of the field inside a `LabeledField`. */
export const underlined = (problem?: string) => [styles.line, Boolean(problem) && styles.red]

const styles = StyleSheet.create({
  problem: {minHeight: spacings.space16, marginBottom: -spacings.space8},
  line: {borderBottomWidth: 1, borderBottomColor: colors.textField},
  red: {borderBottomColor: colors.statusCanceled},
})

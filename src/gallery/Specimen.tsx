import type {ReactNode} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/** The scrolling page for one group of components. */
export function Specimens({children}: {children: ReactNode}) {
  return (
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
      {children}
    </ScrollView>
  )
}

type Props = {title: string; row?: boolean; children: ReactNode}

/** A component, or a few of its states, under a caption. */
export function Specimen({title, row, children}: Props) {
  return (
    <View gap={spacings.space8}>
      <Text uppercase type="fs14fw700DarkGrey">
        {title}
      </Text>
      <View row={row} wrap={row} alignItems={row && 'center'} gap={spacings.space12}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({page: {padding: spacings.space16, gap: spacings.space24}})

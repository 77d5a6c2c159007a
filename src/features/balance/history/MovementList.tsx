import type {ReactElement} from 'react'
import {StyleSheet} from 'react-native'

import {ListView, type ListViewProps} from '@/ui/list/ListView'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type Props<Row> = Omit<ListViewProps<Row>, 'renderItem'> & {
  /** When the filter changes, the list scrolls back to its top. */
  filter: object
  /** Draws the content of a row's card. */
  renderRow: (row: Row) => ReactElement
}

/** The history of a balance: each payment into or out of it is a card. */
export function MovementList<Row>({filter, renderRow, ...props}: Props<Row>) {
  return (
    <ListView
      key={JSON.stringify(filter)}
      testID="movementListTI"
      contentContainerStyle={styles.content}
      renderItem={row => <View style={styles.card}>{renderRow(row)}</View>}
      {...props}
    />
  )
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: spacings.space16},
  card: {
    marginBottom: spacings.space12,
    borderRadius: radius.round10,
    backgroundColor: colors.backgroundProduct,
  },
})

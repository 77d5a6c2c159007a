import type {ComponentProps} from 'react'

import {Empty} from '@/ui/feedback/Empty'
import {ListView, type ListViewProps} from '@/ui/list/ListView'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

type EmptyWords = Pick<ComponentProps<typeof Empty>, 'picture' | 'title' | 'text'>

export type GridProps<Row> = Omit<ListViewProps<Row>, 'empty' | 'failed'> & {
  empty?: EmptyWords
}

export const NO_DATA: EmptyWords = {picture: 'variationNoData', title: 'Data tidak ditemukan'}

export const GRID_GAP = spacings.space8
/** The space between the grid and the edge of the screen. */
export const GRID_MARGIN = spacings.space16
const INSET = GRID_MARGIN - GRID_GAP / 2

/**
 * The list behind every grid of products or brands. Its header and placeholder span the whole
 * width.
 */
export function Grid<Row>({list, renderItem, loading, empty = NO_DATA, ...props}: GridProps<Row>) {
  return (
    <ListView
      // After a failure, only a scroll to the very end loads the next page again.
      onEndReachedThreshold={list.nextPageFailed ? 0 : 0.5}
      contentContainerStyle={content}
      ListHeaderComponentStyle={wholeWidth}
      {...props}
      list={list}
      renderItem={(row, index) => <View style={cell}>{renderItem(row, index)}</View>}
      loading={loading && <View style={wholeWidth}>{loading}</View>}
      empty={<Empty {...empty} />}
    />
  )
}

const content = {paddingHorizontal: INSET, paddingBottom: spacings.space80}
const wholeWidth = {marginHorizontal: -INSET}
const cell = {padding: GRID_GAP / 2}

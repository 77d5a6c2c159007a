import {FlashList, type FlashListProps, type FlashListRef} from '@shopify/flash-list'
import type {ReactElement, ReactNode, Ref} from 'react'

import {GENERAL_FAILURE} from '@/core/api/envelope'
import type {Fetched} from '@/core/query/useFetched'
import type {PagedList} from '@/core/query/usePagedList'

import {Button} from '../buttons/Button'
import {LoadFailure} from '../feedback/LoadFailure'
import {Spinner} from '../feedback/Spinner'
import {Text} from '../Text'
import {spacings} from '../theme/metrics'
import {View} from '../View'
import {PullToRefresh} from './PullToRefresh'

type ListState<Row> = Omit<PagedList<Row>, 'pages' | 'isFetching' | 'hasNextPage'>

/** Completes the `list` of rows that all come in one answer. */
export const UNPAGED = {isFetchingNextPage: false, nextPageFailed: false, fetchNextPage: () => {}}

/** The `list` of a `useFetched` whose answer is all the rows. A no from the server is an empty list. */
export function wholeList<Row>({data, status, isFetching, reload}: Fetched<Row[]>): ListState<Row> {
  return {
    ...UNPAGED,
    rows: data ?? [],
    status: status === 'loading' || status === 'failed' ? status : 'ready',
    isRefreshing: isFetching && status !== 'loading',
    reload: async () => reload(),
  }
}

type ListsOwn =
  | 'data'
  | 'renderItem'
  | 'numColumns'
  | 'onEndReached'
  | 'refreshControl'
  | `List${'Header' | 'Footer' | 'Empty'}Component`

export type ListViewProps<Row> = Omit<FlashListProps<Row>, ListsOwn> & {
  list: ListState<Row>
  /** Rows are recycled: what it draws must hold no state that belongs to one item. */
  renderItem: (row: Row, index: number) => ReactElement | null
  columns?: number
  /** Scrolls with the rows, and stays while they load, fail or are none. */
  header?: ReactElement | null
  footer?: ReactNode
  loading?: ReactElement | null
  /** In place of the small spinner under the rows, while a further page is on its way. */
  loadingMore?: ReactElement
  empty?: ReactElement | null
  /** In place of the usual words and "Coba Lagi" for a first page that did not come. */
  failed?: ReactElement | null
  /** What a pull does, when that is more than reloading the list; null for no pull. */
  onRefresh?: (() => void) | null
  ref?: Ref<FlashListRef<Row>>
}

const KEEP_NO_POSITION = {disabled: true}
const FILL = {flexGrow: 1}

/** Draws a paged list in each of its states, and asks for the next page near the end. */
export function ListView<Row>({
  list,
  renderItem,
  columns,
  header,
  footer,
  loading,
  loadingMore,
  empty,
  failed,
  onRefresh,
  contentContainerStyle,
  ...props
}: ListViewProps<Row>) {
  const {rows, status, isRefreshing, isFetchingNextPage, nextPageFailed, fetchNextPage, reload} =
    list

  const whileNoRows = {
    loading: loading === undefined ? <Spinner /> : loading,
    failed: failed === undefined ? <LoadFailure onRetry={reload} /> : failed,
    ready: empty,
  }
  // What stands in for the rows gets the middle of the room, unless that pushes a footer away.
  const fillsRoom = rows.length === 0 && !footer

  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={1}
      // Pages only add rows at the end; holding a row in place would scroll a growing header away.
      maintainVisibleContentPosition={KEEP_NO_POSITION}
      {...props}
      contentContainerStyle={[fillsRoom && FILL, contentContainerStyle]}
      data={rows}
      numColumns={columns}
      renderItem={({item, index}) => renderItem(item, index)}
      ListHeaderComponent={header}
      ListEmptyComponent={whileNoRows[status]}
      ListFooterComponent={
        <>
          {isFetchingNextPage && (loadingMore ?? <Spinner size="small" />)}
          {nextPageFailed && <NextPageFailure onRetry={fetchNextPage} />}
          {footer}
        </>
      }
      onEndReached={fetchNextPage}
      refreshControl={
        onRefresh === null || props.horizontal ? undefined : (
          <PullToRefresh refreshing={isRefreshing} onRefresh={onRefresh ?? reload} />
        )
      }
    />
  )
}

export function NextPageFailure({onRetry}: {onRetry: () => void}) {
  return (
    <View
      size="normal"
      alignItems="center"
      gap={spacings.space10}
      paddingVertical={spacings.space16}
    >
      <Text center type="fs14fw500DarkGrey">
        {GENERAL_FAILURE}
      </Text>
      <Button preset="button40darkGreyBorder" text="Coba Lagi" onPress={() => onRetry()} />
    </View>
  )
}

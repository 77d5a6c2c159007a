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

/** The paging fields of a `list` whose rows all come in one answer. */
export const UNPAGED = {isFetchingNextPage: false, nextPageFailed: false, fetchNextPage: () => {}}

/** Makes the `list` of a `ListView` from a `useFetched` that loads all rows at once. */
export function wholeList<Row>({data, status, isFetching, reload}: Fetched<Row[]>): ListState<Row> {
  return {
    ...UNPAGED,
    rows: data ?? [],
    // After a refusal, the list counts as empty.
    status: status === 'loading' || status === 'failed' ? status : 'ready',
    isRefreshing: isFetching && status !== 'loading',
    reload: async () => reload(),
  }
}

type PropsSetByListView =
  | 'data'
  | 'renderItem'
  | 'numColumns'
  | 'onEndReached'
  | 'refreshControl'
  | `List${'Header' | 'Footer' | 'Empty'}Component`

export type ListViewProps<Row> = Omit<FlashListProps<Row>, PropsSetByListView> & {
  list: ListState<Row>
  /** A row's component is reused while scrolling, so it can't keep state of one row. */
  renderItem: (row: Row, index: number) => ReactElement | null
  columns?: number
  /** Scrolls with the rows. It stays while they load, after a failure, and when there are none. */
  header?: ReactElement | null
  footer?: ReactNode
  loading?: ReactElement | null
  /** Replaces the small spinner under the rows while another page loads. */
  loadingMore?: ReactElement
  empty?: ReactElement | null
  /** Replaces the usual message and "Coba Lagi" when the first page has failed to load. */
  failed?: ReactElement | null
  /** Called when the list is pulled down, instead of reloading the list. Null turns pulling off. */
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
  // Lets a spinner or message fill the free space, unless that would push a footer away.
  const fillsRoom = rows.length === 0 && !footer

  return (
    <FlashList
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      onEndReachedThreshold={1}
      // By default, a growing header would go out of view, to keep the rows in place.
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

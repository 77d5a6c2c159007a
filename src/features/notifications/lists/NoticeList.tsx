import type {ReactElement} from 'react'
import {StyleSheet} from 'react-native'

import {useCatchUp} from '@/core/query/useCatchUp'
import {usePagedList, type PagedListSource} from '@/core/query/usePagedList'
import {runTask} from '@/core/tasks/runTask'
import {fetchCounter} from '@/shared/notifications/counters'
import {Empty} from '@/ui/feedback/Empty'
import {ListView} from '@/ui/list/ListView'
import {spacings} from '@/ui/theme/metrics'

type Props<Notice> = {
  source: PagedListSource<Notice>
  renderItem: (notice: Notice) => ReactElement
  header?: ReactElement | null
  empty?: ReactElement | null
}

const EmptyNotification = () => <Empty title="Tidak ada data notifikasi" />

/** Draws every list of the notification centre, both in the older and in the revamped design. */
export function NoticeList<Notice extends {id: string}>({source, empty, ...props}: Props<Notice>) {
  const list = usePagedList(source)
  useCatchUp(source)

  function refresh() {
    void list.reload()
    void runTask(fetchCounter)
  }

  return (
    <ListView
      {...props}
      list={list}
      // An id can occur twice, since a new notice moves the last one of a page into the next page.
      keyExtractor={({id}, index) => `${id}-${index}`}
      empty={empty ?? <EmptyNotification />}
      onRefresh={refresh}
      contentContainerStyle={styles.content}
    />
  )
}

const styles = StyleSheet.create({content: {paddingBottom: spacings.space52}})

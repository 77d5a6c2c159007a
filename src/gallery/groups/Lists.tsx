/*
 * Runs a paged, three-column list against a simulated server whose behaviour is chosen with
 * buttons in the list's header. The choice goes into both the query key and the fetch function, so
 * changing it leads to another list.
 */
import {useState} from 'react'

import {usePagedList} from '@/core/query/usePagedList'
import {Button} from '@/ui/buttons/Button'
import {Empty} from '@/ui/feedback/Empty'
import {ListView} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

/**
 * `as const` keeps the literal names, from which the `Server` type is derived; the same array also
 * makes the buttons.
 */
const SERVERS = ['Rows', 'None', 'Down', 'Page 2 fails'] as const
type Server = (typeof SERVERS)[number]

/**
 * Divisible by the three columns, so a page fills six whole rows.
 */
const PAGE_SIZE = 18
const PAGE_COUNT = 5

async function answerAs(server: Server, page: number) {
  await new Promise(resolve => setTimeout(resolve, 600))
  // An undefined answer plays the failed request, unlike an empty page, which is a successful
  // answer with no rows.
  if (server === 'Down' || (server === 'Page 2 fails' && page === 2)) return undefined

  // Pages count from 1. Page 2 holds rows 19 to 36, page 5 ends at 90, and page 6 is empty, which
  // marks the end. The answer's `page` names the next page, not the one just returned.
  const length = server === 'None' || page > PAGE_COUNT ? 0 : PAGE_SIZE
  const data = Array.from({length}, (_, index) => (page - 1) * PAGE_SIZE + index + 1)
  return {status: true, message: '', data, page: page + 1}
}

export function Lists() {
  const [server, setServer] = useState<Server>('Rows')
  // The server is part of the key so that rows from 'Rows' can't be taken for those of 'None'.
  const list = usePagedList({key: ['gallery', server], fetchPage: page => answerAs(server, page)})

  return (
    <ListView
      list={list}
      columns={3}
      renderItem={renderTile}
      contentContainerStyle={{padding: spacings.space12}}
      empty={<Empty picture="noTransaction" text="Belum ada transaksi" />}
      header={
        <View size="normal" row wrap gap={spacings.space8}>
          {SERVERS.map(name => (
            <Button
              key={name}
              text={name}
              preset={name === server ? 'button40blueMarket' : 'button40darkGreyBorder'}
              onPress={() => setServer(name)}
            />
          ))}
        </View>
      }
    />
  )
}

const renderTile = (row: number) => (
  <View size="small">
    <View
      size="normal"
      height={spacings.space120}
      alignItems="center"
      justifyContent="center"
      borderRadius={radius.round10}
      backgroundColor={colors.backgroundProduct}
    >
      <Text type="fs20fw700White">{row}</Text>
    </View>
  </View>
)

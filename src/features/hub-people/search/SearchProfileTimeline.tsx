/*
 * Connects the search bar, the results and the history through shared cells. The bar writes the
 * search text, this screen reads it and loads the matching pages, and the history stands in the
 * list's footer, where it shows with or without a search.
 */
import {useBackBehave} from '@/core/hooks/useBackBehave'
import {goBack} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {usePagedList} from '@/core/query/usePagedList'
import {useCellValue} from '@/core/state/useCell'
import {fetchSearchProfile, forgetSearchedMembers} from '@/shared/hub/search/memberSearchState'
import {ProfileSearchItem} from '@/shared/hub/search/ProfileSearchItem'
import {
  aSearchHistoryTimelineUser,
  aSetSearchProfileTimeline,
  restoreMemberSearch,
} from '@/shared/search/searchCells'
import {SearchHistoryHeading} from '@/shared/search/SearchHistoryHeading'
import {Screen} from '@/ui/layout/Screen'
import {ListView} from '@/ui/list/ListView'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {SearchProfileBar} from './SearchProfileBar'

/**
 * Searches members by name or username. Below the results are the three members who were opened
 * last.
 */
export function SearchProfileTimeline({navigation}: ScreenProps<'SearchProfileTimeline'>) {
  const search = useCellValue(aSetSearchProfileTimeline)
  // An empty text means that nobody has searched yet, so no request is sent for it.
  const found = usePagedList({...fetchSearchProfile({search}), enabled: search !== ''})

  // Serves the arrow in the bar as well as the device's back key, so both restore the earlier
  // search.
  function leave() {
    // The index has to be read before `goBack`, which changes the navigation state.
    restoreMemberSearch(navigation.getState().index)
    goBack()
    // Tells the back handler that the key press has been dealt with.
    return true
  }
  useBackBehave(leave)

  // Before a search, `loading` and `onRefresh` are null, as there is nothing to load. With a
  // search they are undefined, as if they had not been passed, which leaves them to `ListView`.
  return (
    <Screen>
      <SearchProfileBar onBack={leave} />
      <ListView
        list={found}
        renderItem={member => <ProfileSearchItem item={member} />}
        loading={search ? undefined : null}
        onRefresh={search ? undefined : null}
        empty={
          <Text center type="fs20fw700White" paddingVertical={spacings.space40}>
            Profil tidak ditemukan
          </Text>
        }
        footer={<SearchHistoryList />}
      />
    </Screen>
  )
}

function SearchHistoryList() {
  const history = useCellValue(aSearchHistoryTimelineUser)
  // Without entries the heading goes as well, so erasing the history removes the whole footer.
  if (history.length === 0) return null

  return (
    <>
      <SearchHistoryHeading crossLabel="Hapus riwayat" onCross={forgetSearchedMembers} />
      {history.map(member => (
        <ProfileSearchItem key={member.member_id} item={member} />
      ))}
    </>
  )
}

/*
 * Loads a store by the slug in its route and draws the page, a spinner, a failure with a retry, or
 * "not found". Data comes first, so the page stays while there is any, whatever the fetch is
 * doing. Fetching is checked before failure, so a retry shows the spinner.
 */
import type {ScreenProps} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {Header} from '@/shared/header/Header'
import {Empty} from '@/ui/feedback/Empty'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {Spinner} from '@/ui/feedback/Spinner'
import {Screen} from '@/ui/layout/Screen'

import {StoreHeaderMenu} from './StoreHeaderMenu'
import {fetchProfileStoreMarketplace} from './storeProfileState'
import {StoreTabContent} from './StoreTabContent'

/** A store's public page. Several can be open at once, each with its own tab and filters. */
export function Store({route}: ScreenProps<'Store'>) {
  const load = useFetched(fetchProfileStoreMarketplace(route.params?.slug ?? ''))
  const page = load.data

  // The header's icons wait for the profile that their sheets read. The `key` gives another store
  // fresh state below.
  return (
    <Screen>
      <Header
        haveArrowBack
        headerText="Halaman Toko"
        icons={page ? <StoreHeaderMenu store={page.profile} /> : null}
      />
      {page ? (
        <StoreTabContent key={page.slug} page={page} load={load} />
      ) : load.isFetching ? (
        <Spinner />
      ) : load.status === 'failed' ? (
        <LoadFailure onRetry={load.reload} />
      ) : (
        <Empty picture="noDashboardStore" text="Toko tidak ditemukan" />
      )}
    </Screen>
  )
}

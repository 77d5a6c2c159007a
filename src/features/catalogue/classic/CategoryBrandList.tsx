/*
 * Shows the brands of one category under a search field, after a spinner that stays for the
 * opening time. Typed text passes through a debounce into `search`, which is an input of the
 * query, so a new text leads to a new request. The brands found feed both the rows and the key
 * given to `useBackToTop`. The query's state is folded into the single status that the list view
 * takes.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {AnalyticsMonitoring} from '@/core/analytics/AnalyticsMonitoring'
import {useDebounce} from '@/core/hooks/useDebounce'
import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import type {RouteParams} from '@/core/navigation/routes'
import {useFetched} from '@/core/query/useFetched'
import {useLastFound} from '@/core/hooks/useLastFound'
import {GRID_MARGIN, NO_DATA} from '@/shared/listing/Grid'
import {Empty} from '@/ui/feedback/Empty'
import {Spinner} from '@/ui/feedback/Spinner'
import {TextInput} from '@/ui/input/TextInput'
import {ListView, UNPAGED} from '@/ui/list/ListView'
import {Icon} from '@/ui/picture/Icon'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BrandRecord} from '../api/types'
import {TitledPage} from '../components/TitledPage'
import {useBackToTop} from '../components/useBackToTop'
import {useFailureSnackbar} from '../components/useFailureSnackbar'
import {brandOption} from '../rules'
import {fetchFilterBrandList} from '../state/options'
import {CategoryBrandItem} from './CategoryBrandItem'
import {OPENING_MS} from './ClassicListing'

/**
 * Typing has to rest this long before it becomes a search: with "n" typed at 0 ms and "na" at 400
 * ms, only "na" is searched, at 1400 ms.
 */
const SEARCH_DELAY_MS = 1000

export function CategoryBrandList({categoryId, categoryName}: RouteParams['CategoryDetail']) {
  const [search, setSearch] = useState('')
  const found = useFetched(fetchFilterBrandList({categoryId, search}))
  // An empty answer is handed over as undefined, just like one that hasn't come yet. The `?? []`
  // covers the time before any brand is found, so the code below can count on an array.
  const brands = useLastFound(found.data?.length ? found.data : undefined) ?? []
  const loading = found.isFetching
  // The joined ids, such as "101,102", change only with the brands or their order. The array
  // itself is rebuilt on each render and would be no use as a key.
  const rows = useBackToTop<BrandRecord>(brands.map(brand => brandOption(brand).id).join())
  const hasOpened = useHasElapsed(OPENING_MS)
  const hasFailed = found.status === 'failed'
  // With a search text, reloading clears the text in the state, which changes the query instead of
  // repeating it. Without one, the same query is sent again.
  const reload = async () => (search ? setSearch('') : found.reload())

  // Brands already on screen stay there after a failure, so a snackbar has to tell of it. With no
  // brands, the list's status "failed" carries the news instead.
  useFailureSnackbar(hasFailed && brands.length > 0)
  // Logged once per mount. `CategoryDetail` keys the page by category, so moving to another
  // category logs again.
  useMountEffect(() => {
    void AnalyticsMonitoring.logEvent('Category', {categoryName})
  })

  // Loading is tested before failure, so a retry after a failed request counts as loading until it
  // ends.
  return (
    <TitledPage title={categoryName}>
      {hasOpened ? (
        <>
          <BrandSearchField onSearch={setSearch} />
          <ListView
            ref={rows}
            list={{
              ...UNPAGED,
              rows: brands,
              status: loading ? 'loading' : hasFailed ? 'failed' : 'ready',
              isRefreshing: loading,
              reload,
            }}
            renderItem={item => (
              <CategoryBrandItem item={item} category={{categoryId, categoryName}} />
            )}
            ItemSeparatorComponent={Separator}
            contentContainerStyle={styles.rows}
            loading={null}
            empty={<Empty {...NO_DATA} />}
          />
        </>
      ) : (
        <Spinner color={colors.primaryPurple} />
      )}
    </TitledPage>
  )
}

/**
 * The input gets no `value`, so what is typed shows at once, although `onSearch` hears of it only
 * after the delay.
 */
function BrandSearchField({onSearch}: {onSearch: (text: string) => void}) {
  const searching = useDebounce()

  return (
    <View marginHorizontal={GRID_MARGIN} marginVertical={spacings.space12}>
      <TextInput
        headerContainer
        removeBorder
        placeholder="Cari Brand"
        returnKeyType="search"
        onChangeText={text => searching.schedule(() => onSearch(text), SEARCH_DELAY_MS)}
      />
      <View style={styles.searchIcon}>
        <Icon name="iconSearch" size={spacings.space17p5} />
      </View>
    </View>
  )
}

const Separator = () => <View separatorDarkGrey marginHorizontal={GRID_MARGIN} />

/**
 * The icon lies over the input, stretched from top to bottom so that it can be centred. Without
 * `pointerEvents: 'none'` it would catch the taps meant for the text field beneath it.
 */
const styles = StyleSheet.create({
  rows: {paddingBottom: spacings.space40},
  searchIcon: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: spacings.space10,
    justifyContent: 'center',
    pointerEvents: 'none',
  },
})

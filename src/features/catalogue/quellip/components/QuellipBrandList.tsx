/*
 * Shows a searchable, paged list of brands below a banner. Typed text reaches the search cell
 * after a pause; that cell is part of the key of the paged source and is read again when a page is
 * fetched, so the rows follow the cell and not the text box. The shimmer, the empty text and the
 * failure notice are chosen from the state of the same query. A brand that gets chosen is picked
 * up by `useOpenChosenBrand`, which moves on to the checkout or the sign-in.
 */
import {StyleSheet} from 'react-native'

import {useDebounce} from '@/core/hooks/useDebounce'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {usePagedList} from '@/core/query/usePagedList'
import {useCell} from '@/core/state/useCell'
import {Header} from '@/shared/header/Header'
import {LoadFailure} from '@/ui/feedback/LoadFailure'
import {TextInput} from '@/ui/input/TextInput'
import {Screen} from '@/ui/layout/Screen'
import {ListView} from '@/ui/list/ListView'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {images} from '@/ui/theme/images'
import {display, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {BrandRecord} from '../../api/types'
import {aQuellipBrandSearch, fetchQuellipBrands} from '../state'
import {useOpenChosenBrand} from '../useOpenChosenBrand'
import {QuellipBrandItem, QuellipBrandsShimmer} from './QuellipBrandItem'

const TYPING_PAUSE_MS = 500
/**
 * The hint under the text box spells out this number, so the two have to change together.
 */
const MIN_SEARCH_LENGTH = 3

/** The brands of Quellip, the app's quick way to buy. */
export function QuellipBrandList() {
  const [search, setSearch] = useCell(aQuellipBrandSearch)
  const brands = usePagedList(fetchQuellipBrands())
  const typing = useDebounce()
  // Nothing happens on mount; the returned function clears the search on unmount. The cell
  // outlives the screen while the text box starts out empty, so a search left behind would filter
  // the next list without being visible.
  useMountEffect(() => () => setSearch(''))
  useOpenChosenBrand()

  // An empty search means the whole list and is not too short: "mo" brings up the hint, "mob" does
  // not.
  const isTooShort = search.length > 0 && search.length < MIN_SEARCH_LENGTH
  // Fetching a further page at the end of the list does not count as a refresh.
  const isRefreshing = brands.isFetching && !brands.isFetchingNextPage && !isTooShort

  // These scroll away with the rows, which need the room above an open keyboard.
  const top = (
    <>
      <Image source={images.bannerQuellip} resizeMode="cover" style={styles.banner} />
      <View style={styles.search}>
        <TextInput
          transparent
          borderActive
          placeholder="Cari Nama Brand Kebutuhanmu..."
          returnKeyType="search"
          onChangeText={text => typing.schedule(() => setSearch(text), TYPING_PAUSE_MS)}
        />
        {isTooShort && <Text type="fs12fw600Red">Pencarian minimal 3 karakter</Text>}
      </View>
    </>
  )

  // While the search is too short, the hint is the one message: shimmer, empty text and failure
  // notice are null. The empty text also waits until fetching ends, so it does not show before the
  // answer is there.
  return (
    <Screen edges={['top']}>
      <View backgroundColor={colors.marketplaceHeader}>
        <Header headerText="Quellip" prevRoute={{stack: 'QuellipStack'}} />
      </View>
      <ListView
        testID="quellipBrandsTI"
        list={{...brands, isRefreshing}}
        renderItem={renderBrand}
        onEndReachedThreshold={0.1}
        header={top}
        loading={isTooShort ? null : <QuellipBrandsShimmer />}
        empty={isTooShort || brands.isFetching ? null : <NoBrands />}
        failed={isTooShort ? null : <LoadFailure onRetry={brands.reload} />}
      />
    </Screen>
  )
}

const renderBrand = (brand: BrandRecord, index: number) => (
  <QuellipBrandItem item={brand} index={index} />
)

function NoBrands() {
  return (
    <Text center type="fs18fw700White" style={styles.noBrands}>
      Data tidak ditemukan
    </Text>
  )
}

const styles = StyleSheet.create({
  banner: {width: '100%', height: display.halfScreenWidth - spacings.space12},
  search: {gap: spacings.space4, padding: spacings.space16, paddingBottom: spacings.space8},
  noBrands: {padding: spacings.space32},
})

/*
 * Lists the brands of one category in four columns and loads them page by page. A press opens the
 * brand's page with its id and name. The same placeholder stands for a list that is loading and
 * for one that is empty.
 */
import {StyleSheet} from 'react-native'

import {pushRoute} from '@/core/navigation/openRoute'
import {usePagedList} from '@/core/query/usePagedList'
import {Pressable} from '@/ui/buttons/Pressable'
import {ListView} from '@/ui/list/ListView'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {radius, spacings} from '@/ui/theme/metrics'

import type {BrandRecord} from '../../api/types'
import {BrandsShimmer} from '../../components/shimmers'
import {brandOption, brandPicture} from '../../rules'
import {fetchCategoryList} from '../../state/brands'

export function CategoryBrandGrid({categoryId}: {categoryId: string}) {
  // The category is part of the request, so each category has a list of its own. `CategoryTab`
  // also mounts a new grid for each one.
  const list = usePagedList(fetchCategoryList({categoryId}))

  return (
    <ListView
      list={list}
      columns={4}
      renderItem={renderBrand}
      loading={<BrandsShimmer />}
      empty={<BrandsShimmer />}
      contentContainerStyle={styles.content}
    />
  )
}

/**
 * The label and the route take their name from the same `brandOption` result, so the opened page
 * receives the name that was pressed. The function uses no component state and therefore keeps its
 * identity between renders.
 */
function renderBrand(brand: BrandRecord) {
  const {id, name} = brandOption(brand)

  return (
    <Pressable
      onPress={() => pushRoute('BrandDetail', {brandId: id, brandName: name})}
      style={styles.cell}
    >
      <Image source={{uri: brandPicture(brand) ?? ''}} resizeMode="cover" style={styles.picture} />
      <Text center numberOfLines={1} type="fs12fw700DarkGrey">
        {name}
      </Text>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  content: {paddingBottom: spacings.space80},
  cell: {alignItems: 'center', gap: spacings.space6, padding: spacings.space8},
  picture: {width: spacings.space60, height: spacings.space60, borderRadius: radius.round10},
})

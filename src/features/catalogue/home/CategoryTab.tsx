/*
 * Shows a row of category tabs and, below it, the brands of one category. The tabs are drawn from
 * the `aCategoriesData` cell, while the default choice comes from the answer of `fetchCategory()`.
 * A press on a tab stores its id in local state, which marks the tab and changes the grid below.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {PressArea} from '@/ui/buttons/PressArea'
import {Image} from '@/ui/picture/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {radius, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {CategoryRecord} from '../api/types'
import {aCategoriesData, fetchCategory} from '../state/home'
import {CategoryBrandGrid} from './components/CategoryBrandGrid'
import {SidewaysRow} from '@/ui/carousel/SidewaysRow'

/**
 * Gives the grid a category to ask for before the answer is there. No tab is marked meanwhile,
 * because the tabs compare with `chosenId`, which is still undefined.
 */
const CATEGORY_UNTIL_KNOWN = '1'

/** A tab for each category, above the brands of the chosen one. */
export function CategoryTab() {
  const {data: answered} = useFetched(fetchCategory())
  const categories = useCellValue(aCategoriesData)
  const [pickedId, setPickedId] = useState<string>()
  // A press outranks the default. If the answer starts with '7', that tab is chosen until '9' is
  // pressed; from then on '9' stays chosen, even if a new answer starts with another id.
  const chosenId = pickedId ?? answered?.[0]?.id
  // Also the key of the grid, so a new id mounts a fresh grid, without the scroll position of the
  // previous category. An unchanged id keeps the mounted one.
  const categoryId = chosenId ?? CATEGORY_UNTIL_KNOWN

  return (
    <>
      <SidewaysRow role="tablist" contentContainerStyle={styles.tabs}>
        {categories?.map(category => (
          <Tab
            key={category.id}
            category={category}
            isChosen={category.id === chosenId}
            onPick={setPickedId}
          />
        ))}
      </SidewaysRow>
      <CategoryBrandGrid key={categoryId} categoryId={categoryId} />
    </>
  )
}

type TabProps = {category: CategoryRecord; isChosen: boolean; onPick: (id: string) => void}

function Tab({category, isChosen, onPick}: TabProps) {
  return (
    <PressArea
      role="tab"
      aria-selected={isChosen}
      onPress={() => onPick(category.id)}
      style={styles.tab}
    >
      <Image source={{uri: category.icon ?? ''}} style={styles.icon} />
      <Text center type={isChosen ? 'fs12fw700White' : 'fs12fw700DarkGrey'}>
        {category.name}
      </Text>
      <View backgroundColor={isChosen && colors.primary} style={styles.mark} />
    </PressArea>
  )
}

const styles = StyleSheet.create({
  tabs: {paddingHorizontal: spacings.space8},
  tab: {alignItems: 'center', gap: spacings.space6, padding: spacings.space10},
  icon: {width: spacings.space25, height: spacings.space25},
  mark: {width: spacings.space24, height: spacings.space3, borderRadius: radius.round4},
})

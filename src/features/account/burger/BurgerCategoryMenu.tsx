/*
 * Loads the categories and lists them as menu rows, each opening the category's own screen. The
 * fetch and the display meet in the cell, not in a return value.
 */
import {pushRoute} from '@/core/navigation/openRoute'
import {useFetched} from '@/core/query/useFetched'
import {useCellValue} from '@/core/state/useCell'
import {aCategoriesData, fetchCategory} from '@/features/catalogue/state/home'
import {MenuSection} from '@/ui/menu/MenuSection'

import {MenuRow} from '../menu/MenuRow'

/** The product categories of the marketplace. `fetchCategory` writes them into a cell. */
export function BurgerCategoryMenu() {
  useFetched(fetchCategory())
  const categories = useCellValue(aCategoriesData)
  // Null and an empty list both hide the section, title included. The hooks above must stay before
  // this return.
  if (!categories?.length) return null

  return (
    <MenuSection title="Kategori" titleType="fs12fw600White">
      {categories.map(({id, name, icon}, index) => (
        <MenuRow
          key={id}
          toggle
          title={name}
          logo={{uri: icon}}
          isLastItem={index === categories.length - 1}
          onPress={() => pushRoute('CategoryDetail', {categoryId: id, categoryName: name})}
        />
      ))}
    </MenuSection>
  )
}

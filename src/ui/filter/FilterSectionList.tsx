import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {spacings} from '../theme/metrics'
import {FilterMoreList} from './FilterMoreList'
import {FilterSection} from './FilterSection'
import type {FilterSectionData} from './types'

/** The sheet's title while it shows all sections. */
export const SECTIONS_TITLE = 'Filter'

type Props = {
  modalFilterData: FilterSectionData[]
  /** The sheet's title, if the parent draws it. Pass `SECTIONS_TITLE` to return to all sections. */
  customShowMoreTitle?: string
  /** Called with the sheet's new title, for a parent that draws it. */
  customShowMore?: (title: string) => void
}

/** The content of a filter sheet: sections of chips, or all options of one section. */
export function FilterSectionList({modalFilterData, customShowMoreTitle, customShowMore}: Props) {
  const [openTitle, setOpenTitle] = useState<string>()
  const open =
    customShowMoreTitle === SECTIONS_TITLE
      ? undefined
      : modalFilterData.find(section => section.title === openTitle)

  function show(title?: string) {
    setOpenTitle(title)
    customShowMore?.(title ?? SECTIONS_TITLE)
  }

  return open ? (
    <FilterMoreList
      title={open.title}
      moreList={open.moreOptions ?? []}
      customShowMore={Boolean(customShowMore)}
      onPress={() => show()}
    />
  ) : (
    <ScrollView contentContainerStyle={styles.sections}>
      {modalFilterData.map(section => (
        <FilterSection key={section.title} item={section} onMore={() => show(section.title)} />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  sections: {paddingHorizontal: spacings.space6, paddingBottom: spacings.space20},
})

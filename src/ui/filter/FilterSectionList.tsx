import {useState} from 'react'
import {ScrollView, StyleSheet} from 'react-native'

import {spacings} from '../theme/metrics'
import {FilterMoreList} from './FilterMoreList'
import {FilterSection} from './FilterSection'
import type {FilterSectionData} from './types'

/** The sheet's title while no section's whole list is open. */
export const SECTIONS_TITLE = 'Filter'

type Props = {
  modalFilterData: FilterSectionData[]
  /** The owner's title. Its becoming "Filter" returns to the sections. */
  customShowMoreTitle?: string
  /** For an owner that draws the title: told the open section's, or "Filter". */
  customShowMore?: (title: string) => void
}

/** The inside of a filter sheet: sections of chips, or the whole list of one of them. */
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

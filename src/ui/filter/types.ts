import type {ImageSource} from '../picture/imageSource'

/** One chip of a filter bar or of a filter sheet. */
export type FilterOption = {
  text: string
  iconLeft?: ImageSource | null
  onPress: () => void
  selected?: boolean
  selectedColor?: string
}

export type FilterSectionData = {
  /** Unique in the filter sheet, where "Lihat Semua" ("see all") finds its section by the title. */
  title: string
  /** If there are none, the section is not drawn. */
  options?: FilterOption[]
  /** All options, shown after a press on "Lihat Semua". */
  moreOptions?: FilterOption[]
}

/** Something to filter a list by, such as a brand. The id "0" stands for all. */
export type FilterChoice = {id: string; name?: string}

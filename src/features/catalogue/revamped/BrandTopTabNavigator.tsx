/*
 * Remembers which category tab is open and mounts one `BrandCategoryTab` for it. `tabStartOf`
 * picks the first tab and its presets. After that, a press on a tab records a new visit, whose
 * count is the React key of the content, so the content is mounted anew and reads `start` again.
 */
import {useState} from 'react'

import type {ListingParams} from '@/core/navigation/routes'
import {ALL_ID} from '@/shared/listing/choices'
import {TopTabs, type TopTab} from '@/ui/tabs/TopTabs'
import {images} from '@/ui/theme/images'

import type {CategoryRecord} from '../api/types'
import type {Presets} from '../state/presets'
import {BrandCategoryTab} from './BrandCategoryTab'
import {tabStartOf} from './rules'
import type {TabStart} from './useTabFilters'

type Props = {
  params: ListingParams
  tabs: CategoryRecord[]
  presets: Presets
  /** While false, nothing is drawn, but the first tab already loads. */
  isShown: boolean
}

type Visit = {count: number; tabId: string; start: TabStart}

/** Only the selected tab is mounted, since a press on a tab clears its filters anyway. */
export function BrandTopTabNavigator({params, tabs, presets, isShown}: Props) {
  // Runs on the first render only, so later changes of `tabs` or `presets` don't move the shopper
  // to another tab.
  const [visit, setVisit] = useState<Visit>(() => {
    const tabStart = tabStartOf(params, tabs, presets)
    return {count: 0, tabId: tabStart.tabId, start: tabStart.presets}
  })

  // A second press on tab "3" leaves `tabId` as it is, so only the raised count remounts the
  // content, now with no filters at all.
  const open = (tabId: string) =>
    setVisit(last => ({
      count: last.count + 1,
      tabId,
      start: tabId === last.tabId ? 'cleared' : 'fresh',
    }))

  return (
    <>
      {isShown && <TopTabs tabs={tabs.map(topTabOf)} selectedId={visit.tabId} onPress={open} />}
      <BrandCategoryTab
        key={visit.count}
        tab={{...params, categoryId: visit.tabId}}
        start={visit.start}
        isShown={isShown}
      />
    </>
  )
}

function topTabOf({id, name, icon}: CategoryRecord): TopTab {
  if (id === ALL_ID) return {id, name, icon: images.iconCategoryOff}
  return {id, name, icon: icon ? {uri: icon} : undefined}
}

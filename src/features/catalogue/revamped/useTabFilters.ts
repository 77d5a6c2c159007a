import {useState} from 'react'

import {useHasElapsed} from '@/core/hooks/useHasElapsed'
import {useFetched} from '@/core/query/useFetched'
import {ALL_ID, chosenId} from '@/shared/listing/choices'

import type {FilterOption} from '../api/types'
import {brandOption, DEFAULT_FILTERS, type Filters} from '../rules'
import {
  fetchFilterBrandList,
  fetchFilterGroup,
  fetchFilterServerList,
  fetchFilterVariant,
} from '../state/options'
import type {Presets} from '../state/presets'
import {
  ALL_VARIATIONS,
  applyPending,
  changePending,
  chooseGroup,
  CLEARED_CHOICES,
  dropPending,
  openingChoices,
  toggled,
  type SheetChoices,
} from './choices'
import {fixedBrandOf, ownServerOf, type TabParams} from './rules'

/** The products wait no longer than this for the lists of game servers, groups and variations. */
const PATIENCE_MS = 2000

/**
 * The filters that a tab opens with. `Presets`: those that the page sets. "fresh": only the game
 * server that `ownServerOf` picks. "cleared": none.
 */
export type TabStart = Presets | 'fresh' | 'cleared'

export type TabFilters = ReturnType<typeof useTabFilters>

/** The filters of one tab: its options, the current choices, and functions that change them. */
export function useTabFilters(tab: TabParams, start: TabStart) {
  const presets = typeof start === 'object' ? start : undefined
  const [opening] = useState(
    start === 'cleared' ? CLEARED_CHOICES : openingChoices(presets?.filters),
  )
  const [choices, setChoices] = useState(opening)
  const {applied, pending} = choices
  const isOutOfPatience = useHasElapsed(PATIENCE_MS)

  const brandId = fixedBrandOf(tab) ?? chosenId(applied.brand.id)
  const {brands, groups, servers, sheetServers, isLoading} = useOptions(tab, brandId, pending.brand)
  const ownServer = ownServerOf(servers, presets?.serverId)
  const server = applied.server ?? ownServer
  const group = choices.group ?? withId(groups, presets?.groupId) ?? DEFAULT_FILTERS.group

  // Without this, a brand's page would first request the variations of all game servers.
  const awaitsOptions = isLoading && Boolean(fixedBrandOf(tab)) && !isOutOfPatience
  const variantList = useFetched(
    awaitsOptions
      ? undefined
      : fetchFilterVariant({
          brandId,
          categoryId: tab.categoryId,
          groupId: group.id,
          serverId: chosenId(server.id),
        }),
  )
  const variants = variantList.data ?? NONE
  const variant = withId(variants, choices.variant?.id ?? presets?.variantId) ?? ALL_VARIATIONS
  const loadsVariants = variantList.status === 'loading'
  // Products are requested by the variation's name. The page presets only its id, so the first
  // request waits for the list of variations.
  const awaitsVariant =
    Boolean(presets?.variantId) && loadsVariants && choices === opening && !isOutOfPatience

  const filters: Filters = {...DEFAULT_FILTERS, ...applied, server, group, variant}

  return {
    filters,
    pending: {...pending, server: pending.server ?? ownServerOf(sheetServers, presets?.serverId)},
    options: {brands, groups, servers: sheetServers, variants},
    /** True while the variations of a brand load. Without a brand there are none. */
    expectsVariants: loadsVariants && Boolean(brandId),
    /** False until the tab knows which filters it opens with. Meanwhile it shows a placeholder. */
    isSettled: !awaitsOptions && !awaitsVariant,
    changePending: (change: Partial<SheetChoices>) => setChoices(now => changePending(now, change)),
    dropPending: () => setChoices(dropPending),
    apply: () => setChoices(now => applyPending(now, ownServer)),
    reset: () => setChoices(CLEARED_CHOICES),
    toggleGroup: (tapped: FilterOption) =>
      setChoices(now => chooseGroup(now, toggled(tapped, group, DEFAULT_FILTERS.group))),
    toggleVariant: (tapped: FilterOption) =>
      setChoices(now => ({...now, variant: toggled(tapped, variant, ALL_VARIATIONS)})),
  }
}

/**
 * Loads the brands, groups and game servers to choose from. `pendingBrand` is the brand in the
 * filter sheet, which may not be applied yet. The sheet offers its servers, as `sheetServers`.
 */
function useOptions(tab: TabParams, brandId: string, pendingBrand: FilterOption) {
  const {categoryId, sectionId} = tab
  const hasLists = categoryId !== ALL_ID
  const fixedBrandId = fixedBrandOf(tab)
  const sheetBrandId = fixedBrandId ?? chosenId(pendingBrand.id)

  const brands = useFetched(
    hasLists && !fixedBrandId ? fetchFilterBrandList({categoryId, sectionId}) : undefined,
  )
  const groups = useFetched(
    hasLists && brandId ? fetchFilterGroup({brandId, categoryId}) : undefined,
  )
  const servers = useFetched(hasLists && brandId ? fetchFilterServerList({brandId}) : undefined)
  const sheetServers = useFetched(
    hasLists && sheetBrandId ? fetchFilterServerList({brandId: sheetBrandId}) : undefined,
  )

  return {
    brands: brands.data?.map(brandOption) ?? NONE,
    groups: groups.data ?? NONE,
    servers: servers.data ?? NONE,
    sheetServers: sheetServers.data ?? NONE,
    isLoading: groups.status === 'loading' || servers.status === 'loading',
  }
}

const NONE: FilterOption[] = []

const withId = (options: FilterOption[], wanted: string | undefined) =>
  options.find(({id}) => id === wanted)

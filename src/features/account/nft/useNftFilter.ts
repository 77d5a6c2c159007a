/*
 * Keeps the choices of a filter sheet and builds the data of its sections. Most choices live in
 * the state of the component that calls `useNftFilter`, while the NFT type is written to a shared
 * cell and so takes no part in the count or the reset.
 */
import {useRoute} from '@react-navigation/native'
import {useState} from 'react'

import type {RouteParams} from '@/core/navigation/routes'
import {writeCell} from '@/core/state/cells'
import {useCellValue} from '@/core/state/useCell'
import type {FilterSectionData} from '@/ui/filter/types'
import {colors} from '@/ui/theme/colors'

import {types} from './nftOptions'
import {aNFTType} from './state'

/** The state of a page's filter sheet. Each section has at most one chosen option. */
export function useNftFilter() {
  const [isOpen, setOpen] = useState(false)
  const [choices, setChoices] = useState<Record<string, string | undefined>>({})

  // A second press on the held option stores undefined under its key, and another option replaces
  // it. The updater form works from the latest choices, even when presses come close together.
  const toggle = (key: string, option: string) =>
    setChoices(held => ({...held, [key]: held[key] === option ? undefined : option}))

  // The title is the key unless one is given. `NFTActivityList` passes "status", so it can read
  // `choices.status` under either of its headings.
  const section = (title: string, options: readonly string[], key = title) =>
    chipSection(title, options, choices[key], option => toggle(key, option))

  function reset() {
    setChoices({})
    setOpen(false)
  }

  // Cleared sections keep their key with undefined, so the keys can't simply be counted.
  const count = Object.values(choices).filter(Boolean).length
  const sheet = {isOpen, count, onReset: reset, onClose: () => setOpen(false)}
  return {choices, toggle, section, sheet, open: () => setOpen(true)}
}

/**
 * The `Option` type carries the literal names through to `choose`, so a cell can be written
 * without a cast.
 */
export function chipSection<Option extends string>(
  title: string,
  options: readonly Option[],
  chosen: string | undefined,
  choose: (option: Option) => void,
): FilterSectionData {
  return {
    title,
    options: options.map(text => ({
      text,
      selected: text === chosen,
      selectedColor: colors.purpleFilterTimeline,
      onPress: () => choose(text),
    })),
  }
}

export function useTypeSection() {
  const params: RouteParams['OthersNFT'] = useRoute().params
  // Only the page of another member has a `memberId` in its route.
  const leftOut = params?.memberId ? ['Favorited', 'Listing', 'Offers'] : ['Sales']
  // `filter` keeps the order of `types`. Another member's page offers Collected, Created and
  // Sales, and the member's own offers the other five, without Sales.
  const offered = types.filter(type => !leftOut.includes(type))

  return chipSection('Type', offered, useCellValue(aNFTType), type => writeCell(aNFTType, type))
}

import {ALL_ID} from '@/shared/listing/choices'

import type {FilterOption} from '../api/types'
import {DEFAULT_FILTERS, type Filters} from '../rules'

export const ALL_VARIATIONS: FilterOption = {id: ALL_ID, name: 'Semua Variasi'}

/** What the filter sheet offers. */
export type SheetChoices = Pick<Filters, 'brand' | 'instant' | 'kilat' | 'sort' | 'star'> & {
  server?: FilterOption
}

/**
 * What the shopper has chosen on one tab. A server, group or variation that is absent is left to
 * the tab, which takes it from its list once that has come.
 */
export type Choices = {
  applied: SheetChoices
  /** The sheet's chips, until "Terapkan". */
  pending: SheetChoices
  group?: FilterOption
  variant?: FilterOption
}

const {brand, server, group, instant, kilat, sort, star} = DEFAULT_FILTERS

export function openingChoices(preset?: Partial<SheetChoices>): Choices {
  const sheet = {brand, instant, kilat, sort, star, ...preset}
  return {applied: sheet, pending: sheet}
}

/** After "Reset" the tab chooses nothing by itself either. */
export const CLEARED_CHOICES: Choices = {
  ...openingChoices({server}),
  group,
  variant: ALL_VARIATIONS,
}

/** Servers belong to a brand: with another one even the applied server goes, at once. */
export function changePending(choices: Choices, change: Partial<SheetChoices>): Choices {
  const pending = {...choices.pending, ...change}
  if (pending.brand.id === choices.pending.brand.id) return {...choices, pending}

  return {
    group: choices.group,
    applied: {...choices.applied, server: undefined},
    pending: {...pending, server: undefined},
  }
}

export const dropPending = (choices: Choices): Choices => ({...choices, pending: choices.applied})

/** Another brand drops the group, and another brand or server the variation. */
export function applyPending(choices: Choices, ownServer: FilterOption): Choices {
  const {applied, pending} = choices
  if (pending.brand.id !== applied.brand.id) return {applied: pending, pending}

  const keepsServer = (pending.server ?? ownServer).id === (applied.server ?? ownServer).id
  return {...choices, applied: pending, variant: keepsServer ? choices.variant : undefined}
}

export const chooseGroup = (choices: Choices, chosen: FilterOption): Choices => ({
  ...choices,
  group: chosen,
  variant: undefined,
})

/** A tap on what is chosen already goes back to "all". */
export const toggled = (tapped: FilterOption, current: FilterOption, all: FilterOption) =>
  tapped.id === current.id ? all : tapped

import {ALL_ID} from '@/shared/listing/choices'

import type {FilterOption} from '../api/types'
import {DEFAULT_FILTERS, type Filters} from '../rules'

export const ALL_VARIATIONS: FilterOption = {id: ALL_ID, name: 'Semua Variasi'}

export type SheetChoices = Pick<Filters, 'brand' | 'instant' | 'kilat' | 'sort' | 'star'> & {
  server?: FilterOption
}

/** The shopper's choices on one tab. */
export type Choices = {
  applied: SheetChoices
  /** The choices in the sheet that "Terapkan" has not applied yet. */
  pending: SheetChoices
  group?: FilterOption
  variant?: FilterOption
}

const {brand, server, group, instant, kilat, sort, star} = DEFAULT_FILTERS

export function openingChoices(preset?: Partial<SheetChoices>): Choices {
  const sheet = {brand, instant, kilat, sort, star, ...preset}
  return {applied: sheet, pending: sheet}
}

/** After "Reset", the tab lists products of all servers, groups and variations. */
export const CLEARED_CHOICES: Choices = {
  ...openingChoices({server}),
  group,
  variant: ALL_VARIATIONS,
}

export function changePending(choices: Choices, change: Partial<SheetChoices>): Choices {
  const {applied} = choices
  const pending = {...choices.pending, ...change}
  // The chosen server belongs to the earlier brand.
  if (pending.brand.id !== choices.pending.brand.id)
    pending.server = pending.brand.id === applied.brand.id ? applied.server : undefined
  return {...choices, pending}
}

export const dropPending = (choices: Choices): Choices => ({...choices, pending: choices.applied})

export function applyPending(choices: Choices, ownServer: FilterOption): Choices {
  const {applied, pending} = choices
  // A new brand clears the chosen group and variation, which belong to the earlier brand.
  if (pending.brand.id !== applied.brand.id) return {applied: pending, pending}

  const keepsServer = (pending.server ?? ownServer).id === (applied.server ?? ownServer).id
  return {...choices, applied: pending, variant: keepsServer ? choices.variant : undefined}
}

export const chooseGroup = (choices: Choices, chosen: FilterOption): Choices => ({
  ...choices,
  group: chosen,
  variant: undefined,
})

/** A tap on the chosen option returns to "all". */
export const toggled = (tapped: FilterOption, current: FilterOption, all: FilterOption) =>
  tapped.id === current.id ? all : tapped

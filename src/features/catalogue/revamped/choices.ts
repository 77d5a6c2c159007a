import {ALL_ID} from '@/shared/listing/choices'

import type {FilterOption} from '../api/types'
import {DEFAULT_FILTERS, type Filters} from '../rules'

export const ALL_VARIATIONS: FilterOption = {id: ALL_ID, name: 'Semua Variasi'}

export type SheetChoices = Pick<Filters, 'brand' | 'instant' | 'kilat' | 'sort' | 'star'> & {
  server?: FilterOption
}

/**
 * What the shopper has chosen on one tab. Where `server`, `group` or `variant` is absent, the tab
 * itself chooses one from its presets and lists.
 */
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

/**
 * The choices after "Reset". The game server, group and variation are set to "all". If they were
 * absent, the tab would choose some by itself.
 */
export const CLEARED_CHOICES: Choices = {
  ...openingChoices({server}),
  group,
  variant: ALL_VARIATIONS,
}

/**
 * A change in the filter sheet, before "Terapkan". Another brand removes the applied game server at
 * once, since the tab then loads only the new brand's servers. The applied variation goes too,
 * because it belongs to a server.
 */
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

/**
 * Applies what was chosen in the filter sheet. The chosen group and variation belong to a brand, so
 * another brand removes both. Another game server removes only the variation.
 */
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

/** A tap on the chosen option returns to "all". */
export const toggled = (tapped: FilterOption, current: FilterOption, all: FilterOption) =>
  tapped.id === current.id ? all : tapped

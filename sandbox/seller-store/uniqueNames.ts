/*
 * Checks that a store's name and URL slug are usable; a value that passes returns nothing.
 */
import type {Store} from '../catalogue/model.ts'
import {refuse} from '../frame/envelope.ts'
import type {State} from '../state.ts'

/**
 * Compares by identity, so `own` must be the catalogue's own object. A copy would clash with
 * itself.
 */
const otherStores = (state: State, own?: Store) =>
  Array.from(state.catalogue.stores.values()).filter(store => store !== own)

export function checkStoreName(state: State, name: string, own?: Store) {
  if (!name) refuse('Nama toko wajib diisi')
  // "Toko A" and "toko a" count as the same name.
  const isTaken = otherStores(state, own).some(s => s.name.toLowerCase() === name.toLowerCase())
  if (isTaken) refuse('Nama toko sudah digunakan')
}

export function checkStoreSlug(state: State, slug: string, own?: Store) {
  if (!/^[\w-]+$/.test(slug)) refuse('URL toko hanya boleh berisi huruf, angka dan tanda hubung')
  if (otherStores(state, own).some(store => store.slug === slug)) refuse('URL toko sudah digunakan')
}

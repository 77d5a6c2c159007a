import {refuse} from '../../frame/envelope.ts'
import type {State} from '../../state.ts'

// `ownId` is the id of the store that is being changed, if any. That store may keep its own name
// and URL.

const othersThan = (state: State, ownId?: string) =>
  Array.from(state.catalogue.stores.values()).filter(store => store.id !== ownId)

export function checkStoreName(state: State, name: string, ownId?: string) {
  const wanted = name.trim().toLowerCase()
  if (wanted.length < 3) refuse('Nama toko minimal 3 karakter')
  if (othersThan(state, ownId).some(store => store.name.toLowerCase() === wanted)) {
    refuse('Nama toko sudah digunakan')
  }
}

export function checkStoreSlug(state: State, slug: string, ownId?: string) {
  if (!/^[a-z0-9_-]+$/i.test(slug)) refuse('URL toko hanya boleh berisi huruf, angka, - dan _')
  if (othersThan(state, ownId).some(store => store.slug.toLowerCase() === slug.toLowerCase())) {
    refuse('URL toko sudah digunakan')
  }
}

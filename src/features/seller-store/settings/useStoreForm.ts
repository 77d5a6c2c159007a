import {useState} from 'react'

import {agreed} from '@/core/api/envelope'
import {useMountEffect} from '@/core/hooks/useMountEffect'

import type {StoreForm} from './rules'
import {DoGetOwnStore} from './storeProfileTasks'

export type StoreFormProps = {form: StoreForm; onChange: (fields: Partial<StoreForm>) => void}

/**
 * The store's profile with the owner's edits on top. A save replaces every field, so there is no
 * `form` until this very opening has loaded one: a kept or empty record would overwrite the store.
 */
export function useStoreForm() {
  const load = DoGetOwnStore()
  const [edits, setEdits] = useState<Partial<StoreForm>>()
  useMountEffect(() => load.execute())

  const loaded = agreed(load.data) ? load.data.data : undefined
  const form: StoreForm | undefined = loaded ? {...loaded, ...edits} : undefined
  const change = (fields: Partial<StoreForm>) => setEdits(earlier => ({...earlier, ...fields}))

  return {form, change, isChanged: edits !== undefined, load}
}

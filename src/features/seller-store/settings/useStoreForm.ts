import {useState} from 'react'

import {agreed} from '@/core/api/envelope'
import {useMountEffect} from '@/core/hooks/useMountEffect'
import {useUnloadWarning} from '@/platform/unloadWarning/useUnloadWarning'

import {isStored, type StoreForm} from './rules'
import {DoGetOwnStore} from './storeProfileTasks'

export type StoreFormProps = {form: StoreForm; onChange: (fields: Partial<StoreForm>) => void}

/** The store's profile with the seller's edits. */
export function useStoreForm() {
  const load = DoGetOwnStore()
  const [edits, setEdits] = useState<Partial<StoreForm>>()
  useMountEffect(() => load.execute())

  const loaded = agreed(load.data) ? load.data.data : undefined
  // A save overwrites every field, so there is no form until the newest profile has loaded.
  const form: StoreForm | undefined = loaded ? {...loaded, ...edits} : undefined
  useUnloadWarning(Boolean(loaded && form && !isStored(form, loaded)))
  const change = (fields: Partial<StoreForm>) => setEdits(earlier => ({...earlier, ...fields}))

  return {form, edits, change, load}
}

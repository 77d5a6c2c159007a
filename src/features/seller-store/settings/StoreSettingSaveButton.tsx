/*
 * Checks the social media links before a save: a problem appears in a snackbar and nothing is
 * sent.
 */
import {showSnackbar} from '@/core/snackbar'
import {SaveButton} from '@/shared/profileForm/SaveButton'
import {linksProblem} from '@/shared/profileForm/socialLinks'

import type {StoreForm} from './rules'
import type {DoUpdateStore} from './storeProfileTasks'

type Props = {
  form?: StoreForm
  edits?: Partial<StoreForm>
  update: ReturnType<typeof DoUpdateStore>
}

/** Saves the store's info. After a success, `SaveButton` closes the screen. */
export function StoreSettingSaveButton({form, edits, update}: Props) {
  async function save() {
    const problem = linksProblem(form?.social_media)
    return problem ? showSnackbar(problem) : update.execute(edits)
  }

  // Without `edits`, `onSave` is undefined, so `save` can't run with nothing to send.
  return <SaveButton loading={update.loading} onSave={edits && save} />
}

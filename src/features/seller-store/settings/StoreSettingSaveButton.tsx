import {showSnackbar} from '@/core/snackbar'
import {SaveButton} from '@/shared/profileForm/SaveButton'
import {linksProblem} from '@/shared/profileForm/socialLinks'

import type {StoreForm} from './rules'
import {DoUpdateStore} from './storeProfileTasks'

/** Saves the store's info and closes the screen. It is live once there is a changed form. */
export function StoreSettingSaveButton({changedForm}: {changedForm: StoreForm | undefined}) {
  const update = DoUpdateStore()

  async function save(form: StoreForm) {
    const problem = linksProblem(form.social_media)
    return problem ? showSnackbar(problem) : update.execute(form)
  }

  return <SaveButton loading={update.loading} onSave={changedForm && (() => save(changedForm))} />
}

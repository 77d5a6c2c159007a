/*
 * Hands the edits to the update together with the save type and a way to wait for the profile, so
 * a press can come before the profile has loaded.
 */
import {SaveButton} from '@/shared/profileForm/SaveButton'

import type {DoUpdateProfileTimeline} from './profileTimelineEditState'
import type {SaveType} from './rules'
import type {ProfileEditor} from './useProfileForm'

type Props = {
  type: SaveType
  editor: ProfileEditor
  update: ReturnType<typeof DoUpdateProfileTimeline>
}

/** Saves the profile and closes the screen. */
export function ProfileSaveButton({type, editor: {edits, own}, update}: Props) {
  // Without edits onSave is not a function but the missing value itself, so the button has nothing
  // to run.
  return (
    <SaveButton
      loading={update.loading}
      onSave={edits && (() => update.execute({type, edits, whenLoaded: own.whenLoaded}))}
    />
  )
}

import {SaveButton} from '@/shared/profileForm/SaveButton'

import {DoUpdateProfileTimeline} from './profileTimelineEditState'
import type {SaveType} from './rules'
import type {ProfileEditor} from './useProfileForm'

type Props = {type: SaveType; editor: ProfileEditor}

/** Saves the profile and closes the screen. It is live once something was edited. */
export function ProfileSaveButton({type, editor: {edits, own}}: Props) {
  const update = DoUpdateProfileTimeline()

  return (
    <SaveButton
      loading={update.loading}
      onSave={edits && (() => update.execute({type, edits, whenLoaded: own.whenLoaded}))}
    />
  )
}

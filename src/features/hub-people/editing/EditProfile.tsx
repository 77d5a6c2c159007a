/*
 * Shows the profile form in one of two designs, chosen by a remote switch, inside the screen that
 * also saves it. One editor from useProfileForm goes to both the form and the screen, so what is
 * typed and what is saved are the same edits. The open address list is kept here because the Back
 * key, a press beside the fields and the dropdowns all change it.
 */
import {useState} from 'react'
import {Keyboard, Pressable, StyleSheet} from 'react-native'

import {useBackBehave} from '@/core/hooks/useBackBehave'
import {useSwitch} from '@/core/remoteConfig/values'
import {noFocusRing} from '@/ui/browserManners'
import {spacings} from '@/ui/theme/metrics'

import {EditProfileHubForm} from './EditProfileHubForm'
import {EditProfileTimelineForm} from './EditProfileTimelineForm'
import type {OpenDropdown} from './fields/addressDropdowns'
import {ProfileFormScreen} from './ProfileFormScreen'
import {useProfileForm} from './useProfileForm'

/** The form for the member's hub profile, in the newer or the older design. */
export function EditProfile() {
  const isCurrent = useSwitch('MENU_NEW_DASHBOARD')
  const editor = useProfileForm()
  const [openList, setOpenList] = useState<OpenDropdown>()
  // The same switch picks the form here and the save type below, so the two have to change
  // together: on gives 'profile', off gives 'hub'.
  const Form = isCurrent ? EditProfileTimelineForm : EditProfileHubForm

  // The setter doesn't change openList within this render, so the handler still answers true when
  // a list was open. Back then closes the list, and the next Back leaves the screen.
  useBackBehave(() => {
    setOpenList(undefined)
    return openList !== undefined
  })

  function putAway() {
    setOpenList(undefined)
    Keyboard.dismiss()
  }

  return (
    <ProfileFormScreen type={isCurrent ? 'profile' : 'hub'} editor={editor}>
      {/* A press outside the fields closes the open list and the keyboard. */}
      <Pressable accessible={false} tabIndex={-1} onPress={putAway} style={styles.fields}>
        <Form {...editor} openList={openList} onOpenList={setOpenList} />
      </Pressable>
    </ProfileFormScreen>
  )
}

const styles = StyleSheet.create({fields: {gap: spacings.space12, cursor: 'auto', ...noFocusRing}})

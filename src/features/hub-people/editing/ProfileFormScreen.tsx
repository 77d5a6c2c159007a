/*
 * Frames a profile form with a notice about the profile, a column for the fields and the save
 * button. The caller supplies the fields, the editor and the type of save, so different pages can
 * share the same saving. The state of the save is created here and given to the column and the
 * button, which therefore follow the same save.
 */
import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'

import {TextLink} from '@/ui/buttons/TextLink'
import {Spinner} from '@/ui/feedback/Spinner'
import {FormColumn} from '@/ui/form/FormColumn'
import {Screen} from '@/ui/layout/Screen'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {OwnProfile} from '../useOwnProfile'
import {ProfileSaveButton} from './ProfileSaveButton'
import {DoUpdateProfileTimeline} from './profileTimelineEditState'
import type {SaveType} from './rules'
import type {ProfileEditor} from './useProfileForm'

/**
 * The type is passed on unchanged to the save; it doesn't alter the layout here.
 */
type Props = {type: SaveType; editor: ProfileEditor; children: ReactNode}

export function ProfileFormScreen({type, editor, children}: Props) {
  const update = DoUpdateProfileTimeline()

  // The notice depends on a missing profile, not on a running load, so reloading a known profile
  // doesn't bring it up. The fields are drawn in both cases.
  return (
    <Screen edges={['bottom']}>
      {!editor.own.profile && <MissingProfile own={editor.own} />}
      <FormColumn isSaving={update.loading}>{children}</FormColumn>
      <ProfileSaveButton type={type} editor={editor} update={update} />
    </Screen>
  )
}

/** Explains why the fields are still empty. The member can already type in them. */
function MissingProfile({own}: {own: OwnProfile}) {
  // While the profile is missing, a load that isn't running counts as failed and offers the retry.
  // Pressing it calls the reload of the same profile that the editor uses.
  return (
    <View row style={styles.notice}>
      <Text type="fs14fw600White">
        {own.isLoading ? 'Memuat profil...' : 'Profil gagal dimuat'}
      </Text>
      {own.isLoading ? (
        <Spinner inline />
      ) : (
        <TextLink text="Coba Lagi" type="fs16fw600Primary" onPress={own.reload} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  notice: {
    minHeight: spacings.space44,
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacings.space24,
    backgroundColor: colors.backgroundProduct,
  },
})

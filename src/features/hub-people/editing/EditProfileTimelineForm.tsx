/*
 * Draws the newer profile form, with a username that is checked while it is typed and inputs for
 * social media links. Values come from the form, and edits go back through change with just the
 * keys that were touched. Email and phone number are shown but disabled, so this form sends no
 * change for them. The username part runs one check and shares its result between the address
 * preview and the message under the field.
 */
import {cleanWord} from '@/core/format/text'
import {CleanTextField} from '@/shared/profileForm/CleanTextField'
import {CoverPicker, PhotoPicker} from '@/shared/profileForm/picturePickers'
import {SocialMediaInputs} from '@/shared/profileForm/SocialMediaInputs'
import {FormField} from '@/ui/form/FormField'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ProfileAddress} from '../username/ProfileAddress'
import {LONGEST_USERNAME} from '../username/rules'
import {useUsernameCheck} from '../username/useUsernameCheck'
import {ValidationUsername} from '../username/ValidationUsername'
import {CityDropdown, CountryDropdown, type AddressProps} from './fields/addressDropdowns'
import {SelectDateTimeline} from './fields/SelectDateTimeline'
import {BiodataField, NameField} from './fields/textFields'
import type {FormProps} from './useProfileForm'

/** The profile form while the switch `MENU_NEW_DASHBOARD` is on. */
export function EditProfileTimelineForm(props: AddressProps) {
  // The text fields take form and change alone; the dropdowns get the whole props, because they
  // also need to know which list is open.
  const {form, change} = props

  // The country carries the label "Alamat" and the city has none, so the city field stands below
  // it without a heading of its own.
  return (
    <>
      <Text type="fs16fw600White">
        Perbarui data-data yang dapat dilihat oleh publik
        <Text type="fs16fw600Red"> (wajib diisi)</Text>
      </Text>
      <NameField form={form} change={change} />
      <CheckedUsername form={form} change={change} />
      <BiodataField form={form} change={change} />
      <FormField disabled isMandatory label="Email" value={form.member_email ?? ''} />
      <FormField disabled isMandatory label="Nomor Handphone" value={form.member_phone ?? ''} />
      <SelectDateTimeline form={form} change={change} />
      <CountryDropdown {...props} label="Alamat" />
      <CityDropdown {...props} />
      <View gap={spacings.space24} marginVertical={spacings.space12}>
        <PhotoPicker
          title="Ganti Foto Profil"
          picture={form.member_photo}
          onPick={member_photo => change({member_photo})}
        />
        <CoverPicker picture={form.member_cover} onPick={member_cover => change({member_cover})} />
        <SocialMediaInputs
          links={form.social_media}
          onChange={social_media => change({social_media})}
        />
      </View>
    </>
  )
}

/** The check is only a hint: a refused username can still be sent, and the server decides. */
function CheckedUsername({form: {member_username: username = ''}, change}: FormProps) {
  // An empty username is turned into undefined, so the check gets no name instead of an empty one.
  // The display below still uses the empty string.
  const check = useUsernameCheck(username || undefined)

  return (
    <View gap={spacings.space2}>
      <CleanTextField
        transparent
        isMandatory
        label="Username"
        maxLength={LONGEST_USERNAME}
        defaultValue={`@${username}`}
        clean={cleanWord}
        onChangeText={text => change({member_username: text.replace(/^@/, '')})}
      />
      <View paddingHorizontal={spacings.space4}>
        <ProfileAddress label="URL Profile:" username={username} isChecking={check.isChecking} />
        <ValidationUsername username={username} check={check} />
      </View>
    </View>
  )
}

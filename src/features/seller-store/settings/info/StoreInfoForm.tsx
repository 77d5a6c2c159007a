/*
 * Draws the editable details of the store and reports each edit to the parent as a partial form.
 * The form's values come in through `form` and go out through `onChange`; this code keeps no copy
 * of them. The URL takes a second path as well: `UrlField` also passes the typed text to
 * `slugCheck`, whose verdict returns as a prop and is drawn under the field. The payout account is
 * for reading only, and `isSaving` is handed to the column around the fields.
 */
import {StyleSheet} from 'react-native'

import {CORE_MARKET} from '@/core/environment'
import {cleanWord, onOneLine} from '@/core/format/text'
import {CleanTextField} from '@/shared/profileForm/CleanTextField'
import {CoverPicker, PhotoPicker} from '@/shared/profileForm/picturePickers'
import {SocialMediaInputs} from '@/shared/profileForm/SocialMediaInputs'
import {Spinner} from '@/ui/feedback/Spinner'
import {FormColumn} from '@/ui/form/FormColumn'
import {FormField} from '@/ui/form/FormField'
import {Text} from '@/ui/Text'
import {percentOfWidth, spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import type {PayoutAccount} from '../../account/sellerStoreApi'
import type {StoreFormProps} from '../useStoreForm'
import {PayoutInfo} from './PayoutInfo'
import type {SlugCheck} from './useSlugCheck'

const URL_LABEL = `URL Toko: ${CORE_MARKET.replace(/^https?:\/\//, '')}/store/`

/**
 * `payout` may be undefined, for example before it has loaded; `PayoutInfo` then shows '-' in its
 * fields.
 */
type Props = StoreFormProps & {
  isSaving: boolean
  payout: PayoutAccount | undefined
  slugCheck: SlugCheck
}

/** The tab "Info Toko". The store's name and its payout account can't be changed here. */
export function StoreInfoForm({form, onChange, isSaving, payout, slugCheck}: Props) {
  // The links are reported as one whole object. An edit is spread over the present links, so
  // changing one keeps the rest, and spreading an undefined `social_media` simply adds nothing.
  // The address is put on one line only for display: the form keeps the stored text until the
  // field reports a change.
  return (
    <FormColumn isSaving={isSaving}>
      <Text type="fs16fw600White" style={styles.intro}>
        Perbarui data-data kepentingan toko<Text type="fs16fw600Red"> (wajib diisi)</Text>
      </Text>
      <View>
        <FormField transparent isMandatory readOnly label="Nama Toko" value={form.store_name} />
        <Text type="fs12fw600Primary" style={styles.verdict}>
          Nama Toko dapat digunakan
        </Text>
      </View>
      <UrlField
        slug={form.store_url}
        check={slugCheck}
        onChange={store_url => onChange({store_url})}
      />
      <CleanTextField
        transparent
        multiline
        label="Deskripsi Toko"
        maxLength={250}
        returnKeyType="default"
        submitBehavior="newline"
        defaultValue={form.store_slogan}
        onChangeText={store_slogan => onChange({store_slogan})}
        inputStyle={styles.description}
      />
      <CleanTextField
        transparent
        label="Alamat Toko"
        defaultValue={onOneLine(form.store_address)}
        onChangeText={store_address => onChange({store_address})}
      />
      <View gap={spacings.space24} marginVertical={spacings.space12}>
        <PayoutInfo account={payout} />
        <PhotoPicker
          title="Foto Profil Toko"
          picture={form.store_photo}
          onPick={store_photo => onChange({store_photo})}
        />
        <CoverPicker picture={form.store_cover} onPick={store_cover => onChange({store_cover})} />
        <SocialMediaInputs
          links={form.social_media}
          onChange={edit => onChange({social_media: {...form.social_media, ...edit}})}
        />
      </View>
    </FormColumn>
  )
}

type UrlProps = {slug: string; check: SlugCheck; onChange: (slug: string) => void}

function UrlField({slug, check, onChange}: UrlProps) {
  function type(typed: string) {
    // Unchanged text is neither an edit nor a reason to ask the server. With the slug 'toko1', a
    // report of 'toko1' stops here, while 'toko12' goes on to the form and the check.
    if (typed === slug) return
    // The form takes the text at once, since `value` comes from it and the field would otherwise
    // show the old slug. The check waits for a pause in the typing and doesn't hold back the edit.
    onChange(typed)
    check.onTyped(typed)
  }

  // While a check runs, the earlier verdict stays and the spinner is added. The inner view holds
  // only the field and the spinner, so the spinner's `bottom` is measured from the field and not
  // from the verdict below. `aria-live` lets a screen reader announce a changed verdict.
  return (
    <View>
      <View>
        <FormField
          transparent
          isMandatory
          label={URL_LABEL}
          maxLength={30}
          clean={cleanWord}
          value={slug}
          onChangeText={type}
        />
        {check.isChecking && <Spinner inline style={styles.spinner} />}
      </View>
      <Text
        aria-live="polite"
        type={check.isAvailable ? 'fs12fw600Primary' : 'fs12fw600StatusCancel'}
        style={styles.verdict}
      >
        {check.isAvailable ? 'URL Toko dapat digunakan' : 'URL Toko tidak tersedia'}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  intro: {maxWidth: percentOfWidth(80)},
  verdict: {marginTop: spacings.space4, marginHorizontal: spacings.space4},
  description: {minHeight: spacings.space100, textAlignVertical: 'top'},
  spinner: {position: 'absolute', right: spacings.space14, bottom: spacings.space14},
})

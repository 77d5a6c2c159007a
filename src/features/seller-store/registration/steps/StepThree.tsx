/*
 * Collects the store's pictures, name, URL and address and creates the store. The values live in
 * `aStoreRegistration` through `useForm`, so they survive a visit to step two. The slug has two
 * sources: typing the name derives it, and typing the URL replaces it. `finish` checks the
 * required fields and starts the task, which reports its outcome to `tell`.
 */
import {useState} from 'react'
import {StyleSheet} from 'react-native'

import {openRoute} from '@/core/navigation/openRoute'
import type {ScreenProps} from '@/core/navigation/routes'
import {showSnackbar} from '@/core/snackbar'
import {FormField} from '@/ui/form/FormField'
import {useForm} from '@/ui/form/useForm'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'

import {RegisterStoreModal} from '../frame/RegisterStoreModal'
import {STORE_OPENED} from '../frame/RegistrationFrame'
import {RequiredFieldLabel} from '../frame/RequiredFieldLabel'
import {StepButton} from '../frame/StepButton'
import {StepPage} from '../frame/StepPage'
import {BRIEFLY_MS, useNotice} from '../frame/useNotice'
import {slugOf} from '../rules'
import {aStoreRegistration, DoPostStoreInfo, type Opening} from '../storeRegistrationState'
import {PictureField} from './PictureField'

/**
 * The width of the prefix drawn over the URL field. The field's padding is derived from it, so
 * that the slug starts right behind the prefix.
 */
const PREFIX_END = spacings.space70

/**
 * Has no button, so it closes by itself after a second.
 */
const INCOMPLETE = {
  message: 'Field yang diberi tanda * dan logo wajib diisi',
  closesAfterMs: BRIEFLY_MS,
}
/**
 * Has no `closesAfterMs`, so it stays until the member closes it.
 */
const FAILED = {
  message: 'Maaf, terjadi kesalahan. Silahkan hubungi administrator.',
  buttonText: 'Kembali',
}

/** The last step: the store's pictures, name, URL and address. "Finish" creates the store. */
export function StepThree({navigation}: ScreenProps<'StepThree'>) {
  const form = useForm(aStoreRegistration, {isOneOfSteps: true})
  const opening = DoPostStoreInfo()
  const notice = useNotice()
  /** What the member types as the URL. When they leave the field, it shows the slug instead. */
  const [typedUrl, setTypedUrl] = useState<string>()
  const {name, slug, address, photo, cover} = form.values

  // Typing "Toko Ku 99" sets the slug to "toko-ku-99". This also overwrites a URL that the member
  // typed earlier.
  function typeName(text: string) {
    // Without this the field would go on showing the old typed text instead of the new slug.
    setTypedUrl(undefined)
    form.change({name: text, slug: slugOf(text)})
  }

  // Keeps the raw text beside the slug. Otherwise a typed space would turn into a dash, and a
  // special character into its percent code, under the member's fingers.
  function typeUrl(text: string) {
    setTypedUrl(text)
    form.change({slug: slugOf(text)})
  }

  function finish() {
    // The cover is optional and is not checked. The slug is checked apart from the name, because
    // the member can empty the URL field.
    if (name && slug && address && photo) void opening.execute(tell)
    else notice.show(INCOMPLETE)
  }

  function tell(result: Opening) {
    if (result.outcome === 'failed') return notice.show(FAILED)
    // The server's messages say what to change, so the notice closes by itself and the form stays
    // filled for another try.
    if (result.outcome === 'unavailable') {
      return notice.show({message: result.message, closesAfterMs: BRIEFLY_MS})
    }
    // Reached once the store is open. If the member has left this screen meanwhile, the snackbar
    // is how they learn of it.
    if (!navigation.isFocused()) showSnackbar(STORE_OPENED)
  }

  const buttons = (
    <>
      <StepButton prev disabled={opening.loading} onPress={() => openRoute('StepTwo')} />
      <StepButton text="Finish" loading={opening.loading} onPress={finish} />
    </>
  )

  return (
    <StepPage step="3" buttons={buttons} isSending={opening.loading}>
      <PictureField kind="logo" picture={photo} onPick={picked => form.change({photo: picked})} />
      <RequiredFieldLabel text="Store Name" />
      <FormField
        {...form.field('name', {next: 'slug'})}
        placeholder="Input Store Name"
        onChangeText={typeName}
      />
      <RequiredFieldLabel text="Store Url" />
      <FormField
        {...form.field('slug', {next: 'address'})}
        aria-label="Input Store Url"
        placeholder={slug ? undefined : 'Input Store Url'}
        iconLeft={slug ? UrlPrefix : undefined}
        value={typedUrl ?? slug}
        onChangeText={typeUrl}
        onLeave={() => setTypedUrl(undefined)}
        inputStyle={slug ? styles.afterPrefix : undefined}
      />
      <RequiredFieldLabel text="Store Address" />
      <FormField
        {...form.field('address')}
        multiline
        numberOfLines={4}
        placeholder="Input Store Address"
        inputStyle={styles.address}
      />
      <PictureField kind="cover" picture={cover} onPick={picked => form.change({cover: picked})} />
      <RegisterStoreModal {...notice.modalProps} image="iconBagActive" />
    </StepPage>
  )
}

/**
 * Ignores touches, so a press on the prefix reaches the field beneath it.
 */
function UrlPrefix() {
  return (
    <Text right type="fs16fw600DarkGrey" style={styles.prefix}>
      nuvexa/
    </Text>
  )
}

const styles = StyleSheet.create({
  prefix: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    width: PREFIX_END,
    pointerEvents: 'none',
  },
  afterPrefix: {paddingLeft: PREFIX_END - spacings.space2},
  address: {minHeight: spacings.space96, textAlignVertical: 'top'},
})

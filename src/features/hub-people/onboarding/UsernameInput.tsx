/*
 * Presents the username part of the onboarding form and keeps no state itself. Typed text goes out
 * through `type` and comes back as `username`, which the text field, the address preview and the
 * validation message all read, so the three stay in step.
 */
import {cleanWord} from '@/core/format/text'
import {TextInput} from '@/ui/input/TextInput'
import {Text} from '@/ui/Text'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {ProfileAddress} from '../username/ProfileAddress'
import {LONGEST_USERNAME} from '../username/rules'
import {ValidationUsername} from '../username/ValidationUsername'
import type {UsernameField} from './useOnboardUsername'

/**
 * This text is fixed and doesn't follow `LONGEST_USERNAME`, so a change to the length limit has to
 * be made here as well. The fourth rule is a separate text below because it has a style of its
 * own.
 */
const RULES =
  '1. Minimal 3 dan maksimal 30 karakter \n2. Hanya dapat menggunakan alfanumerik serta . dan _ \n3. Tidak mengandung unsur yang melanggar peraturan di Nuvexa'

/** The rules for a username, the field, and the result of the server's check. */
export function UsernameInput({field}: {field: UsernameField}) {
  // `isLocked` only stops the editing: the username, its address and the validation stay on
  // screen.
  const {username, isLocked, check, type} = field

  return (
    <View gap={spacings.space4}>
      <Text role="heading" type="fs20fw700White">
        Perbaharui Username
      </Text>
      <Text type="fs14fw500DarkGrey">
        Kamu dapat memperbaharui username-mu dari apa yang sudah kami berikan saat ini. Jika kamu
        sudah merasa nyaman dengan username-mu yang kami sediakan, silakan lewati bagian ini. Kamu
        juga bisa merubah username-mu di kemudian hari melalui menu ubah profil.
      </Text>
      <View marginTop={spacings.space4}>
        <Text type="fs14fw600White">Ketentuan Username:</Text>
        <Text type="fs14fw500DarkGrey">{RULES}</Text>
        <Text type="fs14fw700White">
          4. Setelah tersimpan, kamu tidak bisa mengganti username-mu selama 14 hari
        </Text>
      </View>
      <TextInput
        borderActive
        label="Username"
        placeholder="Masukkan Username"
        keyboardType="visible-password"
        maxLength={LONGEST_USERNAME}
        disabled={isLocked}
        clean={cleanWord}
        value={username}
        onChangeText={type}
      />
      <ProfileAddress label="URL Profil:" username={username} isChecking={check.isChecking} />
      <ValidationUsername username={username} check={check} />
    </View>
  )
}

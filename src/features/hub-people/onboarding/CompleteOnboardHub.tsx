/*
 * Collects the username and the games, then saves both with one request. A single games editor
 * feeds the input and the suggestions, so a change in one shows in the other. The button runs
 * `next`, which asks for confirmation while the username can still be changed, and `save` then
 * sends the choices.
 */
import {useState} from 'react'
import {Keyboard, StyleSheet} from 'react-native'

import {showSnackbar} from '@/core/snackbar'
import {Button} from '@/ui/buttons/Button'
import {LockedFields} from '@/ui/form/LockedFields'
import {RevealingScroll} from '@/ui/form/RevealingScroll'
import {ModalConfirmation} from '@/ui/modal/ModalConfirmation'
import {Text} from '@/ui/Text'
import {images} from '@/ui/theme/images'
import {spacings} from '@/ui/theme/metrics'
import {View} from '@/ui/View'

import {FavouriteGamesInput} from '../games/FavouriteGamesInput'
import {RecommendedGames} from '../games/RecommendedGames'
import {useFavouriteGames} from '../games/useFavouriteGames'
import {DoUpdateOnboard} from './hubOnboardingState'
import {useOnboardUsername} from './useOnboardUsername'
import {UsernameInput} from './UsernameInput'

/** The first step of the hub's onboarding: a username and up to three favourite games. */
export function CompleteOnboardHub({onSaved}: {onSaved: () => void}) {
  const field = useOnboardUsername()
  const editor = useFavouriteGames()
  const update = DoUpdateOnboard()
  const [asksIfSure, setAsksIfSure] = useState(false)
  // A running save also disables the button, so the same choices aren't submitted twice.
  const canGoOn = editor.games.length > 0 && field.check.isAccepted && !update.loading

  function next() {
    // Text left in the search field is not a chosen game and wouldn't be sent with `editor.games`,
    // so the member hears of it before anything is saved.
    if (editor.input) return showSnackbar('Ada game favorit yang belum tersimpan')
    Keyboard.dismiss()
    // A locked username can't be edited here, so the warning about the 14 days is skipped and the
    // save starts at once.
    if (field.isLocked) void save()
    else setAsksIfSure(true)
  }

  // The dialog closes before the request starts. If the save fails, `onSaved` isn't called, and
  // the member stays on this step with the entries in place.
  async function save() {
    setAsksIfSure(false)
    if (await update.execute({username: field.username, fav_games: editor.games})) onSaved()
  }

  return (
    <>
      <RevealingScroll contentContainerStyle={styles.content}>
        <LockedFields when={update.loading} style={styles.form}>
          <UsernameInput field={field} />
          <View gap={spacings.space4}>
            <Text role="heading" type="fs20fw700White">
              Apa game favoritmu?
            </Text>
            <Text type="fs14fw500DarkGrey">Masukkan setidaknya 1 dari game favoritmu.</Text>
            <FavouriteGamesInput editor={editor} />
          </View>
          <RecommendedGames editor={editor} />
          <Button
            text="Selanjutnya"
            disabled={!canGoOn}
            loading={update.loading}
            onPress={next}
            style={styles.button}
          />
        </LockedFields>
      </RevealingScroll>
      <ModalConfirmation
        isReverse
        visible={asksIfSure}
        image={images.iconWarn}
        headerText="Username hanya bisa diganti sekali dalam kurun waktu 14 hari, apa kamu sudah yakin?"
        negativeText="Kembali"
        negativePress={() => setAsksIfSure(false)}
        positiveText="Yakin, lanjutkan"
        positivePress={save}
        onRequestClose={() => setAsksIfSure(false)}
      />
    </>
  )
}

const styles = StyleSheet.create({
  content: {flexGrow: 1},
  form: {
    flexGrow: 1,
    gap: spacings.space16,
    padding: spacings.space16,
    paddingTop: spacings.space4,
  },
  button: {marginTop: 'auto'},
})

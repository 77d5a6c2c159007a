import {useRef} from 'react'

import type {GamePreference} from '@/core/member/types'
import {FloatingLabel} from '@/ui/input/FloatingLabel'
import {View} from '@/ui/View'

import {ChipsInput} from './ChipsInput'
import {GameDropdown} from './GameDropdown'
import type {GamesEditor} from './useFavouriteGames'

/** The chosen games as chips, and the search for one more. */
export function FavouriteGamesInput({editor}: {editor: GamesEditor}) {
  const backspaces = useRef(0)

  function type(text: string) {
    backspaces.current = 0
    editor.setInput(text)
  }

  /**
   * In the empty field, only every second backspace removes the last game, so that one press too
   * many is harmless.
   */
  function pressKey(key: string) {
    const last = editor.games.at(-1)
    if (key !== 'Backspace' || editor.input || !last) return
    backspaces.current = (backspaces.current + 1) % 2
    if (backspaces.current === 0) editor.remove(last)
  }

  function take(game: GamePreference) {
    editor.add(game)
    type('')
  }

  return (
    <View>
      <FloatingLabel text="Game Favorit" isMandatory />
      <ChipsInput
        isLoading={editor.isLoading}
        chipsData={editor.games}
        onPressChip={editor.remove}
        placeholder="Tulis game favoritmu"
        value={editor.input}
        onChangeText={type}
        onKeyPress={event => pressKey(event.nativeEvent.key)}
      />
      {editor.input !== '' && <GameDropdown editor={editor} onPress={take} />}
    </View>
  )
}

import type {Brand, Tone} from '../model.ts'
import {cycle} from '../random.ts'
import {PALETTES} from './palettes.ts'
import {sparkles, stage} from './scenery.ts'
import {emblem, faded, raised, svg, text} from './svg.ts'

const SIZE = {width: 384, height: 216}
const CENTRE = {x: 192, y: 92}

const MOMENTS = [
  {words: 'MENANG!', prize: undefined},
  {words: 'NAIK PERINGKAT', prize: 'star'},
  {words: 'ITEM LANGKA', prize: 'gem-stone'},
  {words: 'HADIAH HARIAN', prize: 'wrapped-gift'},
  {words: 'MISI SELESAI', prize: 'coin'},
]
const TONES: Tone[] = ['indigo', 'teal', 'ember', 'rose', 'ocean', 'forest', 'violet']

/** A proud moment in a game, as a player would capture it. */
export function drawSnapshot(game: Brand, look: number) {
  const {words, prize = game.art.emblem} = cycle(MOMENTS, look)
  const seed = Number(game.id) + look
  const palette = PALETTES[look === 0 ? game.art.tone : cycle(TONES, seed)]
  const caption = {maxWidth: 180, color: '#FFF', isCentred: true}

  return svg(SIZE, 2, [
    stage(SIZE, palette, CENTRE, seed),
    faded(0.2, emblem(game.art.emblem, {x: 44, y: 170}, 130, -14)),
    faded(0.2, emblem(game.art.emblem, {x: 346, y: 44}, 110, 16)),
    sparkles(CENTRE, 84, palette.accent, seed),
    raised(emblem(prize, CENTRE, 96)),
    raised(text(words, {x: CENTRE.x, y: 172}, {...caption, size: 26})),
    text(game.name, {x: CENTRE.x, y: 192}, {...caption, size: 13}),
  ])
}

/*
 * Holds the four colours that each tone gives to backgrounds, ribbons and words, so that a
 * picture's row needs to name only a tone.
 */
import type {Tone} from '../model.ts'

/**
 * `deep` darkens the edges and colours words on an accent ribbon, `base` and `bright` light the
 * area around the subject.
 */
export type Palette = {deep: string; base: string; bright: string; accent: string}

/**
 * The `Record` type makes a tone without a palette a compile error.
 */
export const PALETTES: Record<Tone, Palette> = {
  violet: {deep: '#1A0B4B', base: '#5B2EDB', bright: '#B77BFF', accent: '#FFD84D'},
  indigo: {deep: '#0A1245', base: '#2843CF', bright: '#6C9BFF', accent: '#7DF3FF'},
  ocean: {deep: '#04214A', base: '#0B6CCB', bright: '#4FD4FF', accent: '#FFE566'},
  teal: {deep: '#032B38', base: '#08868C', bright: '#4AEBD0', accent: '#FFF08A'},
  forest: {deep: '#05271C', base: '#117A45', bright: '#67DE7C', accent: '#F4FF7A'},
  lime: {deep: '#14300A', base: '#4B8F12', bright: '#C0F04A', accent: '#FFF7A8'},
  amber: {deep: '#4A1D04', base: '#C46A08', bright: '#FFCF4A', accent: '#FFF3B8'},
  ember: {deep: '#420E0A', base: '#CE3F14', bright: '#FF9F4A', accent: '#FFE98A'},
  crimson: {deep: '#38061C', base: '#B5153E', bright: '#FF6B6B', accent: '#FFD95E'},
  rose: {deep: '#380A40', base: '#B82585', bright: '#FF82C4', accent: '#FFEB8F'},
  steel: {deep: '#0E1526', base: '#3A4D73', bright: '#93B0DC', accent: '#FFC857'},
}

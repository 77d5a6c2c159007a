/*
 * Draws the advertising slides that follow a product's first picture. The words and icon depend
 * only on the slide's number, and the variant contributes nothing but a colour tone, found through
 * its group and brand.
 */
import {rowOf, type Variant} from '../model.ts'
import {cycle} from '../random.ts'
import {brands, groups} from '../seed/taxonomy.ts'
import {PALETTES} from './palettes.ts'
import {stage} from './scenery.ts'
import {emblem, raised, svg, text} from './svg.ts'

const SLIDE = {width: 180, height: 180}
/**
 * Above the middle, which leaves room for the two lines of words at y 113 and 126, just clear of
 * the dots.
 */
const SUBJECT = {x: 90, y: 66}

const SLIDES = [
  {icon: 'shield', headline: 'LEGAL & AMAN', line: 'BERGARANSI 100%'},
  {icon: 'rocket', headline: 'PROSES CEPAT', line: 'BAYAR, TUNGGU, MAIN'},
  {icon: 'alarm-clock', headline: 'BUKA TIAP HARI', line: '08.00 - 23.00 WIB'},
  {icon: 'wrapped-gift', headline: 'ADA BONUS', line: 'UNTUK PELANGGAN SETIA'},
]

/**
 * A seller's advertisement in a product's gallery. Short screens show only what lies between y 25
 * and 155, and the gallery's dots lie below 130.
 */
export function drawProductSlide(variant: Variant, slide: number) {
  const group = rowOf(groups, variant.groupId)
  // Slides 0 and 2 take the group's tone, 1 and 3 the brand's, so neighbours can differ in colour.
  const {art} = slide % 2 === 0 ? group : rowOf(brands, group.brandId)
  const palette = PALETTES[art.tone]
  const {icon, headline, line} = cycle(SLIDES, slide)
  const centred = {maxWidth: 150, isCentred: true}

  return svg(SLIDE, 4, [
    stage(SLIDE, palette, SUBJECT, slide),
    raised(emblem(icon, SUBJECT, 52)),
    raised(text(headline, {x: 90, y: 113}, {...centred, size: 20})),
    text(line, {x: 90, y: 126}, {...centred, size: 9.5, color: palette.accent}),
  ])
}

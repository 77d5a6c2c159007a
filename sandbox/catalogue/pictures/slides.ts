import {rowOf, type Variant} from '../model.ts'
import {cycle} from '../random.ts'
import {brands, groups} from '../seed/taxonomy.ts'
import {PALETTES} from './palettes.ts'
import {ribbon, sparkles, stage} from './scenery.ts'
import {emblem, raised, svg, text} from './svg.ts'

const SLIDE = {width: 180, height: 180}
const SUBJECT = {x: 90, y: 64}

const SLIDES = [
  {icon: 'shield', headline: 'LEGAL & AMAN', line: 'BERGARANSI 100%'},
  {icon: 'rocket', headline: 'PROSES CEPAT', line: 'BAYAR, TUNGGU, MAIN'},
  {icon: 'alarm-clock', headline: 'BUKA TIAP HARI', line: '08.00 - 23.00 WIB'},
  {icon: 'wrapped-gift', headline: 'ADA BONUS', line: 'UNTUK PELANGGAN SETIA'},
]

/** A seller's boast. A short screen shows only what stands between y 25 and 155. */
export function drawProductSlide(variant: Variant, slide: number) {
  const group = rowOf(groups, variant.groupId)
  const {art} = slide % 2 === 0 ? group : rowOf(brands, group.brandId)
  const palette = PALETTES[art.tone]
  const {icon, headline, line} = cycle(SLIDES, slide)

  return svg(SLIDE, 4, [
    stage(SLIDE, palette, SUBJECT, slide),
    sparkles(SUBJECT, 40, palette.accent, Number(variant.id) + slide),
    raised(emblem(icon, SUBJECT, 56)),
    raised(emblem(art.emblem, {x: 116, y: 80}, 26, 10)),
    raised(text(headline, {x: 90, y: 117}, {size: 22, maxWidth: 150, isCentred: true})),
    ribbon({x: 35, y: 123}, {width: 110, height: 14}, palette.accent),
    text(line, {x: 90, y: 133.5}, {size: 10, maxWidth: 96, color: palette.deep, isCentred: true}),
  ])
}

import {rowOf, type Art, type Variant} from '../model.ts'
import {brands, groups} from '../seed/taxonomy.ts'
import {PALETTES} from './palettes.ts'
import {ribbon, stage} from './scenery.ts'
import {emblem, raised, svg, text} from './svg.ts'

const ICON = {width: 32, height: 32}
const LOGO = {width: 64, height: 64}
const LOGO_CENTRE = {x: 32, y: 32}
const PRODUCT = {width: 180, height: 180}

export const drawCategoryIcon = (art: Art) =>
  svg(ICON, 3, [emblem(art.emblem, {x: 16, y: 16}, ICON.width)])

/** The subject stays clear of the corners, which the app's frames cut off. */
export const drawBrandLogo = (art: Art, look: number) =>
  svg(LOGO, 3, [
    stage(LOGO, PALETTES[art.tone], LOGO_CENTRE, look),
    raised(emblem(art.emblem, LOGO_CENTRE, 39)),
  ])

export function drawStoreLogo(art: Art, look: number) {
  const palette = PALETTES[art.tone]
  return svg(LOGO, 3, [
    stage(LOGO, palette, LOGO_CENTRE, look),
    `<circle cx="32" cy="32" r="23" fill="${palette.deep}" stroke="${palette.accent}" stroke-width="1.6"/>`,
    emblem(art.emblem, LOGO_CENTRE, 30),
  ])
}

/**
 * Splits a name into a big and a small line: "PETI" above "EMAS". If the name ends with a number,
 * that is the big one: "10.000" above "VOUCHER".
 */
function splitName(name: string) {
  const words = name.toUpperCase().split(' ')
  const [big = ''] = words.splice(/\d/.test(words.at(-1) ?? '') ? -1 : 0, 1)
  return {big, small: words.join(' ')}
}

/**
 * Everything that matters lies between y 47 and 130, because wide cards cut off the rest, and the
 * dots of a product's gallery cover the lower edge. The brand's name is left out, since the app
 * always writes it next to the picture.
 */
export function drawProduct(variant: Variant, look: number) {
  const group = rowOf(groups, variant.groupId)
  const brand = rowOf(brands, group.brandId)
  // Half of the pictures show the goods larger than the brand's emblem, so that a brand's page has
  // some variety.
  const [lead, aside] = look < 2 ? [brand.art, group.art] : [group.art, brand.art]
  const palette = PALETTES[lead.tone]
  const {big, small} = splitName(variant.name)

  const isMirrored = look % 2 === 1
  const subject = {x: isMirrored ? 132 : 48, y: 86}
  const wordsX = isMirrored ? 52 : 128
  const inward = isMirrored ? -1 : 1

  return svg(PRODUCT, 2, [
    stage(PRODUCT, palette, subject, look),
    raised(emblem(lead.emblem, subject, 66, -6 * inward)),
    raised(emblem(aside.emblem, {x: subject.x + inward * 22, y: 114}, 32, 10 * inward)),
    raised(text(big, {x: wordsX, y: 94}, {size: 40, maxWidth: 78, isCentred: true})),
    ribbon({x: wordsX - 37, y: 101}, {width: 74, height: 16}, palette.accent),
    text(
      small,
      {x: wordsX, y: 113},
      {size: 12.5, maxWidth: 62, color: palette.deep, isCentred: true},
    ),
  ])
}

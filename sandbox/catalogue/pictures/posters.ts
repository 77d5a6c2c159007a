import {cycle} from '../random.ts'
import {LARGE_TILE_ID, type Promotion} from '../seed/promotions.ts'
import {PALETTES} from './palettes.ts'
import {ribbon, stage} from './scenery.ts'
import {emblem, raised, svg, text, type Point, type Size} from './svg.ts'

const SCREEN_WIDTH = 390
const DENSITY = 2.5
const MARGIN = 20

const TRINKETS = ['coin', 'gem-stone', 'star', 'wrapped-gift']

const emblemOnStage = ({id, art}: Promotion, size: Size, focus: Point, emblemSize: number) =>
  stage(size, PALETTES[art.tone], focus, Number(id)) +
  raised(emblem(art.emblem, focus, emblemSize, -7))

/** The promotion's emblem on its background, between two of the `TRINKETS`. */
function scene(promotion: Promotion, size: Size, focus: Point, emblemSize: number) {
  const {id, art} = promotion
  const look = Number(id)
  const trinkets = TRINKETS.filter(name => name !== art.emblem)
  const beside = (across: number, down: number) => ({
    x: focus.x + across * emblemSize,
    y: focus.y + down * emblemSize,
  })

  return [
    emblemOnStage(promotion, size, focus, emblemSize),
    raised(emblem(cycle(trinkets, look), beside(0.58, -0.3), emblemSize * 0.24, 18)),
    raised(emblem(cycle(trinkets, look + 1), beside(-0.56, 0.34), emblemSize * 0.3, -16)),
  ].join('')
}

/**
 * Draws the headline on two lines. The last word gets the second line and the accent colour, and
 * `at` is where the first line's baseline starts.
 */
function stackedHeadline({headline, art}: Promotion, at: Point, size: number, maxWidth: number) {
  const words = headline.toUpperCase().split(' ')
  const last = words.pop() ?? ''
  const color = PALETTES[art.tone].accent
  return raised(
    text(words.join(' '), at, {size, maxWidth}) +
      text(last, {x: at.x, y: at.y + size * 0.9}, {size, maxWidth, color}),
  )
}

/** The lowest quarter stays free for the carousel's dots. */
export function drawHomeBanner(banner: Promotion) {
  const size = {width: SCREEN_WIDTH, height: SCREEN_WIDTH * 0.254}
  const {accent} = PALETTES[banner.art.tone]
  return svg(size, DENSITY, [
    emblemOnStage(banner, size, {x: 324, y: 50}, 76),
    ribbon({x: MARGIN, y: 17}, {width: 26, height: 3}, accent),
    raised(text(banner.headline.toUpperCase(), {x: MARGIN, y: 46}, {size: 26, maxWidth: 250})),
    text(banner.line, {x: MARGIN, y: 64}, {size: 14, maxWidth: 240, color: accent, isLight: true}),
  ])
}

function drawWideBanner(banner: Promotion, height: number) {
  const size = {width: SCREEN_WIDTH, height}
  const middle = height / 2
  const left = MARGIN + 6
  return svg(size, DENSITY, [
    scene(banner, size, {x: 298, y: middle}, 104),
    ribbon({x: left, y: middle - 56}, {width: 34, height: 4}, PALETTES[banner.art.tone].accent),
    stackedHeadline(banner, {x: left, y: middle - 16}, 40, 200),
    text(banner.line, {x: left, y: middle + 42}, {size: 14, maxWidth: 204, isLight: true}),
  ])
}

export const drawSectionBanner = (banner: Promotion) => drawWideBanner(banner, 170)

export const drawBrandBanner = (banner: Promotion) => drawWideBanner(banner, 194)

/**
 * The banner has no words, since the app writes the title below it. The inbox shows only the square
 * in its middle, so everything is drawn there.
 */
export function drawEventBanner(banner: Promotion) {
  const size = {width: SCREEN_WIDTH, height: SCREEN_WIDTH / 2}
  return svg(size, DENSITY, [scene(banner, size, {x: size.width / 2, y: size.height / 2}, 118)])
}

/** The app lays product cards over this picture, so only its left 160 points stay visible. */
export function drawRailBackdrop(backdrop: Promotion) {
  const size = {width: SCREEN_WIDTH, height: SCREEN_WIDTH * 0.731}
  const {accent, deep} = PALETTES[backdrop.art.tone]
  return svg(size, 2, [
    scene(backdrop, size, {x: 80, y: 196}, 86),
    stackedHeadline(backdrop, {x: MARGIN, y: 60}, 34, 124),
    ribbon({x: MARGIN, y: 101}, {width: 114, height: 20}, accent),
    text(
      backdrop.line,
      {x: MARGIN + 57, y: 115},
      {size: 13, maxWidth: 100, color: deep, isCentred: true},
    ),
  ])
}

/** The picture has no words, since the app writes the name and a button over its top left. */
export function drawTile(tile: Promotion) {
  const isLarge = tile.id === LARGE_TILE_ID
  const size = {width: 170, height: isLarge ? 183 : 88}
  const focus = isLarge ? {x: 106, y: 126} : {x: 130, y: 46}
  return svg(size, DENSITY, [emblemOnStage(tile, size, focus, isLarge ? 88 : 54)])
}

/** Pobbo, the app's mascot: a small robot with a headset, some 160 high around the origin. */
import {glyph} from './icon.ts'
import {colors, paints, shades} from './paints.ts'
import {at, box, disc, faded, group, hexagon, line, mirrored, oval, path} from './svg.ts'
import type {Point} from './svg.ts'

/**
 * `mascotHead` finds this exact string in the markup to recolour the phantom's face. A part drawn
 * in another colour, or in another spelling of this one, keeps its colour.
 */
const LIGHT = '#7DF58A'

/**
 * The highlight sits to the right of the middle in both eyes, as from a single light. That is why
 * the eyes are placed one by one and not with `mirrored`.
 */
const openEye = (x: number) => group(oval(x, -22, 7, 10, LIGHT), disc(x + 2, -26, 2.6, '#fff'))
const smile = line('M-7-4Q0 3 7-4', LIGHT, 3.5)
const laugh = path('M-9-7H9Q9 5 0 5Q-9 5-9-7Z', LIGHT)

/**
 * Drawn in the head's coordinates, over a visor that spans -44 to 44 across and -45 to 13 down.
 * Inside `mirrored`, only the right half is given. The goggles are the exception in size: their
 * strap is 116 wide, to pass just beyond the shell of 112.
 */
const faces = {
  calm: group(openEye(-19), openEye(19), smile),
  happy: group(mirrored(line('M11-18Q19-32 27-18', LIGHT, 5)), laugh),
  wink: group(openEye(-19), line('M27-27L13-21L27-16', LIGHT, 4.5), laugh),
  love: group(mirrored(at(19, -21, glyph('heart-fill', shades.pink, 24))), laugh),
  puzzled: group(openEye(-19), line('M12-21H26', LIGHT, 5), line('M-6-1L7-4', LIGHT, 3.5)),
  shocked: group(openEye(-19), openEye(19), oval(0, -1, 5, 6, LIGHT)),
  dizzy: group(
    mirrored(line('M13-28L25-16M25-28L13-16', LIGHT, 4.5)),
    line('M-9-1Q-4.5-6 0-1T9-1', LIGHT, 3),
  ),
  sad: group(
    mirrored(oval(19, -17, 6.5, 7.5, LIGHT) + line('M11-33L27-28', LIGHT, 3)),
    line('M-6 2Q0-4 6 2', LIGHT, 3.5),
    path('M29-11Q35-2 29 0Q23-2 29-11Z', '#5FD4FF'),
  ),
  asleep: group(mirrored(line('M11-21Q19-13 27-21', LIGHT, 4.5)), oval(0, -1, 3.5, 3, LIGHT)),
  goggles: group(
    box(0, -26, 116, 14, 6, shades.night),
    box(0, -27, 96, 40, 18, paints.paper),
    box(0, -27, 84, 28, 13, paints.sky),
    faded(0.7, line('M-22-20L-12-34M-9-20L-4-27', '#fff', 4)),
    at(0, 5, laugh, 0.8),
  ),
}

/** The positions of the hands. Left and right are the viewer's. */
const poses = {
  rest: {left: [-44, 54], right: [44, 54]},
  wave: {left: [-44, 54], right: [68, 12]},
  cheer: {left: [-68, 12], right: [68, 12]},
  shrug: {left: [-60, 34], right: [60, 34]},
  showLeft: {left: [-66, 26], right: [44, 54]},
  showRight: {left: [-44, 54], right: [66, 26]},
  hold: {left: [-27, 47], right: [27, 47]},
  plead: {left: [-7, 42], right: [7, 42]},
} satisfies Record<string, {left: Point; right: Point}>

/**
 * `shell` is a gradient for the large surfaces; `limbs` is a plain colour for the arms, the
 * antenna and the bolt on the chest; `dark` is for the legs and the shadow under the head.
 */
const skins = {
  pobbo: {shell: paints.purple, limbs: colors.primaryPurple, dark: shades.deepPurple},
  pobbina: {shell: paints.rose, limbs: '#F0608F', dark: shades.deepRose},
  phantom: {shell: paints.slate, limbs: colors.textField, dark: colors.darkBlue},
}

/**
 * Follows the keys of `faces`, so a new face there becomes a valid mood without further changes.
 */
export type Mood = keyof typeof faces
type Skin = keyof typeof skins

/**
 * The origin is that of the whole mascot, not the middle of the head, so `mascot` can add the head
 * without moving it.
 */
export function mascotHead(mood: Mood, skin: Skin = 'pobbo') {
  const isPhantom = skin === 'phantom'
  const trim = isPhantom ? colors.shades4 : skin === 'pobbo' ? paints.green : paints.gold

  // The order makes the depth: the shell covers the inner half of the ear pieces, leaving 9 units
  // visible on each side, and the face comes last, on top of the visor. The phantom gets no blush.
  return group(
    line('M0-62Q0-72 6-78', skins[skin].limbs, 5),
    hexagon(8, -81, 9.5, trim),
    mirrored(box(56, -19, 18, 38, 9, trim)),
    box(0, -20, 112, 88, 38, skins[skin].shell),
    faded(0.45, line('M-43-44Q-36-56-20-58', colors.white, 4)),
    box(0, -16, 88, 58, 26, paints.visor),
    isPhantom ? '' : faded(0.55, mirrored(oval(30, -4, 5.5, 3.2, shades.pink))),
    isPhantom ? faces[mood].replaceAll(LIGHT, colors.darkGrey) : faces[mood],
  )
}

/** `held` is drawn in front of the body and behind the hands. */
export function mascot(
  mood: Mood,
  pose: keyof typeof poses,
  {held = '', skin = 'pobbo'}: {held?: string; skin?: Skin} = {},
) {
  const {shell, limbs, dark} = skins[skin]
  const {left, right} = poses[pose]
  // `side` is -1 or 1 and flips the shoulder and the bend, while the hand is already given for its
  // own side. A point turns into "x,y" in the template: the resting right arm is "M26 34Q44 42
  // 44,54".
  const arm = (side: number, hand: Point) =>
    line(`M${side * 26} 34Q${side * 44} 42 ${hand}`, limbs, 13)

  // The body is drawn after the arms to hide their shoulder ends, and the head after the body to
  // cover the neck. The hands come last so that they seem to grip `held`.
  return group(
    mirrored(box(16, 68, 17, 20, 8, dark) + box(19, 75, 27, 13, 6.5, paints.paper)),
    arm(-1, left),
    arm(1, right),
    box(0, 42, 66, 54, 25, shell),
    faded(0.7, oval(0, 24, 29, 7, dark)),
    hexagon(0, 47, 11, paints.paper),
    at(0, 47, glyph('lightning-fill', limbs, 12)),
    mascotHead(mood, skin),
    held,
    disc(...left, 9.5, paints.paper),
    disc(...right, 9.5, paints.paper),
  )
}

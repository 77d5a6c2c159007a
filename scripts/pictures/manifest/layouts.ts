import {hexagonPlate, hexagonRing} from '../drawings/frames.ts'
import {centred, glyph, icon, onDisc, square} from '../drawings/icon.ts'
import * as marks from '../drawings/marks.ts'
import {colors, paints} from '../drawings/paints.ts'
import {box, disc, faded, line, ring, sized, text} from '../drawings/svg.ts'

/** Lines, dots and frames, kept in `assets/layouts`. */
export const layouts = {
  purpleCircle: marks.dot(colors.primaryPurple),
  purpleRing: square(ring(0, 0, 14.5, colors.primaryPurple, 3)),
  purpleLine: centred(100, 2, box(0, 0, 100, 2, 0, colors.primaryPurple)),
  progressForm1: centred(
    260,
    32,
    line('M-98 0H-16M16 0H98', colors.primaryPurple, 2),
    disc(-114, 0, 16, colors.primaryPurple),
    text(-114, 0, '1', 20, colors.white),
    ring(0, 0, 14.5, colors.primaryPurple, 3),
    ring(114, 0, 14.5, colors.primaryPurple, 3),
  ),
  thumbnailSeparator: centred(5, 60, box(0, 0, 1.5, 60, 0.75, colors.shades4)),
  verticalDash: centred(4, 70, line('M0-32V35', colors.shades4, 2, '4 6')),
  ellipsePurple: marks.milestone(colors.primaryPurple),
  ellipseGreen: marks.milestone(colors.primary),
  ellipseGrey: marks.dot(colors.darkGrey),
  uploadOverlay: centred(100, 40, faded(0.65, box(0, -10, 100, 60, 10, colors.background))),
  polygon: sized(96, hexagonPlate(paints.purple, 100, glyph('sketch-logo-fill', colors.white, 56))),
  polygonFill: hexagonPlate(paints.purple, 100),
  frameOrange: hexagonRing(paints.orange, 7),
  leaderboardFrame: hexagonRing(paints.gold, 7),
}

/**
 * The app's list of pictures has these among the illustrations, but their files are in
 * `assets/icons`.
 */
export const looseIcons = {
  flag: marks.indonesianFlag,
  checkboxTransparent: marks.notice('clipboard-text-fill', colors.primary),
  downButton: onDisc('caret-down', colors.primaryPurple),
  iconDocument: icon('file-text', colors.darkGrey),
}

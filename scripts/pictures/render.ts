import {fileURLToPath} from 'node:url'
import {Resvg} from '@resvg/resvg-js'
import sharp from 'sharp'
import {paintDefinitions} from './drawings/paints.ts'
import type {Drawing} from './drawings/svg.ts'

const FONT = '@expo-google-fonts/rajdhani/700Bold/Rajdhani_700Bold.ttf'
const fontFiles = [fileURLToPath(import.meta.resolve(FONT))]

/** The drawing as a PNG with a palette, which is about a quarter of the bytes of full colour. */
export function render({width, height, scale, body}: Drawing): Promise<Buffer> {
  const size = `width="${Math.round(width * scale)}" height="${Math.round(height * scale)}"`
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">
    <defs>${paintDefinitions}</defs>${body}</svg>`
  const png = new Resvg(svg, {font: {fontFiles, loadSystemFonts: false}}).render().asPng()

  return sharp(png).png({palette: true, compressionLevel: 9}).toBuffer()
}

import {fileURLToPath} from 'node:url'
import {Resvg} from '@resvg/resvg-js'
import sharp from 'sharp'
import type {Drawing} from './drawings/svg.ts'

const fontFiles = ['600SemiBold', '700Bold'].map(face =>
  fileURLToPath(import.meta.resolve(`@expo-google-fonts/rajdhani/${face}/Rajdhani_${face}.ttf`)),
)

/** The drawing as a PNG with a palette, which is about a quarter of the bytes of full colour. */
export function render({width, height, scale, body}: Drawing): Promise<Buffer> {
  const size = `width="${Math.round(width * scale)}" height="${Math.round(height * scale)}"`
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${width} ${height}">${body}</svg>`
  const png = new Resvg(svg, {font: {fontFiles, loadSystemFonts: false}}).render().asPng()

  return sharp(png).png({palette: true, compressionLevel: 9}).toBuffer()
}

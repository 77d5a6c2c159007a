import {renderAsync} from '@resvg/resvg-js'
import {fileURLToPath} from 'node:url'
import sharp from 'sharp'

const fontFiles = ['600SemiBold', '700Bold'].map(weight =>
  fileURLToPath(
    import.meta.resolve(`@expo-google-fonts/rajdhani/${weight}/Rajdhani_${weight}.ttf`),
  ),
)

/** SVG text to WebP. Both steps run on Node's worker threads, so the API keeps answering. */
export async function rasterize(svg: string) {
  const {pixels, width, height} = await renderAsync(svg, {
    font: {fontFiles, loadSystemFonts: false},
  })
  const webp = await sharp(pixels, {raw: {width, height, channels: 4, premultiplied: true}})
    .webp({quality: 84, smartSubsample: true})
    .toBuffer()
  return new Uint8Array(webp)
}

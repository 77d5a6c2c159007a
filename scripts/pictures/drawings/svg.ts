/** SVG markup on a canvas of `width` by `height`, saved with `scale` pixels for each unit. */
export interface Drawing {
  width: number
  height: number
  scale: number
  body: string
}

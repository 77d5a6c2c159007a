/** Styles that can be given as props. False and null are allowed, for `isWide && 12`. */
export type Shorthands<Style, Key extends keyof Style> = {[K in Key]?: Style[K] | false | null}

export const isGiven = (value: unknown) =>
  value !== undefined && value !== null && value !== false && value !== ''

/** Separates styles from other props. Every box and text runs this, so it must be fast. */
export function splitShorthands<Props extends object, Key extends string>(
  props: Props,
  styleKeys: ReadonlySet<Key>,
) {
  // Stays undefined without styles: in a browser, even an empty style object slows a box down.
  let shorthands: Record<string, unknown> | undefined
  const others: Record<string, unknown> = {}
  for (const key in props) {
    if (!(styleKeys as ReadonlySet<string>).has(key)) others[key] = props[key]
    else if (isGiven(props[key])) (shorthands ??= {})[key] = props[key]
  }
  return {shorthands, others: others as Omit<Props, Key>}
}

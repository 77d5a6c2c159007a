/**
 * Styles that can be given as props. 0 counts as a value, but undefined, null, false and "" don't,
 * so `isWide && 12` can be passed.
 */
export type Shorthands<Style, Key extends keyof Style> = {[K in Key]?: Style[K] | false | null}

export const isGiven = (value: unknown) =>
  value !== undefined && value !== null && value !== false && value !== ''

/**
 * Separates the props that are styles from the others. Every box and text runs this, so it loops
 * over the given props, not over all possible styles.
 */
export function splitShorthands<Props extends object, Key extends string>(
  props: Props,
  styleKeys: ReadonlySet<Key>,
) {
  // Stays undefined if there are no styles. In a browser, even an empty style object makes a box
  // slower to draw.
  let shorthands: Record<string, unknown> | undefined
  const others: Record<string, unknown> = {}
  for (const key in props) {
    if (!(styleKeys as ReadonlySet<string>).has(key)) others[key] = props[key]
    else if (isGiven(props[key])) (shorthands ??= {})[key] = props[key]
  }
  return {shorthands, others: others as Omit<Props, Key>}
}

/** A shorthand takes part whenever it has a value, 0 included, so `wide && 12` may be passed. */
export type Shorthands<Style, Key extends keyof Style> = {[K in Key]?: Style[K] | false | null}

export const isGiven = (value: unknown) =>
  value !== undefined && value !== null && value !== false && value !== ''

/**
 * Parts properties into those that are styles and the others. It walks the few properties that
 * were given instead of the many that could be, since it runs for every box and text of a list.
 */
export function splitShorthands<Props extends object, Key extends string>(
  props: Props,
  styleKeys: ReadonlySet<Key>,
) {
  // Absent, not empty: in a browser even an empty inline style turns off the cache of classes.
  let shorthands: Record<string, unknown> | undefined
  const others: Record<string, unknown> = {}
  for (const key in props) {
    if (!(styleKeys as ReadonlySet<string>).has(key)) others[key] = props[key]
    else if (isGiven(props[key])) (shorthands ??= {})[key] = props[key]
  }
  return {shorthands, others: others as Omit<Props, Key>}
}

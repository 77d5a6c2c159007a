// Small updaters to hand to a cell's setter: `set(aCount, inc)`.

export const inc = (count: number) => count + 1
export const dec = (count: number) => count - 1
export const decAbs = (count: number) => Math.max(dec(count), 0)

/** Appends the item; with a limit, the oldest items drop out. */
export const push =
  <T>(item: T, limit = Infinity) =>
  (list: T[]) =>
    [...list, item].slice(-limit)

/** Merges the patch into every item whose fields equal those of `match`. */
export const updateObj =
  <T extends object>(patch: Partial<T>, match: Partial<T>) =>
  (list: T[]) =>
    list.map(item => (matches(item, match) ? {...item, ...patch} : item))

const matches = <T extends object>(item: T, match: Partial<T>) =>
  (Object.keys(match) as (keyof T)[]).every(field => item[field] === match[field])

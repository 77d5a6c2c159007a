const MODULUS = 2 ** 31 - 1

/** The same run of numbers in [0, 1) for the same seed, so that the shop never changes. */
export function seededRandom(seed: number) {
  let state = seed
  const next = () => (state = (state * 48_271) % MODULUS) / MODULUS
  // Small seeds begin with tiny numbers.
  next()
  next()
  return next
}

/** The item at `index`, going round the list as often as it takes. */
export function cycle<Item>(items: readonly Item[], index: number): Item {
  const item = items[Math.floor(index) % items.length]
  if (item === undefined) throw new Error('There is nothing to choose from')
  return item
}

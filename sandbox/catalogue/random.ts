const MODULUS = 2 ** 31 - 1

/**
 * Returns a function that gives random numbers in [0, 1). The same seed always gives the same
 * numbers, so the seeded products are the same at every start.
 */
export function seededRandom(seed: number) {
  let state = seed
  const next = () => (state = (state * 48_271) % MODULUS) / MODULUS
  // The first numbers of a small seed are all tiny, so they are left out.
  next()
  next()
  return next
}

/** The item at `index`. After the last item, the list begins again. */
export function cycle<Item>(items: readonly Item[], index: number): Item {
  const item = items[Math.floor(index) % items.length]
  if (item === undefined) throw new Error('There is nothing to choose from')
  return item
}

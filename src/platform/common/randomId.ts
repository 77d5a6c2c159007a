/** Tells installations apart. Not for secrets. */
export const randomId = () =>
  Array.from({length: 32}, () => Math.floor(Math.random() * 16).toString(16)).join('')

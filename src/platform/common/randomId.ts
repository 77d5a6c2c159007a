/** Tells installations apart. Not for secrets, since `Math.random` can be predicted. */
export const randomId = () =>
  Array.from({length: 32}, () => Math.floor(Math.random() * 16).toString(16)).join('')

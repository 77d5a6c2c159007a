/**
 * Makes random codes of at most 32 hexadecimal digits, and random decimal digits.
 */
export const randomCode = (length = 32) => crypto.randomUUID().replaceAll('-', '').slice(0, length)

export const randomDigits = (length: number) =>
  Array.from(crypto.getRandomValues(new Uint32Array(length)), value => value % 10).join('')

// SHA-256 as FIPS 180-4 defines it; the one-letter names are the standard's.

type Hash = [number, number, number, number, number, number, number, number]

const BLOCK_BYTES = 64
const LENGTH_BYTES = 8
const ROUNDS = 64

const PRIMES: number[] = []
// `every` is true for the empty list, so 2 gets in first. The loop ends with the 64th prime, 311.
for (let candidate = 2; PRIMES.length < ROUNDS; candidate++) {
  if (PRIMES.every(prime => candidate % prime !== 0)) PRIMES.push(candidate)
}

/**
 * Keeps the first 32 bits after the point: the root of 2 is 1.41421356…, which gives 0x6a09e667.
 */
const fractionBits = (root: number) => ((root % 1) * 2 ** 32) >>> 0
const FIRST_HASH = PRIMES.slice(0, 8).map(prime => fractionBits(Math.sqrt(prime))) as Hash
const ROUND_CONSTANTS = PRIMES.map(prime => fractionBits(Math.cbrt(prime)))

const rotate = (word: number, bits: number) => (word >>> bits) | (word << (32 - bits))

export function computeSha256(text: string) {
  const message = padded(new TextEncoder().encode(text))
  let hash = FIRST_HASH
  for (let start = 0; start < message.length; start += BLOCK_BYTES) {
    hash = compress(hash, scheduleOf(message.subarray(start, start + BLOCK_BYTES)))
  }
  // Without the padding, a small word such as 0x1f would give two characters instead of eight, and
  // shorten the digest.
  return hash.map(word => word.toString(16).padStart(8, '0')).join('')
}

/**
 * Fills the text up to whole blocks, as SHA-256 demands: a 1 bit, zeros, and the length in bits.
 */
function padded(bytes: Uint8Array) {
  // The 1 bit takes a whole byte. 55 bytes of text fill one block exactly (55 + 1 + 8 = 64), while
  // 56 need a second.
  const blocks = Math.ceil((bytes.length + 1 + LENGTH_BYTES) / BLOCK_BYTES)
  const message = new Uint8Array(blocks * BLOCK_BYTES)
  message.set(bytes)
  message[bytes.length] = 0x80
  new DataView(message.buffer).setBigUint64(message.length - LENGTH_BYTES, BigInt(bytes.length * 8))
  return message
}

/** Extends a block to one word for each round. */
function scheduleOf(block: Uint8Array) {
  const bytes = new Uint8Array(ROUNDS * 4)
  bytes.set(block)
  const words = new DataView(bytes.buffer)
  const wordAt = (round: number) => words.getUint32(round * 4)

  // The first 16 words are the block itself, read big-endian, which is `DataView`'s default.
  for (let round = BLOCK_BYTES / 4; round < ROUNDS; round++) {
    const far = wordAt(round - 15)
    const near = wordAt(round - 2)
    const s0 = rotate(far, 7) ^ rotate(far, 18) ^ (far >>> 3)
    const s1 = rotate(near, 17) ^ rotate(near, 19) ^ (near >>> 10)
    // The sum may exceed 32 bits or be negative; `setUint32` stores it modulo 2^32.
    words.setUint32(round * 4, wordAt(round - 16) + s0 + wordAt(round - 7) + s1)
  }
  return wordAt
}

function compress(hash: Hash, wordAt: (round: number) => number) {
  const mixed = ROUND_CONSTANTS.reduce<Hash>(([a, b, c, d, e, f, g, h], constant, round) => {
    const choice = (e & f) ^ (~e & g)
    const majority = (a & b) ^ (a & c) ^ (b & c)
    const t1 =
      h + (rotate(e, 6) ^ rotate(e, 11) ^ rotate(e, 25)) + choice + constant + wordAt(round)
    const t2 = (rotate(a, 2) ^ rotate(a, 13) ^ rotate(a, 22)) + majority
    // `| 0` cuts the sums back to 32 bits in each round, so they never outgrow what a number holds
    // exactly.
    return [(t1 + t2) | 0, a, b, c, (d + t1) | 0, e, f, g]
  }, hash)
  // `>>> 0` makes the word unsigned; a negative one would print with a minus sign.
  return hash.map((word, index) => (word + (mixed[index] ?? 0)) >>> 0) as Hash
}

/**
 * A single exported number, without logic or imports of its own.
 */
export const MIN_PRICE = 100

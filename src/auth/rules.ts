/** Passwords and PINs have at least six characters. */
export const isLongEnough = (secret: string) => secret.length > 5

/** Is a new password or PIN long enough, and was it typed the same twice? */
export const isConfirmed = (secret: string, repetition: string) =>
  isLongEnough(secret) && secret === repetition

/** Passwords and PINs have at least six characters. */
export const isLongEnough = (secret: string) => secret.length > 5

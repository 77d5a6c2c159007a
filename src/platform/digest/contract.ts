/** The SHA-256 digest of a text's UTF-8 bytes, as 64 lower-case hexadecimal characters. */
export type Sha256 = (text: string) => Promise<string>

/** Texts kept between runs. Operations take effect in the order they were issued. */
export type KeyValueStore = {
  /** In the order of the keys; null for a value that is missing or can't be read. */
  getMany(keys: readonly string[]): Promise<(string | null)[]>
  setMany(pairs: readonly (readonly [string, string])[]): Promise<void>
  removeMany(keys: readonly string[]): Promise<void>
  keys(): Promise<string[]>
  clear(): Promise<void>
}

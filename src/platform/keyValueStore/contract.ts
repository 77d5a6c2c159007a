/** Texts that outlast a restart of the app. Operations take effect in the order of their calls. */
export type KeyValueStore = {
  /** The values, in the order of `keys`. Null for a value that is missing or can't be read. */
  getMany(keys: readonly string[]): Promise<(string | null)[]>
  setMany(pairs: readonly (readonly [string, string])[]): Promise<void>
  removeMany(keys: readonly string[]): Promise<void>
  keys(): Promise<string[]>
  clear(): Promise<void>
}

/** "A", "A dan B", "A, B dan C". */
export function joinNames(names: string[]) {
  if (names.length < 2) return names.join('')
  return `${names.slice(0, -1).join(', ')} dan ${names.at(-1)}`
}

type Version = string | null | undefined

const partOf = (version: Version, index: number) =>
  Number.parseInt(version?.split('.')[index] ?? '', 10) || 0

/** Whether the local version is at least the remote one. Only the first three parts count. */
export function isVersionUptodate(local: Version, remote: Version) {
  for (const index of [0, 1, 2]) {
    const lead = partOf(local, index) - partOf(remote, index)
    if (lead !== 0) return lead > 0
  }
  return true
}

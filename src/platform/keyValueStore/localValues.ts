/** A browser may refuse its storage altogether; then everything counts as absent. */
export function readLocal(key: string) {
  try {
    return localStorage.getItem(key)
  } catch {
    return null
  }
}

export function writeLocal(key: string, value: string) {
  try {
    localStorage.setItem(key, value)
  } catch {
    // The storage was refused or is full. After a reload, the value will be missing.
  }
}

/** Reads a value that only this browser tab has. It survives a reload. */
export function readTabValue(key: string) {
  try {
    return sessionStorage.getItem(key)
  } catch {
    return null
  }
}

export function writeTabValue(key: string, value: string) {
  try {
    sessionStorage.setItem(key, value)
  } catch {
    // The storage is blocked or full, so the value is lost at the next reload.
  }
}

import {createChannel} from './channel.ts'

export type DocumentFields = Record<string, unknown>

/** Imitates the cloud database, in memory. A document's path is "<collection>/<id>". */
export function createDocuments(seed: Record<string, DocumentFields>) {
  const documents = new Map(Object.entries(seed))
  const changes = createChannel<{path: string; fields: DocumentFields}>()

  return {
    get: (path: string) => documents.get(path),
    /** Creates or replaces a document, and sends it to everybody who watches it. */
    set(path: string, fields: DocumentFields) {
      documents.set(path, fields)
      changes.publish({path, fields})
    },
    watch: (path: string, onChange: (fields: DocumentFields) => void) =>
      changes.subscribe(change => {
        if (change.path === path) onChange(change.fields)
      }),
  }
}

import type {Unsubscribe} from '../common/listeners'

export type DocumentFields = Record<string, unknown>

/** A document that doesn't exist is null. */
export type CloudDocuments = {
  read(collection: string, id: string): Promise<DocumentFields | null>
  /** Calls `listener` with the current state first, then after every change. */
  subscribe(
    collection: string,
    id: string,
    listener: (fields: DocumentFields | null) => void,
  ): Unsubscribe
  /** Changes the given fields of an existing document. */
  update(collection: string, id: string, fields: DocumentFields): Promise<void>
}

import type {Complaint} from './complaints/model.ts'
import type {Order} from './model.ts'

export const createOrdersState = () => ({
  /** The one order book, oldest first. Buyers and sellers read the same rows. */
  book: [] as Order[],
  /** The unsold codes of Instant products, by product id: see `codeStock.ts`. */
  codeStock: new Map<string, string[]>(),
  /** By store id: see `knownCodesOf`. `audit` (`testing/audit.ts`) checks that none is lost. */
  knownCodes: new Map<string, Set<string>>(),
  /** The ids under which sellers see their codes, and why a code was withdrawn. Oldest first. */
  codeRecords: [] as {id: string; productId: string; code: string; reason?: string}[],
  lastOrderNumber: 2000,
  /** Oldest first. An item has at most one that is open. */
  complaints: [] as Complaint[],
  /**
   * The last id of a complaint or a message. They share one count, since some requests take either
   * id.
   */
  lastComplaintId: 700,
})

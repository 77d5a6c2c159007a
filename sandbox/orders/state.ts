import type {Complaint} from './complaints/model.ts'
import type {Order} from './model.ts'

export const createOrdersState = () => ({
  /** The one order book, oldest first. Buyers and sellers read the same rows. */
  book: [] as Order[],
  /** The unsold codes of Instant products, by product id: see `codeStock.ts`. */
  codeStock: new Map<string, string[]>(),
  /** Every code that has ever come into a stock. The audit looks for each of them. */
  codeIntake: [] as {productId: string; code: string}[],
  /** The ids under which sellers see their codes, and why a code was withdrawn. Oldest first. */
  codeRecords: [] as {id: string; productId: string; code: string; reason?: string}[],
  lastOrderNumber: 2000,
  /** Oldest first. An item has at most one that is open. */
  complaints: [] as Complaint[],
  /** Complaints and their messages are counted together, since some calls take the id of either. */
  lastComplaintId: 700,
})

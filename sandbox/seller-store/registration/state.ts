import type {Member} from '../../account/member.ts'
import type {BankAccount} from '../../balance/withdrawals/banks.ts'
import type {State} from '../../state.ts'

/** What a member has completed so far to open a store. `code` is the one that was e-mailed. */
type Registration = {code?: string; isVerified?: boolean; payoutAccount?: BankAccount}

/** By member id. Read it with `registrationOf`, which creates missing entries. */
export const createRegistrationsState = () => new Map<string, Registration>()

/** The registration as it is kept in the state, so callers may change it. */
export function registrationOf(state: State, member: Member) {
  const registration = state.registrations.get(member.id) ?? {}
  state.registrations.set(member.id, registration)
  return registration
}

/**
 * The bank account for the withdrawals of a store. Owners of seeded stores never entered one, so
 * they get one at Bank Samudra.
 */
export const payoutAccountOf = (state: State, owner: Member): BankAccount =>
  registrationOf(state, owner).payoutAccount ?? {
    bankName: 'Bank Samudra',
    holder: owner.name,
    number: `527031${owner.id.padStart(4, '0')}`,
  }

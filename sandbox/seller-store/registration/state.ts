import type {Member} from '../../account/member.ts'
import type {BankAccount} from '../../balance/withdrawals/banks.ts'
import type {State} from '../../state.ts'

/** How far a member has come on the way to a store. */
type Registration = {code?: string; isVerified?: boolean; payoutAccount?: BankAccount}

/** By member id. Go through `registrationOf`. */
export const createRegistrationsState = () => new Map<string, Registration>()

/** The record itself, to read or change. */
export function registrationOf(state: State, member: Member) {
  const registration = state.registrations.get(member.id) ?? {}
  state.registrations.set(member.id, registration)
  return registration
}

/** Of an owner. The seeded ones never registered, and all bank with Bank Samudra. */
export const payoutAccountOf = (state: State, owner: Member): BankAccount =>
  registrationOf(state, owner).payoutAccount ?? {
    bankName: 'Bank Samudra',
    holder: owner.name,
    number: `527031${owner.id.padStart(4, '0')}`,
  }

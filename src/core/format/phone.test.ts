/*
 * Runs both phone helpers on the same inputs: one puts 62 before local numbers, the other gives ""
 * unless the number begins with 8.
 */
import {changePhoneNumberToCountryCode, isPhoneNumberValidID} from './phone'

test.each([
  ['812', '62812', '62812'],
  ['0812', '62812', ''],
  ['62812', '62812', ''],
  [undefined, '', ''],
])('%p becomes %p, and %p in the registration form', (phone, withCode, registered) => {
  expect(changePhoneNumberToCountryCode('62', phone)).toBe(withCode)
  expect(isPhoneNumberValidID(phone)).toBe(registered)
})

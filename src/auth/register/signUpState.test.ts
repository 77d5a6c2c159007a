/*
 * Checks when the sign-up button is disabled, starting from a form that only just passes.
 */
import {readCell, writeCell} from '@/core/state/cells'

import {aSignUpField, btnSignUpState, type SignUpField} from './signUpState'

/**
 * At the limits: four letters in the name, five characters in the address, seven digits in the
 * number, six in the password.
 */
const shortestForm: SignUpField = {
  name: 'rini',
  email: 'a@b.c',
  phone: '6281234',
  password: 'abcdef',
  repassword: 'abcdef',
  agreement: true,
}

// The short password is put in both fields, so its length alone is at fault.
test.each<[Partial<SignUpField>, boolean]>([
  [{}, false],
  [{name: 'rin'}, true],
  [{email: 'a@bc'}, true],
  [{phone: '628123'}, true],
  [{password: 'abcde', repassword: 'abcde'}, true],
  [{repassword: 'abcdeF'}, true],
  [{agreement: false}, true],
])('with %j, "Daftar" is disabled: %p', (change, isDisabled) => {
  writeCell(aSignUpField, {...shortestForm, ...change})
  expect(readCell(btnSignUpState)).toBe(isDisabled)
})

import {expect} from '@playwright/test'
import {audit} from '../../sandbox/testing/audit.ts'
import type {ServedSandbox} from './serveSandbox.ts'

/** Checks that no rupiah and no voucher code was made or lost. */
export const expectBooksBalance = (sandbox: ServedSandbox) =>
  expect(audit(sandbox.state), 'what does not add up in the books').toEqual([])

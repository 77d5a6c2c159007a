import {defineConfig} from '@playwright/test'
import {PHONE} from './e2e/support/phone.ts'

// A hanging app fails at one of these. What loads a page or tries again and again takes longer.
const STEP_MS = 10_000
const LONG_STEP_MS = 30_000

export default defineConfig({
  testMatch: '*.test.ts',
  fullyParallel: true,
  workers: Number(process.env.E2E_WORKERS) || '50%',
  forbidOnly: Boolean(process.env.CI),
  // Only for the sum of many steps: a long journey on a busy machine is slow, and not wrong.
  timeout: 240_000,
  expect: {timeout: STEP_MS, toPass: {timeout: LONG_STEP_MS}},
  reporter: 'list',
  use: {
    ...PHONE,
    actionTimeout: STEP_MS,
    navigationTimeout: LONG_STEP_MS,
    screenshot: 'only-on-failure',
  },
  projects: [
    {name: 'journeys', testDir: 'e2e', testIgnore: '**/e2e/scratch/**'},
    {name: 'scratch', testDir: 'e2e/scratch'},
  ],
})

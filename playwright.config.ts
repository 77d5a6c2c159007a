import {defineConfig} from '@playwright/test'
import {PHONE} from './e2e/support/phone.ts'

// Limits for one step, so that a hanging app fails soon. The long one is for loading a page, and
// for steps that are tried repeatedly.
const STEP_MS = 10_000
const LONG_STEP_MS = 30_000

export default defineConfig({
  testMatch: '*.test.ts',
  fullyParallel: true,
  workers: Number(process.env.E2E_WORKERS) || '75%',
  forbidOnly: Boolean(process.env.CI),
  // The limit for a whole journey. It is generous, since a long journey is slow on a busy machine.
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

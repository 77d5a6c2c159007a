import {defineConfig} from '@playwright/test'
import {PHONE} from './e2e/support/phone.ts'

export default defineConfig({
  testMatch: '*.test.ts',
  fullyParallel: true,
  workers: Number(process.env.E2E_WORKERS) || '50%',
  forbidOnly: Boolean(process.env.CI),
  timeout: 45_000,
  expect: {timeout: 10_000},
  reporter: 'list',
  use: {
    ...PHONE,
    actionTimeout: 10_000,
    screenshot: 'only-on-failure',
  },
  projects: [
    {name: 'journeys', testDir: 'e2e', testIgnore: '**/e2e/scratch/**'},
    {name: 'scratch', testDir: 'e2e/scratch'},
  ],
})

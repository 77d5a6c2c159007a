import type {CDPSession} from '@playwright/test'
import type {AppDriver} from '../../e2e/support/AppDriver.ts'
import type {ServedSandbox} from '../../e2e/support/serveSandbox.ts'
import type {Build} from '../../scripts/tools/builds.ts'

/**
 * What a scenario gets for each measurement: a fresh browser profile with a slowed processor, and a
 * sandbox of its own.
 */
export interface Visit {
  app: AppDriver
  sandbox: ServedSandbox
  devtools: CDPSession
}

export interface Figure {
  label: string
  unit: 'ms' | 'kB' | 'MB' | '%' | ''
  /** The figure to reach, in words. It is only printed: the bench never fails on a figure. */
  aim?: string
}

export type Measure<Name extends string> = (visit: Visit) => Promise<Record<Name, number>>

export interface Scenario<Name extends string = string> {
  title: string
  figures: Record<Name, Figure>
  /** Measures the floor app (`bench/apps/floor.tsx`), a minimal app to compare ours with. */
  floor?: Measure<Name>
  app?: Measure<Name>
  /** The build that `app` measures. If it is absent, that is the app's own. */
  build?: Build
}

/** Makes the type check compare the results of `floor` and `app` with the names in `figures`. */
export const defineScenario = <Name extends string>(scenario: Scenario<Name>) => scenario

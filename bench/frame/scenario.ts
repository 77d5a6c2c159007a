import type {CDPSession} from '@playwright/test'
import type {AppDriver} from '../../e2e/support/AppDriver.ts'
import type {ServedSandbox} from '../../e2e/support/serveSandbox.ts'
import type {Build} from '../../scripts/tools/builds.ts'

/** One round of one side: a fresh browser profile, a slowed processor and a sandbox of its own. */
export interface Visit {
  app: AppDriver
  sandbox: ServedSandbox
  devtools: CDPSession
}

export interface Figure {
  label: string
  unit: 'ms' | 'kB' | 'MB' | '%' | ''
  /** In words, printed beside the ratio. The bench never fails on a figure. */
  aim?: string
}

export type Measure<Name extends string> = (visit: Visit) => Promise<Record<Name, number>>

export interface Scenario<Name extends string = string> {
  title: string
  figures: Record<Name, Figure>
  floor?: Measure<Name>
  app?: Measure<Name>
  /** What the app's side opens, when that is not the app itself. */
  build?: Build
}

/** Lets the type check hold both sides to the scenario's figures. */
export const defineScenario = <Name extends string>(scenario: Scenario<Name>) => scenario

/*
 * Turns the measured rounds of a scenario into a text table, with a row for each figure: the floor
 * app's median, the app's median and their ratio. Each round maps names to numbers, and these
 * names must equal the keys of `scenario.figures`, by which the values are looked up. A figure
 * without values is shown as a dash.
 */
import type {Figure, Scenario} from './scenario.ts'

export type Rounds = Record<string, number>[]

/** With a share of 0.5, the median. With 0.9, the value that 90% of the values don't exceed. */
export function percentile(values: number[], share: number): number | undefined {
  // Takes the nearest rank and never interpolates: of five values, a share of 0.5 gives index
  // ceil(2.5) - 1 = 2, the third smallest; of four, it gives the second. An empty list gives index
  // -1, and so undefined.
  return values.toSorted((a, b) => a - b)[Math.ceil(values.length * share) - 1]
}

export function report(scenario: Scenario, floorRounds: Rounds, appRounds: Rounds): string {
  const rows = Object.entries(scenario.figures).map(([name, figure]) => {
    const floor = medianOf(floorRounds, name)
    const app = medianOf(appRounds, name)
    // A floor of 0 also gives a dash, since nothing can be divided by it.
    const ratio = floor && app !== undefined ? (app / floor).toFixed(2) : '–'
    return line(`  ${figure.label}`, [shown(floor, figure), shown(app, figure), ratio], figure.aim)
  })
  return [line(scenario.title, ['floor', 'app', 'ratio'], 'aim'), ...rows].join('\n')
}

function medianOf(rounds: Rounds, name: string) {
  const values = rounds.flatMap(round => round[name] ?? [])
  return percentile(values, 0.5)
}

function shown(value: number | undefined, {unit}: Figure) {
  if (value === undefined) return '–'
  return `${value.toFixed(unit === 'MB' ? 1 : 0)} ${unit}`.trim()
}

const line = (label: string, cells: string[], aim = '') =>
  `${label.padEnd(40)}${cells.map(cell => cell.padStart(10)).join('')}   ${aim}`.trimEnd()

/*
 * Checks when the deeds planned with `later` run: on `hurry` while held, or after their delay
 * while playing. Fake timers let the tests move the clock and count the timers left.
 */
import {createSandbox} from '../createSandbox.ts'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('held, it runs no timer, and a hurry does each deed once, with what follows from it', () => {
  const {otherSide} = createSandbox()
  const done: string[] = []
  otherSide.later(() => {
    done.push('first')
    // Planned while `hurry` is walking through the set, which also visits entries added meanwhile,
    // so it runs last in the same call.
    otherSide.later(() => done.push('its sequel'))
  })
  otherSide.later(() => done.push('second'))
  expect(jest.getTimerCount()).toBe(0)

  otherSide.hurry()
  otherSide.hurry()

  expect(done).toEqual(['first', 'second', 'its sequel'])
})

test('playing, it does a deed when its moment has passed', () => {
  const act = jest.fn()
  createSandbox({playsOtherSide: true}).otherSide.later(act, 500)

  jest.advanceTimersByTime(499)
  expect(act).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(act).toHaveBeenCalledTimes(1)
})

test.each(['hangUp', 'reset'] as const)('no timer outlives a %s', ending => {
  const sandbox = createSandbox({playsOtherSide: true})
  // Taken before the ending, because `reset` gives the sandbox a new state with another
  // `otherSide`.
  const {otherSide} = sandbox
  otherSide.later(jest.fn())

  sandbox[ending]()
  // A request that was still running may plan another act after the sandbox was closed or reset.
  otherSide.later(jest.fn())

  expect(jest.getTimerCount()).toBe(0)
})

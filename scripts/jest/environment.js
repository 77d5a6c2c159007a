const AndroidEnvironment = require(require('jest-expo/android/jest-preset').testEnvironment)

// Jest gives a worker half a second to exit, but after a test of the whole app, Node may need
// longer to clean up. An explicit exit is quicker. If something keeps a worker alive, "beforeExit"
// never comes, and Jest still warns.
if (process.send) process.once('beforeExit', () => process.exit())

/** The elements on screen, which a query that finds nothing adds to its message. */
const ELEMENTS = /\n\n\x1B\[\d+m<[^]*?(?=\n {4}at |$)/

/** Without this, a failed test of the whole app would print thousands of lines. */
function cutElements(error) {
  if (error?.stack) error.stack = error.stack.replace(ELEMENTS, '')
}

/**
 * Stops the timers that a test file leaves behind, such as a button's guard against a second tap.
 * Any one of them would keep the worker alive.
 */
module.exports = class extends AndroidEnvironment {
  timers = []

  /**
   * Shortens the report of a failing test, and ends it with the requests that the sandbox refused:
   * see `setUpSandbox`.
   */
  handleTestEvent({name, test}) {
    if (name !== 'test_done' || test.errors.length === 0) return
    test.errors.flat().forEach(cutElements)
    const {refusals} = this.global
    if (refusals?.size) test.errors.push({message: [...refusals].join('\n')})
  }

  constructor(config, context) {
    super(config, context)
    for (const name of ['setTimeout', 'setInterval']) {
      const start = this.global[name]
      this.global[name] = (...args) => {
        const timer = start(...args)
        this.timers.push(timer)
        return timer
      }
    }
  }

  async teardown() {
    this.timers.splice(0).forEach(timer => clearTimeout(timer))
    await super.teardown()
  }
}

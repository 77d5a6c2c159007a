const AndroidEnvironment = require(require('jest-expo/android/jest-preset').testEnvironment)

/**
 * Stops the timers that a test file leaves behind, such as a button's guard against a second tap.
 * Jest gives a worker half a second to exit, and any one of them can keep it alive for longer.
 */
module.exports = class extends AndroidEnvironment {
  timers = []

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

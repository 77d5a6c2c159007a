const TASK_HOOK_NAME = /^Do[A-Z]/

/**
 * React's "rules-of-hooks" knows hooks only by the prefix "use". This gives that same rule the calls
 * of task hooks (`DoSomething`), under a name that it recognises.
 */
module.exports = rulesOfHooks => ({
  meta: rulesOfHooks.meta,
  create(context) {
    const listeners = rulesOfHooks.create(context)

    return {
      // These two follow the paths through a function.
      '*': listeners['*'],
      '*:exit': listeners['*:exit'],
      CallExpression(call) {
        const {callee} = call
        if (callee.type !== 'Identifier' || !TASK_HOOK_NAME.test(callee.name)) return
        listeners.CallExpression({...call, callee: {...callee, name: `use${callee.name}`}})
      },
    }
  },
})

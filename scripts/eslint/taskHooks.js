const TASK_HOOK_NAME = /^Do[A-Z]/

/**
 * React's "rules-of-hooks" recognises hooks only by the prefix "use". This rule hands it the calls
 * of task hooks (`DoSomething`) too, with the prefix added.
 */
module.exports = rulesOfHooks => ({
  meta: rulesOfHooks.meta,
  create(context) {
    const listeners = rulesOfHooks.create(context)

    return {
      // With these two, "rules-of-hooks" follows the branches of a function.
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

const TASK_HOOK_NAME = /^Do[A-Z]/

/**
 * Task hooks are called `DoSomething`, but the React Compiler recognises hooks only by the prefix
 * "use". It would take a task hook for a pure function and skip it on the second render. This
 * plugin runs first and adds the prefix inside the file. The exported names stay as they are.
 */
module.exports = () => ({
  name: 'task-hooks',
  visitor: {
    Program(program, {filename}) {
      if (filename?.includes('node_modules')) return
      Object.keys(program.scope.bindings)
        .filter(name => TASK_HOOK_NAME.test(name))
        .forEach(name => program.scope.rename(name, `use${name}`))
    },
  },
})

/**
 * Jest has no `import()`. This plugin turns it into a `require` that runs a moment later, as on a
 * phone.
 */
module.exports = ({template}) => ({
  visitor: {
    Import({parentPath: call}) {
      const [file] = call.node.arguments
      call.replaceWith(template.expression.ast`Promise.resolve().then(() => require(${file}))`)
    },
  },
})

// A screen is found by its name: its file in `screens/` has the same name and exports it by default, and whatever
// imports it keeps the name.
const { basename } = require('node:path')

module.exports = {
  create(context) {
    const calledAsItsFile = {
      ImportDefaultSpecifier(node) {
        const expected = /\/screens\/(\w+)$/.exec(node.parent.source.value)?.[1]
        if (expected && node.local.name !== expected)
          context.report({ node, message: `Call the screen ${expected} here too.` })
      },
    }
    if (!/\/src\/features\/.*\/screens\//.test(context.filename) || /\.test\.|\.json$/.test(context.filename))
      return calledAsItsFile
    const expected = basename(context.filename).split('.')[0]
    const nameOf = (node) => node.name ?? node.id?.name
    let isThere = false
    return {
      ...calledAsItsFile,
      ExportDefaultDeclaration(node) {
        isThere = nameOf(node.declaration) === expected
      },
      'Program:exit'(node) {
        if (!isThere)
          context.report({
            node,
            message: `Export the screen ${expected} by default; what screens share lies in components.`,
          })
      },
    }
  },
}

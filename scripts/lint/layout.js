// A screen is found by its name: its file in `screens/` has that name and exports it by default, and imports use it
// too.
const { basename } = require('node:path')

module.exports = {
  create(context) {
    const calledAsItsFile = {
      ImportDefaultSpecifier(node) {
        const wanted = /\/screens\/(\w+)$/.exec(node.parent.source.value)?.[1]
        if (wanted && node.local.name !== wanted)
          context.report({ node, message: `Call the screen ${wanted} here too.` })
      },
    }
    if (!/\/src\/features\/.*\/screens\//.test(context.filename) || /\.test\.|\.json$/.test(context.filename))
      return calledAsItsFile
    const wanted = basename(context.filename).split('.')[0]
    const nameOf = (node) => node.name ?? node.id?.name
    let isThere = false
    return {
      ...calledAsItsFile,
      ExportDefaultDeclaration(node) {
        isThere = nameOf(node.declaration) === wanted
      },
      'Program:exit'(node) {
        if (!isThere)
          context.report({
            node,
            message: `Export the screen ${wanted} by default; what screens share lies in components.`,
          })
      },
    }
  },
}

// A screen is found by its name: each has a file of that name under `screens/`, and is what the file exports by default.
const { basename } = require('node:path')

module.exports = {
  create(context) {
    if (!/\/src\/features\/.*\/screens\//.test(context.filename) || /\.test\.|\.json$/.test(context.filename)) return {}
    const wanted = basename(context.filename).split('.')[0]
    const nameOf = (node) => node.name ?? node.id?.name
    let isThere = false
    return {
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

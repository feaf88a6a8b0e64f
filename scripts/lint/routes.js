// Features navigate only by the app's typed functions. Files that declare routes import little, as they are loaded at
// the start.
const untyped = /^(useNavigation|StackActions|createStackNavigator)$/
const light = /\/(routeNames|screens|bottomNavs|actionKeys)$/

module.exports = {
  create: (context) => ({
    ImportDeclaration(node) {
      const source = String(node.source.value)
      if (!/\/src\/features\//.test(context.filename) || /\.test\./.test(context.filename)) return
      if (source.startsWith('@react-navigation/') && node.specifiers.some((one) => untyped.test(one.imported?.name)))
        context.report({ node, message: 'Navigate by core/navigation: screenProps, navigationService.' })
      if (/\/routes\.ts$/.test(context.filename) && node.importKind !== 'type' && !light.test(source))
        context.report({ node, message: 'Routes start with the app: they import names and types only.' })
    },
  }),
}

// Imports go one way: features use core, core uses no feature (except in its `app` folder, which combines both), and a
// feature never imports another one's screens. Current code doesn't use the kit's `older` components.
const { dirname, relative, resolve } = require('node:path')

const src = resolve(__dirname, '../../src')
const isOlder = (path) => /^core\/.*\/older(\/|$)/.test(path)
/** The older generation itself, the page that shows it, and tests. */
const mayUseOlder = (path) => isOlder(path) || /^core\/app\/dev\/|\.test\.tsx?$/.test(path)

function problemOf(file, source) {
  const target = source.startsWith('@/')
    ? source.slice(2)
    : source.startsWith('.')
      ? relative(src, resolve(dirname(file), source))
      : null
  const from = relative(src, file)
  if (source === 'lucide-react-native')
    return 'Take icons from core/components/icons/drawings: this package would be bundled whole.'
  if (source === 'dayjs' && from.startsWith('features/'))
    return 'Take core/utils/dates: a plain date tells the time of the phone, not that of the bank.'
  if (source === 'react-hook-form' && !mayUseOlder(from)) return 'Take useForm of @/core/components.'
  if (target === null || from.startsWith('..')) return null
  if (isOlder(target) && !mayUseOlder(from))
    return "Take today's component: docs/screens.md has the default for each job."
  if (from.startsWith('core/') && !from.startsWith('core/app/') && target.startsWith('features/'))
    return 'Core uses no feature.'
  const [, feature] = /^features\/([^/]+)/.exec(target) ?? []
  if (
    feature &&
    !from.startsWith('core/app/') &&
    target.includes('/screens/') &&
    !from.startsWith(`features/${feature}/`)
  )
    return "Use another feature's state, workflows and components, not its screens."
  return null
}

module.exports = {
  meta: { name: 'house' },
  rules: {
    boundaries: {
      create(context) {
        const check = (node) => {
          const problem = node.source && problemOf(context.filename, String(node.source.value))
          if (problem) context.report({ node, message: problem })
        }
        return {
          ImportDeclaration: check,
          ExportNamedDeclaration: check,
          ExportAllDeclaration: check,
          ImportExpression: check,
        }
      },
    },
    tables: {
      create: (context) => ({
        TSEnumDeclaration: (node) =>
          context.report({ node, message: 'Write `const X = { … } as const`, and a type of the same name if needed.' }),
      }),
    },
    routes: require('./routes'),
    answers: require('./typedAnswers'),
    phones: require('./phones'),
    layout: require('./layout'),
  },
}

// Features that browsers, Node and the types have, but that the JavaScript engine of phones lacks or runs slowly.
const members =
  /^(toSorted|fromAsync|withResolvers|groupBy|toBase64|fromBase64|setFromBase64|toHex|fromHex|setFromHex)$/
const intl = /^(RelativeTimeFormat|ListFormat|DisplayNames|Segmenter|Locale|DurationFormat|supportedValuesOf)$/
const givesIterator = /^(entries|keys|values|matchAll)$/
const iteratorHelper = /^(map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)$/

/** True for `map.values()` or `text.matchAll(…)`, but not for `Object.values(map)`, which is a list. */
const isIterator = ({ type, callee }) =>
  type === 'CallExpression' && givesIterator.test(callee.property?.name) && callee.object.name !== 'Object'

function problemOf({ object, property: { name } }) {
  if (object.name === 'Iterator') return `Phones don't know ${object.name}.`
  if (name === 'localeCompare') return 'Phones make a collator at each localeCompare: take one Intl.Collator.'
  if (
    members.test(name) ||
    (object.name === 'Intl' && intl.test(name)) ||
    (object.name === 'Promise' && name === 'try')
  )
    return `Phones don't know ${name}.`
  return iteratorHelper.test(name) && isIterator(object) && `Phones know ${name} of lists only: spread the iterator.`
}

module.exports = {
  create(context) {
    if (!/\/src\//.test(context.filename)) return {}
    const report = (node, message) => message && context.report({ node, message })
    /** The shared values that each surrounding function has set so far. */
    const changed = []
    const enter = () => void changed.push(new Set())
    const leave = () => void changed.pop()
    return {
      ...{ FunctionDeclaration: enter, FunctionExpression: enter, ArrowFunctionExpression: enter },
      ...{ 'FunctionDeclaration:exit': leave, 'FunctionExpression:exit': leave, 'ArrowFunctionExpression:exit': leave },
      'CallExpression:exit'({ callee, arguments: { length } }) {
        const { object, property } = callee
        if (property?.name === 'set' && length === 1) changed.at(-1)?.add(object.name)
        if (property?.name === 'get' && !length && object.name && changed.at(-1)?.has(object.name))
          report(callee, `Phones still return the old value of ${object.name} here: keep the new one in a constant.`)
      },
      MemberExpression: (node) => !node.computed && report(node, problemOf(node)),
      NewExpression: ({ callee }) =>
        report(callee, callee.name === 'FinalizationRegistry' && `Phones don't know ${callee.name}.`),
      Literal: (node) => report(node, node.regex?.flags.includes('v') && "Phones don't know the flag v."),
    }
  },
}

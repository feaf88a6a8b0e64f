// What the JavaScript engine of phones lacks, or does slowly, while browsers, Node and the types have it.
const members =
  /^(toSorted|fromAsync|withResolvers|groupBy|toBase64|fromBase64|setFromBase64|toHex|fromHex|setFromHex)$/
const intl = /^(RelativeTimeFormat|ListFormat|DisplayNames|Segmenter|Locale|DurationFormat|supportedValuesOf)$/
const givesIterator = /^(entries|keys|values|matchAll)$/
const iteratorHelper = /^(map|filter|take|drop|flatMap|reduce|toArray|forEach|some|every|find)$/

/** Whether it is one of `map.values()` or `text.matchAll(…)`, while `Object.values(map)` is a list. */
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
    const tell = (node, message) => message && context.report({ node, message })
    return {
      MemberExpression: (node) => !node.computed && tell(node, problemOf(node)),
      NewExpression: ({ callee }) =>
        tell(callee, callee.name === 'FinalizationRegistry' && `Phones don't know ${callee.name}.`),
      Literal: (node) => tell(node, node.regex?.flags.includes('v') && "Phones don't know the flag v."),
    }
  },
}

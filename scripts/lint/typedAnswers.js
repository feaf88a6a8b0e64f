// A handler of the sandbox bank declares which of the app's types it returns, so that the compiler compares the two.
const untyped = ['TSUnknownKeyword', 'TSObjectKeyword']

module.exports = {
  create: (context) => ({
    CallExpression({ callee, arguments: args }) {
      if (callee.object?.name !== 'answers' || !['on', 'open'].includes(callee.property.name)) return
      const reply = args.at(-1)
      const type = reply.returnType?.typeAnnotation.type
      if (!type || untyped.includes(type))
        context.report({ node: reply, message: 'Name the type that the app reads: ({ customer }): Coupon[] => …' })
    },
  }),
}

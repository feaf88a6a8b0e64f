// An answer of the sandbox bank says which of the app's types it returns; from there on the type check holds both together.
const saysNothing = ['TSUnknownKeyword', 'TSObjectKeyword']

module.exports = {
  create: (context) => ({
    CallExpression({ callee, arguments: given }) {
      if (callee.object?.name !== 'answers' || !['on', 'open'].includes(callee.property.name)) return
      const reply = given.at(-1)
      const type = reply.returnType?.typeAnnotation.type
      if (!type || saysNothing.includes(type))
        context.report({ node: reply, message: 'Name the type that the app reads: ({ customer }): Coupon[] => …' })
    },
  }),
}

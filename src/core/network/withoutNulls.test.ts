import { withoutNulls } from './withoutNulls'

test('nulls are left out at any depth, and everything else stays', () => {
  const file = new ArrayBuffer(1)
  const answer = { count: null, cards: [null, { due: 0, name: '', locked: false, limit: null }], file }
  expect(withoutNulls(answer)).toStrictEqual({ cards: [{ due: 0, name: '', locked: false }], file })
  expect(withoutNulls(null)).toBeUndefined()
})

import { getBorderColor, readMetadata } from './decisions'

const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3_600_000).toISOString()

test.each([
  ['Approved', 2, 'semantic.success'],
  ['Rejected', 23, 'semantic.error'],
  ['Approved', 30, 'neutral.300'],
  ['Expired', 2, 'neutral.300'],
])('a request that has been %s for %i hours has the border %s', (status, hours, colour) =>
  expect(getBorderColor({ status, updatedAt: hoursAgo(hours) })).toBe(colour),
)

test.each([undefined, '{', 'null'])('a document whose description is %s still opens', (metadata) =>
  expect(readMetadata(metadata)).toEqual({}),
)

test('one risk value without the other is ignored', () => {
  const described = (suitability: object) => readMetadata(JSON.stringify({ displayName: 'Fund', suitability }))
  expect(described({ customerRisk: 3, productRisk: 4 }).suitability).toEqual({ customerRisk: 3, productRisk: 4 })
  expect(described({ customerRisk: 3 })).toEqual({ displayName: 'Fund' })
})

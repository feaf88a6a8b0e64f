import { landingPage, pageOffset } from './pages'

test.each([
  // page, position, count, loop, offset
  [2, 0, 3, false, 2],
  [0, 1.25, 3, false, -1.25],
  // In a loop the last page is before the first one, in every round.
  [2, 0, 3, true, -1],
  [0, 2, 3, true, 1],
  [0, 3, 3, true, 0],
  [1, -2, 3, true, 0],
  // With two pages, the other one is on the side that the swipe reveals.
  [1, 0.1, 2, true, 0.9],
])(
  'the offset of page %d from position %d, with %d pages and loop %s, is %d',
  (page, position, count, loop, offset) => {
    expect(pageOffset(page, position, count, loop)).toBeCloseTo(offset)
  },
)

test.each([
  ['a short pull goes back', { start: 1, position: 1.2, speed: 0 }, 1],
  ['a long pull turns the page', { start: 1, position: 1.4, speed: 0 }, 2],
  ['a flick turns the page however short', { start: 1, position: 1.05, speed: 3 }, 2],
  ['a flick back after a long pull goes back', { start: 1, position: 1.6, speed: -3 }, 0],
  ['there is nothing after the last page', { start: 2, position: 2.3, speed: 3 }, 2],
  ['there is nothing before the first page', { start: 0, position: -0.3, speed: -3 }, 0],
])('%s', (_, { start, position, speed }, page) => {
  expect(landingPage(start, position, speed, 2, false)).toBe(page)
})

test('a loop continues after its last page', () => expect(landingPage(2, 2.5, 0, 2, true)).toBe(3))

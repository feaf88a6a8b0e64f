import { mockApi } from './mockNetwork'

const unlucky = 0.49

test.each<[unknown[], number, unknown]>([
  [[], 1000, { data: { data: 'random' } }],
  [[{ a: 1 }], 1000, { data: { a: 1 } }],
  [[{ a: 1 }, undefined, 300], 300, { data: { a: 1 } }],
  [[{ a: 1 }, false], 1000, { errorCode: 'ERR-CODE-01' }],
  [[{ a: 1 }, true, 0], 1000, { errorCode: 'ERR-CODE-01' }],
])('an unlucky call with %j ends after %i ms', async (args, delay, expected) => {
  jest.useFakeTimers()
  jest.spyOn(Math, 'random').mockReturnValue(unlucky)
  const ended = jest.fn()
  mockApi(...(args as [])).then(ended, ended)
  await jest.advanceTimersByTimeAsync(delay - 1)
  expect(ended).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(ended).toHaveBeenCalledWith(expected)
})

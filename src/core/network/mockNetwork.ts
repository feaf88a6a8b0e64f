/**
 * Mocks a network call whose back end doesn't exist yet. If `mayFail` is given, with any value, every second call fails.
 */
export function mockApi<Data = { data: 'random' }>(
  data?: Data,
  mayFail?: unknown,
  delay?: number,
): Promise<{ data: Data }> {
  const lucky = Math.random() >= 0.5
  return new Promise((resolve, reject) => {
    setTimeout(() => {
      if (mayFail === undefined || lucky) resolve({ data: data || ({ data: 'random' } as Data) })
      else reject({ errorCode: 'ERR-CODE-01' })
    }, delay || 1000)
  })
}

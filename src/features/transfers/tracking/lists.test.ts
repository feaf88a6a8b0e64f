import { eventsIn, getTrackerData, lastMonths, searchArray } from './lists'

it.each([
  [4, '2025-06-30', '2025-03-02'],
  [4, '2025-07-31', '2025-03-31'],
  [6, '2024-08-31', '2024-03-02'],
])('goes back %d months from %s', (months, now, from) => expect(lastMonths(months, now).from).toBe(from))

it('finds plain text, by the first field first, and each entry once', () => {
  const list = [{ code: 'AUD', name: 'Dollar (us*)' }, { code: 'USD', name: 'US Dollar' }, { code: 'EUR' }]
  const found = (term: string) => searchArray(list, term, ['code', 'name']).map(({ code }) => code)
  expect([found(' us '), found('(us*')]).toEqual([['USD', 'AUD'], ['AUD']])
})

it.each(['3,057', 'AED 3,057.50', '3057.5', '٣٬٠٥٧٫٥٠', 'tr-9'])('finds a transfer of 3,057.50 by "%s"', (term) => {
  const list = [{ reference: 'TR-9', amount: 3057.5 }, { amount: 57 }]
  expect(searchArray<{ reference?: string; amount: number }>(list, term, ['reference', 'amount'])).toEqual([list[0]])
})

it('keeps months in order of appearance', () => {
  const months = getTrackerData(['2026-03-05', '2026-02-01', '2026-03-01', undefined], (day) => day)
  expect(months.map(({ title, data }) => `${title}:${data.length}`)).toEqual(['Mar 2026:2', 'Feb 2026:1', ':1'])
})

const [first, second] = [{ time: '1' }, { lastUpdateTime: '2' }]
it.each([
  [{ tracker: [first, second] }],
  [{ tracker: [], paymentEvents: [first, second] }],
  [
    {
      paymentEvents: [
        { title: 'Jan', data: [first] },
        { title: 'Feb', data: [second] },
      ],
    },
  ],
  [{ paymentEventDetails: [first, second] }],
])('finds the steps in %j', (answer) => expect(eventsIn(answer)).toEqual([first, second]))

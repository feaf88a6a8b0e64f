import { buildConfig } from '@/core/config/buildConfig'
import { startBank } from '../../../sandbox/server'
import { getCountriesList, searchPlaces } from './placeService'

let close: () => Promise<void>
beforeAll(async () => {
  const bank = await startBank({ port: 0 })
  close = bank.close
  Object.assign(buildConfig, { PLACES_API_URL: `${bank.url}/media/places` })
})
afterAll(() => close())

test.each([
  ['Hyderabad', ['IN', 'PK']],
  ['Al ', ['AE']],
  ['Cairo&types=', []],
  ['fail', []],
])('the countries of "%s" are %j', async (text, codes) => {
  expect((await getCountriesList(text)).map(({ code }) => code)).toEqual(codes)
})

test('a refusal by the service is an error, not an empty result', async () => {
  await expect(searchPlaces('London')).resolves.toEqual([])
  await expect(searchPlaces('fail')).rejects.toThrow('REQUEST_DENIED')
})

import type { UnknownAction } from 'redux'
import { changeLanguage } from '@/core/i18n/texts'
import {
  countriesOf,
  countriesReducer,
  type Country,
  getCountries,
  getCountriesFailed,
  getCountriesSuccess,
} from './countries'
import { searchCountries, searchEntries, searchItems } from './search'
import { getList, getListFailed, getListSuccess, searchListReducer } from './searchList'

test('countries are grouped by the bank’s sections', () => {
  const after = (...actions: UnknownAction[]) =>
    actions.reduce<ReturnType<typeof countriesReducer>>(countriesReducer, countriesReducer(undefined, { type: '' }))
      .country
  const oman = { code: 'OM', name: 'Oman' }
  const full = getCountriesSuccess({ trending: [oman, null as never], allCountries: null })
  expect(after(getCountries({}), full)).toMatchObject({
    loading: false,
    countries: [
      { title: 'trending', data: [oman] },
      { title: 'allCountries', data: [] },
    ],
  })
  expect(after(full, getCountriesSuccess(undefined)).countries).toEqual([])
  expect(after(full, getCountriesFailed({ errorCode: 'X' }))).toMatchObject({
    countries: [],
    error: { errorCode: 'X' },
  })
})

test('all countries include those that are only listed as popular', () => {
  const [oman, qatar] = ['Oman', 'Qatar'].map((name) => ({ code: name, name })) as [Country, Country]
  expect(countriesOf({ trending: [oman, qatar], allCountries: [qatar] })).toEqual([oman, qatar])
})

test('a search matches any part of a name, and keeps the sections', () => {
  const data = ['Oman', 'Romania', 'Qatar'].map((name) => ({ code: name, name }))
  const found = searchCountries([{ title: 'allCountries', data }], ' OMA ')
  expect(found[0]?.data.map(({ name }) => name)).toEqual(['Oman', 'Romania'])
  expect(searchCountries([{ title: 'allCountries', data }], 'x')).toEqual([{ title: 'allCountries', data: [] }])
  expect(searchEntries(['Alpha', 'Beta'], 'ET')).toEqual(['Beta'])
  expect(searchEntries([{ name: 'Alpha' }, {}], 'al', 'name')).toEqual([{ name: 'Alpha' }])
})

test.each([
  ['Saif Rashid', ['Rashid Omar Saif']],
  ['taxi 4', ['Taxi 4', 'Old taxi 4']],
  ['احمد هاشمي', ['أحمد الهاشمي']],
  ['عبد ا', ['عبدالله']],
  ['guinea bissau', ['Guinea-Bissau']],
  ['(us', []],
])('"%s" finds %j', (typed, found) => {
  const all = [
    'Rashid Omar Saif',
    'Taxi stand 4',
    'Old taxi 4',
    'Taxi 14',
    'Taxi 4',
    'أحمد الهاشمي',
    'عبدالله',
    'Guinea-Bissau',
    'US',
  ]
  expect(searchItems(all, typed, (one) => [one])).toEqual(found)
})

test('a country is found by its code and its everyday names, after those whose name starts with the input', () => {
  const data = [
    { code: 'UA', name: 'Ukraine' },
    { code: 'GB', name: 'United Kingdom' },
    { code: 'CH', name: 'Switzerland' },
    { code: 'TD', name: 'Chad' },
  ]
  const found = (typed: string) => searchCountries([{ title: 'x', data }], typed)[0]?.data.map(({ code }) => code)
  expect([found('gb'), found('great britain')]).toEqual([['GB'], ['GB']])
  expect(found('ch')).toEqual(['TD', 'CH'])
})

test('in Arabic, too, countries whose names start with the input come first', async () => {
  await changeLanguage('ar')
  const data = [
    { code: 'EC', name: 'Ecuador' },
    { code: 'CU', name: 'Cuba' },
  ]
  expect(searchCountries([{ title: 'allCountries', data }], 'كو')[0]?.data.map(({ code }) => code)).toEqual([
    'CU',
    'EC',
  ])
  await changeLanguage('en')
})

test.each([
  ['companyList', { companyList: ['A'] }, ['A']],
  ['page.items', { page: { items: ['A'] } }, ['A']],
  [undefined, ['A'], ['A']],
  ['companyList', {}, []],
  [undefined, [null, 'A'], ['A']],
  [undefined, undefined, []],
])('with the key %s the list in %j is %j', (apiResponseKey, answer, list) => {
  const asked = searchListReducer(undefined, getList({ url: '/x', apiResponseKey }))
  expect(asked.loading).toBe(true)
  const state = searchListReducer(asked, getListSuccess(answer))
  expect(state).toMatchObject({ loading: false, list })
  expect(searchListReducer(state, getListFailed({ errorCode: 'X' }))).toMatchObject({
    list: [],
    error: { errorCode: 'X' },
  })
})

import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import CountryListScreen from './CountryListScreen'
import SearchListScreen from './SearchListScreen'
import { getCountriesFailed } from './countries'
import { getListFailed, getListSuccess } from './searchList'

const countries = [
  { code: 'OM', name: 'OMAN' },
  { code: 'QA', name: 'Qatar' },
]

test('a fixed list of countries is searched and gives back the chosen record, without asking the bank', () => {
  const onSelect = jest.fn()
  const { sent } = renderScreen(CountryListScreen, { params: { useStaticList: countries, onSelect, isGoBack: false } })
  screen.getByText('All countries')
  fireEvent.changeText(screen.getByLabelText('Search for a country'), 'oma')
  expect(screen.queryByText('Qatar')).toBeNull()
  fireEvent.press(screen.getByText('Oman'))
  expect(onSelect).toHaveBeenCalledWith(countries[0])
  expect(sent.map(({ type }) => type)).not.toContain('GET_COUNTRY_REQUEST')
})

test.each([
  ['GET_COUNTRY_REQUEST', CountryListScreen, getCountriesFailed],
  ['GET_LIST_REQUEST', SearchListScreen, getListFailed],
])('after a failed %s a tap asks again', (type, Screen, failed) => {
  const { store, sent } = renderScreen(Screen as typeof SearchListScreen, { params: { url: '/companies' } })
  act(() => {
    store.dispatch(failed({ errorCode: 'X' }))
  })
  fireEvent.press(screen.getByText('Tap to refresh'))
  expect(sent.filter((action) => action.type === type)).toHaveLength(2)
})

test('a search without a match offers the typed text, where that is allowed', () => {
  const onSelect = jest.fn()
  const params = {
    url: '/companies',
    apiResponseKey: 'companyList',
    searchItemKey: 'name',
    allowFreeText: true,
    resultsOnEmptySearch: false,
    isGoBack: false,
    onSelect,
  }
  const { store, sent } = renderScreen(SearchListScreen, { params })
  expect(sent[0]).toEqual({ type: 'GET_LIST_REQUEST', payload: { url: '/companies', apiResponseKey: 'companyList' } })
  act(() => {
    store.dispatch(getListSuccess({ companyList: [{ name: 'Falcon Foods' }] }))
  })
  expect(screen.queryByText('Falcon Foods')).toBeNull()
  const field = screen.getByLabelText('Search')
  fireEvent.changeText(field, 'fal')
  screen.getByText('Falcon Foods')
  fireEvent.changeText(field, 'my own shop')
  fireEvent.press(screen.getByText('My Own Shop'))
  expect(onSelect).toHaveBeenCalledWith({ name: 'my own shop' })
})

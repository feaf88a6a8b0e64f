import { act, fireEvent, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { ROUTE_COUNTRY_LIST, ROUTE_SEARCH_LIST } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { CheckableListItem } from './older/CheckableListItem'
import CountryListScreen from './CountryListScreen'
import { CountrySelect } from './older/CountrySelect'
import SearchListScreen from './SearchListScreen'
import { SearchListSelect } from './older/SearchListSelect'
import { getCountriesFailed } from './countries'
import { PickList } from './PickList'
import { getListFailed, getListSuccess } from './searchList'

const countries = [
  { code: 'OM', name: 'OMAN' },
  { code: 'QA', name: 'Qatar' },
]

test('a fixed list of countries can be searched and returns the chosen record, without a request', () => {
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
])('after a failed %s a tap refetches', (type, Screen, failed) => {
  const { store, sent } = renderScreen(Screen as typeof SearchListScreen, { params: { url: '/companies' } })
  act(() => {
    store.dispatch(failed({ errorCode: 'X' }))
  })
  fireEvent.press(screen.getByText('Tap to refresh'))
  expect(sent.filter((action) => action.type === type)).toHaveLength(2)
})

test('a search without a match offers the input, if that is allowed', () => {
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

test.each([
  ['fal', true],
  ['Falcon Foods', false],
])('below the results for "%s" the input itself can be chosen: %s', (typed, isOffered) => {
  const onChange = jest.fn()
  renderScreen(() => (
    <PickList items={['Falcon Foods', 'Dune Works']} titleOf={String} fromText={String} onChange={onChange} />
  ))
  fireEvent.changeText(screen.getByLabelText('Search'), typed)
  expect(screen.getByText('Falcon Foods')).toBeTruthy()
  expect(screen.queryByText('Dune Works')).toBeNull()
  const own = screen.queryByText(`Use “${typed}”`)
  expect(Boolean(own)).toBe(isOffered)
  if (own) fireEvent.press(own)
  expect(onChange.mock.calls).toEqual(own ? [[typed]] : [])
})

test.each([true, false])('the input itself is offered once the list isn’t loading: %s', (loading) => {
  const state = { loading, retry: jest.fn() }
  renderScreen(() => <PickList items={null} state={state} titleOf={String} fromText={String} onChange={jest.fn()} />)
  fireEvent.changeText(screen.getByLabelText('Search'), 'fal')
  expect(Boolean(screen.queryByText('Use “fal”'))).toBe(!loading)
})

test('a country field opens its list and reports the choice', () => {
  const onSelect = jest.fn()
  const Form = () => {
    const [isOpen, setIsOpen] = useState(false)
    const select = (...choice: unknown[]) => (choice.length ? onSelect(...choice) : setIsOpen(true))
    return (
      <CountrySelect
        defaultLabel="Born in"
        goBackOnInputClick={false}
        initialLoad={isOpen}
        useStaticList={countries}
        onSelect={select}
      />
    )
  }
  renderScreen(Form, { screens: { [ROUTE_COUNTRY_LIST]: CountryListScreen } })
  fireEvent.press(screen.getByText('Born in'))
  fireEvent.press(screen.getByText('Qatar'))
  expect(onSelect).toHaveBeenCalledWith(countries[1], true)
})

test('a search field opens the bank’s list, and clears it afterwards', async () => {
  const onSelect = jest.fn()
  const list = { url: '/companies', searchItemKey: 'name' }
  const { happens, store } = renderScreen(
    () => <SearchListSelect defaultLabel="Employer" searchListProps={list} onSelect={onSelect} />,
    { screens: { [ROUTE_SEARCH_LIST]: SearchListScreen } },
  )
  fireEvent.press(screen.getByText('Employer'))
  await happens(getListSuccess([{ name: 'DUNE WORKS' }]))
  fireEvent.press(screen.getByText('Dune Works'))
  expect(onSelect).toHaveBeenCalledWith({ name: 'DUNE WORKS' })
  expect(store.getState().searchList.list).toEqual([])
})

test('a row of a checklist is a checkbox for screen readers', () => {
  const onSelect = jest.fn()
  renderScreen(() => <CheckableListItem checked title="I pay tax abroad" onSelect={onSelect} />)
  fireEvent.press(screen.getByRole('checkbox', { checked: true }))
  expect(onSelect).toHaveBeenCalledTimes(1)
})

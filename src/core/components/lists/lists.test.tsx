import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import '@/core/i18n/coreTexts'
import { ThemeProvider } from '@/core/theme/theme'
import { segmentThemes } from '@/themes/selectTheme'
import { Accordion } from './Accordion'
import { ActionItem } from './ActionItem'
import { ActionList } from './ActionList'
import { Beneficiary } from '../older/lists/Beneficiary'
import { Checked } from '../older/lists/Checked'
import { ListPage } from './ListPage'
import { Loaded } from './Loaded'
import { Text } from '@/core/components/typography/Text'

const show = (element: ReactElement) =>
  render(element, { wrapper: ({ children }) => <ThemeProvider theme={segmentThemes.CONV}>{children}</ThemeProvider> })

test('a row can be pressed only if it has a handler and is enabled', () => {
  const onSelect = jest.fn()
  show(
    <>
      <ActionItem middleText="Open" onSelect={onSelect} />
      <ActionItem disabled middleText="Closed" onSelect={onSelect} />
      <ActionItem middleText="Told" />
    </>,
  )
  expect(screen.getAllByRole('button')).toHaveLength(2)
  fireEvent.press(screen.getByText('Closed'))
  expect(onSelect).not.toHaveBeenCalled()
  fireEvent.press(screen.getByText('Open'))
  expect(onSelect).toHaveBeenCalledTimes(1)
})

test('an element at the end of a row replaces its text', () => {
  show(<ActionItem right={<Text>12 points</Text>} rightText="Unused" />)
  expect(screen.getByText('12 points')).toBeTruthy()
  expect(screen.queryByText('Unused')).toBeNull()
})

describe('a list to choose from', () => {
  const data = [
    { code: 'w', label: 'Every week' },
    { code: 'm', label: 'Every month' },
  ]
  const isTicked = (name: string) => screen.queryByRole('radio', { name, checked: true }) !== null

  test('starts with `active`, and then follows the customer only', () => {
    const onSelection = jest.fn()
    show(<Checked data={data} active="m" onSelection={onSelection} />)
    expect(data.map(({ label }) => isTicked(label))).toEqual([false, true])

    fireEvent.press(screen.getByText('Every week'))
    expect(onSelection).toHaveBeenCalledWith(data[0], 0)
    screen.rerender(<Checked data={data} active="m" />)
    expect(data.map(({ label }) => isTicked(label))).toEqual([true, false])
  })

  test('has no tick for an unknown choice', () => {
    show(<Checked data={data} active="x" />)
    expect(data.map(({ label }) => isTicked(label))).toEqual([false, false])
  })
})

test('a list in columns keeps the order of its items between its header and footer', () => {
  show(
    <ActionList
      numColumns={2}
      data={['a', 'b', 'c']}
      renderItem={({ item, index }) => <Text>{`${index}${item}`}</Text>}
      ListHeaderComponent={<Text>first</Text>}
      ListFooterComponent={() => <Text>last</Text>}
      ListEmptyComponent={<Text>nothing</Text>}
    />,
  )
  expect(screen.root).toHaveTextContent('first0a1b2clast')
})

test('a scrolling list renders only changed rows again', () => {
  const rendered: string[] = []
  const renderItem = ({ item }: { item: string }) => {
    rendered.push(item)
    return <Text>{item}</Text>
  }
  const renderedFor = (data: string[], chosen?: string) => {
    rendered.length = 0
    screen.rerender(<ActionList scrollEnabled data={data} extraData={chosen} renderItem={renderItem} />)
    return rendered
  }
  show(<ActionList scrollEnabled data={['a', 'b']} renderItem={renderItem} />)
  expect(renderedFor(['a', 'c'])).toEqual(['c'])
  expect(renderedFor(['a', 'c'], 'a')).toEqual(['a', 'c'])
})

test('an accordion reports only when it opens, and follows `expanded`', () => {
  const onSelect = jest.fn()
  const accordion = (expanded: boolean) => (
    <Accordion expanded={expanded} middle={<Text>Fees</Text>} onSelect={onSelect}>
      <Text>No fees</Text>
    </Accordion>
  )
  show(accordion(false))
  fireEvent.press(screen.getByText('Fees'))
  expect(screen.getByText('No fees')).toBeTruthy()
  fireEvent.press(screen.getByText('Fees'))
  expect(screen.queryByText('No fees')).toBeNull()
  expect(onSelect).toHaveBeenCalledTimes(1)
  screen.rerender(accordion(true))
  expect(screen.getByText('No fees')).toBeTruthy()
})

test.each([
  ['AE070331234567890123456', 'IBAN | AE070331234567890123456'],
  ['1234567890', 'Account number | 1234567890'],
])('a beneficiary shows what kind of number %s is', (accountNumber, line) => {
  const data = { nickname: 'Layla Haddad', accountNumber }
  const onSelect = jest.fn()
  show(<Beneficiary data={data} onSelect={onSelect} />)
  fireEvent.press(screen.getByText(line))
  expect(onSelect).toHaveBeenCalledWith(data)
})

test.each([
  [{ errorCode: 'IN-4004' }, 'Something went wrong on our side. Please try again.'],
  [{ errorCode: null, isUnheard: true }, 'Please check your connection and try again.'],
])('the error state shows whether the bank or the connection failed: %j', (error, text) => {
  show(<Loaded state={{ error }}>{() => null}</Loaded>)
  expect(screen.getByText(text)).toBeTruthy()
})

describe('a field missing from a response', () => {
  type Card = { name?: string }
  const nameOf = ({ name }: Card) => <Text>{name!.toUpperCase()}</Text>
  beforeEach(() => jest.spyOn(console, 'error').mockImplementation())

  test('hides only one row of a list', () => {
    show(<ListPage title="Cards" items={[{ name: 'Pearl' }, {}, { name: 'Dune' }]} state={{}} row={nameOf} />)
    for (const name of ['PEARL', 'DUNE']) expect(screen.getByText(name)).toBeTruthy()
  })

  test('replaces only a part of a page by an error with a retry', () => {
    const retry = jest.fn()
    show(<Loaded state={{ response: {} as Card, retry }}>{nameOf}</Loaded>)
    fireEvent.press(screen.getByText('Try again'))
    expect(retry).toHaveBeenCalledTimes(1)
  })
})

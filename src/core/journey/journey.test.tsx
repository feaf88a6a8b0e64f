import { fireEvent, renderHook, screen, act, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Share } from 'react-native'
import { searchItems } from '@/core/lists/search'
import { bankToday, inDays } from '@/core/utils/dates'
import { refactorCmsData } from '@/core/network/cms/cmsRecords'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { ConsentLine } from './ConsentLine'
import { type Period, PeriodCalendar } from './calendars'
import { IbanField } from './numberFields'
import { validCardNumber, validIban } from './numberRules'
import { AppointmentSlots } from './AppointmentSlots'
import { ReviewList } from './ReviewList'
import { AmountField } from './AmountField'
import { ReceiptPage } from './ReceiptPage'
import { ReviewPage } from './ReviewPage'
import { SourceList, SourcePicker } from './SourcePicker'
import { type Source, unlessActive } from './sources'
import { useSource } from './useSource'
import { costRows } from './summary'

const current = {
  accountNumber: '1',
  accountNickName: 'Current',
  availableBalance: 50,
  currency: 'AED',
  status: 'ACTIVE',
}
const savings = { ...current, accountNumber: '2', accountNickName: 'Savings' }
const dormant = { ...current, accountNumber: '3', accountNickName: 'Old', status: 'DORMANT' }

test('a shared receipt masks account numbers, but not the words in their place', async () => {
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: Share.sharedAction, activityType: undefined })
  const summary = { from: { identifier: '10410000001' }, to: { name: 'Share offer', identifier: 'Retail tranche' } }
  renderScreen(() => <ReceiptPage shareable title="Subscribed" reference="1" summary={summary} onDone={() => {}} />)
  fireEvent.press(screen.getByText('Share'))
  await waitFor(() => expect(share).toHaveBeenCalled())
  expect(share.mock.calls[0]?.[0].message).toMatch(/\*{4} 0001[^]*Share offer Retail tranche/)
})

test('the source is updated from the latest list, and never replaced by another once it is shown or chosen', () => {
  let suggested = dormant
  const { result, rerender } = renderHook(
    (sources: Source[] | null) => useSource(sources, { suggested, whyNot: unlessActive }),
    { initialProps: null },
  )
  rerender([dormant, current])
  expect(result.current[0]).toBe(current)
  suggested = savings
  rerender([current, savings])
  expect(result.current[0]).toBe(current)
  rerender([{ ...current, status: 'DORMANT' }, savings])
  expect(result.current[0]).toBeUndefined()
  act(() => result.current[1](savings))
  rerender([current, { ...savings, availableBalance: 7 }])
  expect(result.current[0]?.availableBalance).toBe(7)
  rerender([current])
  expect(result.current[0]).toBeUndefined()
})

test.each([
  [undefined, 1],
  ['', 1],
  [inDays(1), 1],
  [bankToday(), 0],
])('a review whose first day is %s sends %i orders', (starts, orders) => {
  const onPress = jest.fn()
  renderScreen(() => <ReviewPage summary={{}} starts={starts} action={{ onPress }} />)
  fireEvent.press(screen.getByText('Confirm'))
  expect(onPress).toHaveBeenCalledTimes(orders)
})

test('a source with a reason can’t be chosen; one with too low a balance or without its plastic card can', () => {
  const onChange = jest.fn()
  const digital = { cardNo: '1027', status: 'DIGITALLY_ACTIVE' }
  const needs = { amount: '50.01', currency: 'AED' }
  renderScreen(() => (
    <SourceList sources={[dormant, current, digital]} whyNot={unlessActive} needs={needs} onChange={onChange} />
  ))
  fireEvent.press(screen.getByText('This account is dormant'))
  fireEvent.press(screen.getByText('Insufficient funds'))
  fireEvent.press(screen.getByText('**** 1027'))
  expect(onChange.mock.calls).toEqual([[current], [digital]])
})

test('a source that can’t be used is shown last, but one that turns out to be frozen keeps its place', () => {
  renderScreen(function Tested() {
    const [frozen, freeze] = useState<Source>()
    const whyNot = (source: Source) => unlessActive(source) || (source === frozen && 'Frozen')
    return <SourceList sources={[dormant, current, savings]} whyNot={whyNot} onChange={freeze} />
  })
  fireEvent.press(screen.getByText('Current'))
  screen.getByText('Frozen')
  expect(JSON.stringify(screen.toJSON())).toMatch(/"Current".*"Frozen".*"Savings".*"Old"/)
})

test('a day without slots is disabled', () => {
  const slot = { timeslotStart: '09:00', timeslotEnd: '12:00' }
  renderScreen(() => (
    <AppointmentSlots days={[{ date: '2027-01-03' }, { date: '2027-01-04', slots: [slot] }]} onChange={() => {}} />
  ))
  expect(screen.getByLabelText('Sunday 3 January').props.accessibilityState.disabled).toBe(true)
  screen.getByText('9:00 AM')
})

test.each([
  [{ min: 100, max: 5000, available: 300 }, 'From AED 100.00 to AED 300.00'],
  [{ min: 100, max: 5000, available: 30 }, 'From AED 100.00 to AED 5,000.00'],
  [{ max: 5000, available: 9000 }, 'Up to AED 5,000.00'],
])('an amount’s tip promises no more than the account holds: %j', (limits, tip) => {
  renderScreen(() => <AmountField {...limits} currency="AED" value="" onChangeText={() => {}} />)
  screen.getByText(tip)
})

function showAmountField(currency: string) {
  renderScreen(function Tested() {
    const [value, setValue] = useState('')
    return <AmountField label="Amount" currency={currency} value={value} onChangeText={setValue} />
  })
  return screen.getByLabelText(`Amount, ${currency}`)
}

// A text is typed key by key. A list has the field's text after each change.
test.each([
  ['AED', '10,000', '10,000'],
  ['AED', '1,234,500.5', '1,234,500.5'],
  ['AED', '١٠،٠٠٠', '10,000'],
  ['AED', '١٢٣٤٫٥', '1,234.5'],
  ['AED', '1234,5', '1,234.5'],
  ['AED', '0,505', '0.50'],
  ['KWD', '1234,567', '1,234.567'],
  ['AED', '12.505', '12.50'],
  ['AED', '1.2.3', '1.23'],
  ['AED', '1.2,3', '1.23'],
  ['AED', '12,,50.', '12.50'],
  ['AED', '1,00,000', '100,000'],
  ['AED', '.5', '0.5'],
  ['AED', '007', '7'],
  ['AED', '-1a2', '12'],
  ['AED', '1234567890123', '123,456,789,012'],
  ['KWD', '1.005', '1.005'],
  ['KWD', '1.234,', '1.234'],
  ['XAU', '0,125', '0.125'],
  ['JPY', '10,000', '10,000'],
  ['JPY', '5000.00', '5,000.'],
  ['JPY', '5000,00', '5,000.'],
  ['AED', ['AED 1,234.50'], '1,234.50'],
  ['AED', ['د.إ ١٬٢٣٤٫٥٠'], '1,234.50'],
  ['AED', ['250 د.إ'], '250'],
  ['AED', ['1.234,50 €'], '1,234.50'],
  ['AED', ["1'234,50"], '1,234.50'],
  ['AED', ['12,5'], '12.5'],
  ['AED', ['1,000'], '1,000'],
  ['AED', ['10.129'], ''],
  ['AED', ['25.000'], ''],
  ['AED', ['5 million'], ''],
  ['JPY', ['Rp 5.000.000'], '5,000,000'],
  ['JPY', ['5,000.00'], '5,000'],
  ['AED', ['-50'], ''],
  ['AED', ['1e5'], ''],
  ['AED', ['5k'], ''],
  ['AED', ['2 of 300'], ''],
  ['AED', ['1', '1,', '1.2', '1.23', '1.2', '1.24', '1.245'], '1,245'],
  ['AED', ['1', '1,', '1.2', '1.25', '1.925'], '1.25'],
  ['AED', ['25,000', '25,05'], '2,505'],
  ['AED', ['1,000', ',000', '2000'], '2,000'],
  ['AED', ['1,250', '1,250 €'], '1,250'],
  ['AED', ['1,250', 'AED 75,5'], '75.5'],
  ['AED', ['1.25', '1.925'], '1.25'],
  ['AED', ['1,234', '1.,234'], '1,234'],
  ['KWD', ['303576.240', '303.,576.240'], '303,576.240'],
  // Two keys so fast that the phone hasn't shown the formatted amount in between.
  ['AED', ['44,528', '44,52', '44,5'], '445'],
  ['AED', ['44,528', '44,52', '44,5', '44,57'], '4,457'],
])('in %s, the input %j makes %s', (currency, typed, shown) => {
  const field = showAmountField(currency)
  const isKeys = typeof typed === 'string'
  for (const text of typed) fireEvent.changeText(field, isKeys ? `${field.props.value}${text}` : text)
  expect(field.props.value).toBe(shown)
})

test.each([
  ['AED', '1.234,50', '1,234.50'],
  ['AED', '1234,50', '1,234.50'],
  ['AED', '12.50', '12.50'],
  ['JPY', '10.000', '10,000'],
  ['JPY', '5000,00', '5,000.'],
  ['KWD', '12.345', '12.345'],
])('in %s, the keys %s make %s on a phone with a decimal comma', (currency, keys, shown) => {
  const locale = jest.spyOn(Number.prototype, 'toLocaleString').mockReturnValue('0,5')
  const field = showAmountField(currency)
  for (const key of keys) fireEvent.changeText(field, `${field.props.value}${key}`)
  locale.mockRestore()
  expect(field.props.value).toBe(shown)
})

test.each([
  [0, '12,50', '12.50'],
  [2, '12,50', '12.50'],
  [3, '12,50', '1,250'],
  [0, '5 thousand dirhams', ''],
  [0, '25.000', ''],
])('from position %i of 12,000, the text is replaced to %s: %s', (start, text, shown) => {
  const field = showAmountField('AED')
  fireEvent.changeText(field, '12,000 dirhams')
  fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start, end: 6 } } })
  // An iPhone can report the cursor behind the new text first.
  fireEvent(field, 'selectionChange', { nativeEvent: { selection: { start: 5, end: 5 }, text } })
  fireEvent.changeText(field, text)
  expect(field.props.value).toBe(shown)
})

test('a point that replaces the selected amount is followed by the next digit', () => {
  const field = showAmountField('AED')
  fireEvent.changeText(field, '385')
  fireEvent(field, 'change', { nativeEvent: { text: '.', selection: { start: 1, end: 1 } } })
  fireEvent.changeText(field, '.')
  expect(field.props).toMatchObject({ value: '0.', selection: { start: 2 } })
})

test('decimals from before another currency was chosen can be deleted', () => {
  const onChangeText = jest.fn()
  renderScreen(() => <AmountField label="Amount" currency="JPY" value="12.50" onChangeText={onChangeText} />)
  fireEvent.changeText(screen.getByLabelText('Amount, JPY'), '12.5')
  expect(onChangeText).toHaveBeenCalledWith('12.5')
})

test.each([
  ['IBAN AE07 0331', 'AE070331'],
  ['070331', 'AE070331'],
  // Half the country code is deleted, before digits or alone.
  ['E07 0331', 'AE070331'],
  ['A', ''],
  ['DE89', 'DE89'],
])('in the field for a UAE IBAN, %s makes "%s"', (text, iban) => {
  const onChangeText = jest.fn()
  renderScreen(() => <IbanField country="AE" value="AE" onChangeText={onChangeText} />)
  fireEvent.changeText(screen.getByLabelText('IBAN'), text)
  expect(onChangeText).toHaveBeenCalledWith(iban)
})

test('the chosen source shows that its balance is too low', () => {
  const needs = { amount: '50.01', currency: 'AED' }
  renderScreen(() => <SourcePicker sources={[current, savings]} value={current} needs={needs} onChange={() => {}} />)
  screen.getByText('Insufficient funds')
})

test('the total is the sum of the rounded rows, and a row without a value is left out', () => {
  const costs = [
    { label: 'Amount', amount: '10.005' },
    { label: 'Fee', amount: 0.105 },
    { label: 'Tax', amount: undefined },
  ]
  renderScreen(() => <ReviewList rows={costRows('AED', costs, 'Total')} />)
  for (const amount of ['10.01', '0.11', '10.12']) screen.getByText(`AED ${amount}`)
  expect(screen.queryByText('Tax')).toBeNull()
})

test('reading the terms does not tick the box', () => {
  const [onChange, terms] = [jest.fn(), jest.fn()]
  renderScreen(() => <ConsentLine value={false} onChange={onChange} links={{ terms }} />)
  fireEvent.press(screen.getByText('terms and conditions'))
  expect([terms.mock.calls.length, onChange.mock.calls.length]).toEqual([1, 0])
  fireEvent.press(screen.getByRole('checkbox', { name: 'I have read and agree to the terms and conditions' }))
  expect(onChange).toHaveBeenCalledWith(true)
})

test('a period takes two presses; changing the month or pressing a closed day chooses nothing', () => {
  const onChange = jest.fn()
  renderScreen(function Tested() {
    const [value, setValue] = useState<Partial<Period>>({})
    onChange.mockImplementation(setValue)
    const isClosed = (day: string) => day === '2027-04-03'
    return (
      <PeriodCalendar value={value} onChange={onChange} opensAt="2027-03-15" min="2027-03-05" isClosed={isClosed} />
    )
  })
  for (const name of [/ 4 March/, / 20 March/, / 10 March/, 'Next month', / 3 April/, / 2 April/])
    fireEvent.press(screen.getByLabelText(name))
  expect(onChange.mock.calls.flat()).toEqual([
    { from: '2027-03-20' },
    { from: '2027-03-10' },
    { from: '2027-03-10', to: '2027-04-02' },
  ])
})

test.each([
  [validIban('AE'), 'AE070331234567890123456', undefined],
  [validIban('AE'), 'AE070331234567890123465', /isn’t valid/],
  [validIban('AE'), 'AE07033123456789012345', /23 characters; you have entered 22/],
  [validIban('AE'), 'GB82WEST12345698765432', /starts with AE/],
  [validIban(), 'NO9386011117947', undefined],
  [validCardNumber(), '4111111111111111', undefined],
  [validCardNumber(), '378282246310005', undefined],
  [validCardNumber(), '4111111111111112', /isn’t valid/],
  [validCardNumber(), '411111111111116', /full card number/],
])('number %#', (rule, number, objection) => {
  expect(rule(number)).toEqual(objection && expect.stringMatching(objection))
})

test.each([
  ['om', ['Oman', 'Romania']],
  ['(', ['Congo (Republic)']],
  ['.*', []],
  ['cote', ['Côte d’Ivoire']],
  ['الامارات', ['الإمارات']],
])('a search for %s is plain text', (typed, found) => {
  const names = ['Romania', 'Oman', 'Congo (Republic)', 'Côte d’Ivoire', 'الإمارات']
  expect(searchItems(names, typed, (name) => [name])).toEqual(found)
})

test('an item of the content system becomes a plain record', () => {
  const template = { Templateid: '{0370046C-108C-46A8-80FB-6B0DA7F0CB8B}' }
  const item = {
    title: null,
    code: { value: 'X' },
    children: [
      { name: 'a', id: '1', template },
      { name: 'b', id: '2' },
    ],
  }
  expect(refactorCmsData(item)).toEqual({
    code: 'X',
    children: [
      { name: 'a', id: '1', featureType: 'highlights' },
      { name: 'b', id: '2' },
    ],
  })
})

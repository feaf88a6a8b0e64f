import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { checkIMTSearchAccount } from '../../bankSearch/state'
import { type BankRecord, type CountryRules, TransferType } from '../../shared/vocabulary'
import type { OtherBankKind } from '../kinds'
import { BankStep } from './BankStep'

function open(kind: OtherBankKind, country: Partial<CountryRules>, bank: Partial<BankRecord>, completesBranch = false) {
  const onConfirm = jest.fn()
  const found: [BankRecord] = [{ bankName: 'A Bank', ...bank }]
  const selectedCountry = { code: 'DE', name: '', ...country }
  const shown = renderScreen(() => (
    <BankStep {...{ kind, selectedCountry, completesBranch, onConfirm }} searchMultiResponse={found} />
  ))
  /** Presses the button, and returns the bank passed to `onConfirm`. */
  const confirm = () => {
    onConfirm.mockClear()
    fireEvent.press(screen.getByText('Confirm and continue'))
    return onConfirm.mock.lastCall?.[0].searchResponse
  }
  return { ...shown, confirm }
}

test('a transfer abroad needs a SWIFT code', () => {
  expect(open(TransferType.INTERNATIONAL, {}, { swiftCode: '' }).confirm()).toBeUndefined()
})

test('the older form has fields for the SWIFT code and the place if the directory lacks them', () => {
  const { confirm } = open(TransferType.INTERNATIONAL, {}, { bankCity: '-', branchName: 'Mitte' }, true)
  fireEvent.changeText(screen.getByLabelText(/SWIFT code/), 'nrdhdehh')
  expect(confirm()).toBeUndefined()
  fireEvent.changeText(screen.getByLabelText('Enter City'), 'Berlin ')
  expect(confirm()).toMatchObject({ swiftCode: 'NRDHDEHH', bankCity: 'Berlin', branchName: 'Mitte' })
})

test('a missing routing code is checked and passed on, for a quick remit, too', () => {
  const routingCode = { code: 'IFSC', length: 11, required: true, routingCodeRegex: '^[A-Z]{4}0' }
  const { confirm } = open(TransferType.QUICK_REMIT, { code: 'IN', routingCode }, { routingCode: '' })
  fireEvent.changeText(screen.getByLabelText('IFSC code'), 'KNHB1000001')
  expect(confirm()).toBeUndefined()
  fireEvent.changeText(screen.getByLabelText('IFSC code'), 'knhb 0000001')
  expect(confirm()).toMatchObject({ routingCode: 'KNHB0000001' })
})

test('the name found in Pakistan is passed on, unless the customer enters a full one instead', () => {
  const { confirm } = open(TransferType.QUICK_REMIT, { code: 'PK' }, { fullName: 'Farah Malik' })
  fireEvent.press(screen.getByText('No'))
  fireEvent.changeText(screen.getByLabelText('Account holder’s name'), 'Sana')
  expect(confirm()).toBeUndefined()
  fireEvent.changeText(screen.getByLabelText('Account holder’s name'), 'Sana Khan')
  expect(confirm()).toMatchObject({ fullName: 'Sana Khan' })
  fireEvent.press(screen.getByText('Yes'))
  expect(confirm()).toMatchObject({ fullName: 'Farah Malik' })
})

test('a bank in the UAE that was found without the IBAN is searched again by it', async () => {
  const ibanNumber = 'AE070331234567890123456'
  const { confirm, happens } = open(TransferType.NON_AED_LOCAL, { code: 'AE' }, {})
  fireEvent.changeText(screen.getByLabelText('IBAN'), ibanNumber)
  expect(confirm()).toBeUndefined()
  await happens(checkIMTSearchAccount.success([{ bankName: 'Its Bank', ibanNumber }]))
  expect(confirm()).toMatchObject({ bankName: 'Its Bank', ibanNumber })
})

import { fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { checkIMTSearchAccount } from '../../bankSearch/state'
import { TransferType } from '../../shared/vocabulary'
import { BankSearchStep } from './BankSearchStep'

test('the IBAN that found the bank is passed on, even if the response lacks it', async () => {
  const onFound = jest.fn()
  const selectedCountry = { code: 'DE', name: '', iban: { length: 22, required: true } }
  const { happens } = renderScreen(() => (
    <BankSearchStep kind={TransferType.INTERNATIONAL} selectedCountry={selectedCountry} onFound={onFound} />
  ))
  fireEvent.changeText(screen.getByLabelText('IBAN'), 'DE89370400440532013000')
  fireEvent.press(screen.getByText('Search'))
  await happens(checkIMTSearchAccount.success([{ bankName: 'A Bank' }]))
  expect(onFound.mock.lastCall?.[0].searchMultiResponse).toEqual([
    { bankName: 'A Bank', ibanNumber: 'DE89370400440532013000' },
  ])
})

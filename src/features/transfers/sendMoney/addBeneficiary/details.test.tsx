import { act, fireEvent, screen } from '@testing-library/react-native'
import {
  ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN,
  ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM,
} from '@/core/navigation/routeNames'
import { BANK_NOT_FOUND, checkIMTSearchAccount } from '@/features/beneficiaries/bankSearch/state'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { BeneBankDetailsView } from './components/BeneBankDetailsView'
import AddBeneficiaryDetailsScreen from './screens/AddBeneficiaryDetailsScreen'

test.each([
  [undefined, 0],
  [['beneficiaryCity'], 1],
])('for a beneficiary in the UAE that lacks %j, the form has %d city fields', (lacking, times) => {
  const country = { code: 'AE', name: 'United Arab Emirates' }
  const beneficiary = { id: '7', bankCountryISO: 'AE', bankName: 'Rumool Bank', lacking }
  renderScreen(AddBeneficiaryDetailsScreen, { params: { beneficiary, country } })
  expect(screen.queryAllByLabelText('City')).toHaveLength(times)
})

test('an account at this bank has its holder’s name and kind too', () => {
  const country = { code: 'AE', name: 'United Arab Emirates' }
  const beneficiary = { bankCountryISO: 'AE', bankName: 'Velmora', accountNumber: '1' }
  renderScreen(AddBeneficiaryDetailsScreen, {
    params: { beneficiary, country },
    routes: [ROUTE_ADD_BENEFICIARY_REVIEW_SCREEN],
  })
  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getAllByText('This is required')).toHaveLength(2)
})

test('another bank doesn’t get the routing code of the previous one', async () => {
  const routingCode = { code: 'ABA', length: 9, required: true, routingCodeRegex: '' }
  const country = { code: 'US', name: 'United States', routingCode }
  const beneficiary = { id: '7', bankCountryISO: 'US', bankName: 'A', swiftCode: 'AAAAUS44', routingCode: '111111111' }
  const { happens } = renderScreen(() => <BeneBankDetailsView country={country} beneficiary={beneficiary} />)
  for (const bankName of ['B', 'C']) {
    fireEvent.changeText(screen.getByLabelText('SWIFT code'), `${bankName}AAAUS44`)
    fireEvent.press(screen.getByText('Find the bank'))
    await happens(checkIMTSearchAccount.success([{ bankName }]))
    const field = screen.getByLabelText('FedWire code')
    expect(field.props.value).toBe('')
    fireEvent.changeText(field, '222222222')
  }
})

test('a bank from the directory replaces the message that an IBAN’s bank wasn’t found', async () => {
  let choose = (_bank: { bankName: string }) => {}
  const { happens } = renderScreen(
    () => <BeneBankDetailsView country={{ code: 'AE', name: 'United Arab Emirates' }} beneficiary={{}} />,
    {
      screens: {
        [ROUTE_FIND_YOUR_BRANCH_BENE_DETAIL_FORM]: ({ navigation, route }) => {
          choose = (bank) => (navigation.goBack(), route.params.onFound(bank))
          return null
        },
      },
    },
  )
  fireEvent.changeText(screen.getByLabelText('IBAN'), 'AE070331234567890123456')
  fireEvent.press(screen.getByText('Find the bank'))
  await happens(checkIMTSearchAccount.failure({ errorCode: BANK_NOT_FOUND }))
  fireEvent.press(screen.getByText('Can’t find the bank?'))
  act(() => choose({ bankName: 'Chosen Bank' }))
  expect(screen.getByText('Chosen Bank')).toBeTruthy()
  expect(screen.queryByText(/couldn’t find a bank/)).toBeNull()
})

import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { Button } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import { ROUTE_CARD_ONBOARDING_BANK_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { refetchers } from '@/core/state/defineRequest'
import { getOBVelmoraAccounts } from '../state'
import NewSalaryDetails from './NewSalaryDetails'

test('an account number is not marked as wrong before its first validation', () => {
  renderScreen(NewSalaryDetails, { params: { cardData: {}, numberOfSteps: 3 } })
  fireEvent.press(screen.getByText('IBAN'))
  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getByText('This is required')).toBeTruthy()
  fireEvent.press(screen.getByText('Bank and account number'))
  expect(screen.queryByText('Please check the account number.')).toBeNull()
  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getByText('Please check the account number.')).toBeTruthy()
})

test('in the digital brand’s app, a bank chosen while the own accounts are missing stays chosen', async () => {
  jest.replaceProperty(buildConfig, 'APP_ID', 'OZA')
  const Banks = ({ navigation, route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_BANK_LIST>) => {
    const choose = () => {
      route.params.selectBank({ name: 'Harbour Bank', uaeftsCode: '99' })
      navigation.goBack()
    }
    return <Button onPress={choose}>Harbour</Button>
  }
  const { happens } = renderScreen(NewSalaryDetails, {
    params: { cardData: {}, numberOfSteps: 3 },
    screens: { [ROUTE_CARD_ONBOARDING_BANK_LIST]: Banks },
  })
  const own = getOBVelmoraAccounts.success([{ accountNo: '1041' }])
  const refetch = () => act(async () => refetchers.get(getOBVelmoraAccounts.request.type)?.forEach((send) => send()))
  await happens(own)
  fireEvent.press(screen.getByText('1041'))
  await refetch()
  await happens(getOBVelmoraAccounts.failure({ errorCode: 'X' }))
  fireEvent.press(screen.getByLabelText('Bank'))
  await act(async () => fireEvent.press(screen.getByText('Harbour')))
  await refetch()
  await happens(own)
  expect(screen.getByText('1041')).toBeTruthy()
  expect(screen.getByText('Harbour Bank')).toBeTruthy()
})

import { fireEvent, screen } from '@testing-library/react-native'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import { submitLiabilities } from '../offer/state'
import type { Offer } from '../offer/types'
import SettlementDetails from './screens/SettlementDetails'

test('a debt that must be settled is sent as it is shown: selected', () => {
  const loan = { id: '1', name: 'PERSONAL_LOAN', osLoan: 50_000, dsrUtilizationLimit: 1900, dsrUtilizationOS: 1900 }
  const liabilities = [{ ...loan, settlementRequired: true, settleId: 'NOT_SELECTED' }]
  const debts = [{ providerNo: 'B11', bankName: 'Al Waha Bank', primaryDebt: true, liabilities }]
  const offer = { emiAvailable: 5000, liabilitiesInformation: { debts } } as Offer
  const { sent } = renderScreen((props: ScreenProps) => <SettlementDetails {...props} offer={offer} />)
  expect(screen.getByRole('checkbox', { checked: true })).toBeTruthy()
  fireEvent.press(screen.getByText('Continue'))
  expect(sent.find(({ type }) => type === submitLiabilities.request.type)).toMatchObject({
    payload: { debts: [{ liabilities: [{ settleId: 'SELECTED' }] }] },
  })
})

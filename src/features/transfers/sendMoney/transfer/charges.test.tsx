import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { translate } from '@/core/i18n/texts'
import { ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN } from '@/core/navigation/routeNames'
import type { Screen } from '@/core/navigation/screens'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { ChargeBearer } from '../../shared/vocabulary'
import { ELIGIBLE } from '../moneyTransferConstants'
import * as actions from '../state'
import type { Quotes, Verdict } from '../types'
import { requestServiceCharges, requestTransactionSubmission } from './requests'
import SendMoneySubmissionScreen from './screens/SendMoneySubmissionScreen'
import SendMoneyTransferReviewScreen from './screens/SendMoneyTransferReviewScreen'
import { costRowsOf } from './summary'
import { transferOf } from './transfer'
import { useCharges } from './useCharges'

const dirhams = { accountNumber: '1', currency: 'AED', availableBalance: 1000, status: 'ACTIVE' }
const payee = { id: '2', nickname: 'Rent', accountNumber: '3', serviceTypeCode: 'LOCAL', bankCountryISO: 'AE' }
const known = { localTransactionCharge: 1.05 }

function transferWith(serviceCharges: Quotes['serviceCharges'], bearer: ChargeBearer = ChargeBearer.SENDER) {
  const choices = [
    actions.selectAccount(dirhams),
    actions.fetchAccountsRequest.success({ source: { accounts: [dirhams] } }),
    actions.selectBeneficiary({ selectedBeneficiary: payee }),
    actions.updateTransferAmount('100'),
    actions.selectServiceCharges(bearer),
  ].reduce(actions.moneyTransferReducer, actions.initialState)
  return transferOf(choices, { serviceCharges }, { userNativeCurrency: 'AED', isCcRestricted: true })
}

test.each<[string, Quotes['serviceCharges'], ChargeBearer, number]>([
  ['have risen', known, ChargeBearer.SENDER, 0],
  ['the beneficiary bears', known, ChargeBearer.RECIEVER, 1],
  ['the form couldn’t find out', undefined, ChargeBearer.SENDER, 1],
])('with charges that %s', async (_, serviceCharges, bearer, paid) => {
  const transfer = transferWith(serviceCharges, bearer)
  const pay = jest.fn()
  function Review() {
    const { price } = useCharges(transfer)
    return <Text onPress={() => price.check(pay)}>Pay</Text>
  }
  const { happens } = renderScreen(Review)
  fireEvent.press(screen.getByText('Pay'))
  await happens(requestServiceCharges.success({ localTransactionCharge: 5 }))
  expect(pay).toHaveBeenCalledTimes(paid)
})

test('the receipt says so if the charges could never be loaded', async () => {
  const { happens } = renderScreen(SendMoneyTransferReviewScreen as Screen, {
    params: { transfer: transferWith(undefined), finTxnNo: '1' },
    screens: { [ROUTE_SEND_MONEY_TRANSFER_SUBMISSION_SCREEN]: SendMoneySubmissionScreen as Screen },
  })
  fireEvent.press(screen.getByText('Confirm and send'))
  await happens(requestTransactionSubmission.success({ status: 'SUCCESS', transactionRefNo: 'FT1' }))
  expect(screen.getByText('FT1')).toBeTruthy()
  expect(screen.getByText(/We couldn’t confirm the charges/)).toBeTruthy()
})

test.each([
  ['at this bank', 'WAVA', 'INR', 3],
  ['paid by SWIFT', 'INFT', 'AED', 1],
])(
  'the rows of the costs are known before the bank has checked a transfer to someone %s',
  (_, kind, receives, count) => {
    const transfer = { ...transferWith(known), beneficiary: { ...payee, serviceTypeCode: kind, currency: 'INR' } }
    const labels = (verdict?: Verdict) =>
      costRowsOf({ ...transfer, verdict }, translate).flatMap((row) => (row ? row.label : []))
    expect(labels()).toHaveLength(count)
    expect(labels()).toEqual(
      labels({ status: ELIGIBLE.YES, received: { amount: 2266, currency: receives, rate: 22.66 } }),
    )
  },
)

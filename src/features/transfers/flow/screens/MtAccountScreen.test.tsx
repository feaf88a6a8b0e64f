import { fireEvent, screen } from '@testing-library/react-native'
import { type Beneficiary, BeneficiaryStatus, TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { quickRemitBeneficiaries, transferBeneficiaries } from '@/features/beneficiaries/state'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { selectAccountInfo, selectSourceRequest } from '../state'
import MtAccountScreen from './MtAccountScreen'

const payee = (id: string, serviceTypeCode: string) =>
  ({ id, nickname: id, serviceTypeCode, accountNumber: '1', status: BeneficiaryStatus.ACTIVE }) as Beneficiary
const account = { accountNumber: '2', availableBalance: 9, currency: 'AED', status: 'ACTIVE' }
const sources = selectSourceRequest.success({
  financialTxnNumber: '1',
  source: { accounts: [account] },
  destination: {},
})

test('a final beneficiary that is typed first stays when the payee the customer came from can’t be paid this way', async () => {
  const { happens } = renderScreen(MtAccountScreen, {
    given: [selectAccountInfo({ serviceTypeCode: TransferType.LOCAL, bene: { id: 'Jose' } })],
  })
  await happens(sources)
  await happens(transferBeneficiaries.success([payee('Jose', 'INFT'), payee('Rashid', 'LOCAL')]))
  await happens(quickRemitBeneficiaries.success([]))
  fireEvent.changeText(screen.getByLabelText('Final beneficiary (optional)'), 'Al Noor Exchange')
  fireEvent.press(screen.getByRole('button', { name: /Choose a beneficiary/ }))
  fireEvent.press(screen.getByText('Rashid'))
  expect(screen.getByDisplayValue('Al Noor Exchange')).toBeTruthy()
})

test('a failed list of quick remit isn’t shown as having no beneficiaries', async () => {
  const { happens } = renderScreen(MtAccountScreen, {
    given: [selectAccountInfo({ serviceTypeCode: TransferType.QUICK_REMIT })],
  })
  await happens(sources)
  await happens(transferBeneficiaries.success([payee('Rashid', 'LOCAL')]))
  await happens(quickRemitBeneficiaries.failure({ errorCode: 'SYSTEM_ERROR' }))
  expect(screen.getByText('Try again')).toBeTruthy()
})

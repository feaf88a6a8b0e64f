import { act, fireEvent, screen } from '@testing-library/react-native'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import TrackComplaintsScreen from './complaints/screens/TrackComplaintsScreen'
import { trackComplaint } from './complaints/state'
import EStatementListScreen from './estatements/screens/EStatementListScreen'
import { EStatementType, fetchEStatment, requestDownloadEStatement } from './estatements/state'
import ServiceDetailsScreen from './serviceRequests/screens/ServiceDetailsScreen'
import { submitServiceRequest } from './serviceRequests/state'

const service = { caseTypeCode: 'CARDS', subCaseTypeCode: 'CREDIT_LIMIT_INCREASE', description: 'Higher credit limit' }
const iban = 'AE070331234567890123456'

test.each([
  ['only its range', { details: { minLimit: 11000, maxLimit: 20000 } }],
  ['nothing', {}],
])('a higher limit can be requested when the evaluation contains %s', async (_what, evaluation) => {
  const { sent } = renderScreen(ServiceDetailsScreen, { params: { service, evaluation } })
  fireEvent.changeText(screen.getByLabelText(/New limit/), '15000')
  fireEvent.changeText(screen.getByLabelText(/IBAN/), iban)
  await act(async () => void fireEvent.press(screen.getByText('Submit request')))
  expect(sent.filter(submitServiceRequest.request.match)).toMatchObject([{ payload: { creditLimitIncrease: 15000 } }])
})

test('complaints with hardly any data keep their rows', async () => {
  const { happens } = renderScreen(TrackComplaintsScreen)
  await happens(trackComplaint.success([{}, { referenceNo: 'CP1', status: 'NEW_WORD' }]))
  expect(screen.getAllByText('Complaint or request')).toHaveLength(2)
})

const twoStatements = { creditCard: [{ generatedOn: '2026-12-05' }, { generatedOn: '2026-11-05' }] }

test('a screen reader distinguishes the statements to download', async () => {
  const { happens } = renderScreen(EStatementListScreen, { params: { type: EStatementType.CREDITCARD } })
  await happens(fetchEStatment.success(twoStatements))
  expect(screen.getByLabelText('Download, 05/11/2026')).toBeTruthy()
})

test('a second statement can be downloaded while the first one loads', async () => {
  const { happens, sent } = renderScreen(EStatementListScreen, { params: { type: EStatementType.CREDITCARD } })
  await happens(fetchEStatment.success(twoStatements))
  for (const button of screen.getAllByText('Download')) await act(async () => void fireEvent.press(button))
  expect(sent.filter(requestDownloadEStatement.request.match)).toHaveLength(2)
})

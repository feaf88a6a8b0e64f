import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../scripts/jest/startStore'
import { docDelete, docUpload, getDocumentList, loansOtp } from './newToBank/state'
import { getPromoBasedOffer, issueLoan } from './offer/state'
import { loansReducer } from './state'

jest.mock('@/core/network/makeNetworkCall')

const refusesWith = (data: object) =>
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { status: 'error', data } } as never)

test('the data of a refusal is used neither as a promotion nor as a list', async () => {
  refusesWith({ errorMessage: 'Not now' })
  const { personalLoanJourney } = await startStore(loansReducer).after(
    getPromoBasedOffer.request('SPRING'),
    getDocumentList.request(),
  )
  const refused = { response: null, error: { errorMessage: 'Not now' } }
  expect(personalLoanJourney.configureOffer.promoBasedOffer).toMatchObject(refused)
  expect(personalLoanJourney.documentUpload.getDocuments).toMatchObject(refused)
})

test('a refused code keeps its lock and the minutes to wait', async () => {
  refusesWith({ errorId: 'MAX_LIMIT_OTP_REGENERATE_EXCEEDED', minutesToUnblockUser: 30 })
  const { personalLoanJourney } = await startStore(loansReducer).after(loansOtp.generation.request({ url: '/code' }))
  expect(personalLoanJourney.preLoginOtp).toMatchObject({ isLocked: true, otpMinutesLeftToUnblock: 30 })
})

test.each([
  [{ status: 'success' }, { response: {}, error: null }],
  [{}, { response: null, error: { isLost: true } }],
])('a loan whose issuance has the response %j', async (data, state) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data } as never)
  const { personalLoanJourney } = await startStore(loansReducer).after(issueLoan.request())
  expect(personalLoanJourney.configureOffer.issueLoan).toMatchObject(state)
})

test('a document whose removal got no response no longer counts as uploaded', async () => {
  jest.mocked(makeNetworkCall).mockRejectedValue({ isLost: true })
  const { personalLoanJourney } = await startStore(loansReducer).after(
    docUpload.success({ documentType: 'VISA', fileName: 'visa.png' }),
    docDelete.request({ index: 2, documentType: 'VISA' }),
  )
  expect(personalLoanJourney.documentUpload.sentFiles.VISA).toBeUndefined()
})

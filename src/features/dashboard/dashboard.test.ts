import { type UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { signInCompleted } from '@/core/state/globalActions'
import { settle, startStore } from '../../../scripts/jest/startStore'
import { AccountType } from '@/features/products/holdings/pimAccounts'
import { kycExpiryRequest, questionnaire } from '@/features/customerStatus/state'
import {
  requestCustDashAll,
  requestCustDashFailure,
  requestCustDashPersonalizedSuccess,
  requestCustDashSuccess,
  updateCustDashPersonalized,
} from './customise/state'
import { requestRelSummaryHave } from '@/features/products/holdings/relationship'
import { accLoanDep, cards, insuranceRenewal, ozaPimAccounts } from '@/features/products/holdings/state'
import { dashboardReducer } from './state'
import { dashboardWorkflows } from './workflow'

jest.mock('@/core/network/makeNetworkCall')
const call = jest.mocked(makeNetworkCall)
const answer = (body: unknown) => call.mockResolvedValueOnce({ data: body } as never)

function start() {
  const { store, sent, after: stateAfter } = startStore(dashboardReducer, dashboardWorkflows)
  return { store, sent, stateAfter }
}

const invalid = { errorCode: 'Invalid data', message: 'Invalid data' }

test('accounts and cards are fetched as soon as a customer has signed in', async () => {
  const { productSummary } = (await start().stateAfter(signInCompleted())).widgets
  expect(productSummary.accountLoanDeposit.error).toBeTruthy()
})

describe('the product summary', () => {
  const summary = async (action: UnknownAction) => (await start().stateAfter(action)).widgets.productSummary

  test('treats a response without data as a failure', async () => {
    answer({ data: null })
    expect((await summary(accLoanDep.request())).accountLoanDeposit).toMatchObject({ response: null, error: invalid })
  })

  test('stores the whole response about renewals', async () => {
    answer({ vehicleRenewalEligibleList: [] })
    expect((await summary(insuranceRenewal.request())).insuranceRenewal.response).toEqual({
      vehicleRenewalEligibleList: [],
    })
  })

  test('stores the error if the cards fail', async () => {
    const { stateAfter } = start()
    call.mockRejectedValueOnce({ errorCode: 'CS-1' })
    expect((await stateAfter(cards.request())).widgets.productSummary.card.error).toEqual({ errorCode: 'CS-1' })
  })

  test('adds up what each child has saved; without data there are no children', async () => {
    const account = (accountType: string, customerCif: string, availableBalance: number | string) => ({
      accountType: { accountType },
      customerCif,
      availableBalance,
    })
    const child = account(AccountType.PRIMARY_ACCOUNT, '1', '100.10')
    answer({
      data: {
        accounts: [
          account(AccountType.WISP_SAVER_ACCOUNT, '1', 20.2),
          child,
          account(AccountType.WISP_SAVER_ACCOUNT, '1', '30'),
          account(AccountType.WISP_SAVER_ACCOUNT, '2', 5),
        ],
        ozaPimEligible: true,
      },
    })
    expect((await summary(ozaPimAccounts.request())).ozaPimAccounts.response).toEqual({
      accounts: [{ ...child, savingGoals: 50.2, total: 150.3 }],
      ozaPimEligible: true,
    })
    answer({})
    expect((await summary(ozaPimAccounts.request())).ozaPimAccounts.response).toEqual({
      accounts: [],
      ozaPimEligible: false,
    })
  })
})

test('an empty record means that nothing is due, but a response without data or a failure doesn’t', async () => {
  const { stateAfter } = start()
  answer({ data: {} })
  expect((await stateAfter(kycExpiryRequest())).kycStatus).toMatchObject({ response: {}, error: null })
  answer({ status: 'success' })
  expect((await stateAfter(kycExpiryRequest())).kycStatus).toMatchObject({ response: null, error: {} })
  call.mockRejectedValueOnce({ errorCode: 'CS-1', errorType: 'API_ERROR' })
  expect((await stateAfter(kycExpiryRequest())).kycStatus.error).toMatchObject({ errorCode: 'CS-1' })
})

test('the answers about a new account are sent as the customer gave them', async () => {
  answer({ data: { submitted: true } })
  const answers = { accountNumber: '', questionAnswerDtos: [{ answer: 'Yes' }] }
  await start().stateAfter(questionnaire.request(answers))
  expect(call).toHaveBeenCalledWith(
    { method: 'POST', url: Endpoints.ACCOUNT_ACTIVATION_QUESTIONAIRE_SUBMISSION, data: answers, isOrder: true },
    0,
  )
})

test('a total replaces the previous error, and an error the previous total', async () => {
  const { stateAfter } = start()
  call.mockRejectedValueOnce({ errorCode: 'CS-1' })
  const have = async () => (await stateAfter(requestRelSummaryHave())).widgets.relSummary.have
  expect(await have()).toEqual({ isLoading: false, data: null, error: { errorCode: 'CS-1' } })
  answer({ data: { snapshot: {} } })
  expect(await have()).toEqual({ isLoading: false, data: { snapshot: {} }, error: null })
})

describe('the widgets of the home', () => {
  const lists = { fixed: ['accounts'], available: ['loans'] }

  test('show the customer’s own list while both lists load, and keep it when one fails', async () => {
    const { store, stateAfter } = start()
    store.dispatch(requestCustDashPersonalizedSuccess(['cards']))
    store.dispatch(requestCustDashSuccess(lists))
    answer(lists)
    call.mockRejectedValueOnce('why')
    store.dispatch(requestCustDashAll())
    expect(store.getState().customize).toEqual({
      initial: { isLoading: true, error: null, widgets: { fixed: [], available: [] } },
      personalized: { isLoading: true, error: null, widgets: ['cards'] },
    })
    await settle()
    expect(store.getState().customize).toEqual({
      initial: { isLoading: false, error: 'why', widgets: { fixed: [], available: [] } },
      personalized: { isLoading: false, error: 'why', widgets: ['cards'] },
    })
    answer(lists)
    answer(['loans'])
    expect((await stateAfter(requestCustDashAll())).customize).toMatchObject({
      initial: { widgets: lists, error: null },
      personalized: { widgets: ['loans'], error: null },
    })
  })

  test('are valid lists even if the bank omits some', async () => {
    answer({ fixed: ['accounts'] })
    answer('')
    expect((await start().stateAfter(requestCustDashAll())).customize).toMatchObject({
      initial: { widgets: { fixed: ['accounts'], available: [] } },
      personalized: { widgets: [] },
    })
  })

  test('match the list that the bank has stored, and stay unchanged after a failure', async () => {
    const { store, stateAfter } = start()
    answer(['cards', 'loans'])
    const own = async () => (await stateAfter(updateCustDashPersonalized.request(['loans']))).customize.personalized
    expect(await own()).toEqual({ isLoading: false, error: null, widgets: ['cards', 'loans'] })
    call.mockRejectedValueOnce('why')
    expect(await own()).toEqual({ isLoading: false, error: expect.any(Object), widgets: ['cards', 'loans'] })
    store.dispatch(requestCustDashFailure('other'))
    expect(store.getState().customize.personalized.error).not.toBe('other')
  })
})

import { type UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { customerLetIn } from '@/core/state/globalActions'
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
  const { store, sent, after: ask } = startStore(dashboardReducer, dashboardWorkflows)
  return { store, sent, ask }
}

const invalid = { errorCode: 'Invalid data', message: 'Invalid data' }

test('accounts and cards are asked for as soon as a customer is let in', async () => {
  const { productSummary } = (await start().ask(customerLetIn())).widgets
  expect(productSummary.accountLoanDeposit.error).toBeTruthy()
})

describe('the product summary', () => {
  const summary = async (action: UnknownAction) => (await start().ask(action)).widgets.productSummary

  test('takes an answer without data for a failure', async () => {
    answer({ data: null })
    expect((await summary(accLoanDep.request())).accountLoanDeposit).toMatchObject({ response: null, error: invalid })
  })

  test('keeps the whole answer about renewals', async () => {
    answer({ vehicleRenewalEligibleList: [] })
    expect((await summary(insuranceRenewal.request())).insuranceRenewal.response).toEqual({
      vehicleRenewalEligibleList: [],
    })
  })

  test('keeps the error when the cards do not arrive', async () => {
    const { ask } = start()
    call.mockRejectedValueOnce({ errorCode: 'CS-1' })
    expect((await ask(cards.request())).widgets.productSummary.card.error).toEqual({ errorCode: 'CS-1' })
  })

  test('adds up what each child has saved; without an answer there are no children', async () => {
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

test('nothing due is an answer too, and no answer is a failure that stays off the banner', async () => {
  const { ask } = start()
  answer({ data: {} })
  expect((await ask(kycExpiryRequest())).kycStatus).toMatchObject({ response: {}, error: null })
  call.mockRejectedValueOnce({ errorCode: 'CS-1', errorType: 'API_ERROR' })
  expect((await ask(kycExpiryRequest())).kycStatus.error).toMatchObject({ errorCode: 'CS-1' })
})

test('the answers about a new account travel as the customer gave them', async () => {
  answer({ data: { submitted: true } })
  const answers = { accountNumber: '', questionAnswerDtos: [{ answer: 'Yes' }] }
  await start().ask(questionnaire.request(answers))
  expect(call).toHaveBeenCalledWith(
    { method: 'POST', url: Endpoints.ACCOUNT_ACTIVATION_QUESTIONAIRE_SUBMISSION, data: answers, isOrder: true },
    0,
  )
})

test('a total replaces its error, and an error its total', async () => {
  const { ask } = start()
  call.mockRejectedValueOnce({ errorCode: 'CS-1' })
  const have = async () => (await ask(requestRelSummaryHave())).widgets.relSummary.have
  expect(await have()).toEqual({ isLoading: false, data: null, error: { errorCode: 'CS-1' } })
  answer({ data: { snapshot: {} } })
  expect(await have()).toEqual({ isLoading: false, data: { snapshot: {} }, error: null })
})

describe('the widgets of the home', () => {
  const lists = { fixed: ['accounts'], available: ['loans'] }

  test('show the customer’s own list while both lists load, and keep it when one fails', async () => {
    const { store, ask } = start()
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
    expect((await ask(requestCustDashAll())).customize).toMatchObject({
      initial: { widgets: lists, error: null },
      personalized: { widgets: ['loans'], error: null },
    })
  })

  test('are drawn from lists also when the bank leaves some out', async () => {
    answer({ fixed: ['accounts'] })
    answer('')
    expect((await start().ask(requestCustDashAll())).customize).toMatchObject({
      initial: { widgets: { fixed: ['accounts'], available: [] } },
      personalized: { widgets: [] },
    })
  })

  test('follow what the bank has stored, and stay as they were when it has not', async () => {
    const { store, ask } = start()
    answer(['cards', 'loans'])
    const own = async () => (await ask(updateCustDashPersonalized.request(['loans']))).customize.personalized
    expect(await own()).toEqual({ isLoading: false, error: null, widgets: ['cards', 'loans'] })
    call.mockRejectedValueOnce('why')
    expect(await own()).toEqual({ isLoading: false, error: expect.any(Object), widgets: ['cards', 'loans'] })
    store.dispatch(requestCustDashFailure('other'))
    expect(store.getState().customize.personalized.error).not.toBe('other')
  })
})

import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { eligibilityCheck, SetUpResult } from '../../../src/features/casa/onboarding/wealthBundle/state'
import { answers, assumed, controls, refuse } from '../../answering'
import { openAccount } from '../../bank/products'
import { productOf } from '../accountServices/newAccounts'
import { provenApplication } from '../opening/applications'
import { newcomerOf } from './onboarding'
import { openStocksAccount } from './stocks'

const LEAST_SALARY = 50_000

const activation = controls.choice('New investor, who needs a salary of AED 50,000', [
  'Has an active account',
  'Waits for its activation',
])

answers.open('POST', Endpoints.ELIGIBILITY_CHECK, [], ({ body, ...request }): ResponseOf<typeof eligibilityCheck> => {
  const customer =
    provenApplication(request).applicant.customer ?? refuse('WLBP_CEC_4004', 'The account must come first.')
  body.only('userSelectedProducts')
  if (!body.texts('userSelectedProducts').length) refuse('WLBP_CEC_4005', 'No product was chosen.')
  if (customer.facts.salary < LEAST_SALARY) refuse('WLBP_CEC_4000', 'The salary is too low.')
  return {}
})

answers.open('POST', Endpoints.NTB_UPDATE_ISLAMIC_PRODUCT, [], (request): void => {
  request.body.only('casaAccNo', 'userSelectedProducts')
  if (!newcomerOf(request).facts.segment.startsWith('ISLAMIC')) refuse('WLBP_CEC_4004', 'The account is not Islamic.')
  if (request.body.texts('userSelectedProducts').some((code) => !['INVESTMENT_ISLAMIC', 'TSPIA'].includes(code)))
    refuse('WLBP_CEC_4005', 'This product is not Islamic.')
})

answers.open('POST', Endpoints.TAMSA_SAVER_ACCOUNT_CREATE, [], (request): SetUpResult => {
  const { bank, body } = request
  body.assumed('casaAccNo', 'isKycReceived')
  const customer = newcomerOf(request)
  if (!body.flag('isKycReceived')) refuse('INVALID_REQUEST', 'The key facts were not agreed to.')
  const product = productOf('TAMSA_SAVER_PLUS', customer)
  const open = () => {
    for (const currency of ['AED', 'USD'])
      if (!customer.accounts.some((one) => one.product.code === product.code && one.currency === currency))
        openAccount(customer, product, bank.clock, { currency })
  }
  const accountCreated = activation(bank) === 'Has an active account'
  if (accountCreated) open()
  else bank.backOffice.ask('Savings accounts of a new investor', customer, { Open: open })
  return assumed({ accountCreated })
})

answers.open('POST', Endpoints.GLOBAL_STOCK_ACCOUNT_CREATE, [], (request): SetUpResult => {
  request.body.assumed('casaAccNo', 'answers')
  const customer = newcomerOf(request)
  if (request.body.list('answers').length !== 3) refuse('INVALID_REQUEST', 'All three questions need an answer.')
  const accountCreated = activation(request.bank) === 'Has an active account'
  if (accountCreated && !customer.investments.some(({ kind }) => kind === 'GLOBAL_STOCKS')) openStocksAccount(customer)
  return assumed({ accountCreated })
})

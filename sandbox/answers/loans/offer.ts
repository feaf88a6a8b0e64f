import { Endpoints } from '../../../src/core/network/endpoints'
import type { Capacity } from '../../../src/features/loans/offer/state'
import type { Debt, Issuance, Offer, Promotion } from '../../../src/features/loans/offer/types'
import { answers, controls, refuse } from '../../answering'
import { DAY } from '../../bank/numbers'
import { applicationOf, creditFileOf, startAnew } from './applications'
import { issue } from './issue'
import { checkApplication, offerOf, promotionOf, promotions } from './pricing'

const SAVED_FOR = 14 * DAY

controls.show('Promo codes for loans', () => Object.keys(promotions).map((text) => ({ text })))

answers.open('POST', Endpoints.GET_CHECK_ELIGIBILITY, [], (request): Offer => {
  const application = Object.assign(applicationOf(request), { debts: undefined, savedUntil: undefined })
  const { promoCode } = application
  return { ...offerOf(request.bank, application), ...(promoCode && promotionOf(promoCode)) }
})

answers.open(
  'GET',
  Endpoints.GET_PROMO_BASED_OFFER,
  ['promoCode'],
  ({ params }): Promotion => promotionOf(params.promoCode),
)

answers.open('POST', Endpoints.LOANS_SUBMIT_LIABILITIES, [], (request): void => {
  const amounts = request.body
    .list('debts')
    .flatMap((debt) =>
      debt
        .list('liabilities')
        .flatMap((one) => ['osLoan', 'dsrUtilizationLimit', 'dsrUtilizationOS'].map((name) => one.number(name))),
    )
  if (amounts.some((amount) => amount < 0)) refuse('INVALID_REQUEST', 'A debt cannot be less than nothing.')
  applicationOf(request).debts = request.body.all.debts as Debt[]
})

answers.open('POST', Endpoints.UPDATE_MAX_OFFER, [], (request): Capacity => {
  const { emiAvailable, debtBeingSettled = 0 } = offerOf(request.bank, applicationOf(request))
  return { emiAvailable, debtBeingSettled }
})

answers.open('POST', Endpoints.POST_SAVE_FOR_LATER, [], (request): void => {
  const application = applicationOf(request)
  const promoCode = request.body.text('promo', '') || undefined
  if (promoCode) promotionOf(promoCode)
  Object.assign(application, { promoCode, savedUntil: request.bank.clock() + SAVED_FOR })
  if (application.newcomer?.offerStatus === 'PENDING') application.newcomer.offerStatus = 'SAVED'
})

answers.open('GET', Endpoints.RESUME_APPLICATION_OFFER_DATA, [], (request): Offer => {
  const application = applicationOf(request)
  const { savedUntil = 0, promoCode } = application
  if (savedUntil < request.bank.clock()) refuse('OFFER_EXPIRED', 'The offer has expired.')
  return { ...offerOf(request.bank, application), discountDetails: promoCode ? promotionOf(promoCode) : undefined }
})

answers.open('POST', Endpoints.POST_CHECK_ELIGIBILITY, [], (request): void => {
  const application = applicationOf(request)
  application.terms = checkApplication(request.bank, application, request.body)
  application.promoCode = request.body.text('promocode', '') || undefined
})

answers.open('POST', Endpoints.POST_LOAN_ISSUANCE, [], (request): Issuance => {
  const { bank, customer } = request
  const application = applicationOf(request)
  const terms = application.terms ?? refuse('NO_APPLICATION', 'Nothing was applied for, or it is issued already.')
  if (!customer) {
    // The money follows when the newcomer has an account.
    application.newcomer!.offerStatus = 'COMPLETED'
    application.savedUntil = bank.clock() + SAVED_FOR
    return { state: 'ACCEPTED', creditedAmount: 0 }
  }

  const file = creditFileOf(customer)
  const staying = (application.debts ?? file.debts ?? [])
    .map((debt) => ({
      ...debt,
      liabilities: debt.liabilities.filter(
        (one) => one.settleId === 'NOT_SELECTED' && !(debt.primaryDebt && one.settlementRequired),
      ),
    }))
    .filter(({ liabilities }) => liabilities.length)
  const book = () => {
    Object.assign(file, { debts: staying.length ? staying : undefined, uaeftsAppStatus: undefined })
    return issue(bank, customer, terms)
  }
  startAnew(customer)
  if (!file.salaryElsewhere) return book()
  file.uaeftsAppStatus = 'UAEFTS_PENDING'
  bank.backOffice.ask('Loan against a salary at another bank', customer, {
    Approve: book,
    Decline: () => Object.assign(file, { uaeftsAppStatus: 'UAEFTS_DECLINE' }),
  })
  return { state: 'PENDING', creditedAmount: 0 }
})

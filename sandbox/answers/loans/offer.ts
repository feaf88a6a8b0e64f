/*
 * Makes loan offers and turns an accepted one into a loan. Offers are computed from the stored
 * application, which the requests for debts, promo code and saving change; a saved one can be
 * resumed for 14 days. A successful check of the chosen figures stores the terms, without which
 * nothing is issued. Issuance books a customer's loan at once or through the back office, while a
 * newcomer's follows later with the credentials.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { Capacity } from '../../../src/features/loans/offer/state'
import type { Debt, Issuance, Offer, Promotion } from '../../../src/features/loans/offer/types'
import { answers, assumed, controls, refuse } from '../../answering'
import { DAY } from '../../bank/numbers'
import { applicationOf, creditFileOf, startAnew } from './applications'
import { issue } from './issue'
import { checkApplication, offerOf, promotionOf, promotions } from './pricing'

const SAVED_FOR = 14 * DAY

controls.show('Promo codes for loans', () => Object.keys(promotions).map((text) => ({ text })))

function answerOf({ latestDueDate, accountNumber, promoCode, liabilitiesInformation, ...offer }: Offer): Offer {
  const { debts, ...capacity } = liabilitiesInformation ?? {}
  return {
    ...offer,
    liabilitiesInformation: { debts, ...assumed(capacity) },
    ...assumed({ latestDueDate, accountNumber, promoCode }),
  }
}

answers.open('POST', Endpoints.GET_CHECK_ELIGIBILITY, [], (request): Offer => {
  request.body.only()
  // Debts and saved date of an earlier attempt are cleared before the offer is computed. The promo
  // code is kept, and the fields of its promotion override those of the same name in the offer.
  const application = Object.assign(applicationOf(request), { debts: undefined, savedUntil: undefined })
  const { promoCode } = application
  return { ...answerOf(offerOf(request.bank, application)), ...(promoCode && promotionOf(promoCode)) }
})

answers.open(
  'GET',
  Endpoints.GET_PROMO_BASED_OFFER,
  ['promoCode'],
  ({ params }): Promotion => promotionOf(params.promoCode),
)

answers.open('POST', Endpoints.LOANS_SUBMIT_LIABILITIES, [], (request): void => {
  request.body.assumed('debts')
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

answers.open('POST', Endpoints.UPDATE_MAX_OFFER, [], (request): Partial<Capacity> => {
  request.body.assumed('debtBeingSettled', 'emiAvailable')
  // The figures in the request are not used; the answer comes from the offer computed for the
  // stored application.
  const { emiAvailable, debtBeingSettled = 0 } = offerOf(request.bank, applicationOf(request))
  return assumed({ emiAvailable, debtBeingSettled })
})

answers.open('POST', Endpoints.POST_SAVE_FOR_LATER, [], (request): void => {
  const application = applicationOf(request)
  request.body.only('promo?')
  // A code that is sent replaces the stored one, an empty one removes it, and without the field
  // the stored one stays.
  const promoCode = request.body.text('promo', '') || ('promo' in request.body.all ? undefined : application.promoCode)
  if (promoCode) promotionOf(promoCode)
  Object.assign(application, { promoCode, savedUntil: request.bank.clock() + SAVED_FOR })
  // Only PENDING moves on, so saving a REVISED or COMPLETED offer keeps its status.
  if (application.newcomer?.offerStatus === 'PENDING') application.newcomer.offerStatus = 'IN_PROGRESS'
})

answers.open('GET', Endpoints.RESUME_APPLICATION_OFFER_DATA, [], (request): Offer => {
  const application = applicationOf(request)
  const { savedUntil = 0, promoCode } = application
  if (savedUntil < request.bank.clock()) refuse('OFFER_EXPIRED', 'The offer has expired.')
  return {
    ...answerOf(offerOf(request.bank, application)),
    discountDetails: promoCode ? promotionOf(promoCode) : undefined,
  }
})

answers.open('POST', Endpoints.POST_CHECK_ELIGIBILITY, [], (request): void => {
  const application = applicationOf(request)
  request.body.only(
    'agencyFee',
    'incrementalLoanAmount',
    'firstInstalmentDate',
    'insuranceFee',
    'maxEligibility',
    'minEligibility',
    'monthlyInstallment',
    'processingFee',
    'selectedTenor',
    'totalAmountPayable',
    'totalLoanAmountIncludingFees',
    'requiredDocuments?',
    'flatRate',
    'promocode?',
    'debtBeingSettled',
  )
  application.terms = checkApplication(request.bank, application, request.body)
})

answers.open('POST', Endpoints.POST_LOAN_ISSUANCE, [], (request): Issuance => {
  const { bank, customer } = request
  request.body.only()
  const application = applicationOf(request)
  const terms = application.terms ?? refuse('NO_APPLICATION', 'Nothing was applied for, or it is issued already.')
  if (!customer) {
    // The amount is credited once the new customer has an account.
    application.newcomer!.offerStatus = 'COMPLETED'
    // Counts 14 days anew from acceptance, because the newcomer still has an appointment and
    // documents ahead and may come back for them.
    application.savedUntil = bank.clock() + SAVED_FOR
    return {}
  }

  const file = creditFileOf(customer)
  // Debts that remain after the buyout: a selected liability goes, and so does one that must be
  // settled at a primary debt. With both sample debts and nothing selected, Al Waha loses its
  // 50,000 loan and keeps the card, while Corniche keeps both. A bank left without liabilities is
  // dropped.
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
  // Removes the terms before booking or waiting, so a second request is refused instead of issuing
  // twice. The book function still holds the terms read above.
  startAnew(customer)
  if (!file.salaryElsewhere) return book()
  file.uaeftsAppStatus = 'UAEFTS_PENDING'
  bank.backOffice.ask('Loan against a salary at another bank', customer, {
    Approve: book,
    // The debts stay as they were. The applicant has to apply again, as startAnew has already
    // replaced the application.
    Decline: () => Object.assign(file, { uaeftsAppStatus: 'UAEFTS_DECLINE' }),
  })
  return {}
})

import { VELMORA_PROVIDER_NO } from '../shared/loansConstants'
import { acceptedTermOf, calculateLoan, calendarListOf, type LoanFigures, promotionIn } from './calculateLoan'
import { requirementsOf } from './disclaimer'
import { decide } from './offerDecision'
import type { LoanChoice, Offer, OfferDecision, Situation } from './types'

const offer: Offer = {
  interestRate: 12,
  salary: 20_000,
  customerAge: 40,
  maxTenor: 48,
  productCap: 500_000,
  productCapMul: 20,
  regulatoryCapMul: 20,
  mueMaxMul: 20,
  emiAvailable: 10_000,
  segment: 'EXPAT',
  journeyType: 'POST_LOGIN',
  firstSelectedDueDate: '2027-01-31',
}
const loanOf = (more: Partial<Offer>, choice: Partial<LoanChoice> = {}) =>
  calculateLoan({ ...offer, ...more }, { amount: 100_000, tenor: 12, ...choice })

describe('the calculator', () => {
  // 100,000 at 1 % a month over a year is the textbook's 8,884.88; 63 and 93 days at 12 % add 172.60 and 254.79.
  it.each<[Partial<Offer>, number]>([
    [{ journeyType: 'PBST' }, 8885],
    [{}, 9058],
    [{ segment: 'EMIRATI' }, 9140],
    [{ interestRate: 0 }, 8334],
  ])('works out the instalment for %j', (more, instalment) => expect(loanOf(more).approxEMI).toBe(instalment))

  it.each([
    [loanOf({}, { tenor: 24 }).approxEMI, 24],
    [1, undefined],
    [undefined, undefined],
  ])('finds the term of an accepted loan by its instalment of %s', (installment, tenor) =>
    expect(acceptedTermOf(offer, { amount: 100_000, installment })).toBe(tenor),
  )

  it.each([undefined, { actualInterestRate: 4.99 }, { discountedInterestRate: 12 }])(
    'repays exactly the amount under %j',
    (promotion) => {
      const { loanSchedule, approxEMI } = loanOf({}, { tenor: 48, promotion })
      expect(loanSchedule.at(-1)?.os).toBe(0)
      expect(loanSchedule.slice(0, -1).every(({ emi }) => emi === approxEMI)).toBe(true)
      expect(Math.abs(loanSchedule.at(-1)!.emi - approxEMI)).toBeLessThan(70)
    },
  )

  it('keeps an instalment of the 31st within its month', () =>
    expect(
      loanOf({})
        .loanSchedule.slice(0, 3)
        .map(({ paymentDate }) => paymentDate),
    ).toEqual(['2027-01-31', '2027-02-28', '2027-03-31']))

  it.each<[Partial<Offer>, Partial<LoanChoice>, Partial<LoanFigures>]>([
    [{ customerAge: 57 }, {}, { maxTenor: 32 }],
    [
      { existingLoanCustomer: true, currentLoanOutstanding: 20_000 },
      {},
      { minEligibility: 30_000, balanceAmount: 78_950 },
    ],
    [{ existingLoanCustomer: true, currentLoanOutstanding: 20_000, journeyType: 'OZA' }, {}, { minEligibility: 2000 }],
    [{ productType: 'ISLAMIC' }, {}, { totalFee: 1575, loanAmount: 98_425 }],
    [{ productType: 'ISLAMIC' }, { promotion: { processingFeeDiscount: 5000, agencyFeeAed: 100 } }, { totalFee: 105 }],
    [{ productType: 'ISLAMIC' }, { promotion: { processingFeeAed: 0, agencyFeeAed: 0 } }, { totalFee: 1575 }],
    [{}, {}, { minTenor: 11 }],
    // Over 34 months the instalment would be 10,015, which exceeds the capacity.
    [{ segment: 'EMIRATI', interestRate: 12.99 }, { amount: 276_000, tenor: 48 }, { minTenor: 35 }],
    [{ emiAvailable: 500 }, {}, { minTenor: 48 }],
    [{ emiAvailable: -1 }, {}, { minTenor: 48, maxEligibility: 0 }],
  ])('gives for %j and %j the figures %j', (more, choice, figures) =>
    expect(loanOf(more, choice)).toMatchObject(figures),
  )

  it('offers no more than the capacity repays', () => {
    const amount = loanOf({}).maxEligibility
    expect(loanOf({}, { amount }).approxEMI).toBe(10_000)
  })
})

const debtsAt = (...providers: string[]) => ({
  debts: providers.map((providerNo) => ({ providerNo, bankName: '', liabilities: [] })),
})

it.each<[OfferDecision, ReturnType<typeof decide>]>([
  [{ exitJourney: true, deviation: 'WORKABLE' }, 'exit'],
  [{ journeyType: 'PBST' }, 'exit'],
  [{ journeyType: 'OZA', ozaApprovedFlag: true, deviation: 'NON_WORKABLE' }, 'calculator'],
  [
    { journeyType: 'POST_LOGIN', deviation: 'SWITCH', irisAppStatus: 'IN_PROGRESS', irisProductType: 'LOANS' },
    'deviation',
  ],
  [{ deviation: 'WORKABLE', irisAppStatus: 'IN_PROGRESS' }, 'consolidation'],
  [{ irisAppStatus: 'IN_PROGRESS', irisProductType: 'LOANS' }, 'inProgress'],
  [{ irisAppStatus: 'IN_PROGRESS', irisProductType: 'CARDS' }, 'deviation'],
  [{ applicationType: 'BUY_OUT', liabilitiesInformation: debtsAt(VELMORA_PROVIDER_NO, 'B11') }, 'settlement'],
  [{ applicationType: 'BUY_OUT', liabilitiesInformation: debtsAt('B11', 'B12') }, 'chooseSettlement'],
])('the response %j leads to %s', (data, outcome) => expect(decide({ status: 'success', data })).toBe(outcome))

it('offers the proposed date of the first instalment, and no other after the 28th', () =>
  expect(calendarListOf({ ...offer, latestDueDate: '2027-02-01' })).toEqual([
    { title: '2027-01-01', data: [31] },
    { title: '2027-02-01', data: [1] },
  ]))

const borrower = { existingLoanCustomer: true, totalExistingLoan: 100_000 }

it.each<[Situation, number, string, string]>([
  [{}, 50_000, 'eight', 'STL|PASSPORT|VISA|SECURITY_CHEQUE'],
  [borrower, 130_000, 'six', ''],
  [borrower, 130_001, 'eight', 'SECURITY_CHEQUE'],
  [{ ...borrower, employerChanged: true, probation: true }, 110_000, 'five', 'STL|PROBATION'],
  [{ ...borrower, segment: 'EMIRATI', uaeftsFlag: true }, 1_500_001, 'nine', 'HEALTH|SECURITY_CHEQUE'],
  [{ ...borrower, segment: 'EMIRATI', productType: 'ISLAMIC' }, 2_000_000, 'eight', 'SECURITY_CHEQUE'],
])('has the requirements of %j for %d', (situation, amount, disclaimer, requiredDocuments) =>
  expect(requirementsOf(situation, amount, 'OFFER')).toMatchObject({ disclaimer, requiredDocuments }),
)

it.each<[Partial<Offer>, boolean]>([
  [{ actualInterestRate: 4.99 }, true],
  [{ processingFeeDiscount: 250 }, true],
  [{ actualProcessingFee: 0 }, true],
  [{ actualInterestRate: 12, actualProcessingFee: 1, processingFeeAed: 100_000, agencyFeeAed: 0 }, false],
])('finds in an offer with %j a promotion: %s', (terms, isPromoted) =>
  expect(Boolean(promotionIn({ ...offer, ...terms }))).toBe(isPromoted),
)

import {
  ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS,
  ROUTE_CARD_ONBOARDING_RESIDENT_SINCE,
  ROUTE_CARD_ONBOARDING_REVIEW_PAGE,
  ROUTE_CARD_ONBOARDING_SUCCESS_PAGE,
  ROUTE_CARD_ONBOARDING_THANK_YOU,
  ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB,
  ROUTE_CARD_ONBOARDING_THANK_YOU_ETB,
} from '@/core/navigation/routeNames'
import { autopayOptionOf } from './autopay/state'
import { limitProblem, statusAfterLock, tilesOf } from './control/rules'
import { prepareDataForFinalAPI, offeredTransferTypes, plansFor, reviseForCash } from './deals/booking'
import { type Application, continueAfterIdentity, eligibilityCheckOf, outcomeRouteOf } from './onboarding/application'
import { calculateDealAmount, offeredNow } from '@/features/products/instalments/dealAmounts'
import { postForCard } from './shared/card'
import { Endpoints } from '@/core/network/endpoints'

const plan = { dealType: 'IEC', tenure: 12, interestRate: 0.5, processingFee: 1.5, processingFeeType: 'P' }

test.each([
  [plan, 159, 7.95],
  [{ ...plan, processingFee: 99, processingFeeType: undefined }, 99, 4.95],
])('a fee is flat, or a share of the total with interest', (option, finalProccessingFee, VAT) => {
  expect(calculateDealAmount('10000', option)).toMatchObject({ totalDealAmount: 10_600, finalProccessingFee, VAT })
})

test('of two plans of the same length, the chosen one stays chosen; one with new terms replaces it', () => {
  const cheaper = { ...plan, interestRate: 0.4 }
  expect(offeredNow([plan, cheaper], { ...cheaper })).toBe(cheaper)
  expect(offeredNow([plan], cheaper)).toBe(plan)
})

test.each([
  ['25000', '20000'],
  ['1250', '1200'],
  ['150.5', '100'],
  ['99', '0'],
  ['', ''],
])('cash of "%s" becomes "%s"', (typed, revised) => {
  expect(reviseForCash(typed)).toBe(revised)
})

test('a destination gets only the plans of its kind', () => {
  const transfer = { ...plan, dealType: 'IBT' }
  expect(plansFor('CASH_WITHDRAWAL', [plan, transfer])).toEqual([plan])
  expect(offeredTransferTypes([transfer])).toEqual(['OTHER_BANK_CREDIT_CARD'])
})

test('a deal to another bank names the whole IBAN, and its fee in per cent negated', async () => {
  const destinationAccount = {
    accountNo: '039710',
    accountShortName: 'Sara',
    bankData: { bankName: 'Gulf', swiftCode: 'GPRL' },
  }
  const deal = {
    creditCard: { encryptedCardNumber: 'one' },
    dealAmount: '900.',
    repaymentPeriod: plan,
    destinationAccount,
  }
  expect(await prepareDataForFinalAPI({ ...deal, transferType: 'OTHER_BANK_ACCOUNT' }, 'Sara')).toMatchObject({
    paymentMode: 'U',
    authFlag: 'Y',
    processingFee: -1.5,
    transferTo: { accountNo: 'AE039710', bicCode: 'GPRL', benAddr2: 'AE', amount: '900' },
  })
})

test.each([
  [{ cardStatus: 'PENDING_ACTIVATION' }, 'BLOCK_REPLACE ACTIVATE'],
  [{ cardStatus: 'BLOCKED' }, ''],
  [{ cardStatus: 'LOCKED', assetCode: 'VMCORP' }, 'LOCK_CARD RESET_PIN ADD_TO_WALLET'],
  [
    { cardStatus: 'DIGITALLY_ACTIVE', cardDeliveryStatus: 'Y' },
    'LOCK_CARD RESET_PIN ACTIVATE BLOCK_REPLACE ADD_TO_WALLET',
  ],
])('the enabled actions of %j', (card, keys) => {
  expect(
    tilesOf(card)
      .flatMap(({ key, disable }) => (disable ? [] : key))
      .join(' '),
  ).toBe(keys)
})

test.each([
  ['TRANSACTION_LIMIT', 1_000_000, 'transBelowDailyLimitInputError'],
  ['TRANSACTION_LIMIT', 5000, undefined],
  ['NUMBER_TRANSACTIONS', 101, 'numberTransactionsInputError'],
  ['NUMBER_TRANSACTIONS', 100, undefined],
  ['CASH_LIMIT', 0.01, 'cashLimitInputError'],
] as const)('%s of %d, on a card without a primary one', (type, value, key) => {
  expect(limitProblem(type, value, { dailyTranAmount: 5000 })?.key).toBe(key)
})

test('a limit that the primary card’s record lacks doesn’t bound its supplementary card', () => {
  expect(limitProblem('CASH_LIMIT', 100, {}, { cardType: 'P' })).toBeUndefined()
})

test.each([
  [true, 'DIGITALLY_ACTIVE', 'LOCKED'],
  [false, 'DIGITALLY_ACTIVE', 'DIGITALLY_ACTIVE'],
  [false, 'LOCKED', 'ACTIVE'],
  [false, undefined, 'ACTIVE'],
])('locked %s, a card that was %s is %s', (isLocked, before, status) => {
  expect(statusAfterLock(isLocked, before)).toBe(status)
})

test.each([
  ['P', 'P'],
  ['T', 'F'],
  ['', undefined],
])('autopay by "%s" is the choice %s', (autoRecoveryOption, option) => {
  expect(autopayOptionOf({ autoRecoveryOption })).toBe(option)
})

test('a child’s card uses its own endpoint, and isChildCard is not sent', () => {
  const call = postForCard(Endpoints.CARD_BLOCK_ENDPOINT, Endpoints.OZA_PIM_CHILD_CARD_BLOCK_ENDPOINT)
  expect(call({ isChildCard: true })).toEqual({
    method: 'POST',
    url: Endpoints.OZA_PIM_CHILD_CARD_BLOCK_ENDPOINT,
    data: {},
  })
  expect(call({}).url).toBe(Endpoints.CARD_BLOCK_ENDPOINT)
})

const applicationOf = (uaeNational?: boolean): Application => ({
  productItem: { variantId: 'V', cardName: 'Dune', data: { cards: [], customerInfo: { uaeNational } } },
  cardData: {},
  numberOfSteps: 3,
})

test.each([
  [true, { dataCollectionRequired: false }, ROUTE_CARD_ONBOARDING_REVIEW_PAGE],
  [true, {}, ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS],
  [true, { dataCollectionRequired: true }, ROUTE_CARD_ONBOARDING_NEW_EMPLOYMENT_DETAILS],
  [true, { dataCollectionRequired: true, enameCheckRequired: true }, ROUTE_CARD_ONBOARDING_RESIDENT_SINCE],
  [undefined, { dataCollectionRequired: true }, ROUTE_CARD_ONBOARDING_RESIDENT_SINCE],
])('after the identity step: national %s, %j', (uaeNational, identity, route) => {
  expect(continueAfterIdentity(applicationOf(uaeNational), identity)).toBe(route)
})

test.each([
  ['CONGRATS_ETB', false, ROUTE_CARD_ONBOARDING_SUCCESS_PAGE],
  ['THANK_YOU_ETB', true, ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB],
  ['THANK_YOU_ETB', false, ROUTE_CARD_ONBOARDING_THANK_YOU_ETB],
  ['NEW_KIND', true, ROUTE_CARD_ONBOARDING_THANK_YOU],
])('the outcome %s, digital %s', (type, isDigital, route) => {
  expect(outcomeRouteOf(type, isDigital)).toBe(route)
})

test('an entered employer has no fields of a listed one', () => {
  const selectedCompany = { employerName: 'Listed', pkEmployerId: 'E1', categoryDesc: 'A', empGrpName: 'Group' }
  const userCompany = {
    employerName: 'Typed',
    buildingName: 'B',
    floorAndRoom: '2',
    areaStreetLandmark: 'C',
    emirate: 'Dubai',
    telephone: '04',
  }
  expect(
    eligibilityCheckOf({ ...applicationOf(), selectedCompany, userCompany }, { iban: 'AE1' }).employmentDetails,
  ).toMatchObject({
    employerId: '',
    employerName: 'Typed',
    officeAddress: { categoryDesc: '', empGrpName: '', buildingName: 'B' },
  })
})

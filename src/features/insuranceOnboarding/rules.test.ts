import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION,
} from '@/core/navigation/routeNames'
import { claimStepAfter, claimStepLeft, correctedBy } from './claim/steps'
import { claimStatusOf } from './claim/tracker'
import { genderOf } from './documents/state'
import { answersThatCount, buildHomeQuoteRequest, itemProblem } from './home/covers'
import { getPremiumValues, shareProblem } from './life/application'
import { checkTimeExpired } from './marketplace/slots'
import { buildPolicyRequest } from './motor/quoting'
import { describePlan } from './pet/plans'

test.each([
  [['60', '30'], 1, 'validation.share_percentage'],
  [['60', '30'], 0, 'validation.share_percentage'],
  [['60', '40'], 1, undefined],
  [['12.5', '40'], 0, 'validation.invalid_number'],
  [['', '40'], 0, 'validation.cannotBeEmpty'],
])('for the shares %j, the error of number %i is %s', (shares, at, problem) =>
  expect(shareProblem(shares, at)).toBe(problem),
)

test.each([
  [['40000'], 'homeContentLess'],
  [['40001'], undefined],
  [['150000', '90000'], 'totalCoverage'],
])('for contents of 200,000 with the items %j, the error is %s', (values, problem) => {
  const items = values.map((value) => ({ description: 'Piano', value }))
  expect(itemProblem('HomeContent', 200_000, items, 0)?.split('.').at(-1)).toBe(problem)
})

test('a tenant’s home has neither a structure to insure nor a mortgage, until the customer owns it again', () => {
  const covers = ['Structure' as const, 'HomeContent' as const]
  const owner = { ownerShipId: 'OWNER', mortgaged: 'yes', mortgageBank: 'Marsa', covers }
  expect(answersThatCount({ ...owner, ownerShipId: 'TENANT' })).toMatchObject({
    covers: ['HomeContent'],
    mortgageBank: undefined,
  })
  expect(answersThatCount(owner)).toMatchObject(owner)
})

test.each([
  ['another workshop', { garageName: 'Marsa' }, ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION],
  ['another holder of the car', { dependent: true }, ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION],
  ['another driver', { driver: 'OTHERS' }, ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD],
])('from the review of a claim, %s only leads to the steps that it requires', (_, changes, next) => {
  const claim = {
    driver: 'SELF',
    dependent: false,
    driverDetailsResponseDto: { emiratesId: '784', licenseNumber: '1' },
    resumeRouteId: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION,
  }
  const corrected = { ...claim, ...correctedBy(changes, claim) }
  expect(claimStepAfter(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS, corrected)).toBe(next)
  // If the customer leaves now, the claim resumes on the same step.
  expect(claimStepLeft(corrected)).toBe(next)
})

test('a deselected cover is not priced, and a dominant item requires a tailor-made offer', () => {
  const answers = {
    structBuildVal: 900_000,
    valOfHomeContent: 200_000,
    homeContentsList: [{ description: 'Piano', value: '150001' }],
  }
  expect(buildHomeQuoteRequest({ ...answers, covers: ['HomeContent'] })).toMatchObject({
    buildingValue: '',
    homeContentTailorMadeOffer: true,
  })
})

test.each(['NEW_CAR', undefined])(
  'a car bought as %s is sent with the numbers of its receipt and no plate',
  (bought) => {
    const documents = {
      vrData: { plateCode: 'K', chassis_number: 'OLD' },
      invoice: { chassisNo: 'NEW', engineNumber: 'E1' },
    }
    const { policyRequest } = buildPolicyRequest(
      { quoteId: '1', plans: [], purchaseType: bought },
      new Date('2026-03-05'),
      documents,
      { emirate: {} },
    )
    expect(policyRequest.VehicleDetail).toMatchObject({
      ChassisNumber: 'NEW',
      PlateCode: '',
      FirstRegistrationDate: '05/03/2026',
    })
  },
)

test.each([
  [7, 3],
  [8, 2],
  [13, 1],
  [14, 0],
])('at %i:59, %i of today’s calls can be booked', (hour, count) => expect(checkTimeExpired(hour)).toHaveLength(count))

test.each([
  ['IN_PROGRESS', 'In Progress'],
  ['SURVEYED', 'Under process'],
  ['VEHICLE_DELIVERED', 'Settled'],
  ['TOTAL_LOSS_SETTLED', 'Settled'],
])('a claim that is %s shows as %s', (code, status) => expect(claimStatusOf(code)).toBe(status))

test.each([
  ['M', 'Male'],
  ['male', 'Male'],
  ['female', 'Female'],
])('the gender %s is read as %s', (read, gender) => expect(genderOf(read)).toBe(gender))

test.each([
  ['one product', [46.2], 1, 46.2],
  ['two products', [46.2, 63], 2, 109.2],
  ['two products and their sum', [46.2, 63, 105], 2, 105],
])('the premium of %s is what will be debited', (_, monthly, count, premium) => {
  const products = monthly.map((monthlyPremium) => ({ monthlyPremium, yearlyPremium: monthlyPremium * 11 }))
  expect(getPremiumValues(products, count)?.monthlyPremium).toBe(premium)
})

test.each([
  [{ id: 'CARE' }, 'quoteOptions.CARE', 4],
  [{ id: 0 }, 'quoteOptions.CARE_PLUS', 5],
  [{ id: 'OIC-7', name: 'Paws Gold' }, 'Paws Gold', 0],
  [{ id: 'OIC-7' }, 'inConclusion.plan', 0],
])('the pet plan %j is called %s and has %i known benefits', (plan, name, count) => {
  const { planName, benefits } = describePlan((key: string) => key, plan)
  expect([planName, benefits.length]).toEqual([name, count])
})

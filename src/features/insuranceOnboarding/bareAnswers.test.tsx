import { claimStepLeft, claimSteps } from './claim/steps'
import { fireEvent, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import {
  ROUTE_CMN_MESSAGE,
  ROUTE_INSURANCE_FAILURE_MESSAGE,
  ROUTE_INSURANCE_HOME_COVER_OPTION,
  ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT,
  ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_REVIEW,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION,
  ROUTE_INSURANCE_PET_AGE_BREED,
  ROUTE_INSURANCE_PET_EID_UPLOAD,
  ROUTE_INSURANCE_PET_TYPE,
} from '@/core/navigation/routeNames'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { canBeClaimedOn, ClaimPolicyRows } from './claim/components/ClaimPolicyRows'
import MotorClaimDriverGarageScreen from './claim/screens/MotorClaimDriverGarageScreen'
import MotorClaimPoliceReportScreen from './claim/screens/MotorClaimPoliceReportScreen'
import { motorClaimDetails, motorClaimProgress, saveMotorClaimJourney } from './claim/state'
import { useClaimPaper } from './claim/useClaimStep'
import { paperScreens } from './documents/paperScreens'
import HomeCoverOptionScreen from './home/screens/HomeCoverOptionScreen'
import HomeJourneySelectionScreen from './home/screens/HomeJourneySelectionScreen'
import HomeQuotationScreen from './home/screens/HomeQuotationScreen'
import HomeStructureValueScreen from './home/screens/HomeStructureValueScreen'
import {
  generateQuote,
  getQuote,
  selectCoverDetail,
  selectDomesticHelper,
  selectStructureBuildDetail,
  setHomeInJourney,
  updateDomesticHelpers,
  whereYouLeft,
} from './home/state'
import MotorInsuranceDetailsScreen from './motor/screens/MotorInsuranceDetailsScreen'
import { setFormValues } from './motor/state'
import PetJourneySelectionScreen from './pet/screens/PetJourneySelectionScreen'
import PetQuoteOptionsScreen from './pet/screens/PetQuoteOptionsScreen'
import PetTypeScreen from './pet/screens/PetTypeScreen'
import {
  petDetailsStartFromLeft,
  petEmailTrigger,
  petQuote,
  petSaveDetails,
  petSavePlan,
  savePetJourney,
} from './pet/state'
import InsurancePolicySummaryScreen from './portfolio/screens/InsurancePolicySummaryScreen'
import { insuranceMotor } from './portfolio/state'
import type { PortfolioPolicy } from './shared/state'

// The responses in these tests contain only the fields that the bank is known to return.

const Params = ({ route }: { route: { params?: object } }) => (
  <Text testID="params">{JSON.stringify(route.params)}</Text>
)
const paramsThere = async () => JSON.parse((await screen.findByTestId('params')).props.children)
const press = (text: string | RegExp) => fireEvent.press(screen.getByText(text))

test('a car without limits can be insured for any value', async () => {
  const vehicleCategory = { id: '1', description: '2.0 L', bodyType: 'SUV', noOfSeats: 5, noOfCylinders: 4 }
  renderScreen(MotorInsuranceDetailsScreen, {
    given: [setFormValues({ vehicleCategory })],
    screens: { [ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION]: Params },
  })
  press('Continue')
  expect(screen.queryByTestId('params')).toBeNull()
  const value = screen.getByLabelText('Value of the car (AED)')
  fireEvent.changeText(value, '80000')
  fireEvent(value, 'blur')
  press('Continue')
  expect((await paramsThere()).answers.sumInsured).toBe(80_000)
})

test.each([
  ['RENEW', true],
  ['NEW_CAR', false],
])(
  'unless the customer changes it, a car of the type %s is declared as insured at present: %s',
  async (id, isInsured) => {
    const vehicleCategory = { id: '1', description: '2.0 L', bodyType: 'SUV', noOfSeats: 5, noOfCylinders: 4 }
    renderScreen(MotorInsuranceDetailsScreen, {
      given: [
        setFormValues({
          type: { id, description: id },
          vehicleCategory: { ...vehicleCategory, minValue: 1, maxValue: 9 },
        }),
      ],
      screens: { [ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION]: Params },
    })
    press('Continue')
    expect((await paramsThere()).answers.isInsured).toBe(isInsured)
  },
)

test('a saved claim resumes for the selected policy, where the customer left it', async () => {
  const policy: PortfolioPolicy = {
    policyNumber: 'MOT7',
    insuranceType: 'MOTOR_INSURANCE',
    vehicleMake: 'Oryx',
    claimId: 9,
    resumeRouteId: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT,
  }
  const { store, happens } = renderScreen(() => <ClaimPolicyRows policies={[policy]} />, {
    routes: claimSteps,
  })
  press('Oryx')
  await happens(motorClaimDetails.success({ claimId: 9, garageName: 'Desert Star' }))
  await screen.findByText(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT)
  expect(store.getState().motorInsurance.saveMotorClaimJourney).toMatchObject({
    policyNumber: 'MOT7',
    garageName: 'Desert Star',
  })
})

test('a claim can be continued after its policy has expired, and leaving a step saves its input', async () => {
  const policy: PortfolioPolicy = {
    policyNumber: 'MOT7',
    insuranceType: 'MOTOR_INSURANCE',
    policyExpiryDate: '2020-01-01',
  }
  expect([0, 9].map((claimId) => canBeClaimedOn({ ...policy, claimId }))).toEqual([false, true])

  const { sent } = renderScreen(MotorClaimPoliceReportScreen, {
    given: [saveMotorClaimJourney({ claimId: 9 })],
    routes: [ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW],
  })
  fireEvent.changeText(screen.getByLabelText('Report number'), '2026-4471')
  fireEvent.press(screen.getByLabelText('Close'))
  fireEvent.press(await screen.findByText('Leave'))
  expect(sent.find(motorClaimProgress.request.match)?.payload).toMatchObject({
    claimId: 9,
    policeReportNumber: '2026-4471',
    resumeRouteId: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT,
  })
})

test.each([
  ['Somebody else', ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD, { driverDetailsResponseDto: {} }],
  ['At the dealer', ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS, { garageName: '' }],
])('a claim that is corrected to “%s” and left can’t be sent as it was', async (answer, place, kept) => {
  const claim = {
    ...{ claimId: 9, driver: 'SELF', repairerType: 'GARAGE', garageName: 'Oryx', garageLocation: 'Deira' },
    ...{ driverDetailsResponseDto: { emiratesId: '784', licenseNumber: '5' }, resumeRouteId: claimSteps.at(-1) },
  }
  const { sent } = renderScreen(MotorClaimDriverGarageScreen, {
    given: [saveMotorClaimJourney(claim)],
    routes: [ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW],
  })
  press(answer)
  fireEvent.press(screen.getByLabelText('Close'))
  fireEvent.press(await screen.findByText('Leave'))
  const saved = sent.find(motorClaimProgress.request.match)?.payload ?? {}
  expect(saved).toMatchObject({ ...kept, resumeRouteId: claimSteps.at(-1) })
  expect(claimStepLeft(saved)).toBe(place)
})

type Happens = ReturnType<typeof renderScreen>['happens']
test.each([
  [
    'claim',
    () => (
      <ClaimPolicyRows
        policies={[{ policyNumber: 'MOT7', insuranceType: 'MOTOR_INSURANCE', vehicleMake: 'Oryx', claimId: 9 }]}
      />
    ),
    async (happens: Happens) => {
      press('Oryx')
      const resumeRouteId = ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT
      await happens(motorClaimDetails.success({ policeReportNumber: '5', resumeRouteId }))
    },
  ],
  [
    'pet',
    PetJourneySelectionScreen,
    async (happens: Happens) => {
      const resumeRouteId = ROUTE_INSURANCE_PET_TYPE
      await happens(petDetailsStartFromLeft.success({ petId: 5, name: 'Rex', petType: 'DOG', resumeRouteId }))
      press('Continue where you left off')
    },
  ],
])('a %s that is resumed and left unchanged isn’t saved over a newer record', async (_, Opened, resume) => {
  const { sent, happens } = renderScreen(Opened as never, {
    routes: [...claimSteps.slice(0, 4), ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW],
    screens: {
      [ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT]: MotorClaimPoliceReportScreen,
      [ROUTE_INSURANCE_PET_TYPE]: PetTypeScreen,
    },
  })
  await resume(happens)
  fireEvent.press(await screen.findByLabelText('Close'))
  fireEvent.press(await screen.findByText('Leave'))
  await screen.findByText(ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW)
  expect(sent.filter(motorClaimProgress.request.match)).toEqual([])
  expect(sent.filter(petSaveDetails.request.match)).toEqual([])
})

test('the bank learns that a resumed claim was left while a document was being corrected', async () => {
  const review = ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_REVIEW
  const [, , Correction] = paperScreens('eidData', { review }, useClaimPaper)
  const resumeRouteId = ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD
  const { sent } = renderScreen(Correction as never, {
    given: [saveMotorClaimJourney({ claimId: 9, resumeRouteId, cancelJourney: true })],
    params: { paper: {}, sides: {}, photos: '' },
    routes: [ROUTE_INSURANCE_ONBOARDING_EMPTY_LISTVIEW],
  })
  fireEvent.press(screen.getByLabelText('Close'))
  fireEvent.press(await screen.findByText('Leave'))
  expect(sent.find(motorClaimProgress.request.match)?.payload).toMatchObject({ resumeRouteId, cancelJourney: true })
})

describe('a pet', () => {
  const given = [savePetJourney({ petId: 5, name: 'Rex', petType: 'DOG' })]

  test('is saved only once, even if the first attempt is lost', async () => {
    const { sent, happens } = renderScreen(PetTypeScreen, {
      routes: [ROUTE_INSURANCE_PET_AGE_BREED],
      screens: { [ROUTE_CMN_MESSAGE]: ({ navigation }) => <Text onPress={navigation.goBack}>Back</Text> },
    })
    press('Dog')
    fireEvent.changeText(screen.getByLabelText('Pet’s name'), 'Rex')
    press('Continue')
    const [first] = sent.filter(petSaveDetails.request.match)
    await happens(petSaveDetails.failure({ errorCode: null, isLost: true }))
    press('Back')
    press('Continue')
    await happens(petDetailsStartFromLeft.success({ ...first!.payload, petId: 7 }))
    expect(sent.filter(petSaveDetails.request.match).map(({ payload }) => payload.petId)).toEqual([0, 7])
  })

  test('keeps the price of its plan when the responses to its promotion code and to saving it have no data', async () => {
    const { store, happens } = renderScreen(PetQuoteOptionsScreen, { given, routes: [ROUTE_INSURANCE_PET_EID_UPLOAD] })
    await happens(petQuote.success({ quoteId: 'PQ5', plans: [{ id: 'OIC-7', name: 'Paws Gold', premiumIncVAT: 640 }] }))
    press('Choose Paws Gold')
    fireEvent.changeText(screen.getByLabelText('Promo code'), 'PAWS10')
    press('Apply code')
    await happens(petSavePlan.success({}))
    press('Continue with this plan')
    await happens(petSavePlan.success({}))
    await screen.findByText(ROUTE_INSURANCE_PET_EID_UPLOAD)
    expect(store.getState().combinedInsurance.petInsurance.seletedQuote.plan?.premiumIncVAT).toBe(640)
  })

  test('shows its promotion code as wrong after a refusal, but not after a lost response', async () => {
    const { happens } = renderScreen(PetQuoteOptionsScreen, {
      given,
      screens: { [ROUTE_CMN_MESSAGE]: ({ navigation }) => <Text onPress={navigation.goBack}>Back</Text> },
    })
    await happens(petQuote.success({ quoteId: 'PQ5', plans: [{ id: 'OIC-7', name: 'Paws Gold', premiumIncVAT: 640 }] }))
    press('Choose Paws Gold')
    fireEvent.changeText(screen.getByLabelText('Promo code'), 'PAWS10')
    press('Apply code')
    await happens(petSavePlan.failure({ errorCode: null, isLost: true }))
    press('Back')
    expect(screen.queryByText('This code isn’t valid')).toBeNull()
    press('Apply code')
    await happens(petSavePlan.failure({ errorCode: 'P-2' }))
    expect(screen.getByText('This code isn’t valid')).toBeTruthy()
  })

  test.each([
    ['is refused', petQuote.failure({ errorCode: 'P-1', reportedType: 'API_ERROR' })],
    ['has no plan', petQuote.success({ quoteId: 'PQ5', plans: [] })],
  ])('goes to an adviser when its quotation %s', async (_, answer) => {
    const { happens } = renderScreen(PetQuoteOptionsScreen, { given, routes: [ROUTE_INSURANCE_FAILURE_MESSAGE] })
    await happens(answer)
    await happens(petSaveDetails.success({}))
    await happens(petEmailTrigger.success({}))
    expect(await screen.findByText(ROUTE_INSURANCE_FAILURE_MESSAGE)).toBeTruthy()
  })
})

describe('a home', () => {
  test('resumes at the choice of covers when the bank returns none', async () => {
    const { happens } = renderScreen(HomeJourneySelectionScreen, { routes: [ROUTE_INSURANCE_HOME_COVER_OPTION] })
    await happens(whereYouLeft.success({ id: 'H1' }))
    press('Continue where you left off')
    expect(await screen.findByText(ROUTE_INSURANCE_HOME_COVER_OPTION)).toBeTruthy()
  })

  test('that is resumed isn’t asked for its address again', async () => {
    renderScreen(HomeCoverOptionScreen, {
      given: [setHomeInJourney({ quoteId: 'H1' }), selectCoverDetail({ covers: ['HomeContent'] })],
      routes: [ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT],
    })
    press('Continue')
    expect(await screen.findByText(ROUTE_INSURANCE_HOME_VALUEOF_HOME_CONTENT)).toBeTruthy()
  })

  test.each([
    ['may have a call arranged', 40_000_000, true],
    ['can be quoted again', 1_000_000, undefined],
  ])('whose order for a quotation was lost %s', async (_, structBuildVal, closing) => {
    const { happens } = renderScreen(HomeStructureValueScreen, {
      given: [selectCoverDetail({ covers: ['Structure'] }), selectStructureBuildDetail({ structBuildVal })],
      screens: { [ROUTE_CMN_MESSAGE]: Params },
    })
    press('Continue')
    await happens(generateQuote.failure({ errorCode: null, isLost: true }))
    expect((await paramsThere()).info.closing).toBe(closing)
  })

  test('is described by the customer’s answers, and the helpers belong to their quotation', async () => {
    const { sent, happens } = renderScreen(HomeQuotationScreen as never, {
      params: { quoteId: 'H1', insured: { propertyType: 'VILLA', domesticHelpers: 2 } },
      // The insurer has used the next id before.
      given: [selectDomesticHelper({ H2: { quoteId: 'H1', domesticHelpers: 2 } })],
    })
    const price = (quoteId: string) =>
      getQuote.success({ quoteId, quotePremiums: [{ premiumId: 'P', total: 574.88, totalBeforeDiscount: 500 }] })
    await happens(price('H1'))
    expect(screen.getByText('Villa or townhouse')).toBeTruthy()
    expect(screen.queryByText('Ownership')).toBeNull()
    expect(screen.queryByText('Promotional offer')).toBeNull()

    fireEvent.press(screen.getByTestId('removeAddon'))
    await happens(updateDomesticHelpers.success({ quoteId: 'H2' }))
    expect(sent.filter(({ type }) => type === 'GET_QUOTE_REQUEST').at(-1)).toMatchObject({ payload: 'H2' })
    await happens(price('H2'))
    expect(screen.queryByTestId('removeAddon')).toBeNull()
  })
})

test('a policy shows its own record, found by its car if the list has no numbers', async () => {
  const car = { vehicleMake: 'Oryx', vehicleModel: 'Dune', policyExpiryDate: '2027-07-15' }
  const policy = { policyNumber: 'MOT7', insuranceType: 'MOTOR_INSURANCE', ...car }
  const { happens } = renderScreen(InsurancePolicySummaryScreen as never, { params: { policy } })
  const other = { ...car, policyIssuer: 'Sidra', vehicleModel: 'Volt' }
  await happens(insuranceMotor.success([other, { ...car, policyIssuer: 'Palm' }]))
  expect(screen.getByText('MOT7')).toBeTruthy()
  expect(screen.getByText('Palm')).toBeTruthy()
})

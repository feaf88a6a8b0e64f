import { CarIcon, HeartIcon, HomeIcon, PawIcon, UmbrellaIcon } from '@/core/components/icons/drawings'
import type { KeyIn } from '@/core/i18n/textKeys'
import { translate } from '@/core/i18n/texts'
import {
  ROUTE_INSURANCE_HOME_NAVIGATOR,
  ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EXPLORE_JOURNEY,
  ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN,
  ROUTE_INSURANCE_PET_NAVIGATOR,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { buildGeneralBenefits } from '../shared/components/InsuranceBenefitsLayout'
import type { Drawing, Point } from '../shared/components/pieces'
import { type InsuranceProduct, InsuranceProducts } from '../shared/constants'
import type { Eligibility } from '../shared/state'

export const marketplacePictures = {
  helpSuccess: 'insurance/mobile/marketPlace/thankyou.png',
  criticalIllness: 'insurance/mobile/marketPlace/criticalProtection.png',
  carInsurance: 'insurance/mobile/marketPlace/car-insurance.png',
  termInsurance: 'insurance/mobile/marketPlace/term-life.png',
  homeInsurance: 'insurance/mobile/marketPlace/home.png',
  homeOffer: 'insurance/mobile/marketPlace/home-offer.png',
  petInsurance: 'insurance/mobile/marketPlace/pet.png',
  marketPlaceBanner: 'insurance/mobile/marketPlace/landing-banner.png',
  termCritical: 'insurance/mobile/marketPlace/termCritical.png',
  multiInsurance: 'insurance/mobile/marketPlace/multiInsurance.png',
  educationCal: 'insurance/mobile/marketPlace/education.png',
  educationBanner: 'insurance/mobile/marketPlace/edu_cal.png',
  criticalIsl: 'insurance/mobile/marketPlace/criticalIsl.png',
  termIsl: 'insurance/mobile/marketPlace/termIsl.png',
}

export type Offered = {
  productName: string
  productType: InsuranceProduct
  route: FreeRoute
  restrictKeys: string[]
  /** The field of the `insuranceEligibility` response that allows the customer to buy it. */
  flag: keyof Eligibility
  /** The key of its name. */
  title: KeyIn<'codes.insuranceOnboarding.marketPlace'>
  image: string
  icon: Drawing
}

const { TERM, CRITICAL, MOTOR, HOME, PET } = InsuranceProducts

export const insuranceEntryProducts: Offered[] = [
  {
    productName: 'TERM_LIFE',
    productType: TERM,
    route: ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN,
    restrictKeys: [ActionKeys.INSURANCE_ONBOARDING_TI],
    flag: 'isValid',
    title: 'termInsurance',
    image: marketplacePictures.termInsurance,
    icon: <UmbrellaIcon />,
  },
  {
    productName: 'CRITICAL_LIFE',
    productType: CRITICAL,
    route: ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN,
    restrictKeys: [ActionKeys.INSURANCE_ONBOARDING_CI],
    flag: 'isValid',
    title: 'criticalInsurance',
    image: marketplacePictures.criticalIllness,
    icon: <HeartIcon />,
  },
  {
    productName: 'MOTOR_INSURANCE',
    productType: MOTOR,
    route: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EXPLORE_JOURNEY,
    restrictKeys: [ActionKeys.INSURANCE_ONBOARDING_MOTOR],
    flag: 'isEligibleForMotorInsurance',
    title: 'carInsurance',
    image: marketplacePictures.carInsurance,
    icon: <CarIcon />,
  },
  {
    productName: 'HOME_INSURANCE',
    productType: HOME,
    route: ROUTE_INSURANCE_HOME_NAVIGATOR,
    restrictKeys: [ActionKeys.INSURANCE_ONBOARDING_HOME],
    flag: 'isEligibleForHomeInsurance',
    title: 'homeInsurance',
    image: marketplacePictures.homeOffer,
    icon: <HomeIcon />,
  },
  {
    productName: 'PET_INSURANCE',
    productType: PET,
    route: ROUTE_INSURANCE_PET_NAVIGATOR,
    restrictKeys: [ActionKeys.INSURANCE_ONBOARDING_PET],
    flag: 'isEligibleForPetInsurance',
    title: 'petInsurance',
    image: marketplacePictures.petInsurance,
    icon: <PawIcon />,
  },
]

/** The marketplace's four categories; Islamic customers have one, without a name. */
export const insuranceProductsList: InsuranceProduct[][] = [
  [CRITICAL, MOTOR, TERM, HOME],
  [TERM, MOTOR],
  [CRITICAL],
  [HOME, PET],
]
export const islamicInsuranceProductsList: InsuranceProduct[][] = [[PET]]

export function productFeatures(type: InsuranceProduct) {
  type Section = 'codes.insuranceOnboarding.benefits.home' | 'codes.insuranceOnboarding.petInsurance.benefits'
  const numbered = (section: Section, name: 'benefit_' | 'coverage', count: number) => ({
    section,
    keyCoverages: Array.from(
      { length: count },
      (_, at): Point => ({
        title: translate(`${section}.${name}${at + 1}`),
      }),
    ),
  })
  const general = (section: `codes.insuranceOnboarding.landingPage.${string}`) => ({
    section,
    keyCoverages: buildGeneralBenefits(section),
  })
  const { section, keyCoverages } = {
    [TERM]: general('codes.insuranceOnboarding.landingPage.termInsurance'),
    [CRITICAL]: general('codes.insuranceOnboarding.landingPage.criticalIllness'),
    [MOTOR]: general('codes.insuranceOnboarding.landingPage.motorInsurance'),
    [HOME]: numbered('codes.insuranceOnboarding.benefits.home', 'benefit_', 4),
    [PET]: numbered('codes.insuranceOnboarding.petInsurance.benefits', 'coverage', 3),
  }[type]
  return { heading: translate(`${section}.heading`), description: translate(`${section}.description`), keyCoverages }
}

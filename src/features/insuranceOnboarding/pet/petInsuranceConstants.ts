import {
  ROUTE_INSURANCE_PET_AGE_BREED,
  ROUTE_INSURANCE_PET_OWNER,
  ROUTE_INSURANCE_PET_TYPE,
  ROUTE_INSURANCE_PET_WEIGHT,
} from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'

export const petContent = {
  singleDog: 'insurance/mobile/pet/animations/singleDog.json',
  singleCat: 'insurance/mobile/pet/animations/singleCat.json',
  successScreen: 'insurance/mobile/pet/animations/successScreen.json',
  microChipID: 'insurance/mobile/pet/petChipID.jpg',
  petsListingBanner: 'insurance/mobile/pet/pets-banner.png',
  kfsUrl: '/insurance/mobile/pet/KFS_Pet.pdf',
  tncUrl: '/insurance/mobile/pet/T&C.pdf',
}

/** The bounds between the five weight bands, which are the same bands in both units. */
export const weightBounds = { Kg: [4.5, 9, 25, 40], Lbs: [10, 20, 55, 90] }

/** The insurer prices the heaviest and the oldest pets by hand. */
export const HEAVIEST_BAND = 5
export const EMAIL_TYPE = { EMAIL_PET_WEIGHT: 'PET_WEIGHT', EMAIL_PET_AGE: 'PET_AGE' }
export const OLDEST_AGE = 'SENIOR'

/** The numbers of the benefits that each plan has. */
export const planBenefits = { ESSENTIAL: [1], CARE: [1, 5, 2, 4], CARE_PLUS: [1, 5, 2, 4, 3] }

/** The steps on which a saved application reopens. After them it is a saved quotation. */
export const petSteps: RouteName[] = [
  ROUTE_INSURANCE_PET_TYPE,
  ROUTE_INSURANCE_PET_AGE_BREED,
  ROUTE_INSURANCE_PET_OWNER,
  ROUTE_INSURANCE_PET_WEIGHT,
]

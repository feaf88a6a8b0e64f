import {
  ROUTE_INSURANCE_PET_AGE_BREED,
  ROUTE_INSURANCE_PET_OWNER,
  ROUTE_INSURANCE_PET_TYPE,
  ROUTE_INSURANCE_PET_WEIGHT,
} from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'

export const petContent = {
  singleDog: 'insurance/mobile/pet/animations/singleDog.json',
  singleCat: 'insurance/mobile/pet/animations/singleCat.json',
  successScreen: 'insurance/mobile/pet/animations/successScreen.json',
  microChipID: 'insurance/mobile/pet/petChipID.jpg',
  petsListingBanner: 'insurance/mobile/pet/pets-banner.png',
  kfsUrl: '/insurance/mobile/pet/KFS_Pet.pdf',
  tncUrl: '/insurance/mobile/pet/T&C.pdf',
}

export const PET_TYPE = { CAT: 'Cat', DOG: 'Dog' }
export const petImages = [
  { text: PET_TYPE.DOG, img: petContent.singleDog },
  { text: PET_TYPE.CAT, img: petContent.singleCat },
]
export const BREED_TYPE = { PURE: 'PURE', MIXED: 'MIXED' }
export const OWNER_TYPE = {
  SELF: 'SELF',
  DEPENDANT: 'DEPENDANT',
  DEPENDANT_SPOUSE: 'DEPENDANT_SPOUSE',
  DEPENDANT_PARENTS: 'DEPENDANT_PARENTS',
  DEPENDANT_CHILDREN: 'DEPENDANT_CHILDREN',
}
export const dropdownCategory = { PET_BREED: 'PET_BREED', PET_AGE: 'PET_AGE' }

export const WEIGHT = { KG: 'Kg', LBS: 'Lbs' }

/** Each band has one id for both units. */
const bands = [
  { id: 1, lbs: 'Upto 10 lbs', kg: 'Upto 4.5 kg' },
  { id: 2, lbs: '10 - 20 lbs', kg: '4.6 - 9 kg' },
  { id: 3, lbs: '20 - 55 lbs', kg: '9.1 - 25 kg' },
  { id: 4, lbs: '55 - 90 lbs', kg: '25.1 - 40 kg' },
  { id: 5, lbs: 'Above 90 lbs', kg: 'Above 40 kg' },
]
export const PET_WEIGHT = bands.map(({ id, lbs }) => ({ description: lbs, id }))
export const PET_WEIGHT_KG = bands.map(({ id, kg }) => ({ description: kg, id }))

/** The insurer prices the heaviest and the oldest pets individually. */
export const HEAVIEST_BAND = 5
export const EMAIL_TYPE = { EMAIL_PET_WEIGHT: 'PET_WEIGHT', EMAIL_PET_AGE: 'PET_AGE' }
export const OLDEST_AGE = 'SENIOR'

/** The steps on which a saved application resumes. If it was left on a later one, it resumes on the quotation. */
export const petSteps: FreeRoute[] = [
  ROUTE_INSURANCE_PET_TYPE,
  ROUTE_INSURANCE_PET_AGE_BREED,
  ROUTE_INSURANCE_PET_OWNER,
  ROUTE_INSURANCE_PET_WEIGHT,
]

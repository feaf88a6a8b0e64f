export const InsuranceProducts = {
  HOME: 'HOME',
  PET: 'PET',
  MOTOR: 'MOTOR',
  CRITICAL: 'CRITICAL_ILLNESS',
  TERM: 'TERM_LIFE',
} as const
export type InsuranceProduct = (typeof InsuranceProducts)[keyof typeof InsuranceProducts]

export const INSURANCE_JOURNEY = {
  HOME_INSURANCE: 'HOME_INSURANCE',
  MOTOR_INSURANCE: 'MOTOR_INSURANCE',
  LIFE_INSURANCE: 'LIFE_INSURANCE',
  PET_INSURANCE: 'PET_INSURANCE',
} as const

export const TERM_LIFE_INSURANCE_KEY = 'TI'
export const CRITICAL_ILLNESS_INSURANCE_KEY = 'CI'

export const INSURANCE_NAME = { HOME_INSURANCE: 'Home Insurance', MOTOR_INSURANCE: 'Motor Insurance' }
export const Product = { PET_INSURANCE: 'pet insurance' }
export const JourneyCategory = { INSURANCE: 'Insurance', OZA: 'OZA' }
export const JourneyType = { OZA_APP: 'OZA App Journey', INSURANCE_APP: 'Insurance App Journey' }
export const MOTOR_JOURNEY_ID = {
  BUY_NEW: 'buyNew',
  RETRIEVE_QUOTE: 'retrieveQuote',
  RENEW: 'renew',
  CLAIMVIEW: 'claimView',
} as const

export const PaymentTypes = { CREDIT_CARD: 'CREDIT_CARD', ACCOUNT: 'ACCOUNT' } as const
export const CardType = { CARD: 'Card' } as const
export const Insurance_Disclaimer = { Motor: 'insurance-motor-payment-disclaimer', Home: 'insurance-home-disclaimer' }
export const CountyCode = { DUBAI: 'dubai' }
export const Gender = { MALE: 'Male', FEMALE: 'Female' } as const
export const EMIRATES = ['Dubai', 'Abu Dhabi', 'Sharjah', 'Ajman', 'Ras Al Khaimah', 'Umm Al Quwain', 'Fujairah']
export const ISLAMIC_SEGMENT_TYPES = ['ISLAMIC', 'ISL_GOLD', 'ISL_PVT', 'ISLAMIC_GOLD', 'ISLAMIC_PRIVATE']

/** The number of days for which a quotation is valid, and within which a policy has to start. */
export const THIRTY = 30
export const ConstantNumericValues = { POLICY_VALIDITY_BY_DAYS: 364 }

export const INSURER_LOGO = 'insurance/mobile/home/oic.png'

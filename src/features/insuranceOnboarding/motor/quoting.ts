import type { TextsOf } from '@/core/i18n/textKeys'
import type { RenewalAnswer } from '@/features/products/holdings/types'
import type { DocumentsData, Paper } from '../documents/state'
import type { Price } from '../shared/components/PaymentStep'
import { Gender } from '../shared/constants'
import { firstLastNameSeparator, formatEID, formatMobileNum, numberFormat, oicFormatDate } from '../shared/formats'
import type { Code } from '../shared/state'
import type { Cover, CustomerValues, FormValues, MotorQuote, Plan, Promotion, VehicleValues } from './state'

export const MOTOR_PROMO_CODE = 'DRIVE10'

export const purchaseType = { RENEW: 'RENEW', NEW_CAR: 'NEW_CAR', PRE_OWNED_FROM_DEALER: 'PRE_OWNED_FROM_DEALER' }

/** The order in which the vehicle's fields are enabled. */
export const vehicleFields = [
  'type',
  'drivingExp',
  'year',
  'regPlace',
  'make',
  'model',
  'spec',
  'vehicleCategory',
] as const

export function isVehicleFieldDisabled(field: keyof VehicleValues, values: VehicleValues) {
  const before = vehicleFields[vehicleFields.indexOf(field) - 1]
  return Boolean(before && !values[before])
}

export type CoverAnswers = {
  sumInsured: number
  isModified: boolean
  isGcc: boolean
  isMortgaged: boolean
  bank?: Code
  isThirdParty: boolean
  isInsured: boolean
}

export const customerRequestOf = ({ salutation, fullName = '', dob, mobile = '', email }: Partial<CustomerValues>) => ({
  title: salutation,
  ...firstLastNameSeparator(fullName),
  dateOfBirth: oicFormatDate(dob),
  mobileNo: formatMobileNum(mobile),
  emailAddress: email,
})

export function buildMotorQuoteRequest(values: FormValues, answers: CoverAnswers) {
  const { country, drivingExp, spec, regPlace, year, make, model, vehicleCategory: vehicle } = values
  return {
    ...customerRequestOf(values),
    countryOfFirstDrivingLicense: country?.id,
    countryOfFirstDrivingLicenseDesc: country?.description,
    drivingExperience: drivingExp?.id,
    drivingExperienceDesc: drivingExp?.description,
    specification: spec?.id,
    specificationDesc: spec?.description,
    placeOfRegistration: regPlace?.id,
    placeOfRegistrationDesc: regPlace?.description,
    vehicleYear: year?.id,
    vehicleYearDesc: year?.description,
    vehicleMake: make?.id,
    vehicleMakeDesc: make?.description,
    vehicleModel: model?.id,
    vehicleModelDesc: model?.description,
    vehicle: vehicle?.id,
    bodyType: vehicle?.bodyType,
    seats: vehicle?.noOfSeats,
    cylinders: vehicle?.noOfCylinders,
    sumInsured: answers.sumInsured,
    isModified: answers.isModified,
    isNonGccVehicle: !answers.isGcc,
    isMortgaged: answers.isMortgaged,
    mortgageBank: answers.isMortgaged ? answers.bank?.id : '',
    isThirdParty: answers.isThirdParty,
    isUninsured: !answers.isInsured,
    isDependent: Boolean(values.dependent),
    purchaseType: values.type?.id,
    isEligible: true,
    isKFSReadAndAgreed: true,
    isSharePersonalDetailsAgreed: true,
  }
}

export type MotorQuoteRequest = ReturnType<typeof buildMotorQuoteRequest>

type Benefit = Cover & { info?: string }

/** Divides each plan's covers into the highlights on its card, the optional ones, and the full list. */
export const buildDisplayPlans = (plans: Plan[], w: TextsOf<'codes.insuranceOnboarding.quotation.motorInsurance'>) =>
  plans.map(({ standardExcess, repairCondition, covers = [], ...plan }) => {
    const optionals: Benefit[] = covers
      .filter(({ isOptional }) => isOptional)
      .map((cover) =>
        cover.coverName === 'Courtesy Car Cash Benefit' ? { ...cover, info: w('cash_benefit_info') } : cover,
      )
    const included = covers.filter(({ isOptional, isSelected }) => !isOptional && isSelected)
    const highlighted = included.filter((cover) => cover.highlighted)
    const extras: Benefit[] = []
    if (standardExcess !== undefined)
      extras.push({ coverName: w('excess', { amount: numberFormat(standardExcess) }), info: w('excess_info') })
    if (repairCondition)
      extras.push({
        coverName: repairCondition,
        info: w(repairCondition === 'Dealer Repair' ? 'dealer_repair' : 'garage_repair'),
      })
    const selectedHighlighted: Benefit[] = [...(plan.name === 'Third Party Liability' ? highlighted : []), ...extras]
    const moreBenefits: Benefit[] = [
      ...highlighted,
      ...included.filter((cover) => !cover.highlighted),
      ...extras,
      ...optionals.filter(({ isSelected }) => isSelected),
    ]
    return { ...plan, covers, optionals, selectedHighlighted, moreBenefits }
  })

export type DisplayPlan = ReturnType<typeof buildDisplayPlans>[number]

/** The price with the promotion, or else with the insurer's own discount, or else the list price. */
export const priceOf = (plan: Plan, promotion: Promotion = {}): Price => ({
  premium: promotion.discountedPremium || plan.discountPremium || plan.actualPremium,
  vat: promotion.discountedPremiumVat || plan.discountPremiumVat || plan.actualPremiumVat,
  total: promotion.discountedPremiumTotalCost || plan.discountPremiumTotalCost || plan.actualPremiumTotalCost,
})

export const carOf = ({ vehicleMakeDesc = '', vehicleModelDesc = '' }: MotorQuote) =>
  `${vehicleMakeDesc} ${vehicleModelDesc}`.trim()

export type Renewable = NonNullable<RenewalAnswer['vehicleRenewalEligibleList']>[number] & {
  /** The day after the current policy ends. */
  renewalStartDate: string
  payment?: unknown
}

/** The quotation of a renewal, with the car's name from the list of renewals. */
export const renewalOf = (vehicle: Renewable, quote: MotorQuote): MotorQuote => ({
  vehicleMakeDesc: vehicle.vehicleMake,
  vehicleModelDesc: vehicle.vehicleModel,
  ...quote,
  renewalStartDate: vehicle.renewalStartDate,
  renews: vehicle.policyNumber,
  mayBePaid: Boolean(vehicle.payment),
})

/** If the car is already insured, the customer has its registration card. Otherwise they have the dealer's receipt. */
export const isFromDealer = (quote: MotorQuote) => quote.purchaseType !== purchaseType.RENEW

type Holder = { fullName?: string; emirate: Partial<Code> }

/** The request that issues a policy. A simplified renewal passes no `holder`, and sends no personal details. */
export function buildPolicyRequest(
  quote: MotorQuote,
  startDate: Date,
  { eidData = {}, dlData = {}, vrData = {}, invoice }: DocumentsData,
  holder?: Holder,
) {
  const start = oicFormatDate(startDate)
  const car: Paper = isFromDealer(quote)
    ? { chassis_number: invoice?.chassisNo, engine_number: invoice?.engineNumber }
    : vrData
  const details = holder && {
    PersonalDetail: {
      AdressLine1: holder.fullName,
      AdressLine2: holder.emirate.description,
      EmiratesID: formatEID(eidData.identity_number),
      EmiratesOfResidence: holder.emirate.id,
      Gender: eidData.gender === Gender.MALE ? 1 : 2,
      POBox: '0000',
    },
    DrivingLicenseDetail: {
      LicenseIssueDate: oicFormatDate(dlData.issue_date),
      LicenseExpiryDate: oicFormatDate(dlData.expiry_date),
      LicenseNumber: dlData.licence_number,
      LicenseIssuePlace: dlData.place_of_issue,
    },
    VehicleDetail: {
      ChassisNumber: car.chassis_number,
      EngineNumber: car.engine_number,
      FirstRegistrationDate: start,
      PlateCategory: car.plate_category ?? '',
      PlateCode: car.plateCode ?? '',
      RegistrationNumber: car.plate_number ?? '',
      TCFNumber: dlData.traffic_file_number,
      // The insurer requires a colour. Customers aren't asked for it, so the value is the same for every car.
      VehicleColor: 'White',
    },
  }
  return {
    isDisclaimerAgreed: true,
    isPaymentConfirmed: true,
    policyRequest: { PlanId: quote.plans?.[0]?.planId, PolicyStartDate: start, QuoteId: quote.quoteId, ...details },
  }
}

/** `isSimplifiedJourney` is only sent for renewals. */
export type PolicyRequest = ReturnType<typeof buildPolicyRequest> & { isSimplifiedJourney?: boolean }

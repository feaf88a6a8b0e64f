import { readStoredList } from '@/core/device/readStoredList'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { RENEWALS_PAID } from '@/core/device/storageKeys'
import { multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import type { Sides } from '../documents/state'
import { type Code, type IssuedPolicy, type Payer, purchaseReads } from '../shared/state'
import type { MotorQuoteRequest, PolicyRequest } from './quoting'

export type Cover = {
  coverName: string
  isOptional?: boolean
  isSelected?: boolean
  highlighted?: boolean
  premium?: number
}

export type Plan = {
  planId: string
  name: string
  covers?: Cover[]
  standardExcess?: number
  repairCondition?: string
  actualPremium: number
  actualPremiumVat: number
  actualPremiumTotalCost: number
  discountPremium?: number
  discountPremiumVat?: number
  discountPremiumTotalCost?: number
}

export type MotorQuote = {
  quoteId: string
  /** Missing if the insurer prices the car individually. */
  plans?: Plan[]
  createdDate?: string
  firstName?: string
  lastName?: string
  placeOfRegistration?: string
  placeOfRegistrationDesc?: string
  vehicleMakeDesc?: string
  vehicleModelDesc?: string
  purchaseType?: string
  dependent?: boolean
  /** Only for a renewal: the day after the current policy ends. */
  renewalStartDate?: string
  /** The number of the policy to renew. */
  renews?: string
  /** The response to an earlier payment of this renewal was lost. */
  mayBePaid?: boolean
}

export type Promotion = {
  discountedPremium?: number
  discountedPremiumVat?: number
  discountedPremiumTotalCost?: number
}
type PlanChoice = { code?: string; quoteId: string; planId: string }
export type VehicleCategory = Code & {
  bodyType: string
  noOfSeats: number
  noOfCylinders: number
  minValue?: number
  maxValue?: number
}

export type CustomerValues = {
  fullName: string
  mobile: string
  email: string
  salutation?: number
  dob?: Date | string
  country?: Code
  dependent?: string
}
export type VehicleValues = Partial<
  Record<'type' | 'drivingExp' | 'year' | 'regPlace' | 'make' | 'model' | 'spec', Code>
> & { vehicleCategory?: VehicleCategory }
export type FormValues = Partial<CustomerValues> & VehicleValues

/** The error code for a car that the insurer prices individually. */
export const NO_INSTANT_QUOTE = 'MI-4001'
/** The error code for a successful payment whose policy isn't issued yet. The error's details are the reference. */
export const INITIAL_SUCCESS_CODE = 'MI-5004'

/** The quotation reduced to the chosen plan, and the promotion code that was accepted for this plan. */
export type SelectedPlan = {
  selectedPlan?: MotorQuote
  code?: string
  isSimplified?: boolean
}

export type PaidRenewal = Required<Pick<MotorQuote, 'renews' | 'renewalStartDate'>> & {
  customer: string
  /** There is no response to the payment, so the renewal may not be paid. */
  isUnsure?: boolean
}

const paidOnPhone = () => readStoredList<PaidRenewal>(RENEWALS_PAID)

/** The renewals paid on this phone. The bank still lists them as due until the policy is issued. */
export const paidRenewals = defineRead<string, PaidRenewal[]>('PAID_RENEWALS', async (customer) =>
  answered((await paidOnPhone()).filter((one) => one.customer === customer)),
)
async function storeRenewal(renews: string, paid: PaidRenewal[]) {
  const others = (await paidOnPhone()).filter((one) => one.renews !== renews)
  await SecureStorageUtils.setValue(RENEWALS_PAID, JSON.stringify([...others, ...paid].slice(-10)))
  return answered({})
}
export const renewalPaid = defineOrder<PaidRenewal>('MOTOR_RENEWAL_PAID', (paid) => storeRenewal(paid.renews, [paid]), {
  refreshes: [paidRenewals],
})
export const renewalRefused = defineOrder<PaidRenewal>(
  'MOTOR_RENEWAL_REFUSED',
  ({ renews }) => storeRenewal(renews, []),
  { refreshes: [paidRenewals] },
)

export const setFormValues = defineAction<FormValues>('SET_FORM_VALUES')
export const setSelectPlan = defineAction<SelectedPlan>('SET_SELECT_PLAN')

const vehicleList = <Item = Code>(name: string, path: string, field: string) =>
  defineRead<string | undefined, Item[]>(name, (id = '') => get(`${path}?id=${encodeURIComponent(id)}`), {
    lasts: true,
    response: (body: Record<string, Item[] | undefined>) => body[field],
  })

export const motorManufacturer = vehicleList(
  'MOTOR_MANUFACTURER',
  Endpoints.MOTOR_INSURANCE_MANUFACTURER,
  'manufacturerList',
)
export const motorModel = vehicleList('MOTOR_MODEL', Endpoints.MOTOR_INSURANCE_MODEL, 'modelByManufacturerList')
export const motorSpecification = vehicleList(
  'MOTOR_SPECIFICATION',
  Endpoints.MOTOR_INSURANCE_SPECIFICATION,
  'specificationsByModelList',
)
export const motorCarCategory = vehicleList<VehicleCategory>(
  'MOTOR_CAR_CATEGORY',
  Endpoints.MOTOR_INSURANCE_CAR_VALUE,
  'oicVehicleSpecificationList',
)

export const motorRetrieveQuotes = defineRead<void, MotorQuote[]>(
  'MOTOR_RETRIEVE_QUOTES',
  () => get(Endpoints.MOTOR_INSURANCE_GET_QUOTE),
  { whole: true },
)

export const motorGetQuote = defineOrder<MotorQuoteRequest, MotorQuote>(
  'MOTOR_GET_QUOTE',
  (request) => post(Endpoints.MOTOR_INSURANCE_GET_QUOTE, request),
  { whole: true, needsBody: true, codes: [NO_INSTANT_QUOTE] },
)

export const motorUpdateQuote = defineOrder<PlanChoice & Cover, MotorQuote>(
  'MOTOR_UPDATE_QUOTE',
  (update) => post(Endpoints.MOTOR_INSURANCE_UPDTE_QUOTE, update),
  { whole: true, refreshes: [motorRetrieveQuotes] },
)

const planCall = (choice: PlanChoice) => post(Endpoints.MOTOR_INSURANCE_PLAN, choice)
export const motorApplyPromo = defineRead<PlanChoice, Promotion>('MOTOR_APPLY_PROMO', planCall, { whole: true })
export const motorProceedPlan = defineRead<PlanChoice>('MOTOR_PROCEED_PLAN', planCall, { needsData: false })

type PricedPlan = { plan?: Plan; promotion?: Promotion }

/** The current price of a plan. It comes from its promotion code, the renewal's quotation, or the saved quotations. */
export const motorPrice = defineRead<PlanChoice & { renews?: string }, PricedPlan>(
  'MOTOR_PRICE',
  ({ renews, ...choice }) => {
    if (choice.code) return planCall(choice)
    return renews
      ? post(Endpoints.MOTOR_RENEWAL_QUOTE, { policyNumber: renews })
      : get(Endpoints.MOTOR_INSURANCE_GET_QUOTE)
  },
  {
    response: (answer: Promotion | MotorQuote | MotorQuote[], { code, quoteId, planId }) => {
      if (code) return { promotion: answer as Promotion }
      const quote = [answer as MotorQuote | MotorQuote[]].flat().find((one) => one.quoteId === quoteId)
      return { plan: quote?.plans?.find((plan) => plan.planId === planId) }
    },
  },
)

export const motorTriggerMail = defineOrder<{ handleQuoteEmail: boolean; quoteId?: string }>(
  'MOTOR_TRIGGER_MAIL',
  (mail) => post(Endpoints.INSURANCE_TRIGGER_MAIL, mail),
)

type QuoteDocument = Sides & { quoteId?: string; documentType: string }
const sendToInsurer = (fields: QuoteDocument) => post(Endpoints.MOTOR_DOC_SEND_OIC, multipart(fields))
export const motorSendEid = defineOrder<QuoteDocument>('MOTOR_SEND_EID', sendToInsurer)
export const motorSaveDoc = defineOrder<QuoteDocument>('MOTOR_SAVE_DOC', sendToInsurer)

export const motorSubmit = defineOrder<PolicyRequest & Payer & { renewal?: PaidRenewal }, IssuedPolicy>(
  'MOTOR_SUBMIT',
  async ({ renewal, ...request }) => {
    // Stored before sending, because the phone may end the app before the response arrives. If storing fails, the
    // payment is sent anyway.
    if (renewal) await storeRenewal(renewal.renews, [{ ...renewal, isUnsure: true }]).catch(() => undefined)
    return post(Endpoints.MOTOR_SUBMIT, request)
  },
  // With INITIAL_SUCCESS_CODE, the premium has been debited despite the refusal.
  { needsData: true, codes: [INITIAL_SUCCESS_CODE], refreshes: [...purchaseReads, paidRenewals] },
)

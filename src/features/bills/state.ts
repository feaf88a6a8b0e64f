import type { UnknownAction } from 'redux'
import { encryptNumbers } from '@/core/crypto/encryptNumbers'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import { fetchSource, type PaymentSourceQuery, type PaymentSources } from '@/core/state/paymentSource'
import { defineAction, getBasicSelectReducer } from '@/core/state/requestState'
import { customToFixed } from '@/core/utils/amounts'
import { transferReads } from '@/features/products/shared/transferReads'
import {
  addUpdateBeneficiary,
  beneficiaryActivation,
  beneficiaryDeletion,
  followsBeneficiaries,
  inOneList,
} from '@/features/beneficiaries/state'
import { arrangeServiceTypes, type Restrictions } from './serviceTypes'
import type {
  BillBeneficiary,
  BillerAccount,
  BillerService,
  BillLimits,
  BillPayment,
  DetectedBill,
  PaymentInfo,
  PaymentOutcome,
  RechargeBiller,
  SalikPin,
  ServiceCategory,
} from './types'

const billers = { categoryType: 'biller' }

/** The saved billers and cards. */
export const billPaymentBeneficiaries = followsBeneficiaries(
  defineRead<void, BillBeneficiary[]>(
    'FETCH_BILL_PAYMENT_BENEFICIARIES',
    () => get(fillPath(Endpoints.MY_BENEFICIARES_ENDPOINT, billers)),
    { response: inOneList<BillBeneficiary> },
  ),
)

export const serviceTypes = defineRead<Restrictions, ReturnType<typeof arrangeServiceTypes>>(
  'FETCH_BILL_PAYMENTS_SERVICE_TYPES',
  () => get(fillPath(Endpoints.BILL_PAYMENT_SERVICE_TYPES_ENDPOINT, billers)),
  {
    response: ({ data }: { data?: BillerService[] }, restrictions) => data && arrangeServiceTypes(data, restrictions),
    needsData: true,
  },
)

export const rechargeBillPayments = defineRead<void, RechargeBiller[]>(
  'FETCH_RECHARGE_BILL_PAYMENTS',
  () => get(Endpoints.RECHARGE_BILL_PAYMENTS_ENDPOINT),
  { response: ({ data }: { data?: { content?: RechargeBiller[] } }) => data?.content, needsData: true },
)

/** Encrypts the PIN of a toll account before it is sent. It is never stored in the state. */
export const salikPinEncryption = defineRead<string, SalikPin>('ENCRYPT_SALIK_PIN', async (pin) =>
  answered(await encryptNumbers({ salikPinCode: pin })),
)

export const billDetection = defineRead<BillerAccount, DetectedBill>(
  'BILL_DETECTION',
  ({ serviceTypeCode, accountNumber, id, salikPinCode, dpPublicKeyIndex, dpRandomNumber }) =>
    post(Endpoints.BILL_DETECTION_ENDPOINT, {
      serviceTypeCode,
      accountNumber,
      beneficiaryId: id,
      ...(salikPinCode && { salikPinCode, dpPublicKeyIndex, dpRandomNumber }),
    }),
  {
    needsData: true,
    // Some bills have more decimals than a payment can have.
    response: ({ data }: { data?: DetectedBill }) =>
      data && { ...data, dueAmount: data.dueAmount && Number(customToFixed(data.dueAmount)) },
  },
)

type LimitsPayload = { beneficiaryTypeCode: string; beneficiaryId?: string; amount?: number }

export const limitForBP = defineRead<LimitsPayload, BillLimits>(
  'FETCH_LIMIT_FOR_BP',
  ({ beneficiaryTypeCode, amount = 0, beneficiaryId = '' }) =>
    post(Endpoints.LIMITS_BP_ENDPOINT, { beneficiaryTypeCode, amount, beneficiaryId }),
  { needsData: true, showsMoney: true },
)

export const billPayment = defineOrder<BillPayment, PaymentOutcome>(
  'BILL_PAYMENT',
  (payment) => post(Endpoints.BILL_PAYMENT_PAY_BILL_ENDPOINT, payment),
  {
    refreshes: [
      {
        ...billDetection,
        isMeant: ({ serviceTypeCode, accountNumber }: BillerAccount, { billerType, consumerId }) =>
          serviceTypeCode === billerType && accountNumber === consumerId,
      },
      ...transferReads,
    ],
  },
)

/** The accounts and cards to pay from in the older journey. */
export const selectSource = defineRead<PaymentSourceQuery & { primaryCif?: string }, PaymentSources>(
  'SELECT_SOURCE',
  ({ primaryCif, ...query }) => ({ ...fetchSource(query), headers: { 'X-CIF-ID': primaryCif } }),
  { showsMoney: true },
)
export const selectBillPaymentBeneficiary = defineAction<PaymentInfo>('SELECT_BILL_PAYMENT_BENEFICIARY_REQUEST')
export const clearBillPaymentBeneficiary = defineAction('CLEAR_BILL_PAYMENT_BENEFICIARY')

/** The last list, which is shown during a refetch. */
function myBeneficiaries(state: { beneficiaries?: BillBeneficiary[] } = {}, action: UnknownAction) {
  if (billPaymentBeneficiaries.success.match(action)) return { beneficiaries: action.payload }
  if (!beneficiaryDeletion.success.match(action)) return state
  return { beneficiaries: state.beneficiaries?.filter(({ id }) => id !== action.payload.beneficiaryId) }
}

type Landing = Partial<Record<'serviceTypes' | 'beneServiceTypes', ServiceCategory[]>> & {
  rawServiceTypes?: BillerService[]
}

/** The billers, stored for the session. */
function landing(state: Landing = {}, action: UnknownAction): Landing {
  if (!serviceTypes.success.match(action)) return state
  const { categorizedServiceTypes, categorizedBeneficiaryServiceTypes, rawServiceTypes } = action.payload
  return {
    serviceTypes: categorizedServiceTypes,
    beneServiceTypes: categorizedBeneficiaryServiceTypes,
    rawServiceTypes,
  }
}

export const billpayment = combineReducers({
  manage: combineReducers({
    myBeneficiaries,
    addUpdate: addUpdateBeneficiary.reducer,
    delete: beneficiaryDeletion.reducer,
    activate: beneficiaryActivation.reducer,
  }),
  payment: combineReducers({
    billdetection: billDetection.reducer,
    selectSource: selectSource.reducer,
    pay: billPayment.reducer,
    paymentInfo: getBasicSelectReducer<PaymentInfo>({
      select: selectBillPaymentBeneficiary,
      clear: clearBillPaymentBeneficiary,
    }),
  }),
  landing,
  limits: limitForBP.reducer,
})

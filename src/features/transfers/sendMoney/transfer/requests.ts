import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkRequest } from '@/core/network/makeNetworkCall'
import { fillPath, get, post } from '@/core/network/requests'
import type { FeedbackSetting } from '@/core/state/commonState'
import { answered, defineOrder, defineRead, listIn } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction } from '@/core/state/requestState'
import { followsTransfers } from '@/features/products/shared/transferReads'
import { defineTransfer, getValidObject } from '../../shared/transferRequest'
import type { Currency, Purpose, TransferRequest } from '../../shared/vocabulary'
import type { Eligibility, ExchangeRate, ExchangeRateRequest, HolidayInfo, Promotion, ServiceCharges } from '../types'

/** True if debits from the account are blocked. */
export const checkAccountDebitFreeze = defineRead<string, boolean>(
  'REQUEST_SELECTED_ACCOUNT_DEBIT_CHECK',
  (accountNumber) => get(fillPath(Endpoints.CHECK_ACCOUNT_DEBIT_FREEZE, { accountNumber })),
  {
    types: { request: 'REQUEST_SELECTED_ACCOUNT_DEBIT_CHECK', failure: 'REQUEST_SELECTED_ACCOUNT_DEBIT_CHECK_ERROR' },
    response: ({ data }: { data?: boolean }) => Boolean(data),
  },
)

export const fetchCurrencies = defineRead<void, Currency[]>(
  'MT_CURRENCIES',
  () => get(Endpoints.GET_CURRENCIES_ENDPOINT_V2),
  { response: listIn },
)

export const fetchPurposeOfPayments = defineRead<
  { serviceType?: string; countryCode?: string; accountType?: string },
  Purpose[]
>('FETCH_POP', (requestData) => post(Endpoints.PURPOSE_OF_PAYMENT, requestData), {
  needsData: true,
  response: ({ data }: { data?: { purposeOfTransferDtos?: Purpose[] } }) => data && (data.purposeOfTransferDtos ?? []),
})

export const requestExchangeRate = defineRead<ExchangeRateRequest, ExchangeRate>(
  'FETCH_EXCHANGE_RATE',
  (request) => post(Endpoints.MONEY_TRANSFER_CURRENCY_EXCHANGE_ENDPOINT_V2, getValidObject(request)),
  {
    types: { request: 'FETCH_EXCHANGE_RATE' },
    needsData: true,
    // The rates may be numbers or text, which is empty for an unknown rate.
    response: ({ data }: { data?: ExchangeRate }) =>
      data && {
        ...data,
        exchangeRate: Number(data.exchangeRate) || undefined,
        localCurrencyExchangeRate: Number(data.localCurrencyExchangeRate) || undefined,
      },
  },
)

/** For services that add a `message` to their data, which makes the response look like an error. */
async function despiteMessage<Data>(request: NetworkRequest, isSuccess: (error: ApiFailure) => boolean) {
  try {
    return (await makeNetworkCall<{ data?: Data }>(request)).data?.data
  } catch (error) {
    if (isSuccess(error as ApiFailure)) return (error as ApiFailure).data as Data
    throw error
  }
}

const isCharges = (data: unknown) =>
  ['localTransactionCharge', 'internationalTransactionCharge', 'coreBankTransactionFee'].some(
    (name) => name in Object(data),
  )

export const requestServiceCharges = defineRead<{ accountType?: string; currency: string }, ServiceCharges>(
  'FETCH_SERVICE_CHARGES',
  async ({ accountType, currency }) => {
    const request = get(fillPath(Endpoints.GET_SERVICE_CHARGES, { accountType, currency }))
    const charges = await despiteMessage(request, ({ data }) => isCharges(data))
    if (!isCharges(charges)) throw new Error('Invalid data')
    return answered(charges)
  },
  { types: { request: 'FETCH_SERVICE_CHARGES' } },
)

export const getHolidayCalendar = defineRead<{ currency: string; transactionDateTime: string }, HolidayInfo>(
  'GET_HOLIDAY_CALENDAR',
  async (day) => {
    const isSuccess = ({ message = '' }: ApiFailure) => message.includes('Successfully')
    return answered((await despiteMessage(post(Endpoints.HOLIDAY_API, day), isSuccess)) ?? {})
  },
  { types: { request: 'REQUEST_GET_HOLIDAY_CALENDAR' } },
)

type PartialTransfer = Partial<TransferRequest>

export const checkPaymentEligibility = followsTransfers(
  defineRead<PartialTransfer, Eligibility>(
    'PAYMENT_ELIGIBILITY',
    (body) => post(Endpoints.PAYMENT_ELIGIBILITY_CHECK, body),
    {
      needsData: true,
    },
  ),
)

type PromotionRequest = { txnAmount: string; txnCurrency: string; serviceType?: string; countryOfResidence?: string }

export const getPromoCodes = followsTransfers(
  defineRead<PromotionRequest, Promotion[]>(
    'GET_PROMO_CODES',
    (request) => post(Endpoints.PROMO_CODES, getValidObject(request)),
    { types: { request: 'REQUEST_GET_PROMO_CODES' }, needsData: true },
  ),
)

export const requestIsOtpRequired = defineRead<PartialTransfer, { twoFactorAuthRequired?: boolean }>(
  'IS_OTP_REQUIRED',
  (body) => post(Endpoints.MONEY_TRANSFER_IS_OTP_REQUIRED_ENDPOINT, body),
  { needsData: true },
)

export const requestTransactionSubmission = defineTransfer(
  'TRANSACTION_SUBMISSION',
  { request: 'REQUEST_TRANSACTION_SUBMISSION', failure: 'TRANSACTION_SUBMISSION_ERROR' },
  true,
)

/**
 * Increments the transfer counter in the stored setting. Every third transfer is due for feedback. Invalid data resets
 * it.
 */
export function countTransfer(settingValues: string | null | undefined) {
  try {
    const stored = JSON.parse(settingValues ?? '')
    const isDue = stored.count >= 2
    return { isDue, settingValues: JSON.stringify({ ...stored, count: isDue ? 0 : (stored.count ?? 0) + 1 }) }
  } catch {
    return { isDue: false, settingValues: JSON.stringify({ count: 0 }) }
  }
}

/** Whether to ask for feedback now. Each fetch counts as one transfer. */
export const requestUserSetting = defineRead<string, boolean>(
  'FETCH_USER_SETTING',
  async (settingKey) => {
    const nothing = () => undefined
    const answer = await makeNetworkCall<{ data?: FeedbackSetting }>(
      get(Endpoints.GET_FEEDBACK_SETTING(settingKey)),
    ).catch(nothing)
    const { isDue, settingValues } = countTransfer(answer?.data?.data?.settingValues)
    makeNetworkCall(post(Endpoints.UPDATE_USER_SETTING, { settingKey, settingValues })).catch(nothing)
    return answered(isDue)
  },
  { types: { request: 'FETCH_USER_SETTING' }, lasts: true },
)

export const requestNpssEnrollmentSetting = defineRead<void, { askForEnrolment?: boolean }>(
  'FETCH_NPSS_ENROLLMENT_SETTING',
  () => get(Endpoints.NPSS_ENROLLMENT_STATUS),
  { types: { request: 'FETCH_NPSS_ENROLLMENT_SETTING' } },
)

/** A customer who declines isn't asked again until the next sign-in. */
export const enrolmentOffered = defineAction('NPSS_ENROLLMENT_OFFERED')
export const enrolmentOffer = (state = { isMade: false }, action: UnknownAction) =>
  enrolmentOffered.match(action) ? { isMade: true } : state

export const updateNpssEnrollmentSetting = defineOrder(
  'UPDATE_NPSS_ENROLLMENT_SETTING',
  () => get(Endpoints.NPSS_ENROLLMENT_UPDATE_STATUS),
  { types: { request: 'UPDATE_NPSS_ENROLLMENT_SETTING' } },
)

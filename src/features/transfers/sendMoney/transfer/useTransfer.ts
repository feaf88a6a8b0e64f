import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useFreshRead } from '@/core/state/useFreshRead'
import { useRead } from '@/core/state/useRead'
import { useDebounced } from '@/core/state/useDebounced'
import { getCurrencyByCountryCode } from '@/core/utils/countries'
import { movesWithRate } from '../../shared/vocabulary'
import { ELIGIBLE, isOwnAccount } from '../moneyTransferConstants'
import { fetchAccountsRequest } from '../state'
import type { ExchangeRateRequest, Quotes } from '../types'
import { exchangeRateRequestOf, getPaymentEligibilityRequestBody, hasChargeBearer } from './payloads'
import {
  checkPaymentEligibility,
  fetchCurrencies,
  fetchPurposeOfPayments,
  getPromoCodes,
  requestExchangeRate,
  requestServiceCharges,
} from './requests'
import { transferOf } from './transfer'

/** Returns a function that combines the form's choices with the given quotes. */
export function useTransferOf() {
  const choices = useAppSelector((state) => state.moneyTransfer)
  const countryCode = useAppSelector((state) => state.app.setup.countryCode)
  const isCcRestricted = useEntitlement().isActionRestricted(ActionKeys.DEFAULT_CC_DEBIT_SELECTION)
  const userNativeCurrency = getCurrencyByCountryCode(countryCode).code
  return (quotes: Quotes = {}) => transferOf(choices, quotes, { userNativeCurrency, isCcRestricted })
}

/** Whether the customer can see and choose the kind of transfer: quick remit or SWIFT. */
export const useChoosesType = () => !useEntitlement().isActionRestricted(ActionKeys.GSEND_MONEY_TRANSFER_TYPE_VIEW)

const TYPING_PAUSE = 400

/** The rate is fetched with the current amount, but not refetched when only the amount changes. */
function useRatePayload(request: ExchangeRateRequest, beneficiaryId?: string) {
  const about = JSON.stringify([{ ...request, transactionAmount: undefined }, beneficiaryId])
  return useKeyedState(request, about)[0]
}

export type QuotedTransfer = ReturnType<typeof useQuotedTransfer>

/** The transfer in the form with the bank's quotes, which are refetched when their payload changes. */
export function useQuotedTransfer() {
  const withQuotes = useTransferOf()
  const accounts = useFreshRead(fetchAccountsRequest)
  const currencies = useRead(fetchCurrencies)
  const draft = withQuotes({ currencies: currencies.response })
  const { source, beneficiary, currency, amount } = draft
  const skip = !source || !beneficiary
  const hasAmount = !skip && Number(amount) >= 1
  const isSettled = useDebounced(amount, TYPING_PAUSE) === amount

  const countryCode = useAppSelector((state) => state.app.setup.countryCode)
  const nativeAccount = useAppSelector(({ moneyTransfer }) =>
    moneyTransfer.accounts.listing?.source?.accounts?.find(
      (one) => one.currency === getCurrencyByCountryCode(countryCode).code,
    ),
  )
  const rateRequest = exchangeRateRequestOf(draft, nativeAccount)
  const rate = useRead(requestExchangeRate, useRatePayload(rateRequest, beneficiary?.id), { skip })
  const charges = useRead(requestServiceCharges, { accountType: source?.accountType, currency }, { skip })
  const purposes = useRead(
    fetchPurposeOfPayments,
    {
      serviceType: beneficiary?.serviceTypeCode,
      countryCode: beneficiary?.bankCountryISO,
      accountType: beneficiary?.beneficiaryAccountType,
    },
    { skip: skip || isOwnAccount(beneficiary) },
  )
  const eligibility = useRead(checkPaymentEligibility, getPaymentEligibilityRequestBody(draft), {
    skip: !hasAmount || !isSettled,
  })

  const quotes = {
    currencies: currencies.response,
    exchangeRate: rate.response,
    serviceCharges: charges.response,
    purposeOfPayments: purposes.response,
    paymentEligibilityResponse: eligibility.response,
  }
  const { serviceType: promotedType, isQrPayment } = withQuotes(quotes)
  const promotions = useRead(
    getPromoCodes,
    {
      txnAmount: amount,
      txnCurrency: currency,
      serviceType: isQrPayment ? promotedType : beneficiary?.serviceTypeCode,
      countryOfResidence: beneficiary?.bankCountryISO,
    },
    { skip: !eligibility.response },
  )
  const transfer = withQuotes({ ...quotes, promoCodesList: promotions.response, promotedType })

  const needed = [
    accounts,
    currencies,
    ...(movesWithRate(source?.currency, currency, hasChargeBearer(transfer)) ? [rate] : []),
    // Other transfers are free, or their charge comes with the eligibility.
    ...(hasChargeBearer(transfer) ? [charges] : []),
    purposes,
    eligibility,
    ...(transfer.selectedPromoCode ? [promotions] : []),
  ]
  // The reason for a refusal may have gone since.
  const isRefused = transfer.verdict?.status === ELIGIBLE.NO
  const toRetry = needed.filter((read) => read.error || (read === eligibility && isRefused))
  return {
    transfer,
    accounts,
    rateRequest,
    hasAmount,
    isPending: (hasAmount && !isSettled) || needed.some(({ loading }) => loading),
    hasFailed: needed.some(({ error }) => error),
    /** Refetches what has failed, and the eligibility if the bank has refused the transfer. */
    retry: () => toRetry.forEach((read) => read.retry()),
  }
}

import { isCardSource, sourceId, unlessActive } from '@/core/journey/sources'
import { decimalsOf } from '@/core/utils/amounts'
import { QRCountry, TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { FAMILY_PURPOSES, purposeId } from '../../shared/choices'
import { AMOUNT_DECIMALS, isCcyXauXag, NOT_REACHED, PAY_NOW, type TransferSource } from '../../shared/vocabulary'
import { canPay } from '../beneficiary/filters'
import { ELIGIBLE, isDomestic, QRCurrency, ServiceTypeCodes } from '../moneyTransferConstants'
import { goesBySwift } from '../paymentNotes'
import type { MoneyTransfer } from '../state'
import type { Quotes } from '../types'
import { defaultCurrency } from './currencies'

type Circumstances = { userNativeCurrency: string; isCcRestricted: boolean }

/**
 * The chosen source from the current listing. Without a choice, the suggested one or another that can pay the
 * beneficiary.
 */
function sourceOf({ accounts, beneficiaries }: MoneyTransfer, isCcRestricted: boolean) {
  const { accounts: list = [], cards = [] } = accounts.listing?.source ?? {}
  const { selectedAccount, suggested = accounts.listing?.source } = accounts
  const newest = (wanted?: TransferSource) =>
    wanted && [...list, ...cards].find((one) => sourceId(one) === sourceId(wanted))
  if (selectedAccount) return newest(selectedAccount)
  const suggestedAccount = newest(suggested?.suggestedAccount)
  const defaultSuggestedAccount = (!isCcRestricted && newest(suggested?.suggestedCard)) || suggestedAccount
  const payee = beneficiaries.selectedBeneficiary
  if (!payee) return defaultSuggestedAccount
  const others = list.filter((one) => !unlessActive(one) && !isCcyXauXag(one.currency))
  return [defaultSuggestedAccount, suggestedAccount, ...others].find((one) => one && canPay(one, payee))
}

export type Transfer = ReturnType<typeof transferOf>

/** The complete transfer: the customer's choices, with defaults for the missing ones. */
export function transferOf(
  choices: MoneyTransfer,
  quotes: Quotes,
  { userNativeCurrency, isCcRestricted }: Circumstances,
) {
  const { selectedBeneficiary: beneficiary, missingFields = {}, missingFieldValues } = choices.beneficiaries
  const { transferAmount, paymentSchedule, fxDeal, selectedTransferType, selectedPromoCode, ...details } =
    choices.paymentDetails
  const offered = quotes.currencies ?? []
  const source = sourceOf(choices, isCcRestricted)
  const isCard = Boolean(source && isCardSource(source))
  const currency =
    choices.currencies.selectedCurrency ??
    (source && beneficiary ? defaultCurrency(source, beneficiary, offered, userNativeCurrency) : source?.currency) ??
    userNativeCurrency
  const isMetal = [source?.currency, currency, beneficiary?.currency].some(isCcyXauXag)

  const isWhole = currency === QRCurrency.ID || (isMetal && fxDeal)
  const decimals = isWhole ? 0 : Math.min(AMOUNT_DECIMALS, decimalsOf(currency))
  const typedAmount = decimals ? transferAmount : transferAmount.replace(/\..+/, '.')

  const isAbroad = Boolean(beneficiary) && !isDomestic(beneficiary)
  const allowsQr = isAbroad && offered.find(({ code }) => code === currency)?.quickRemitEnabled !== false
  const { [ServiceTypeCodes.QUICK_REMIT]: byQr, [ServiceTypeCodes.INTERNATIONAL]: byNetwork } =
    quotes.paymentEligibilityResponse ?? {}
  // SWIFT costs more, so it replaces quick remit only if it would succeed, or if quick remit can't reach the bank.
  const givesWay = byQr?.status === ELIGIBLE.NO && (byNetwork?.status !== ELIGIBLE.NO || byQr.errorCode === NOT_REACHED)
  const wantsQr = selectedTransferType ? selectedTransferType === ServiceTypeCodes.QUICK_REMIT : !givesWay
  const isQrPayment = allowsQr && wantsQr && !goesBySwift(choices.paymentDetails)

  const isLocalCurrency = currency === userNativeCurrency
  const isLocalTransferType = beneficiary?.serviceTypeCode === ServiceTypeCodes.LOCAL
  const bySwift = isAbroad || (isLocalTransferType && !isLocalCurrency)
  const standardType = bySwift ? TransferType.INTERNATIONAL : (beneficiary?.serviceTypeCode ?? '')
  const serviceType = isQrPayment ? TransferType.QUICK_REMIT : standardType

  const purposes = quotes.purposeOfPayments ?? []
  const chosenPurpose = choices.purposeOfPayments.selectedPurposeOfPayment
  const isNow = paymentSchedule.type === PAY_NOW
  const offers = isNow && quotes.promotedType === serviceType ? quotes.promoCodesList : undefined
  const needsSourceOfFund = isQrPayment && beneficiary?.bankCountryISO === QRCountry.LK

  return {
    ...details,
    quotes,
    source,
    isCard,
    beneficiary,
    missingFields,
    missingFieldValues,
    currency,
    decimals,
    /** For the field. It can end in a point: without it, the next digit would multiply the amount by ten. */
    typedAmount,
    amount: typedAmount.replace(/\.$/, ''),
    isMetal,
    isLocalCurrency,
    isLocalTransferType,
    isAbroad,
    allowsQr,
    isQrPayment,
    serviceType,
    /** The bank's verdict for this service type. */
    verdict: quotes.paymentEligibilityResponse?.[serviceType],
    paymentSchedule,
    isNow,
    fxDeal,
    purpose:
      purposes.find((one) => chosenPurpose && purposeId(one) === purposeId(chosenPurpose)) ??
      purposes.find(({ purposeCode = '' }) => FAMILY_PURPOSES.includes(purposeCode)),
    needsSourceOfFund,
    selectedPromoCode,
    /** The applied promotion, if the bank still offers it for this transfer. */
    promotion: offers?.find((one) => one.enabled && one.promoCode && one.promoCode === selectedPromoCode?.promoCode),
  }
}

import type { AmountRules } from '@/core/journey/amountRules'
import { availableOf } from '@/core/journey/sources'
import { type Amount, decimalsOf, sumAmounts } from '@/core/utils/amounts'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { AMOUNT_DECIMALS, InvestmentCurrency, isCcyXauXag, type TransferSource, XAG_LIMIT } from '../shared/vocabulary'
import { getServiceType, isExternal } from './transferStepHelpers'
import type { AccountSelection, QuickRemitQuoteRequest, TransferQuoteRequest } from './types'

/** The currency that the amount starts in: the receiver's where that can be chosen, but metal is always weighed. */
export function firstCurrencyOf({ destination, list = [], defaultCurrency }: AccountSelection) {
  const usual = defaultCurrency?.code ?? ''
  return (!isCcyXauXag(usual) && list.find(({ code }) => code === destination?.currency)?.code) || usual
}

export function amountRulesOf({ serviceTypeCode: type, source }: AccountSelection, currency: string): AmountRules {
  const isQuickRemit = type === TransferType.QUICK_REMIT
  const decimals = isQuickRemit && currency === 'IDR' ? 0 : Math.min(AMOUNT_DECIMALS, decimalsOf(currency))
  const isOwnSilver = type === TransferType.WITHIN_CIF && currency === InvestmentCurrency.XAG
  const startsAtOne = isQuickRemit || type === TransferType.LOCAL || isCcyXauXag(currency)
  return {
    currency,
    decimals,
    min: isOwnSilver ? XAG_LIMIT : startsAtOne ? 1 : undefined,
    available: currency === source?.currency ? availableOf(source) : undefined,
  }
}

/** Whether a rate that was agreed with the dealing room can be used. */
export function takesDeal({ serviceTypeCode: type, source, destination }: AccountSelection, currency: string) {
  if (type === TransferType.QUICK_REMIT || type === TransferType.LOCAL) return false
  if (type === TransferType.WITHIN_CIF && isCcyXauXag(destination?.currency)) return true
  return currency !== source?.currency && !isCcyXauXag(source?.currency)
}

/** Within the bank and in one currency there is nothing to ask. */
export const isEligibleForExchange = ({ serviceTypeCode: type = '', source }: AccountSelection, currency: string) =>
  currency !== source?.currency || isCcyXauXag(currency) || isExternal(type) || type === TransferType.QUICK_REMIT

type Entered = { amount: string; currency: string; fxDeal?: string }

export function quoteRequestOf(
  { serviceTypeCode: type = '', source, destination, country }: AccountSelection,
  { amount, currency, fxDeal }: Entered,
): TransferQuoteRequest | QuickRemitQuoteRequest {
  const number = source?.encryptedCardNumber ?? source?.accountNumber ?? ''
  const debitCurrency = source?.currency ?? ''
  return type === TransferType.QUICK_REMIT
    ? {
        benId: destination?.id ?? '',
        senderAcNum: number,
        sourceCcy: debitCurrency,
        destinationCcy: country?.nativeCurrency ?? '',
        transactionCcy: currency,
        transactionAmt: amount,
        transactionType: type,
      }
    : {
        accountNumber: number,
        transactionAmount: amount,
        accountCurrency: debitCurrency,
        transactionCurrency: currency,
        dealNumber: fxDeal || undefined,
        transactionType: getServiceType(type),
      }
}

/** Where the bank hasn't said what a source holds, the bank decides. */
export function isShort(source: TransferSource | undefined, debit: Amount) {
  const available = availableOf(source)
  return (available ?? '') !== '' && sumAmounts([available, -Number(debit)]) < 0
}

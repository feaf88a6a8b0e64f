import type { AmountRules } from '@/core/journey/amountRules'
import { availableOf, sourceId } from '@/core/journey/sources'
import { type Amount, sumAmounts } from '@/core/utils/amounts'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { decimalsTaken, InvestmentCurrency, isCcyXauXag, type TransferSource, XAG_LIMIT } from '../shared/vocabulary'
import { getServiceType, isExternal } from './transferStepHelpers'
import type { AccountSelection, QuickRemitQuoteRequest, TransferQuote, TransferQuoteRequest } from './types'

/** Whether the source's full balance is transferred, e.g. before the account is closed. */
export const isEmptied = ({ source, emptying }: AccountSelection) =>
  source !== undefined && sourceId(source) === emptying?.accountNumber

/**
 * The initial currency: the destination's if it can be chosen. Metal is always entered by weight. An account that is
 * emptied uses its own currency.
 */
export function firstCurrencyOf(accInfo: AccountSelection) {
  const { source, destination, list = [], defaultCurrency } = accInfo
  const usual = defaultCurrency?.code ?? ''
  const wanted = isEmptied(accInfo) ? source?.currency : destination?.currency
  return (!isCcyXauXag(usual) && list.find(({ code }) => code === wanted)?.code) || usual
}

export function amountRulesOf({ serviceTypeCode: type, source }: AccountSelection, currency: string): AmountRules {
  const isQuickRemit = type === TransferType.QUICK_REMIT
  const decimals = isQuickRemit && currency === 'IDR' ? 0 : decimalsTaken(currency)
  const isOwnSilver = type === TransferType.WITHIN_CIF && currency === InvestmentCurrency.XAG
  const startsAtOne = isQuickRemit || type === TransferType.LOCAL || isCcyXauXag(currency)
  return {
    currency,
    decimals,
    min: isOwnSilver ? XAG_LIMIT : startsAtOne ? 1 : undefined,
    available: availableOf(source, currency),
  }
}

/** Whether an exchange rate agreed with the dealing room can be used. */
export function takesDeal({ serviceTypeCode: type, source, destination }: AccountSelection, currency: string) {
  if (type === TransferType.QUICK_REMIT || type === TransferType.LOCAL) return false
  if (type === TransferType.WITHIN_CIF && isCcyXauXag(destination?.currency)) return true
  return currency !== source?.currency && !isCcyXauXag(source?.currency)
}

/** Transfers within the bank and in one currency need no quote. */
export const isEligibleForExchange = ({ serviceTypeCode: type = '', source }: AccountSelection, currency: string) =>
  currency !== source?.currency || isCcyXauXag(currency) || isExternal(type) || type === TransferType.QUICK_REMIT

/** Identifies the destination. The input of the later steps is stored under it. */
export const payeeOf = ({ destination }: AccountSelection) => destination && (destination.id ?? sourceId(destination))

/**
 * The charges of a quote, to find out whether they have changed. Converted amounts are left out, because a change of
 * the exchange rate must not stop the payment.
 */
export const chargesIn =
  (debited: string | undefined, sent: string) =>
  ({ accountCurrencyAmount, chargeAmount, chargesByBearer }: TransferQuote) => [
    chargeAmount,
    debited === 'AED' && chargesByBearer,
    debited === 'AED' && sent === 'AED' && accountCurrencyAmount,
  ]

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

/** If the balance is unknown, the bank decides. */
export function isShort(source: TransferSource | undefined, debit: Amount) {
  const available = availableOf(source)
  return (available ?? '') !== '' && sumAmounts([available, -Number(debit)]) < 0
}

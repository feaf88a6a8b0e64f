import { availableOf } from '@/core/journey/sources'
import { sumAmounts } from '@/core/utils/amounts'
import { ChargeBearer, movesWithRate, multiplyFloats } from '../../shared/vocabulary'
import { isVelmora, QRCurrency } from '../moneyTransferConstants'
import type { Transfer } from './transfer'

/** In the source's currency. Undefined if the rate is unknown. */
function getConvertedAmount({ amount, currency, source, quotes }: Transfer) {
  const rate = currency === source?.currency ? 1 : quotes.exchangeRate?.exchangeRate
  return rate ? multiplyFloats(Number(amount), rate, source?.currency) : undefined
}

/** Whether the sender pays no charges at all. */
const isSpared = ({ beneficiary, isCard, selectedServiceCharge }: Transfer) =>
  isVelmora(beneficiary) || isCard || selectedServiceCharge === ChargeBearer.RECIEVER

/** The sender's charges for a standard transfer: this bank's fee (type one), and the other banks' (type two). */
export function getTypeOneTypeTwoCharges(transfer: Transfer) {
  const { source, isLocalCurrency, isLocalTransferType, selectedServiceCharge, quotes } = transfer
  if (isSpared(transfer)) return { typeOneCharges: 0, typeTwoCharges: 0, totalCharges: 0 }
  const { serviceCharges, exchangeRate } = quotes
  const localRate =
    exchangeRate?.localCurrencyExchangeRate ?? (isLocalCurrency ? exchangeRate?.exchangeRate : undefined)
  const rate = source?.currency === QRCurrency.AE ? 1 : localRate
  if (!serviceCharges || !rate) return undefined

  const { localTransactionCharge, internationalTransactionCharge, coreBankTransactionFee } = serviceCharges
  const inDirhams = isLocalTransferType ? localTransactionCharge : 0
  const ownFee = isLocalCurrency ? inDirhams : internationalTransactionCharge
  const paysOthers = selectedServiceCharge === ChargeBearer.SENDER && !(isLocalTransferType && isLocalCurrency)
  const othersFee = paysOthers ? coreBankTransactionFee : 0
  // A missing fee is unknown, not zero.
  if (ownFee === undefined || othersFee === undefined) return undefined
  const typeOneCharges = multiplyFloats(ownFee, rate, source?.currency)
  const typeTwoCharges = multiplyFloats(othersFee, rate, source?.currency)
  return { typeOneCharges, typeTwoCharges, totalCharges: sumAmounts([typeOneCharges, typeTwoCharges]) }
}

/**
 * The amounts debited from the source, in its currency. If the bank hasn't returned a figure, it is undefined, and so
 * is the total.
 */
export function costsOf(transfer: Transfer) {
  const { isQrPayment, verdict, promotion } = transfer
  const { accountCurrencyAmount: debit, charge: included } = (isQrPayment && verdict?.qrDetails) || {}
  // The debit of a quick remit includes the charge, so the total is known even without it, unless the charge is waived.
  if (debit !== undefined && included === undefined) return { total: promotion?.waivesCharge ? undefined : debit }
  const converted = included === undefined ? getConvertedAmount(transfer) : sumAmounts([debit, -included])
  const usual = isQrPayment ? included : getTypeOneTypeTwoCharges(transfer)?.totalCharges
  const charge = promotion?.waivesCharge ? 0 : usual
  const total = converted === undefined || charge === undefined ? undefined : sumAmounts([converted, charge])
  return { converted, charge, total }
}

/** Whether the sender pays any of the bank's charges. */
export const isCharged = (transfer: Transfer) =>
  !transfer.promotion?.waivesCharge && (transfer.isQrPayment || !isSpared(transfer))

export const isIndicative = (transfer: Transfer) =>
  !transfer.fxDeal && movesWithRate(transfer.source?.currency, transfer.currency, costsOf(transfer).charge)

/** A scheduled transfer isn't checked against today's balance. Without a rate, the bank checks it. */
export function checkSufficientBalance(transfer: Transfer) {
  const { converted = 0, total = converted } = costsOf(transfer)
  return !transfer.isNow || total <= Number(availableOf(transfer.source) ?? Infinity)
}

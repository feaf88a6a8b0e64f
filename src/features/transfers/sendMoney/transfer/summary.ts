import type { Translate } from '@/core/i18n/textKeys'
import { isRightToLeft } from '@/core/i18n/texts'
import { describeSource } from '@/core/journey/sources'
import { indicative, type ReviewRows, type Summary } from '@/core/journey/summary'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getValidText } from '@/features/beneficiaries/bankSearch/bankData'
import { accountText } from '@/features/beneficiaries/shared/status'
import { chargeBearerText, purposeText } from '../../shared/choices'
import { ChargeBearer, exchangeRateText } from '../../shared/vocabulary'
import { scheduleRows } from '../components/schedule'
import { isVelmora, QR_INDEX, SWIFT_INDEX, TRANSFER_TYPES } from '../moneyTransferConstants'
import { noteRows } from '../paymentNotes'
import type { Promotion } from '../types'
import { costsOf, isIndicative } from './costs'
import { chargeBearerOf, hasChargeBearer } from './payloads'
import type { Transfer } from './transfer'

export function exchangeRateDisplay({ source, currency, quotes, verdict }: Transfer) {
  if (source && source.currency !== currency)
    return exchangeRateText(currency, quotes.exchangeRate?.exchangeRate, source.currency)
  const received = verdict?.received
  return received && received.currency !== currency
    ? exchangeRateText(currency, received.rate, received.currency)
    : undefined
}

export const promotionTexts = ({
  heading,
  description,
  headingAr = heading,
  descriptionAr = description,
}: Promotion) => ({
  title: getValidText(isRightToLeft() ? headingAr : heading),
  text: getValidText(isRightToLeft() ? descriptionAr : description),
})

export const transferTypeText = ({ isQrPayment }: Transfer, t: Translate) =>
  t(TRANSFER_TYPES[isQrPayment ? QR_INDEX : SWIFT_INDEX].label)

/** Charges borne by the beneficiary are not displayed as "free". */
export function chargesText(
  charge: number | undefined,
  currency: string | undefined,
  bearer: ChargeBearer | undefined,
  t: Translate,
) {
  if (charge !== 0) return getCurrencyFormattedString(charge, currency)
  return t(bearer && bearer !== ChargeBearer.SENDER ? 'sendMoney.paidByBeneficiary' : 'sendMoney.free')
}

/** The currency that the beneficiary probably receives. By SWIFT, that is the amount's. */
function expectedCurrency({ beneficiary, currency, isQrPayment, quotes }: Transfer) {
  const own = beneficiary?.currency
  const isRemitted = isQrPayment && quotes.currencies?.some((one) => one.code === own && one.quickRemitEnabled)
  return isVelmora(beneficiary) || isRemitted ? own : currency
}

/** The received amount, if its currency differs from the amount's. The row has no value until the bank returns it. */
function receivedRow(transfer: Transfer, t: Translate) {
  const received = transfer.verdict?.received ?? { amount: undefined, currency: expectedCurrency(transfer) }
  if (!received.currency || received.currency === transfer.currency) return undefined
  return { label: t('sendMoney.receives'), value: getCurrencyFormattedString(received.amount, received.currency) }
}

/** The rate, the converted amount, the charges and the received amount. */
export function costRowsOf(transfer: Transfer, t: Translate): ReviewRows {
  const { source, currency, fxDeal } = transfer
  const { converted, charge } = costsOf(transfer)
  const received = receivedRow(transfer, t)
  return [
    (source?.currency !== currency || received) && {
      label: t(transfer.isQrPayment ? 'sendMoney.qrExchangeRate' : 'sendMoney.exchangeRate'),
      value: exchangeRateDisplay(transfer),
      note: fxDeal?.dealNumber && t('sendMoney.withDeal', fxDeal),
    },
    source?.currency !== currency && {
      label: t('sendMoney.transferAmountIn', { currency: source?.currency }),
      value: getCurrencyFormattedString(converted, source?.currency),
    },
    { label: t('sendMoney.charges'), value: chargesText(charge, source?.currency, chargeBearerOf(transfer), t) },
    received,
  ]
}

export function summaryOf(transfer: Transfer, t: Translate, choosesType: boolean): Summary {
  const { source, beneficiary, paymentSchedule, promotion, selectedSourceOfFund } = transfer
  return {
    amount: transfer.amount,
    currency: transfer.currency,
    from: source && describeSource(source),
    to: { name: beneficiary?.fullName || beneficiary?.nickname, identifier: accountText(beneficiary?.accountNumber) },
    rows: [
      ...costRowsOf(transfer, t),
      { label: t('sendMoney.schedulePayment'), value: t(`sendMoney.${paymentSchedule.type}`) },
      ...scheduleRows(paymentSchedule, t),
      !isVelmora(beneficiary) && { label: t('sendMoney.bank'), value: beneficiary?.bankName },
      transfer.isAbroad && {
        label: t('sendMoney.transferType'),
        value: choosesType ? transferTypeText(transfer, t) : t('sendMoney.bestPossibleRoute'),
      },
      { label: t('sendMoney.addBeneficiary.swiftCode'), value: transfer.missingFieldValues?.swiftCode },
      { label: t('sendMoney.purposeOfPayment'), value: purposeText(transfer.purpose, t) },
      hasChargeBearer(transfer) && {
        label: t('sendMoney.feesPaidBy'),
        value: chargeBearerText(transfer.selectedServiceCharge, t),
      },
      transfer.needsSourceOfFund && {
        label: t('sendMoney.selectSource'),
        value:
          selectedSourceOfFund &&
          t(`sendMoney.sourcesOfFunds.${selectedSourceOfFund}`, { defaultValue: selectedSourceOfFund }),
      },
      promotion && { label: t('sendMoney.promotion'), value: promotionTexts(promotion).title },
      ...noteRows(transfer, t),
    ],
  }
}

/** The result shows only the rows that matter afterwards. */
export const resultRowsOf = (transfer: Transfer, t: Translate): ReviewRows =>
  transfer.isNow
    ? [
        {
          label: t('sendMoney.total'),
          value: getCurrencyFormattedString(costsOf(transfer).total, transfer.source?.currency),
          ...(isIndicative(transfer) && indicative(t)),
          strong: true,
        },
        receivedRow(transfer, t),
      ]
    : scheduleRows(transfer.paymentSchedule, t)

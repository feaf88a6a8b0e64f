import type { Translate } from '@/core/i18n/textKeys'
import { describeSource } from '@/core/journey/sources'
import { indicative, type Party, type ReviewRows } from '@/core/journey/summary'
import { getCurrencyFormattedString as money, sumAmounts } from '@/core/utils/amounts'
import { isOzaApp } from '@/core/utils/segments'
import { accountText } from '@/features/beneficiaries/shared/status'
import { QRCountry, TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { type ChargeBearer, movesWithRate, quickRemitRate } from '../shared/vocabulary'
import type { AccountChoice, AccountSelection, AmountRecord, Destination } from './types'

const describeDestination = (destination: Destination): Party =>
  destination.id
    ? { name: destination.fullName || destination.nickname, identifier: accountText(destination.accountNumber) }
    : describeSource(destination)

export const partiesOf = ({ source, destination }: Pick<AccountChoice, 'source' | 'destination'>, t: Translate) => ({
  from: { ...describeSource(source), label: t('moneyTransfer.review.account.debitLabel') },
  to: {
    ...describeDestination(destination),
    label: t(destination.id ? 'moneyTransfer.review.bene.creditLabel' : 'moneyTransfer.review.account.creditLabel'),
  },
})

/** The total debit, including the charges of the chosen bearer. */
export const debitOf = ({ data }: AmountRecord, bearer?: ChargeBearer) =>
  sumAmounts([data.accountCurrencyAmount, bearer && data.chargesByBearer?.[bearer]])

/** The charges within a debit, in the source's currency. Undefined if the quote doesn't contain them. */
function chargeIn(debit: number, { data }: AmountRecord, srcCurrency: string, bearer?: ChargeBearer) {
  if (data.amountWithOutCharge !== undefined) return sumAmounts([debit, -data.amountWithOutCharge])
  if (data.chargeAmount !== undefined) return srcCurrency === 'AED' ? data.chargeAmount : undefined
  return bearer && data.chargesByBearer?.[bearer]
}

/** The rate and the costs, in rows that add up. */
export function priceRowsOf(
  accInfo: AccountSelection,
  amtInfo: AmountRecord,
  bearer: ChargeBearer | undefined,
  t: Translate,
  hasPromo = false,
): ReviewRows {
  const { serviceTypeCode: type, source, country } = accInfo
  const { transactionCurrency, fxDeal, data } = amtInfo
  const { exchangeRate, chargesByBearer, convertedAmount, chargeAmount = 0 } = data
  const srcCurrency = source?.currency ?? ''
  const debitAmount = debitOf(amtInfo, bearer)
  const charge = chargeIn(debitAmount, amtInfo, srcCurrency, bearer)
  const destCurrency = country?.nativeCurrency ?? ''
  const isQuickRemit = type === TransferType.QUICK_REMIT
  const isCrossCurrency = transactionCurrency !== srcCurrency
  const hasOzaNote =
    isOzaApp() && chargeAmount >= 1 && (country?.code === QRCountry.IN || country?.code === QRCountry.PK)
  const chargeNotes = [
    // The bank charges in dirhams, whatever the account's currency.
    isQuickRemit &&
      chargeAmount > 0 &&
      srcCurrency !== 'AED' &&
      t('moneyTransfer.review.charge.chargeQuickInfo', { amount: money(chargeAmount, 'AED') }),
    hasOzaNote && t('moneyTransfer.review.charge.chargeQuickInfoOza'),
    isQuickRemit && !!charge && t('moneyTransfer.review.charge.additionalChargeInfo'),
  ]
  const label = t('moneyTransfer.review.exchangeRate')

  const rateRow = (rate: number) =>
    isQuickRemit
      ? { label, value: quickRemitRate(rate, srcCurrency, destCurrency) }
      : isCrossCurrency && { label, value: rate }
  return [
    !!exchangeRate && rateRow(exchangeRate),
    charge !== undefined && {
      label: t('moneyTransfer.review.charge.debitAmount'),
      value: money(sumAmounts([debitAmount, -charge]), srcCurrency),
    },
    charge !== undefined && {
      label: t('moneyTransfer.review.charge.chargesText'),
      value: money(charge, srcCurrency),
      note: chargeNotes.filter(Boolean).join('\n'),
    },
    // With another source currency, the charge can't be separated from the amount.
    charge === undefined &&
      chargeAmount > 0 && { label: t('moneyTransfer.review.charge.chargesText'), value: money(chargeAmount, 'AED') },
    {
      label: t(
        hasPromo
          ? 'moneyTransfer.account.promoCode.beforePromo'
          : charge !== undefined
            ? 'moneyTransfer.review.charge.totalDebitAmount'
            : chargesByBearer
              ? 'moneyTransfer.review.amount.beforeCharges'
              : 'moneyTransfer.review.amount.debitLabel',
      ),
      value: money(debitAmount, srcCurrency),
      ...(!fxDeal && movesWithRate(srcCurrency, transactionCurrency, charge ?? chargeAmount) && indicative(t)),
      strong: true,
    },
    isQuickRemit && {
      label: t('moneyTransfer.review.amount.recieveLabel'),
      value: money(convertedAmount, destCurrency),
      ...(destCurrency !== transactionCurrency && indicative(t, false)),
    },
  ]
}

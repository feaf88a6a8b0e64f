import { describeSource } from '@/core/journey/sources'
import type { Party, ReviewRows } from '@/core/journey/summary'
import { getCurrencyFormattedString as money, sumAmounts } from '@/core/utils/amounts'
import type { Translate } from '@/core/utils/errorTexts'
import { isOzaApp } from '@/core/utils/segments'
import { accountText } from '@/features/beneficiaries/components/status'
import { QRCountry, TransferType } from '@/features/beneficiaries/vocabulary'
import type { ChargeBearer } from '../vocabulary'
import type { AccountChoice, AccountSelection, AmountRecord, Destination } from './types'
import './texts'

/** Cut, not rounded: a rate must not promise more than there is. */
const trunc6 = (rate: number) => Math.trunc(Number((rate * 1e6).toPrecision(15))) / 1e6

/** Rupees are known by how many of them a dirham buys. */
export const quickRemitRate = (rate: number, srcCurrency: string, destCurrency: string) =>
  destCurrency === 'INR' || destCurrency === 'PKR'
    ? `1 ${srcCurrency} = ${trunc6(rate > 1 ? rate : 1 / rate)} ${destCurrency}`
    : `1 ${destCurrency} = ${trunc6(rate)} ${srcCurrency}`

const describeDestination = (destination: Destination): Party =>
  destination.id
    ? { name: destination.fullName || destination.nickname, identifier: accountText(destination.accountNumber) }
    : describeSource(destination)

export const partiesOf = ({ source, destination }: Pick<AccountChoice, 'source' | 'destination'>, t: Translate) => ({
  from: { ...describeSource(source), label: t('moneyTransfer.review.account.debitLabel') },
  to: {
    ...describeDestination(destination),
    label: t(`moneyTransfer.review.${destination.id ? 'bene' : 'account'}.creditLabel`),
  },
})

/** What leaves the account, once the customer has said who bears the charges. */
export function debitOf({ data }: AmountRecord, bearer?: ChargeBearer) {
  const debitAmount = sumAmounts([data.accountCurrencyAmount, bearer && data.chargesByBearer?.[bearer]])
  const amountWithOutCharge = data.amountWithOutCharge ?? data.accountCurrencyAmount
  return { debitAmount, amountWithOutCharge, charge: sumAmounts([debitAmount, -amountWithOutCharge]) }
}

/** The rate and the costs, in rows that add up. */
export function priceRowsOf(
  accInfo: AccountSelection,
  amtInfo: AmountRecord,
  bearer: ChargeBearer | undefined,
  t: Translate,
): ReviewRows {
  const { serviceTypeCode: type, source, country } = accInfo
  const { transactionCurrency, data } = amtInfo
  const { exchangeRate, chargesByBearer, convertedAmount, chargeAmount = 0 } = data
  const { debitAmount, amountWithOutCharge, charge } = debitOf(amtInfo, bearer)
  const srcCurrency = source?.currency ?? ''
  const destCurrency = country?.nativeCurrency ?? ''
  const isQuickRemit = type === TransferType.QUICK_REMIT
  const isCrossCurrency = transactionCurrency !== srcCurrency
  const hasCharges = isQuickRemit || Boolean(chargesByBearer && bearer)
  const hasOzaNote =
    isOzaApp() && chargeAmount >= 1 && (country?.code === QRCountry.IN || country?.code === QRCountry.PK)
  const chargeNotes = [
    // The bank sets its charge in dirhams, whatever the account holds.
    isQuickRemit &&
      chargeAmount > 0 &&
      srcCurrency !== 'AED' &&
      t('moneyTransfer.review.charge.chargeQuickInfo', { amount: money(chargeAmount, 'AED') }),
    hasOzaNote && t('moneyTransfer.review.charge.chargeQuickInfoOza'),
    isQuickRemit && charge > 0 && t('moneyTransfer.review.charge.additionalChargeInfo'),
  ]
  const label = t('moneyTransfer.review.exchangeRate')

  const rateRow = (rate: number) =>
    isQuickRemit
      ? { label, value: quickRemitRate(rate, srcCurrency, destCurrency) }
      : isCrossCurrency && {
          label,
          value: rate,
          note: t('moneyTransfer.review.rateUnit', { srcCurrency, transactionCurrency }),
        }
  return [
    !!exchangeRate && rateRow(exchangeRate),
    hasCharges && {
      label: t('moneyTransfer.review.charge.debitAmount'),
      value: money(amountWithOutCharge, srcCurrency),
    },
    hasCharges && {
      label: t('moneyTransfer.review.charge.chargesText'),
      value: money(charge, srcCurrency),
      note: chargeNotes.filter(Boolean).join('\n'),
    },
    {
      label: t(
        hasCharges
          ? 'moneyTransfer.review.charge.totalDebitAmount'
          : `moneyTransfer.review.amount.${chargesByBearer ? 'beforeCharges' : 'debitLabel'}`,
      ),
      value: money(debitAmount, srcCurrency),
      strong: true,
    },
    isQuickRemit && {
      label: t('moneyTransfer.review.amount.recieveLabel'),
      value: money(convertedAmount, destCurrency),
    },
  ]
}

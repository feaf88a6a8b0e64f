import { checkInvalidAmount } from '@/core/components/forms/amountText'
import type { Source } from '@/core/journey/sources'
import { formatCurrency } from '@/core/utils/amounts'
import type { TextKey, Translate } from '@/core/i18n/textKeys'
import type { Charity, Donation } from './state'

export const DONATION_LIMITS = { min: 1, max: 50_000 }

export const currencyOf = ({ currencyCode = 'AED' }: Charity) => currencyCode

export const charityName = (t: Translate, { serviceTypeCode, serviceType = '' }: Charity) =>
  t(`charity.charities.${serviceTypeCode}.name`, { defaultValue: serviceType })

export const charityCause = (t: Translate, { serviceTypeCode }: Charity) =>
  t(`charity.charities.${serviceTypeCode}.cause`, { defaultValue: '' })

export const organisationName = (t: Translate, organization: string) =>
  t(`charity.organisations.${organization}`, { defaultValue: organization })

/** The error text for the entered amount. Empty if it is valid. */
export function getDonationAmountError(t: Translate, text: string, currency: string, { min, max } = DONATION_LIMITS) {
  if (!text || checkInvalidAmount(text) || text.endsWith('.')) return t('validation.amount')
  const bound = (key: TextKey, placeholder: string, amount: number) =>
    t(key).replace('-currency-', currency).replace(placeholder, formatCurrency(amount, currency))
  if (Number(text) > max) return bound('charity.enterAmountLessThan', '-maxAmount-', max)
  return Number(text) < min ? bound('charity.enterAmountGreaterThan', '-minAmount-', min) : ''
}

export type TransferDetails = { transferAmount: number; account: Source; finTxnNo: string }

export const donationOf = (charity: Charity, { transferAmount, account, finTxnNo }: TransferDetails): Donation => ({
  fromAccount: account.accountNumber ?? '',
  toAccount: charity.accountNumber ?? '',
  amount: transferAmount,
  currency: currencyOf(charity),
  serviceType: charity.serviceTypeCode ?? '',
  finTxnNo,
  beneficiaryId: charity.id ?? '',
})

import type { Translate } from '@/core/i18n/textKeys'
import {
  type Beneficiary,
  BeneficiaryStatus,
  QRCountry,
  TransferType,
  TransferTypeQR,
} from '@/features/beneficiaries/shared/vocabulary'
import '@/features/beneficiaries/texts'
import { type Currency, isCcyXauXag } from '../shared/vocabulary'
import type { AccountSelection } from './types'

/** Account, amount, review and one-time password. Transfers between own accounts need no password. */
export type Step = 1 | 2 | 3 | 4

export const getProgress = (step: Step, type: string) =>
  (type === TransferType.WITHIN_CIF ? [0.33, 0.66, 1, 1] : [0.25, 0.5, 0.75, 1])[step - 1]

export const getHeaderText = (t: Translate, type: string) =>
  t(`moneyTransfer.account.${type}.header`, { defaultValue: '' })

export const getCountryCode = (type: string, countryCode: string) =>
  type === TransferType.QUICK_REMIT ? countryCode : ''

export const getLabelForAmountInput = (code: string, t: Translate) =>
  t(`moneyTransfer.amountSelection.transferAmount.label${isCcyXauXag(code) ? code : ''}`)

/** The bank's code for a kind of transfer and its beneficiaries. */
export function getServiceType(type: string, country = '') {
  if (type === TransferType.NON_AED_LOCAL) return TransferType.INTERNATIONAL
  if (type !== TransferType.QUICK_REMIT || !country) return type
  if (country === QRCountry.IN) return TransferTypeQR.QRIN
  return country === QRCountry.PK ? TransferTypeQR.QRPK : TransferType.INTERNATIONAL
}

/** Whether a transfer stays within this bank, which makes it free of charge. */
export const staysInBank = (type: string) => type === TransferType.WITHIN_CIF || type === TransferType.WITHIN_VELMORA

/**
 * Whether an account at this bank receives another currency than the amount's. Quotes don't contain that conversion.
 */
export const isConverted = (type: string, received: string | undefined, currency: string) =>
  staysInBank(type) && Boolean(received) && received !== currency

/** Whether any of the bank's currencies can be sent. */
export const isInAnyCurrency = (type: string) =>
  type === TransferType.INTERNATIONAL || type === TransferType.NON_AED_LOCAL

/** Whether the transfer goes to another bank through the interbank network, with charges that one side has to bear. */
export const isExternal = (type: string) => type === TransferType.LOCAL || isInAnyCurrency(type)

type Ends = { source?: { currency?: string }; destination?: { currency?: string } }

/** The currencies that the customer can choose for the amount. */
export function getCurrencyInfo(
  { source, destination }: Ends,
  type: string,
  currencies: Currency[] = [],
  service: AccountSelection = {},
): { list: Currency[]; defaultCurrency: Currency | undefined } {
  const of = (codes: (string | false | undefined)[], code = '') => ({
    list: [...new Set(codes)].flatMap((one) => (one ? { code: one } : [])),
    defaultCurrency: { code },
  })
  const [from, to] = [source?.currency, destination?.currency]
  if (type === TransferType.LOCAL) return of(['AED'], 'AED')
  if (isInAnyCurrency(type))
    return { list: currencies.filter(({ code }) => code !== 'AED'), defaultCurrency: undefined }
  if (type !== TransferType.QUICK_REMIT) return isCcyXauXag(from) ? of([from], from) : of([from, to], to || from)
  const native = service.country?.nativeCurrency
  return of([native !== 'PKR' && native !== 'IDR' && from, native], native)
}

/**
 * The beneficiaries that a kind of transfer can pay. Abroad, new ones can be paid within limits during the cooling
 * period.
 */
export function beneficiariesFor(all: Beneficiary[], type: string, countryCode = '') {
  const isQuickRemit = type === TransferType.QUICK_REMIT
  const code = isQuickRemit && !countryCode ? TransferType.INTERNATIONAL : getServiceType(type, countryCode)
  const isElsewhere = isQuickRemit && code === TransferType.INTERNATIONAL
  const country = isElsewhere ? countryCode : type === TransferType.NON_AED_LOCAL ? QRCountry.AE : undefined
  return all.filter(
    ({ serviceTypeCode, status, bankCountryISO = '' }) =>
      serviceTypeCode === code &&
      (country === undefined || bankCountryISO === country) &&
      (status === BeneficiaryStatus.ACTIVE ||
        (status === BeneficiaryStatus.IN_COOLING_PERIOD && (isQuickRemit || isInAnyCurrency(type)))),
  )
}

/** Whether new beneficiaries are left out until their cooling period ends. */
export const isSomebodyWaiting = (all: Beneficiary[], type: string) =>
  !isInAnyCurrency(type) &&
  all.some(({ serviceTypeCode, status }) => serviceTypeCode === type && status === BeneficiaryStatus.IN_COOLING_PERIOD)

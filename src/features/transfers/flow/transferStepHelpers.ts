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

/** The account, the amount, the review and the one-time password, which own accounts do without. */
export type Step = 1 | 2 | 3 | 4

export const getProgress = (step: Step, type: string) =>
  (type === TransferType.WITHIN_CIF ? [0.33, 0.66, 1, 1] : [0.25, 0.5, 0.75, 1])[step - 1]

export const getHeaderText = (t: Translate, type: string) =>
  t(`moneyTransfer.account.${type}.header`, { defaultValue: '' })

export const getCountryCode = (type: string, countryCode: string) =>
  type === TransferType.QUICK_REMIT ? countryCode : ''

export const getLabelForAmountInput = (code: string, t: Translate) =>
  t(`moneyTransfer.amountSelection.transferAmount.label${isCcyXauXag(code) ? code : ''}`)

/** The code under which the bank knows a kind of transfer and its beneficiaries. */
export function getServiceType(type: string, country = '') {
  if (type === TransferType.NON_AED_LOCAL) return TransferType.INTERNATIONAL
  if (type !== TransferType.QUICK_REMIT || !country) return type
  if (country === QRCountry.IN) return TransferTypeQR.QRIN
  return country === QRCountry.PK ? TransferTypeQR.QRPK : TransferType.INTERNATIONAL
}

/** Nobody takes charges for it. */
export const staysInBank = (type: string) => type === TransferType.WITHIN_CIF || type === TransferType.WITHIN_VELMORA

/** Whether an account at this bank gets another currency than the amount's. No quote tells of that. */
export const isConverted = (type: string, received: string | undefined, currency: string) =>
  staysInBank(type) && Boolean(received) && received !== currency

/** It may go in any of the currencies that the bank deals in. */
export const isInAnyCurrency = (type: string) =>
  type === TransferType.INTERNATIONAL || type === TransferType.NON_AED_LOCAL

/** It goes to another bank by the banks' own network, with charges that somebody has to bear. */
export const isExternal = (type: string) => type === TransferType.LOCAL || isInAnyCurrency(type)

type Ends = { source?: { currency?: string }; destination?: { currency?: string } }

/** The currencies that the amount may be given in. */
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

/** Whom a kind of transfer pays. Abroad the bank pays somebody new in the cooling period too, within limits. */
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

/** Whether somebody new is left out until their cooling period ends. */
export const isSomebodyWaiting = (all: Beneficiary[], type: string) =>
  !isInAnyCurrency(type) &&
  all.some(({ serviceTypeCode, status }) => serviceTypeCode === type && status === BeneficiaryStatus.IN_COOLING_PERIOD)

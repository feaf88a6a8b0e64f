import type { Translate } from '@/core/i18n/textKeys'
import { describeSource, isCardSource } from '@/core/journey/sources'
import { searchItems } from '@/core/lists/search'
import { getCountryName, searchedNamesOf } from '@/core/utils/countries'
import { maskNumber } from '@/core/utils/masks'
import { BeneficiaryStatus, QRCountry } from '@/features/beneficiaries/shared/vocabulary'
import { isCcyXauXag, type TransferSource } from '../../shared/vocabulary'
import { isDomestic, isOwnAccount, ServiceTypeCodes } from '../moneyTransferConstants'
import type { Payee } from '../types'

export const ServiceProviderValues = {
  ALL: 'allBeneficiaries',
  FAV: 'favorites',
  INT: 'international',
  LOC: 'local',
  VLM: 'myVelmoraAcc',
} as const
export type ServiceProviderValues = (typeof ServiceProviderValues)[keyof typeof ServiceProviderValues]

export const getFilters = (t: Translate, hidesOwn: boolean) =>
  Object.values(ServiceProviderValues)
    .filter((serviceType) => !hidesOwn || serviceType !== ServiceProviderValues.VLM)
    .map((serviceType, key) => ({ key, serviceType, text: t(`sendMoney.${serviceType}`) }))

export const ownPayee = (account: TransferSource): Payee => ({
  id: account.accountNumber ?? '',
  accountNumber: account.accountNumber ?? '',
  serviceTypeCode: ServiceTypeCodes.WITHIN_VELMORA,
  nickname: describeSource(account).name,
  currency: account.currency,
  bankCountryISO: QRCountry.AE,
  status: account.status,
  availableBalance: account.availableBalance,
})

export const nameOfPayee = ({ nickname, fullName }: Payee) => nickname || fullName || ''

/** The line below a name: the end of the account number, and the bank or the currency. */
export const accountOfPayee = (payee: Payee) =>
  [maskNumber(payee.accountNumber), payee.bankName ?? payee.currency].filter(Boolean).join(' | ')

const isCcyAedUsd = (currency?: string) => currency === 'AED' || currency === 'USD'

/** Metal can be traded only for dirhams and dollars. */
function filterBaseOnXauXag({ currency }: Payee, sourceCurrency: string) {
  if (isCcyXauXag(sourceCurrency)) return currency === sourceCurrency || isCcyAedUsd(currency)
  return isCcyAedUsd(sourceCurrency) || !isCcyXauXag(currency)
}

const CARD_COUNTRIES: string[] = [QRCountry.AE, QRCountry.IN, QRCountry.PK]
const filterBeneWhenCCisSource = (payee: Payee) =>
  !isOwnAccount(payee) && CARD_COUNTRIES.includes(payee.bankCountryISO ?? '')

export const canPay = (source: TransferSource, payee: Payee) =>
  filterBaseOnXauXag(payee, source.currency) &&
  (isCardSource(source) ? filterBeneWhenCCisSource(payee) : source.accountNumber !== payee.accountNumber)

const quickFilterBene: Record<ServiceProviderValues, (payee: Payee) => boolean> = {
  [ServiceProviderValues.ALL]: () => true,
  [ServiceProviderValues.FAV]: ({ favorite }) => Boolean(favorite),
  [ServiceProviderValues.INT]: (payee) => !isDomestic(payee),
  [ServiceProviderValues.LOC]: (payee) => isDomestic(payee) && !isOwnAccount(payee),
  [ServiceProviderValues.VLM]: isOwnAccount,
}

const beneficiarySearchColumns = ['fullName', 'nickname', 'bankName', 'bankCountry'] as const

type Wanted = { query?: string; filter?: ServiceProviderValues; source?: TransferSource }

/** The payees that the source can pay and that match the search and the chip. Drafts are never included. */
export function getFilteredBeneList(
  payees: Payee[],
  { query = '', filter = ServiceProviderValues.ALL, source }: Wanted,
) {
  const shown = payees.filter(
    (payee) =>
      payee.status !== BeneficiaryStatus.DRAFT && (!source || canPay(source, payee)) && quickFilterBene[filter](payee),
  )
  // The bank returns country names in English.
  return searchItems(shown, query, (payee) => [
    nameOfPayee(payee),
    ...beneficiarySearchColumns.map((column) => payee[column]),
    getCountryName(payee.bankCountryISO),
    ...searchedNamesOf(payee.bankCountryISO),
  ])
}

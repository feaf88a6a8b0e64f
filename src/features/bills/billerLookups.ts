import { formatCurrency } from '@/core/utils/amounts'
import type { SectionIn, Translate } from '@/core/i18n/textKeys'
import { combinedServices } from './billerCodes'
import { billerName } from './billerKits'
import type { BillerService, ServiceCategory } from './types'
import './texts'

export const basekey = 'billPaymentBeneficiaries.billPaymentServices'

type Tables = Record<string, SectionIn<typeof basekey> | undefined>

const namer = (tables: Tables) => (serviceGroup: string | undefined, code: string, t: Translate) => {
  const table = tables[serviceGroup ?? '']
  return table ? t(`${basekey}.${table}.${code}`, { defaultValue: '' }) : ''
}

export const getServiceTypeName = namer({ Etisalat: 'EtisalatTypes', Du: 'DuTypes', ADC: 'ADCSubtypes' })
export const getServiceSubtypeName = namer({
  Etisalat: 'EtisalatPostpaidSubtypes',
  Du: 'DuPostpaidSubtypes',
  'AADC/ADDC': 'ADCSubtypes',
})

export type NamedService = BillerService & { name: string }

/** The services of a combined entry. The entry's rules apply to each. */
export const secondLevelSubtypes = (parent: BillerService, t: Translate): NamedService[] =>
  (parent.subTypes ?? []).map((code) => ({
    ...parent,
    parentServiceTypeCode: parent.serviceTypeCode,
    serviceTypeCode: code,
    name: getServiceSubtypeName(parent.serviceGroup, code, t) || billerName(t, code),
  }))

/** All services that can be paid, in one list. */
export const payableServices = (services: BillerService[], t: Translate): NamedService[] =>
  services.flatMap((service) => {
    const { serviceGroup, serviceTypeCode, serviceType, subTypes } = service
    if (combinedServices.includes(serviceTypeCode) && subTypes?.length) return secondLevelSubtypes(service, t)
    const name = getServiceTypeName(serviceGroup, serviceTypeCode, t) || billerName(t, serviceTypeCode, serviceType)
    return { ...service, name }
  })

/** The record with this code, or the combined entry that contains it. */
export const getBillerData = (services: readonly BillerService[] | undefined, code: string) =>
  services?.find(({ serviceTypeCode }) => serviceTypeCode === code) ??
  services?.find(({ subTypes }) => subTypes?.includes(code))

export const isPartialPaymentAllowed = (biller?: Pick<BillerService, 'partialPayment'>) =>
  biller?.partialPayment === true

/** The text about the amount due, which also says whether there is anything to pay. */
export function getOutstandingForPostpaidMsg(given: { amount?: number; partialAllowed?: boolean; t: Translate }) {
  const { amount, partialAllowed, t } = given
  if (typeof amount !== 'number' || Number.isNaN(amount)) return undefined
  const sign = amount > 0 ? 'positive' : amount < 0 ? 'negative' : 'zero'
  const subtitle = t(`myBillPayments.${sign}OutstandingDetectedPartial${partialAllowed ? 'Allowed' : 'NotAllowed'}`)
  return {
    title: t(amount > 0 ? 'myBillPayments.outstandingDetectedTitle' : 'myBillPayments.noOutstandingDetectedTitle'),
    subtitle: subtitle.replace('--amount--', formatCurrency(Math.abs(amount), 'AED')),
    enablePay: Boolean(partialAllowed) || amount > 0,
  }
}

export const BillPaymentFilterKey = {
  ALL: 0,
  TELECOM: 1,
  UTILITY: 2,
  RTA: 3,
  NOQODI: 4,
  CREDIT_CARD_BILLS: 5,
} as const
export type BillPaymentFilterKey = (typeof BillPaymentFilterKey)[keyof typeof BillPaymentFilterKey]

export type BillFilter = { key: BillPaymentFilterKey; text: string; serviceType?: string }

const filters = [
  [BillPaymentFilterKey.ALL, 'billPaymentBeneficiaries.filters.all', undefined],
  [BillPaymentFilterKey.TELECOM, 'billPaymentBeneficiaries.filters.telecom', 'Telecom'],
  [BillPaymentFilterKey.UTILITY, 'billPaymentBeneficiaries.filters.utilityServices', 'Utility Services'],
  [BillPaymentFilterKey.RTA, 'billPaymentBeneficiaries.filters.rta', 'RTA'],
  [BillPaymentFilterKey.NOQODI, 'billPaymentBeneficiaries.filters.noqodi', 'Wallets'],
  [BillPaymentFilterKey.CREDIT_CARD_BILLS, 'billPaymentBeneficiaries.filters.creditCardBills', 'Card Payments'],
] as const

export const getFilters = (t: Translate): BillFilter[] =>
  filters.map(([key, name, serviceType]) => ({ key, text: t(name), serviceType }))

/** The beneficiaries or billers in the filter's category. */
export const getFilteredList = <Item extends Pick<ServiceCategory, 'category'>>(
  list: Item[] = [],
  filter?: BillFilter,
) => (filter?.serviceType ? list.filter(({ category }) => category === filter.serviceType) : list)

export const categoryName = (t: Translate, category = '') =>
  getFilters(t).find(({ serviceType }) => serviceType === category)?.text ?? category

export const groupName = (t: Translate, group = '') =>
  t(`billPaymentBeneficiaries.billers.${group}.name`, { defaultValue: group })

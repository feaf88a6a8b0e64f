import { ActionKeys } from '@/core/session/actionKeys'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'

/** A kind of transfer, or a tool in the same list. */
export type TransferServiceRecord = {
  serviceTypeCode?: string
  group?: string
  name?: string
  order?: number
  restrictKeys?: string[]
}

const ownEntries: TransferServiceRecord[] = [
  { serviceTypeCode: TransferType.NON_AED_LOCAL, group: 'local-transfer', name: 'To an Non AED' },
  { serviceTypeCode: TransferType.QRDASHBOARD, group: 'manage-transfer' },
  { serviceTypeCode: TransferType.SWIFTGPI, group: 'manage-transfer' },
  { serviceTypeCode: TransferType.VIEWBENEFICIARY, group: 'manage-transfer' },
]

/** The bank's catalogue lists them as transfers. The app shows them under payments. */
const charities = ['DCARE', 'DALBR', 'BALKH']

const serviceOrder = (isOza: boolean): Record<string, number> => ({
  [TransferType.INTERNATIONAL]: isOza ? 12 : 11,
  [TransferType.QUICK_REMIT]: isOza ? 11 : 12,
  [TransferType.LOCAL]: 21,
  [TransferType.NON_AED_LOCAL]: 22,
  [TransferType.M2M]: 23,
  [TransferType.WITHIN_CIF]: 31,
  [TransferType.WITHIN_VELMORA]: 32,
})

/** The key that restricts each kind of transfer. */
export const serviceRestrictKeys: Record<string, string> = {
  [TransferType.WITHIN_CIF]: ActionKeys.MONEYTRANSFERS_WITHINACCOUNTS_VIEW,
  [TransferType.WITHIN_VELMORA]: ActionKeys.MONEYTRANSFERS_VELMORAACCOUNT_VIEW,
  [TransferType.LOCAL]: ActionKeys.MONEYTRANSFERS_NONVELMORAACCOUNT_VIEW,
  [TransferType.NON_AED_LOCAL]: ActionKeys.MONEYTRANSFERS_INTERNATIONALACCOUNT_VIEW,
  [TransferType.M2M]: ActionKeys.MONEYTRANSFER_M2M_VIEW,
  [TransferType.INTERNATIONAL]: ActionKeys.MONEYTRANSFERS_INTERNATIONALACCOUNT_VIEW,
  [TransferType.QUICK_REMIT]: ActionKeys.MONEYTRANSFERS_QUICKREMIT_VIEW,
}

const LAST = 100

/** Adds the app's own entries to the bank's catalogue, and sorts them in the app's order with the tools last. */
export function completeServices(catalogue: TransferServiceRecord[], isOza: boolean): TransferServiceRecord[] {
  if (!catalogue.length) return []
  return [...catalogue, ...ownEntries]
    .filter(({ serviceTypeCode = '' }) => !charities.includes(serviceTypeCode))
    .map((service) => {
      const code = service.serviceTypeCode ?? ''
      const key = serviceRestrictKeys[code]
      const restrictKeys = key ? [ActionKeys.MONEYTRANSFERS_VIEW, key] : undefined
      return { ...service, order: serviceOrder(isOza)[code], restrictKeys }
    })
    .sort((one, other) => (one.order ?? LAST) - (other.order ?? LAST))
}

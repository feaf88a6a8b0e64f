import {
  BENE_INTERNATIONAL_DETAILS,
  BENE_NON_VELMORA_DETAILS,
  BENE_VELMORA_DETAILS,
} from '@/core/navigation/routeNames'
import { type Beneficiary, QRCountry, TransferType, TransferTypeQR } from './vocabulary'

type DetailRoute = typeof BENE_VELMORA_DETAILS | typeof BENE_NON_VELMORA_DETAILS | typeof BENE_INTERNATIONAL_DETAILS

export const ServiceTypeCodeRoutes: Record<string, DetailRoute> = {
  [TransferType.WITHIN_VELMORA]: BENE_VELMORA_DETAILS,
  [TransferType.LOCAL]: BENE_NON_VELMORA_DETAILS,
  [TransferType.INTERNATIONAL]: BENE_INTERNATIONAL_DETAILS,
  [TransferType.QUICK_REMIT]: BENE_INTERNATIONAL_DETAILS,
  [TransferTypeQR.QRIN]: BENE_INTERNATIONAL_DETAILS,
  [TransferTypeQR.QRPK]: BENE_INTERNATIONAL_DETAILS,
}

export const detailRouteOf = ({ serviceTypeCode }: Pick<Beneficiary, 'serviceTypeCode'>) =>
  ServiceTypeCodeRoutes[serviceTypeCode] ?? BENE_INTERNATIONAL_DETAILS

/** The filters, in the order of their chips. */
export const BeneficiaryFilterTypes = {
  ALL: 0,
  WITHIN_VELMORA: 1,
  LOCAL: 2,
  LOCAL_NON_AED: 3,
  INTERNATIONAL: 4,
  QUICK_REMIT: 5,
} as const
export type BeneficiaryFilterTypes = (typeof BeneficiaryFilterTypes)[keyof typeof BeneficiaryFilterTypes]

/** The kinds of beneficiary that can be added, in display order. */
export const BENEFICIARY_KINDS = [
  TransferType.WITHIN_VELMORA,
  TransferType.LOCAL,
  TransferType.NON_AED_LOCAL,
  TransferType.INTERNATIONAL,
  TransferType.QUICK_REMIT,
] as const
export type BeneficiaryKind = (typeof BENEFICIARY_KINDS)[number]

/** The bank stores an account in the UAE with another currency as an international one. */
export function kindOf({ serviceTypeCode: code, bankCountryISO, bankCountry }: Partial<Beneficiary>): BeneficiaryKind {
  if (code === TransferType.WITHIN_VELMORA || code === TransferType.LOCAL) return code
  if (code?.startsWith('QR')) return TransferType.QUICK_REMIT
  return (bankCountryISO ?? bankCountry) === QRCountry.AE ? TransferType.NON_AED_LOCAL : TransferType.INTERNATIONAL
}

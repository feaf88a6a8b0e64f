import { QRCountry, TransferType } from '@/features/beneficiaries/shared/vocabulary'

/** The titles of the transfer terms in the content system. */
export const TermsConditionTypes = {
  COMMON_CPR_TNC: 'common-cpr-tnc',
  QR: 'qr',
  QRI: 'qri',
  QRP: 'qrp',
  TRANSFER_LOCAL_AED: 'transfer-local-aed',
  TRANSFER_SWIFT: 'transfer-swift',
  TRANSFER_WITHIN_CIF: 'transfer-within-cif',
} as const
export type TermsConditionTypes = (typeof TermsConditionTypes)[keyof typeof TermsConditionTypes]

const tncTypeByTransferType: Record<string, TermsConditionTypes> = {
  [TransferType.WITHIN_CIF]: TermsConditionTypes.TRANSFER_WITHIN_CIF,
  [TransferType.WITHIN_VELMORA]: TermsConditionTypes.TRANSFER_WITHIN_CIF,
  [TransferType.LOCAL]: TermsConditionTypes.TRANSFER_LOCAL_AED,
  [TransferType.NON_AED_LOCAL]: TermsConditionTypes.TRANSFER_SWIFT,
  [TransferType.INTERNATIONAL]: TermsConditionTypes.TRANSFER_SWIFT,
}

/** The terms for a kind of transfer. For a quick remit they depend on the country. */
export function getTncServiceType(type: string, country?: string) {
  if (type === TransferType.QUICK_REMIT && country === QRCountry.IN) return TermsConditionTypes.QRI
  if (type === TransferType.QUICK_REMIT && country === QRCountry.PK) return TermsConditionTypes.QRP
  return tncTypeByTransferType[type] ?? TermsConditionTypes.QR
}

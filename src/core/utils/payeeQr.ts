/** Whom a payment code pays. */
export const BeneficiaryUserType = { CONSUMER: 'CONSUMER', MERCHANT: 'MERCHANT', NONE: 'NONE' } as const
export type BeneficiaryUserType = keyof typeof BeneficiaryUserType

/** The seventh and eighth characters of a payment code tell a person from a shop; a code that does not tell is a shop's. */
export const getBeneficiaryUserTypeFromQr = (text: string): BeneficiaryUserType =>
  text.length > 8 && text.slice(6, 8) === '01' ? BeneficiaryUserType.CONSUMER : BeneficiaryUserType.MERCHANT

/** The kind of payee that a payment code pays. */
export const BeneficiaryUserType = { CONSUMER: 'CONSUMER', MERCHANT: 'MERCHANT', NONE: 'NONE' } as const
export type BeneficiaryUserType = keyof typeof BeneficiaryUserType

/** The seventh and eighth characters of a payment code are "01" for a person. Any other code is a shop's. */
export const getBeneficiaryUserTypeFromQr = (text: string): BeneficiaryUserType =>
  text.length > 8 && text.slice(6, 8) === '01' ? BeneficiaryUserType.CONSUMER : BeneficiaryUserType.MERCHANT

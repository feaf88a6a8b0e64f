import { type LoanProductType, PRODUCT_TYPE, type SegmentType, TNC_TYPES } from '../shared/loansEnums'

export type DocumentTypes = { productType?: LoanProductType; segment?: SegmentType }

const agreements: Record<string, string> = {
  OZA: TNC_TYPES.OZA_TERM,
  OZA_STL: TNC_TYPES.OZA_STL_TERM,
  PBST: TNC_TYPES.PBST_TERM,
}
const isFinance = (productType?: LoanProductType) => productType === PRODUCT_TYPE.ISLAMIC

export const agreementOf = (journeyType: string, { productType }: DocumentTypes) =>
  agreements[journeyType] ??
  (isFinance(productType) ? TNC_TYPES.PERSONAL_FINANCE_CUSTOMER_AGREEMENT : TNC_TYPES.PERSONAL_LOANS_CUSTOMER_AGREEMENT)

export const generalTermsOf = ({ productType, segment }: DocumentTypes) =>
  productType && segment
    ? TNC_TYPES[`PERSONAL_${isFinance(productType) ? 'FINANCE' : 'LOANS'}_${segment}`]
    : TNC_TYPES.PERSONAL_LOANS_EXPAT

export const getKFS = (productType?: LoanProductType) =>
  isFinance(productType) ? 'PERSONAL_FINANCE_KFS' : 'PERSONAL_LOANS_KFS'

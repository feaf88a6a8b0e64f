import { pictureUrl } from '@/core/utils/pictureUrl'

export const ELIGIBILITY_ERROR_CODE = {
  JOINT_FLAG: 'WIPOS_5010',
  KYC_INVALID: 'WIPOS_5011',
  NO_CASA: 'WIPOS_5012',
  DORMANT_BLACKLISTED: 'WIPOS_5027',
  RESTRICTED_NATIONAL_CUSTOMER: 'WIPOS_6004',
} as const
export const VALIDATION_ERROR_CODE = { EXCEED_LIMIT: 'WIPOS_5041', MISSING_INFO: 'WIPOS_5047' } as const
export const SUBMISSION_ERROR_CODE = {
  FUND_TRANSFER_REQUEST_FAILED: 'WIPOS_5042',
  SUBMIT_DFM_REQUEST_FAILED: 'WIPOS_5044',
  ERROR_PDF_GENERATION: 'WIPOS_5045',
} as const

/** The companies with an IPO at the bank, by code. */
const ISSUER = { DEWA: 'DEWA', TECOM: 'TECOM Group', SALIK: 'Salik', EMPOWER: 'Empower' }

/** The company of the current IPO. */
export const CURRENT_IPO: keyof typeof ISSUER = 'EMPOWER'
export const CURRENT_IPO_TEXT_VIEW = ISSUER[CURRENT_IPO]

// Makes the URLs unique per start of the app, because the documents are replaced under the same name.
const startedAt = Date.now()
const documentUrl = (name: string) => pictureUrl(`wealth/common/ipo/${CURRENT_IPO}/en/${name}.pdf?t=${startedAt}`)
export const faqUrl = documentUrl('FAQ')
export const prospectusUrl = documentUrl('prospectus')
export const tncUrl = documentUrl('tnc')

export const CURRENCY = 'AED'
/** The national investor number. */
export const NIN = { LENGTH: 10 }
/** The bank's securities arm. */
export const BROKER_CODE = { VLMQ: 'VLMQ' }
/** The tranche reserved for the issuer's employees. */
export const TRANCHE_CATEGORY = { TRANCHE_3: 3 }
export const INVESTMENT_AMOUNT_TYPE = { CONTRIBUTION_AMOUNT: 0, LEVERAGE_AMOUNT: 1 } as const
export const IPO_FEEDBACK_ID = 'wealthIPOFeedback'
/** The journeys that open the local-equities journey. */
export const ENTRY_POINTS = { IPO: 'IPO' } as const

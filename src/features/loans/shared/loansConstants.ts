import { buildConfig } from '@/core/config/buildConfig'

// Amounts are in dirhams, ages in years, terms in months.
export const OTHER_COMPANY = { employerName: '', lineOfBusinessDesc: 'Other', pkEmployerId: 18, sourceDesc: 'Others' }
export const EXPAT_MIN_SALARY = 5000
export const EMIRATI_MIN_SALARY = 10_000

/** In per cent. */
export const ACTUAL_PROCESSING_FEE_DEFAULT = 1
export const PROCESSING_FEE_AED_DEFAULT = 100_000
export const AGENCY_FEE_AED_DEFAULT = 500
export const PROCESSING_FEE_DISCOUNT_DEFAULT = 0
/** The factor that adds VAT to a fee. */
export const TAX_AMOUNT = 1.05

export const EXPAT_ALLOWED_AGE = 60
export const EMIRATI_ALLOWED_AGE = 70
export const EXPAT_MAX_MORA_PERIOD = 4
export const EMIRATI_MAX_MORA_PERIOD = 5
/** The days of the moratorium that bear interest. */
export const EXPAT_SEGMENT_VALUE = 63
export const EMIRATI_SEGMENT_VALUE = 93
export const ST_SEGMENT_VALUE = 0
/** The maximum of all unsecured debts of a person. */
export const EXPAT_MUE_CAP_AED = 1_000_000
export const EMIRATI_MUE_CAP_AED = 3_000_000
export const EMIRATI_MUE_CAP_MULTIPLE = 99
export const MIN_ELIGIBILITY_DEFAULT = 15_000
export const MIN_ELIGIBILITY_ST = 2000
export const MIN_TOP_UP = 10_000
export const MIN_TENOR_DEFAULT_BT = 6
export const MIN_TENOR_DEFAULT_ST = 1

export const API_STATUS_SUCCESS = 'success'
export const API_STATUS_ERROR = 'error'
export const DEFAULT_RESUME_DAYS = 14
/** The default fee, used when the bank returns none. */
export const POSTPONEMENT_FEE = 105
/** The group of manually added debts. */
export const OTHER_PROVIDER_NUMBER = 'B99'
export const { VELMORA_UAEFTS_CODE, VELMORA_PROVIDER_NO } = buildConfig

export const CASA_TNC_CONV_URL = `${buildConfig.PUBLIC_SITE_URL}-/jssmedia/pdfs/personal/accounts-deposits/PB_TnC_for_Individuals_Eng.ashx`
export const CASA_TNC_ISLAMIC_URL = `${buildConfig.ISLAMIC_SITE_URL}-/jssmedia/pdfs/vsa/personal/kfs-tnc/VSA-Account-TnC-Eng_Ar.ashx`

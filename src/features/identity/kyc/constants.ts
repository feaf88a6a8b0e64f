export const RISK_LEVEL = { L1: 1, L2: 2, L3: 3 } as const
export const RISK_LEVEL_MAPPING: Record<number, string> = { 1: 'Level1', 2: 'Level2', 3: 'Level3' }
export const EMPLOYMENT_STATUS = { EMPLOYED: 1, SELF_EMPLOYED: 2, NOT_EMPLOYED: 3, UNKNOWN: 4 } as const
export type EmploymentStatus = (typeof EMPLOYMENT_STATUS)[keyof typeof EMPLOYMENT_STATUS]
export const SEGMENT = { RETAIL: 'RETAIL', WEALTH: 'WEALTH' } as const
export const RESIDENT_TYPE = { RESIDENT: 'Y', NON_RESIDENT: 'N' } as const
export const LEVEL2_VISA_PROFESSIONS = ['owner', 'partner', 'investor', 'shareholder', 'partner (female)']
export const STATUS_TRACKER_STEPS = ['SUBMITTED', 'IN_PROGRESS', 'AWAITING_INFORMATION', 'UPDATED', 'DECLINED'] as const
export const KYCEfrStatus = {
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
  HARD_STOP: 'HARD STOP',
  SOFT_STOP: 'SOFT STOP',
  PENDING: 'PENDING',
} as const
export const KYCEventCodes = {
  HIGH_RISK: 'High Risk',
  LOW_RISK: 'Low Risk',
  UAE_RESIDENT: 'UAE_Resident',
  UAE_NON_RESIDENT: 'NotAUAEResident',
  SUMMARY: 'KYC_Summary',
  SUCCESS: 'KYC_Sucess',
  ERROR: 'KYC_Error',
} as const
export const KYC_PROFILE_ERRORS = { CUSTOMER_DETAILS_NOT_FOUND: 'KYC-IND-1014' } as const

/** The risk level by the bank's customer identifier. */
export const CUSTOMER_IDENTIFIER_MAPPING: Record<string, number | undefined> = {
  IND_SAL_NORM: 1,
  IND_OTH_MINR: 2,
  IND_OTH_HWFE: 2,
  IND_SAL_RESX: 3,
  IND_OTH_NRNR: 2,
  IND_SAL_NRNR: 1,
  IND_OTH_PEPX: 3,
  IND_SAL_PEPX: 3,
  SLF_NOR_NORM: 2,
  SLF_OTH_RESX: 3,
  IND_EMP_UEMP: 2,
  IND_OTH_AMLX: 3,
  IND_SAL_AMLX: 3,
  IND_UMP_LVL3: 3,
}

export const DreamTypes = { CAR: 'CAR', CASH: 'CASH', GOLD: 'GOLD', WORLD_TOUR: 'WORLD_TOUR' } as const
export type DreamType = keyof typeof DreamTypes
export const isDreamType = (code: string): code is DreamType => Object.hasOwn(DreamTypes, code)

export const NOT_INTERESTED = 'NOT_INTERESTED'

/** The ways of earning entries. */
export const DreamCampaignTypes = {
  SALARY_TRANSFER: 'SALARY_TRANSFER',
  BALANCE: 'BALANCE',
  INTL_REMITTANCE: 'INTL_REMITTANCE',
  CARD_SPENDS: 'CARD_SPENDS',
  INSURANCE: 'INSURANCE',
  VTC: 'VTC',
  OZA_PIM: 'OZA_PIM',
  LOANS: 'LOANS',
  CC_APPLY: 'CC_APPLY',
} as const
export type DreamCampaignType = keyof typeof DreamCampaignTypes

// How often each way counts. After that it is complete.
export const SALARY_TRANSFER_THRESHOLD_VALUE = 1
export const OZA_PIM_THRESHOLD_VALUE = 1
export const BALANCE_THRESHOLD_VALUE = 3
export const CARD_SPENDS_THRESHOLD_VALUE = 11
export const INTL_REMITTANCE_THRESHOLD_VALUE = 11
export const VTC_THRESHOLD_VALUE = 4
export const INSURANCE_THRESHOLD_VALUE = 1
export const LOAN_THRESHOLD_VALUE = 1
export const CC_APPLY_THRESHOLD_VALUE = 1

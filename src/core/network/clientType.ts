/** The bank's back ends, one HTTP client each. */
export const ClientType = {
  /** the main gateway */
  VOL: 0,
  /** onboarding, and accounts of applicants who are not signed in */
  CASA: 1,
  /** identity checks */
  EFR: 2,
  LOANS: 3,
} as const
export type ClientType = (typeof ClientType)[keyof typeof ClientType]

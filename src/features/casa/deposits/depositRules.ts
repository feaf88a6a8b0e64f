import type { DepositDetails } from '@/features/products/shared/types'
import { tenureDatesTypes } from '../shared/casaConstants'

/** For conventional and Islamic deposits alike. */
export const MINIMUM_AMOUNTS: Record<string, number> = { AED: 10_000, USD: 3000, GBP: 2500 }

/** The bank uses either field name. */
export const balanceOf = ({ currentBalance, balance }: DepositDetails) => currentBalance ?? balance

export const PRODUCT_CODES = { FIXED: 'FDRTLA', UNFIXED: 'UNFDRA', ISLAMIC: 'IWKRET' }

/** What happens at maturity: pay out everything, renew the principal, renew everything. */
export const ROLLOVERS = ['PR', 'IY', 'PY'] as const
export type Rollover = (typeof ROLLOVERS)[number]

/** The codes of the same three options in an amendment. */
export const AMEND_OPTIONS_CODES = ['PN', 'IY', 'PY'] as const

export type TenureUnit = (typeof tenureDatesTypes)[keyof typeof tenureDatesTypes]

/** Returns undefined unless the tenure is between one month and five years. */
export function periodInDaysOf(count: string, unit: TenureUnit) {
  const months = Number(count) * (unit === tenureDatesTypes.YEAR ? 12 : 1)
  if (!Number.isInteger(months) || months < 1 || months > 60) return undefined
  return Math.floor(months / 12) * 365 + (months % 12) * 30
}

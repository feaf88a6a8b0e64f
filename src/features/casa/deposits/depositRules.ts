import type { DepositDetails } from '@/features/products/shared/types'
import { tenureDatesTypes } from '../shared/casaConstants'

/** The same for conventional and for Islamic deposits. */
export const MINIMUM_AMOUNTS: Record<string, number> = { AED: 10_000, USD: 3000, GBP: 2500 }

/** The details have it under one name or the other. */
export const balanceOf = ({ currentBalance, balance }: DepositDetails) => currentBalance ?? balance

export const PRODUCT_CODES = { FIXED: 'FDRTLA', UNFIXED: 'UNFDRA', ISLAMIC: 'IWKRET' }

/** At maturity: pay out all, renew the principal, renew all. */
export const ROLLOVERS = ['PR', 'IY', 'PY'] as const
export type Rollover = (typeof ROLLOVERS)[number]

/** The same three, as an amendment names them. */
export const AMEND_OPTIONS_CODES = ['PN', 'IY', 'PY'] as const

export type TenureUnit = (typeof tenureDatesTypes)[keyof typeof tenureDatesTypes]

/** Nothing for a tenure that isn't offered: from one month to five years. */
export function periodInDaysOf(count: string, unit: TenureUnit) {
  const months = Number(count) * (unit === tenureDatesTypes.YEAR ? 12 : 1)
  if (!Number.isInteger(months) || months < 1 || months > 60) return undefined
  return Math.floor(months / 12) * 365 + (months % 12) * 30
}

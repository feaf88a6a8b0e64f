export const WEALTH_BUNDLE_PRODUCT = {
  TAMSA_SAVER: 'TSPA',
  GLOBAL_TRADING: 'GSTA',
  INVEST_ACCOUNT: 'INVESTMENT',
  SECURED_LOAN: 'SECURE_LOAN',
} as const

export const WEALTH_BUNDLE_PRODUCT_ISLAMIC = {
  TAMSA_SAVER_IS: 'TSPIA',
  INVEST_ACCOUNT_IS: 'INVESTMENT_ISLAMIC',
} as const

type ValueOf<Table> = Table[keyof Table]
export type BundleProduct = ValueOf<typeof WEALTH_BUNDLE_PRODUCT> | ValueOf<typeof WEALTH_BUNDLE_PRODUCT_ISLAMIC>

/** The refusals for customers who don't qualify: because of their income, their account, or the chosen products. */
export const WEALTH_BUNDLE_ERROR_CODES = ['WLBP_CEC_4000', 'WLBP_CEC_4004', 'WLBP_CEC_4005']

const { TAMSA_SAVER, GLOBAL_TRADING, INVEST_ACCOUNT, SECURED_LOAN } = WEALTH_BUNDLE_PRODUCT

/** The selection after pressing one of the `offered` products or "all". The loan requires the investment account. */
export function toggleBundleProductSelection(
  selected: BundleProduct[],
  pressed: BundleProduct | 'all',
  offered: BundleProduct[],
): BundleProduct[] {
  if (pressed === 'all') return selected.length === offered.length ? [] : offered
  const next = selected.includes(pressed) ? selected.filter((code) => code !== pressed) : [...selected, pressed]
  if (!next.includes(INVEST_ACCOUNT)) return next.filter((code) => code !== SECURED_LOAN)
  const isTheLast = pressed === INVEST_ACCOUNT && next.includes(TAMSA_SAVER) && next.includes(GLOBAL_TRADING)
  return isTheLast ? offered : next
}

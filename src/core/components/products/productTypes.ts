/** The looks of a product in a list. */
export const ProductVariant = {
  LeftIconed: 'LeftIconed',
  TextHeaded: 'TextHeaded',
  StackedTextHeaded: 'StackedTextHeaded',
  LeftIconedGreyed: 'LeftIconedGreyed',
  InvestmentProduct: 'InvestmentProduct',
} as const

/** The kinds of products, by the names that their colours and click events go by. */
export const ProductType = {
  Account: 'Accounts',
  CreditCard: 'Cards',
  Loan: 'Loans',
  Deposit: 'Deposits',
  Insurance: 'Insurance',
  VelmoraTavrinor: 'VelmoraTavrinor',
  OrvanPoints: 'OrvanPoints',
  Investment: 'Investment',
  Gold: 'Gold',
  Silver: 'Silver',
  OzaPimAccounts: 'OzaPimAccounts',
  InsuranceOnboarding: 'InsuranceOnboarding',
  WealthOnboarding: 'WealthOnboarding',
  WealthAddNewAccount: 'WealthAddNewAccount',
  WealthLombard: 'WealthLombard',
  CoolingOffPeriod: 'CoolingOffPeriod',
} as const

export type ProductKind = (typeof ProductType)[keyof typeof ProductType]

export const ProductsEnum = { ORVANPOINTS: ProductType.OrvanPoints } as const

/** The short codes under which the bank's summaries list products. */
export const ProductShortCode = {
  Account: 'acc',
  Deposit: 'dep',
  VelmoraTavrinor: 'vtc',
  CreditCard: 'crd',
  Loan: 'lon',
} as const

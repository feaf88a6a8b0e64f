/** The looks of a product in a list. */
export const ProductVariant = {
  LeftIconed: 'LeftIconed',
  TextHeaded: 'TextHeaded',
  StackedTextHeaded: 'StackedTextHeaded',
  LeftIconedGreyed: 'LeftIconedGreyed',
  InvestmentProduct: 'InvestmentProduct',
} as const

/** The kinds of products. Their colours and click events use these names. */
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

/** The short codes of products in the bank's summaries. */
export const ProductShortCode = {
  Account: 'acc',
  Deposit: 'dep',
  VelmoraTavrinor: 'vtc',
  CreditCard: 'crd',
  Loan: 'lon',
} as const

/** The status or the kind of a product, as in the bank's summaries. */
export const ProductStatus = {
  NONE: 'NONE',
  ACTIVE: 'ACTIVE',
  DORMANT: 'DORMANT',
  BLOCKED: 'BLOCKED',
  TEMPORARY_LOCKED: 'LOCKED',
  PENDING_ACTIVATION: 'PENDING_ACTIVATION',
  /** Usable on a phone already, while the card itself is being delivered. */
  DIGITALLY_ACTIVE: 'DIGITALLY_ACTIVE',
  HOME_LOAN: 'HOME_LOAN',
  PERSONAL_LOAN: 'PERSONAL_LOAN',
  CAR_LOAN: 'CAR_LOAN',
  INVESTMENT_LOAN: 'INVESTMENT_LOAN',
  STEP_UP_DEPOSIT: 'STEP_UP_DEPOSIT',
  TERM_DEPOSIT: 'TERM_DEPOSIT',
  LIFE_INSURANCE: 'LIFE_INSURANCE',
  MOTOR_INSURANCE: 'MOTOR_INSURANCE',
  HOME_INSURANCE: 'HOME_INSURANCE',
  GSTA: 'USD',
  GOLD: 'XAU',
  SILVER: 'XAG',
  LOCALTRADING: 'LOCALTRADING',
  BONDS: 'BONDS',
  MATUAL_FUNDS: 'MATUAL_FUNDS',
  EQUITIES: 'EQUITIES',
  STRUCTRED_PRODUCTS: 'STRUCTRED_PRODUCTS',
} as const

/** The field of a product that contains its status or its kind. */
export const ProductStatusKey = {
  STATUS: 'status',
  CARD_STATUS: 'cardStatus',
  LOAN_TYPE: 'loanType',
  DEPOSIT_TYPE: 'depositType',
  INSURANCE_TYPE: 'insuranceType',
  INVESTMENT_TYPE: 'currency',
} as const

// Codes that the back ends know, shared by account opening, account services and wealth.

export const EmploymentTypeValues = {
  SALARIED: '1',
  SELF_EMPLOYED: '2',
  UNEMPLOYED: '3',
  STUDENT: '4',
  HOMEMAKER: '5',
  INVESTOR: '6',
  GCC_NATIONAL: '7',
} as const

export const ProductTypes = { NONE: 'NONE', ISLAMIC: 'ISLAMIC', CONVENTIONAL: 'CONVENTIONAL', OZA: 'OZA' } as const
export type ProductTypes = keyof typeof ProductTypes

/** The two kinds of a first account, and the numbered products that a customer may add. */
export const AccountTypes = {
  CURRENT_ACCOUNT: 'CURRENT_ACCOUNT',
  SAVINGS_ACCOUNT: 'SAVINGS_ACCOUNT',
  FOREIGN_CURRENCY_ACCOUNT: 0,
  BRIO_SAVER_ACCOUNT: 1,
  VANTA_MULTIPLIER_ACCOUNT: 2,
  WISP_SAVER_ACCOUNT: 3,
  SOLEN_BOUNS_ACCOUNT: 4,
  TAMSA_SAVER: 5,
  TAMSA_SAVER_PLUS: 6,
  DRIFT_CURRENT: 7,
} as const

/** Sessions name some segments in a short form and in a long one. */
export const USER_SEGMENT = {
  CONV_PVT: 'CONV_PVT',
  CONV: 'CONV',
  CONV_GOLD: 'CONV_GOLD',
  CONV_PRIVATE: 'CONV_PRIVATE',
  ISLAMIC: 'ISLAMIC',
  ISL_GOLD: 'ISL_GOLD',
  ISLAMIC_GOLD: 'ISLAMIC_GOLD',
  ISL_PVT: 'ISL_PVT',
  OZA: 'OZA',
  OZA_SIMPLE: 'OZA_SIMPLE',
  ISLAMIC_PRIVATE: 'ISLAMIC_PRIVATE',
} as const

export const ISLAMIC_TYPES = {
  ISLAMIC: 'ISLAMIC',
  ISL_GOLD: 'ISL_GOLD',
  ISL_PVT: 'ISL_PVT',
  ISLAMIC_GOLD: 'ISLAMIC_GOLD',
  ISLAMIC_PRIVATE: 'ISLAMIC_PRIVATE',
} as const

export const PRIVATE_AND_GOLD_TYPES = {
  CONV_PVT: 'CONV_PVT',
  ISL_PVT: 'ISL_PVT',
  CONV_GOLD: 'CONV_GOLD',
  ISL_GOLD: 'ISL_GOLD',
  ISLAMIC_GOLD: 'ISLAMIC_GOLD',
  ISLAMIC_PRIVATE: 'ISLAMIC_PRIVATE',
  CONV_PRIVATE: 'CONV_PRIVATE',
} as const

export const currenciesValues = { AED: 'AED', USD: 'USD', GBP: 'GBP' } as const
export const depositTypes = { UNFIXED: 'UNFIXED', FIXED: 'FIXED' } as const
export const tenureDatesTypes = { MONTH: 'Month', YEAR: 'Year' } as const

export const TYPES_OF_LETTERS = {
  IBAN: 'IBAN',
  BALANCE: 'BALANCE',
  REFERENCE: 'REFERENCE',
  CLEARANCE: 'CLEARANCE',
} as const
export const LETTERS_MODE = { SOFT: 'SOFT', PHYSICAL: 'PHYSICAL' } as const
export const TYPES_OF_RELATION = { RELATIONSHIP_LEVEL: 'RELATIONSHIP_LEVEL', ACCOUNT_LEVEL: 'ACCOUNT_LEVEL' } as const

export const Product_Name = {
  Struc_Prod: 'Structured products',
  Mutual_funds: 'Mutual funds',
  Bonds: 'Bonds',
  LocalTrading: 'Local trading',
  Equities: 'Local/International equities',
} as const

/** Where the debit card goes. */
export const DELIVERY_ADDRESS_TYPES = { HOME: 'HOME', PERMANENT: 'PERMANENT', EMPLOYER: 'EMPLOYER' } as const

/** The class of each current and savings product, by which the accounts that a customer holds are told apart. */
export const ACCOUNT_CLASSES = {
  BRIO_SAVER_ACC: 'TMSPRD',
  BRIO_SAVER_ACC_OZA: 'TMSOZA',
  GOLD_CREST: 'GOLDAC',
  FOREIGN_CURRENCY: 'SAVFCY',
  ISLAMIC_FOREIGN_CURRENCY: 'ICRQRT',
  VANTA_MULTIPLIER_ACCOUNT: 'VMPSAV',
  SOLEN_BOUNS_PERSONAL_BANKING: 'DIAPAB',
  SOLEN_BOUNS_VELMORA_GOLD: 'DIAVLG',
  SOLEN_BOUNS_PRIVATE_BANKING: 'DIAPRB',
  TAMSA_SAVER_ISLAMIC: 'INESRT',
  TAMSA_SAVER_VELMORA_GOLD: 'TMSGLD',
  TAMSA_SAVER_PERSONAL_BANKING: 'TMSSAV',
  TAMSA_SAVER_PRIVATE_BANKING: 'TMSPVT',
  DRIFT_CURRENT_PERSONAL_BANKING: 'CURDEP',
  DRIFT_CURRENT_VELMORA_GOLD: 'GCRDEP',
  TAMSA_SAVER_PLUS: 'TMSPER',
  TAMSA_SAVER_PLUS_ISLAMIC: 'INEPLU',
  ISLAMIC_EMIRATI_CHILD: 'IATFAL',
  ISLAMIC_PRIVATE_SAVING: 'IMDPVT',
  ISLAMIC_EMIRATI_STUDENT: 'IEMSTU',
  ISLAMIC_PB_COB_SAVING: 'IMDCOB',
  ISLAMIC_GOLD_COB_SAVING: 'IMGCOB',
  SAVING_DIRECT_BANKING: 'SAVDBC',
  CONVENTIONAL_EMIRATI_STUDENT: 'CEMSTU',
  SAVING_COB: 'SAVCOB',
  SAVING_GOLD_COB: 'SAGCOB',
  BASIC_SAVING_PVT_ENTTITY: 'PVTENT',
  BASIC_SAVING_PVT_INDIVIDUAL: 'PVTSAV',
  CONVENTIONAL_EMIRATI_CHILD: 'CATFAL',
  SAVING: 'SAVACR',
  ISLAMIC_GOLD_MUDARBAH_SAVING: 'IMDGOL',
  SAVING_GOLD: 'SAVGLD',
  STAFF_SAVING: 'SAVSTF',
  STAFF_SAVING_GOLD: 'SAVSTG',
  ISLAMIC_RETAIL_MUDARBAH_SAVING: 'IMDSRT',
  SAVING_ACCOUNT_WITHOUT_INTEREST: 'SAVWIO',
  RODE_SAVING: 'VLMNON',
} as const

/** The refusals of the account services, each under the key of its texts. */
export const JourniesErrorsCodes = {
  blackListedCustomer: 'E_CASA_BLACK_LISTED_CUSTOMER',
  noActiveAccount: 'E_CASA_BASIC_ACC_NOT_AVAILABLE',
  freezeMode: 'E_CASA_VM_ACCOUNT_FREEZE_MODE',
  noAEDAccounts: 'E_CASA_VM_AED_ACCOUNT_NOT_AVAILABLE',
  noSufficentBalance: 'E_CASA_MAX_INSUFFICIENT_BAL',
  vmCAccountIsNotActive: 'E_CASA_VM_INVALID_SRC_ACCOUNT',
  usdNotAllowed: 'E_CASA_VM_L3_USD_FCA_NOT_ALLOWED',
  transactionRestricted: 'E_ESB_TRANSACTION_RISTRICTED',
  vtcMoneyIsNotActive: 'E_CASA_VM_INVALID_TRANSFER_ACCOUNT',
  internalServerError: 'E_INTERNAL_SERVER_ERROR',
  systemError: 'SYSTEM_ERROR',
  statmementInvalid: 'E_CASA_STATEMENT_INVALID_ACC',
  noCurrentOrSavingAccount: 'E_CASA_VM_CA_SA_NOT_AVAILABLE',
  expiredDealCode: 'E_CASA_FD_DEALCODE_EXPIRED',
  usedDealCode: 'E_CASA_FD_DEALCODE_USED',
  invalidDealCode: 'E_CASA_FD_DEALCODE_INVALID',
  interestRateInputIsInvalid: 'E_CASA_FD_INTEREST_RATE_INVALID_INPUT',
  interestRateInputIsMismatch: 'E_CASA_FD_INTEREST_MISMATCH',
  userIsStaff: 'E_CASA_VM_VTC_RESTRICTED',
  maxLimitOfVmCertificates: 'E_CASA_VM_ERROR_LIMIT_EXHAUSTED',
  maxLimitOfOtpExceeded: 'E_MAX_LIMIT_OTP_ATTEMPT_EXCEEDED',
  branchVMEncash: 'E_CASA_VM_ENCASHMENT_ONLINE_RESTRICTED',
  E_CASA_VM_ACCOUNT_ALREADY_EXIST: 'E_CASA_VM_ACCOUNT_ALREADY_EXIST',
  E_CASA_VM_CURRENCY_NOT_ALLOWED: 'E_CASA_VM_CURRENCY_NOT_ALLOWED',
  E_SYSTEM_ERROR: 'E_SYSTEM_ERROR',
  wispSaverClosureFailed: 'E_CASA_WISP_SAVER_ACC_CLOSURE_FAILED',
  wispSaverClosureFundTransferFailed: 'E_CASA_WISP_SAVER_FUND_TRANSFER_FAILED',
  customerKycInvalid: 'E_CASA_VM_CUSTOMER_KYC_INVALID',
  accountClosureInvalidAccountNo: 'E_ACCOUNTCLOSURE_INVALID_ACCOUNT_NO',
  accountClosureBranchInvalid: 'E_ACCOUNTCLOSURE_ACCOUNT_BRANCH_INVALID',
  accountClosureCashExpiredNotFound: 'E_ACCOUNTCLOSURE_CACHE_EXPIRE_NOT_FOUND',
  accountClosureInternalError: 'E_ACCOUNTCLOSURE_INTERNAL_ERROR',
} as const

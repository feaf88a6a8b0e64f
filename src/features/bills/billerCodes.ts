/** The codes of the billers' services. The bank keys the wallet as "NOQD"; only its number's rule is under `NOQODI`. */
export const billerServiceTypeCodes = {
  ETAS: 'ETAS',
  ETEV: 'ETEV',
  ETMP: 'ETMP',
  ETWR: 'ETWR',
  ETMPGSM: 'ETMPGSM',
  ETMPDEL: 'ETMPDEL',
  ETMPELIFE: 'ETMPELIFE',
  DUPG: 'DUPG',
  DUMP: 'DUMP',
  DUMPGSM: 'DUMPGSM',
  DUMPLND: 'DUMPLND',
  AADC: 'AADC',
  ADDC: 'ADDC',
  ADC: 'ADC',
  DEWA: 'DEWA',
  FEWA: 'FEWA',
  SEWA: 'SEWA',
  NOQODI: 'NOQODI',
  SALIK: 'SALIK',
} as const
export type billerServiceTypeCodes = (typeof billerServiceTypeCodes)[keyof typeof billerServiceTypeCodes]

/** The services that some screen treats apart. */
export const BillType = {
  UTILITY_SEWA: 'SEWA',
  RTA_SALIK: 'SALIK',
  TELECOM_ES_PREPAID: 'ETWR',
  TELECOM_DU_PREPAID_MOBILE: 'DUPG',
} as const

/** Cards of this bank, and of others: billers whose payment is a journey of its own. */
export const CardBiller = { CCP: 'CCP', PMTO: 'PMTO' } as const
export const isCardBiller = (code?: string) => code === CardBiller.CCP || code === CardBiller.PMTO

/** The names of services whose texts are missing, by table and code. */
export const fallbackNames = {
  EtisalatTypes: {
    ETAS: 'Al Shamil',
    ETEV: 'E-Vision',
    ETMP: 'Landline | E-Life | GSM',
    ETWR: 'Wasel Recharge',
    ETYR: 'Yearly Renewal',
  },
  DuTypes: { DUMP: 'GSM | Landline', DUPG: 'Pay as you go - More time' },
  EtisalatPostpaidSubtypes: { ETMPGSM: 'GSM (Postpaid mobile)', ETMPDEL: 'Landline', ETMPELIFE: 'eLife' },
  DuPostpaidSubtypes: { DUMPGSM: 'Monthly plan - GSM Mobile', DUMPLND: 'Monthly plan - Landline' },
  ADCSubtypes: { AADC: 'AADC', ADDC: 'ADDC' },
}

/** In the order in which billers are listed. */
export const GroupTypes = {
  telecom: 0,
  rta: 1,
  utility: 2,
  wallet: 3,
  'credit-card': 4,
} as const

/** Which of a detected bill's two amounts counts for a biller. */
export const minMaxType = {
  OUTSTANDING_DUE_AMOUNT: 'OUTSTANDING_DUE_AMOUNT',
  AVAILABLE_BALANCE_AMOUNT: 'AVAILABLE_BALANCE_AMOUNT',
} as const

/** Entries that stand for several services, among which the customer chooses in a second step. */
export const combinedServices = ['ETMP', 'DUMP', 'ADC']

export const utilities = ['AADC', 'ADDC', 'DEWA', 'SEWA', 'FEWA'].map((actionLabel) => ({ actionLabel }))

const bills = 'ETAS ETEV ETMPGSM ETMPDEL ETMPELIFE DUMPGSM DUMPLND AADC ADDC DEWA FEWA SEWA'.split(' ')
const postpaidServices = new Set([...bills, 'ETMP', 'ADC'])
const billDetectableServices = new Set([...bills, 'SALIK'])

export const isPostpaid = (code = '') => postpaidServices.has(code)
export const canDetectBill = (code = '') => billDetectableServices.has(code)

export const BILL_CURRENCY = 'AED'

const SEWA_FEE = 10
/** What the biller takes on top of an amount. */
export const feeOf = (code: string | undefined, amount: number) =>
  code === BillType.UTILITY_SEWA && amount >= 50 ? SEWA_FEE : 0

import type { Segment } from '../../src/themes/segments'
import type { Ledger } from './ledger'
import { refuse } from './refusal'

/** The bank's own model of a customer; the handlers in `answers/` map it to the app's types. */

export type Product = { code: string; name: string; arabicName: string }

export type Account = Ledger & {
  number: string
  iban: string
  kind: 'CURRENT' | 'SAVINGS' | 'GOAL'
  product: Product
  status: 'ACTIVE' | 'DORMANT' | 'CLOSED'
  /** milliseconds since 1970, as every date here */
  opened: number
  branch: string
  nickname: string
  hasChequeBook: boolean
}

const TERM = { assetCode: 'TERM DEPOSIT', depositType: 'TERM_DEPOSIT', depositDescription: 'Term deposit' }
export const depositKinds = {
  TERM,
  STEP_UP: { assetCode: 'STEP UP SAVER', depositType: 'STEP_UP_DEPOSIT', depositDescription: 'Step-up saver deposit' },
  /** A member's share in a savings group. */
  GROUP: { ...TERM, accountType: 'OZABSV' },
}

export type Deposit = {
  number: string
  kind: keyof typeof depositKinds
  amount: number
  currency: string
  /** per cent a year */
  rate: number
  opened: number
  matures: number
  branch: string
  nickname: string
  /** the account that is credited at maturity */
  accountNumber: string
}

/** The number of the deal that placed the money; the deposit has another one. */
export const referenceOf = ({ number }: Deposit) => `TD${number.slice(2)}`

export type Loan = Ledger & {
  number: string
  kind: 'HOME' | 'PERSONAL' | 'CAR'
  name: string
  amount: number
  instalment: number
  rate: number
  opened: number
  ends: number
  nextDue: number
  nickname: string
  accountNumber: string
}

export type Card = Ledger & {
  /** identifies the card in the app, instead of its number */
  id: string
  number: string
  cvv: string
  /** MMYY */
  expires: string
  kind: 'CREDIT' | 'DEBIT'
  /** the `id` of the primary card, on a supplementary one */
  primary?: string
  product: Product
  /** the name of the card's picture on the content server */
  picture: string
  holder: string
  /** a digital card works in phones while the plastic card is in the post */
  status: 'ACTIVE' | 'INACTIVE' | 'LOCKED' | 'BLOCKED' | 'DIGITAL' | 'CLOSED'
  limit: number
  /** if it differs from the usual share of the limit */
  cashLimit?: number
  minimumDue: number
  due: number
  nickname: string
  /** the account that a debit card is linked to */
  accountNumber?: string
  /** what the bank collects automatically when it is due: the minimum (P) or everything (F) */
  autoPay?: 'P' | 'F'
}

export type Investment = {
  number: string
  kind: 'GLOBAL_STOCKS' | 'GOLD' | 'SILVER' | 'FUNDS' | 'BONDS' | 'EQUITIES' | 'STRUCTURED' | 'LOCAL_TRADING'
  name: string
  currency: string
  /** units, or ounces of metal */
  quantity: number
  value: number
  /** not invested yet */
  cash: number
  /** for gold and silver: the account with the ounces, from which `quantity` and `value` are derived */
  account?: Account
}

export type Policy = {
  number: string
  kind: 'LIFE' | 'MOTOR' | 'HOME' | 'TRAVEL' | 'PET'
  name: string
  insurer: string
  cover: number
  premium: number
  starts: number
  ends: number
}

/** Certificates from one purchase, which take part in a monthly draw. */
export type Certificate = { number: string; amount: number; bought: number; nextDraw: number }

export const CERTIFICATE_PRICE = 1000
export const countOf = (groups: Certificate[]) =>
  groups.reduce((sum, { amount }) => sum + amount, 0) / CERTIFICATE_PRICE

export type Device = { id: string; name: string; secret: string; registered: number; isWearable?: boolean }

/** The version of the terms and conditions that is in force. */
export const TERMS_VERSION = '3'

/** The state of a customer's sign-in. */
export type Access = {
  userName: string
  password: string
  /** false for a customer who has products but no user name yet */
  registered: boolean
  locked: boolean
  /** user name and password come from a branch and must be replaced */
  temporary: boolean
  suspended: boolean
  wrongPasswords: number
  /** the versions that the customer accepted */
  terms: { signIn: string; biometrics: string }
  devices: Device[]
  pushToken: string
  pushDevice: string
  previousSignIn: number
}

export type Facts = {
  cif: string
  name: string
  arabicName: string
  segment: Segment
  born: string
  gender: 'F' | 'M'
  /** two letters */
  nationality: string
  emiratesId: string
  passport: string
  mobile: string
  email: string
  employer: string
  salary: number
  city: string
  restrictedActions: string[]
  /** the customer number of a teenager's parent */
  parent?: string
}

type Holding = 'accounts' | 'cards' | 'deposits' | 'loans' | 'investments' | 'policies' | 'certificates'

/** A customer with all products. Change the lists to change what the bank holds. */
export class Customer {
  accounts: Account[] = []
  deposits: Deposit[] = []
  loans: Loan[] = []
  cards: Card[] = []
  investments: Investment[] = []
  policies: Policy[] = []
  certificates: Certificate[] = []
  points = 0
  /** what the app stores for the customer, by the app's keys */
  settings: Record<string, string> = {}
  /** what to try with this customer, for the bank's page */
  notes: string[] = []
  /** products that have ended */
  closed: { [Kind in Holding]: Customer[Kind] } = {
    accounts: [],
    cards: [],
    deposits: [],
    loans: [],
    investments: [],
    policies: [],
    certificates: [],
  }

  constructor(
    /** the customer's numbers are derived from it */
    readonly place: number,
    readonly facts: Facts,
    readonly access: Access,
  ) {}

  /** Ends a product: marks it as closed and moves it to `closed`, with its number and transactions. */
  close<Kind extends Holding>(kind: Kind, product: Customer[Kind][number]) {
    const held: object[] = this[kind]
    if (!held.includes(product)) refuse('INVALID_REQUEST', 'This is not one of yours, or closed already.')
    held.splice(held.indexOf(product), 1)
    ;(this.closed[kind] as object[]).push(Object.assign(product, { status: 'CLOSED' }))
  }

  /** The two digits at the end of the next product's number, unique for each kind. */
  nextOrder(kind: Holding) {
    return String(this[kind].length + this.closed[kind].length + 1).padStart(2, '0')
  }

  /** The accounts, followed by those of gold and silver, which the app lists as investments. */
  get accountsWithMetal(): Account[] {
    return [...this.accounts, ...this.investments.flatMap(({ account }) => account ?? [])]
  }

  /** The customer's account with this number or IBAN; refuses any other. */
  account(number: string): Account {
    return (
      this.accountsWithMetal.find((account) => account.number === number || account.iban === number) ??
      refuse('TN-5100', 'This account is not one of yours.')
    )
  }

  /** The customer's card by its `id` or its number. */
  card(id: string): Card {
    return (
      this.cards.find((card) => card.id === id || card.number === id) ??
      refuse('INVALID_REQUEST', 'This card is not one of yours.')
    )
  }
}

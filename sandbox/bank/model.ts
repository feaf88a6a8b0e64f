import type { Segment } from '../../src/themes/segments'
import type { Ledger } from './ledger'
import { refuse } from './refusal'

/** What the bank knows of a customer, in its own words; answers put it into the words of the app. */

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
  /** the account that gets the money back */
  accountNumber: string
}

/** The number of the deal by which money was placed, which isn't the deposit's own. */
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
  /** the text by which the app names the card, in place of its number */
  id: string
  number: string
  cvv: string
  /** MMYY */
  expires: string
  kind: 'CREDIT' | 'DEBIT'
  /** the `id` of the primary card, on a supplementary one */
  primary?: string
  product: Product
  /** names the card's picture on the content server */
  picture: string
  holder: string
  /** a digital card works in phones while the card itself is in the post */
  status: 'ACTIVE' | 'INACTIVE' | 'LOCKED' | 'BLOCKED' | 'DIGITAL' | 'CLOSED'
  limit: number
  /** when it is not the usual share of the limit */
  cashLimit?: number
  minimumDue: number
  due: number
  nickname: string
  /** the account that a debit card draws on */
  accountNumber?: string
  /** what the bank collects by itself when it is due: the least, or everything */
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
  /** of gold and silver: where the ounces are booked, from which `quantity` and `value` follow */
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

/** Certificates that were bought together, and take part in a draw every month. */
export type Certificate = { number: string; amount: number; bought: number; nextDraw: number }

export const CERTIFICATE_PRICE = 1000
export const countOf = (groups: Certificate[]) =>
  groups.reduce((sum, { amount }) => sum + amount, 0) / CERTIFICATE_PRICE

export type Device = { id: string; name: string; secret: string; registered: number; isWearable?: boolean }

/** The version of the terms and conditions that is in force. */
export const TERMS_VERSION = '3'

/** How a customer stands with the app's sign-in. */
export type Access = {
  userName: string
  password: string
  /** absent for somebody who has products but no user name yet */
  registered: boolean
  locked: boolean
  /** user name and password were handed out by a branch and must be replaced */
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

/** A customer with everything that the customer has. The lists are the bank's own: change them to change the bank. */
export class Customer {
  accounts: Account[] = []
  deposits: Deposit[] = []
  loans: Loan[] = []
  cards: Card[] = []
  investments: Investment[] = []
  policies: Policy[] = []
  certificates: Certificate[] = []
  points = 0
  /** what the app stores for the customer, by its own keys */
  settings: Record<string, string> = {}
  /** what can be tried with this customer, for the bank's page */
  notes: string[] = []
  /** what the customer once had */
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
    /** what the customer's numbers are made from */
    readonly place: number,
    readonly facts: Facts,
    readonly access: Access,
  ) {}

  /** Ends a product: it is marked, keeps its number and its entries, and stands under `closed` from now on. */
  close<Kind extends Holding>(kind: Kind, product: Customer[Kind][number]) {
    const held: object[] = this[kind]
    if (!held.includes(product)) refuse('INVALID_REQUEST', 'This is not one of yours, or closed already.')
    held.splice(held.indexOf(product), 1)
    ;(this.closed[kind] as object[]).push(Object.assign(product, { status: 'CLOSED' }))
  }

  /** The two digits that end the number of the next product of a kind. None is given twice. */
  nextOrder(kind: Holding) {
    return String(this[kind].length + this.closed[kind].length + 1).padStart(2, '0')
  }

  /** The accounts, and after them those of gold and silver, which the app lists as investments. */
  get accountsWithMetal(): Account[] {
    return [...this.accounts, ...this.investments.flatMap(({ account }) => account ?? [])]
  }

  /** The customer's account with this number or IBAN; asking for somebody else's is refused. */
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

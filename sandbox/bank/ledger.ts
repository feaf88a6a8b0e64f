import { cents } from './numbers'

export type Transaction = {
  reference: string
  /** milliseconds since 1970 */
  at: number
  description: string
  /** in the account's currency; money that leaves is negative */
  amount: number
  /** what stood on the account afterwards */
  balance: number
  category: string
}

export type Entry = Pick<Transaction, 'description' | 'amount'> & { category?: string }

/** The past of an account, newest first, made when somebody first looks at it. */
export type Past = (balance: number) => Transaction[]

/** What an account or a card holds, and everything that changed it. A card's balance is below zero: the customer owes it. */
export class Ledger {
  balance: number
  #recent: Transaction[] = []
  #past?: Transaction[]
  #earlier: Transaction[] = []
  readonly #opening: number

  constructor(
    balance: number,
    readonly currency: string,
    private readonly clock: () => number,
    private readonly past: Past = () => [],
  ) {
    this.balance = balance
    this.#opening = balance
  }

  /** newest first */
  get transactions(): readonly Transaction[] {
    this.#past ??= this.#withEarlier(this.past(this.#opening))
    return [...this.#recent, ...this.#past]
  }

  /** Writes an amount into the past. The balance stays: there was that much more, or less, before it. */
  postEarlier(at: number, { description, amount, category = 'TRANSFER' }: Entry) {
    const reference = `VM${at.toString(36).toUpperCase()}E${this.#earlier.length}`
    this.#earlier.push({ reference, at, description, amount: cents(amount), balance: 0, category })
    this.#past = undefined
  }

  #withEarlier(past: Transaction[]) {
    if (!this.#earlier.length) return past
    let balance = this.#opening
    return [...past, ...this.#earlier]
      .sort((one, other) => other.at - one.at)
      .map((entry) => {
        const booked = { ...entry, balance }
        balance = cents(balance - entry.amount)
        return booked
      })
  }

  /** Books an amount; what is allowed is for the caller to check. */
  post({ description, amount, category = 'TRANSFER' }: Entry): Transaction {
    this.balance = cents(this.balance + amount)
    const at = this.clock()
    const reference = `VM${at.toString(36).toUpperCase()}${String(this.#recent.length).padStart(3, '0')}`
    const booked = { reference, at, description, amount: cents(amount), balance: this.balance, category }
    this.#recent.unshift(booked)
    return booked
  }
}

import { bookable } from './numbers'

export type Transaction = {
  reference: string
  /** milliseconds since 1970 */
  at: number
  description: string
  /** in the account's currency; negative for a debit */
  amount: number
  /** the balance afterwards */
  balance: number
  category: string
}

export type Entry = Pick<Transaction, 'description' | 'amount'> & { category?: string }

/** The history of an account, newest first, generated on first access. */
export type Past = (balance: number) => Transaction[]

/** The balance of an account or a card, with its transactions. A card's balance is negative: the customer owes it. */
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

  /** Adds a transaction to the past. The current balance stays; the earlier ones are recalculated. */
  postEarlier(at: number, { description, amount, category = 'TRANSFER' }: Entry) {
    const reference = `VM${at.toString(36).toUpperCase()}E${this.#earlier.length}`
    this.#earlier.push({ reference, at, description, amount: bookable(amount, this.currency), balance: 0, category })
    this.#past = undefined
  }

  #withEarlier(past: Transaction[]) {
    if (!this.#earlier.length) return past
    let balance = this.#opening
    return [...past, ...this.#earlier]
      .sort((one, other) => other.at - one.at)
      .map((entry) => {
        const booked = { ...entry, balance }
        balance = bookable(balance - entry.amount, this.currency)
        return booked
      })
  }

  /** Books an amount; the caller checks whether it is allowed. */
  post({ description, amount, category = 'TRANSFER' }: Entry): Transaction {
    this.balance = bookable(this.balance + amount, this.currency)
    const at = this.clock()
    const reference = `VM${at.toString(36).toUpperCase()}${String(this.#recent.length).padStart(3, '0')}`
    const booked = {
      reference,
      at,
      description,
      amount: bookable(amount, this.currency),
      balance: this.balance,
      category,
    }
    this.#recent.unshift(booked)
    return booked
  }
}

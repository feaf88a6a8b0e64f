/*
 * Generates an account's past from a handful of shops and the fixed monthly entries of a Life. The
 * function that history returns is called by Ledger with its opening balance when the transactions
 * are first read. From there it walks back one day at a time, undoing each amount to find the
 * balance before it. Where that would leave the permitted range, a correcting transfer is put in
 * first.
 */
import type { Transaction } from './ledger'
import { cents, DAY, type Random } from './numbers'

type Habit = { description: string; category: string; from: number; to: number }

const shops: Habit[] = [
  { description: 'Palm Grove Supermarket', category: 'GROCERIES', from: 35, to: 620 },
  { description: 'Corner Baqala Al Safa', category: 'GROCERIES', from: 6, to: 85 },
  { description: 'Saffron & Oud Kitchen', category: 'DINING', from: 45, to: 380 },
  { description: 'Karak Stop', category: 'DINING', from: 4, to: 38 },
  { description: 'Desert Line Taxi', category: 'TRANSPORT', from: 13, to: 95 },
  { description: 'Dune Fuel Station 14', category: 'TRANSPORT', from: 60, to: 240 },
  { description: 'Road Toll Top-up', category: 'TRANSPORT', from: 50, to: 100 },
  { description: 'Coral Pharmacy', category: 'HEALTH', from: 18, to: 260 },
  { description: 'Blue Lagoon Cinema', category: 'LEISURE', from: 45, to: 190 },
  { description: 'Souk Lane Fashion', category: 'SHOPPING', from: 80, to: 1150 },
  { description: 'Nujoom Electronics', category: 'SHOPPING', from: 95, to: 2400 },
  { description: 'Falcon Air', category: 'TRAVEL', from: 480, to: 3200 },
]

type Income = { day: number; description: string; amount: number; category: string }

export type Life = {
  /** income and payments on the same day of each month */
  monthly: Income[]
  purchasesADay: number
  /** the size of purchases; 1 is usual */
  size: number
  /** the balance stays between these: a transaction called `topUp` or `sweep` corrects it */
  lowest: number
  highest: number
  topUp: string
  sweep: string
}

/**
 * Two years of transactions, newest first, that end in the account's current balance. They are generated backwards, so
 * the running balances always add up.
 */
export function history(random: Random, until: number, { monthly, purchasesADay, size, ...life }: Life) {
  return (balance: number): Transaction[] => {
    const entries: Transaction[] = []
    let after = balance
    const book = (at: number, description: string, amount: number, category: string) => {
      const reference = `VM${at.toString(36).toUpperCase()}${random.digits(3)}`
      entries.push({ reference, at, description, amount, balance: cents(after), category })
      after = cents(after - amount)
    }
    // With a range of 0 to 1000, step is 350. If the balance after an income of 100 is 20, it was
    // -80 before, so a sweep of 450 (80 + 350, rounded up) is booked a second later: 370 + 100 -
    // 450 = 20. A top-up works the other way round.
    const bookInRange = (at: number, description: string, amount: number, category: string) => {
      const before = after - amount
      if (before < life.lowest) book(at + 1000, life.sweep, -round(life.lowest - before + step), 'TRANSFER')
      if (before > life.highest) book(at + 1000, life.topUp, round(before - life.highest + step), 'TRANSFER')
      book(at, description, amount, category)
    }

    // Puts the balance this far inside the range again, so that the next entries don't each need
    // another transfer.
    const step = (life.highest - life.lowest) * 0.35
    const today = Math.floor(until / DAY) * DAY
    // Starts with yesterday, so no entry lies after until.
    for (let back = 1; back <= 730; back++) {
      const day = today - back * DAY
      const date = new Date(day).getUTCDate()
      // 1.4 purchases a day means one, with a 40% chance of a second.
      const count = Math.floor(purchasesADay) + (random.chance(purchasesADay % 1) ? 1 : 0)
      for (let purchase = 0; purchase < count; purchase++) {
        // the latest first; noon in the UAE is 8:00 UTC
        const at = day + (18 - (purchase * 14) / Math.max(count, 1)) * 3_600_000 - random.whole(0, 1_800_000)
        const { description, category, from, to } = random.pick(shops)
        bookInRange(
          Math.floor(at),
          description,
          -random.amount(from * size, to * size * random.amount(0.3, 1)),
          category,
        )
      }
      // At 3:00 UTC, before the day's purchases, which come no earlier than 3:30, so the list
      // stays newest first.
      for (const entry of monthly)
        if (entry.day === date) bookInRange(day + 3 * 3_600_000, entry.description, entry.amount, entry.category)
    }
    return entries
  }
}

/** People transfer round sums. */
const round = (amount: number) => Math.ceil(amount / 50) * 50

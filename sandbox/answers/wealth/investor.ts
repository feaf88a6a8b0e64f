/*
 * Keeps the data that makes a sandbox customer an investor, and adds test customers for the cases
 * around it. The shared state is the object behind `investorOf`: onboarding writes accounts, risk
 * profile and classification into it, and the checks read it back against the bank's clock.
 * Onboarding counts as done once there is an account, so `openInvestmentAccounts` has to look at
 * that before it adds one. Residence and ID expiry come from the identity records instead.
 */
import { customers, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { DAY } from '../../bank/numbers'
import { freezeOf } from '../../bank/sources'
import { holderOf, inDays } from '../identity/records'
import { giveInvestorNumber, openSecuritiesAccount } from './localEquitiesAccount'

/** The data of a customer as an investor. The holdings themselves are in `customer.investments`. */

export type RiskRating = 'R1' | 'R2' | 'R3' | 'R4' | 'R5'
export type RiskProfile = { rating: RiskRating; completed: number; expires: number }

export type Investor = {
  /** One investment account per currency. Metal and global stocks need none. */
  accounts: { number: string; currency: string }[]
  riskProfile?: RiskProfile
  classification?: 'ORDINARY' | 'PROFESSIONAL'
  /** The time at which the master agreement was signed. */
  agreed?: number
  /** The time at which the customer waived the cooling-off period. */
  coolingOffWaived?: number
}

/**
 * Callers write straight into the object this returns, so it has to hand back the same one for a
 * customer on every call.
 */
export const investorOf = remember((_customer: Customer): Investor => ({ accounts: [] }))

export const isOnboarded = (customer: Customer) => investorOf(customer).accounts.length > 0

/**
 * Without a profile the expiry counts as 0, which is never later than the clock. At the very
 * moment of expiry the profile is no longer valid.
 */
export const hasValidRiskProfile = (bank: Bank, customer: Customer) =>
  (investorOf(customer).riskProfile?.expires ?? 0) > bank.clock()

export const isResident = (bank: Bank, customer: Customer) => holderOf(bank, customer).profile.uaeResident === 'Y'

/**
 * Compares dates as text, so both have to be written alike with the year first. An ID that expires
 * today still counts as valid.
 */
export const hasExpiredId = (bank: Bank, customer: Customer) =>
  (holderOf(bank, customer).profile.nationalIdExpiry ?? '') < inDays(bank, 0)

/** A risk profile is valid for a year. */
export const setRiskProfile = (customer: Customer, rating: RiskRating, completed: number): RiskProfile =>
  (investorOf(customer).riskProfile = { rating, completed, expires: completed + 365 * DAY })

/** Opens accounts in the currencies that have none yet. The master agreement is signed with the first one. */
export function openInvestmentAccounts(customer: Customer, currencies: string[], now: number) {
  const investor = investorOf(customer)
  // Has to come before the loop, because the first account pushed makes `isOnboarded` true. Adding
  // a currency later keeps the signing time.
  if (!isOnboarded(customer)) investor.agreed = now
  // A currency named twice gets one account, since the check sees what was just pushed. The number
  // ends in the position: for AED and USD on a new investor, 01 and 02.
  for (const currency of currencies)
    if (!investor.accounts.some((account) => account.currency === currency))
      investor.accounts.push({ number: `45${customer.facts.cif}0${investor.accounts.length + 1}`, currency })
}

/** Makes a customer an investor, onboarded this many days ago. */
export function makeInvestor(customer: Customer, bank: Bank, daysAgo = 200) {
  const then = bank.clock() - daysAgo * DAY
  const isPrivate = customer.facts.segment.endsWith('PRIVATE')
  openInvestmentAccounts(customer, ['AED', 'USD'], then)
  setRiskProfile(customer, isPrivate ? 'R4' : 'R3', then)
  investorOf(customer).classification = isPrivate ? 'PROFESSIONAL' : 'ORDINARY'
}

customers.each((customer, bank) => {
  if (customer.investments.some(({ kind }) => kind === 'FUNDS' || kind === 'BONDS')) makeInvestor(customer, bank)
})

customers.add({
  userName: 'widad',
  name: 'Widad Nabil Darwish',
  arabicName: 'وداد نبيل درويش',
  salary: 32_000,
  note: 'Has no investments, and may open an investment account.',
})
customers.add({
  userName: 'idris',
  name: 'Idris Kamal Yassin',
  arabicName: 'إدريس كمال ياسين',
  gender: 'M',
  segment: 'CONV_GOLD',
  salary: 60_000,
  wealth: 2,
  note: 'An investor with funds and bonds: may add a currency, renew his risk profile and change his classification.',
})
customers.add(
  {
    userName: 'renata',
    name: 'Renata Sofia Moretti',
    nationality: 'IT',
    salary: 30_000,
    note: 'An investor whose risk profile has run out, and who was never classified.',
  },
  (customer, bank) => {
    // Onboarded 400 days ago with a profile that lasts 365, so it ran out 35 days ago. The default
    // of 200 days leaves 165.
    makeInvestor(customer, bank, 400)
    // Has to follow `makeInvestor`, which sets a classification for everyone.
    investorOf(customer).classification = undefined
  },
)
customers.add(
  {
    userName: 'nikolai',
    name: 'Nikolai Petrov Ivanov',
    gender: 'M',
    nationality: 'BG',
    salary: 30_000,
    note: 'Wants to invest, but does not live in the UAE.',
  },
  (customer, bank) => (holderOf(bank, customer).profile.uaeResident = 'N'),
)
customers.add(
  {
    userName: 'elham',
    name: 'Elham Yaqoub Al Hosani',
    salary: 30_000,
    note: 'Wants to invest, but her Emirates ID has run out.',
  },
  (customer, bank) => (holderOf(bank, customer).profile.nationalIdExpiry = inDays(bank, -10)),
)
customers.add(
  {
    userName: 'imad',
    name: 'Imad Fouad Barakat',
    gender: 'M',
    salary: 30_000,
    note: 'Has an investor number, and a securities account that is inactive.',
  },
  (customer) => {
    giveInvestorNumber(customer)
    openSecuritiesAccount(customer, { isActive: false })
  },
)
customers.add(
  {
    userName: 'firas',
    name: 'Firas Munir Haddad',
    gender: 'M',
    salary: 30_000,
    wealth: 1,
    note: 'Has gold, global stocks and a securities account, but nothing may leave his current account.',
  },
  (customer) => {
    giveInvestorNumber(customer)
    openSecuritiesAccount(customer, { isActive: true })
    // An IPO submission from this account is refused with WIPOS_5042, whatever its balance.
    freezeOf(customer.accounts[0]!).debits = true
  },
)

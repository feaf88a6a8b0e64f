import { exchange } from './currencies'
import { Ledger, type Past } from './ledger'
import type { Account, Customer } from './model'
import { DAY, ibanOf } from './numbers'

const metals = {
  GOLD: { name: 'Gold', currency: 'XAU', product: { code: 'XAUINV', name: 'Gold Account', arabicName: 'حساب الذهب' } },
  SILVER: {
    name: 'Silver',
    currency: 'XAG',
    product: { code: 'XAGINV', name: 'Silver Account', arabicName: 'حساب الفضة' },
  },
}

/**
 * Gold or silver is one holding, listed among the investments. It has an account in which its ounces are booked, so
 * that it can be part of transfers between the customer's own accounts. An initial holding was bought in one purchase.
 */
export function openMetal(customer: Customer, kind: keyof typeof metals, clock: () => number, ounces = 0): Account {
  const { name, currency, product } = metals[kind]
  const number = `40${customer.facts.cif}${customer.nextOrder('investments')}`
  const opened = clock() - (ounces ? 40 * DAY : 0)
  const purchase = { reference: `VM${number}`, at: opened, description: `${name} bought`, category: 'TRANSFER' }
  const past: Past = (balance) => (balance ? [{ ...purchase, amount: balance, balance }] : [])
  const account = Object.assign(new Ledger(ounces, currency, clock, past), {
    number,
    iban: ibanOf(number),
    kind: 'CURRENT' as const,
    product,
    status: 'ACTIVE' as const,
    opened,
    branch: 'Al Safa',
    nickname: '',
    hasChequeBook: false,
  })
  customer.investments.push({
    number,
    kind,
    name,
    currency,
    account,
    cash: 0,
    get quantity() {
      return account.balance
    },
    get value() {
      return exchange(account.balance, currency, 'AED')
    },
  })
  return account
}

/*
 * Fills the sandbox with saved billers and explains the special account numbers on its control
 * page. Ordinary customers get a small set with numbers derived from their customer number, while
 * one added customer holds the unusual states. The endings of the numbers matter, because the
 * biller code derives the first amount from them.
 */
import { controls, customers } from '../../answering'
import type { Customer } from '../../bank/model'
import { DAY, randomFrom } from '../../bank/numbers'
import { addBeneficiary, type Saved } from '../beneficiaries/list'
import { TOLL_PIN } from './billers'
import { billsPaidBy, DAILY, pinTokenOf } from './payments'

controls.show('Billers', () => [
  { text: `Every toll account has the PIN ${TOLL_PIN}.` },
  { text: 'A number that ends in 99 is unknown, one in 00 owes or holds nothing, one in 11 has paid too much.' },
])

/**
 * Extra fields are spread last, so they can replace the defaults, including the currency.
 */
const saver =
  (customer: Customer, added: number) =>
  (serviceTypeCode: string, nickname: string, accountNumber: string, more?: Partial<Saved>) =>
    addBeneficiary(customer, { serviceTypeCode, nickname, accountNumber, currency: 'AED', ...more }, added)

customers.each((customer, bank) => {
  if (customer.facts.segment === 'OZA_PIM' || !customer.accounts[0]?.balance) return
  // Each number below ends in a fixed digit, such as 4 or 7, which keeps it from ending in 00, 11
  // or 99 by chance.
  const { digits, whole } = randomFrom(`${customer.facts.cif} billers`)
  const save = saver(customer, bank.clock() - whole(40, 400) * DAY)
  save('DEWA', 'Home', `20${digits(7)}4`)
  save('ETMPGSM', 'My mobile', `050${digits(6)}7`)
  save('DUPG', 'Second phone', `055${digits(6)}2`)
  const toll = `3${digits(6)}5`
  // The token is bound to this customer and this toll number, so it must be made from the same
  // number that was saved.
  Object.assign(save('SALIK', 'Car', toll), { salikPinCode: pinTokenOf(customer, toll) })
})

customers.add(
  { userName: 'bushra', name: 'Bushra Kamal', note: 'Has bills of every kind, a cooling one, and one at its limit.' },
  (customer, bank) => {
    const now = bank.clock()
    const save = saver(customer, now - 90 * DAY)
    save('SEWA', 'Parents', '5520417736')
    save('FEWA', 'Farm', '210004458812')
    save('ETEV', 'Television', '042557100')
    save('ETMPELIFE', 'Internet', '043918211')
    save('ETWR', 'Driver', '0567712300')
    save('DUMPLND', 'Office', '045530842')
    // A sixth of a day puts the activation four hours ahead.
    save('AADC', 'Al Ain villa', '7701245563', { added: now, activeFrom: now + DAY / 6 })
    save('NOQD', 'Company wallet', 'NQ482913', { activeFrom: 'DRAFT' })
    // These records use up the daily count without booking any payment on an account. They carry
    // today's time, so they stop counting on the next day.
    for (let count = 0; count < DAILY.count; count++)
      billsPaidBy(customer).push({ code: 'DUMPLND', amount: 20, at: now })
  },
)

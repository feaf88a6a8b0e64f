import { customers } from '../../answering'
import { DAY } from '../../bank/numbers'
import { openAccount } from '../../bank/products'
import { overdue } from '../identity/records'
import { OWN_STAFF } from './certificates'
import { MONTH } from './common'
import { productOf } from './newAccounts'

customers.add(
  {
    userName: 'rumaitha',
    name: 'Rumaitha Rashed Al Marri',
    arabicName: 'رميثة راشد المري',
    wealth: 1,
    note: 'An account that can be closed (Solen Bonus Saver), a goal account, a deposit in dollars and a current account two months young. Deal codes: BONUS50 holds once, SUMMER has expired.',
  },
  (customer, { clock }) => {
    const opened = clock() - 2 * MONTH
    const dollars = customer.accounts.find(({ currency }) => currency === 'USD')!
    const number = `30${customer.facts.cif}${customer.nextOrder('deposits')}`
    customer.deposits.push({
      number,
      kind: 'TERM',
      amount: 8000,
      currency: 'USD',
      rate: 4.3,
      opened,
      matures: opened + 365 * DAY,
      branch: dollars.branch,
      nickname: '',
      accountNumber: dollars.number,
    })
    openAccount(customer, productOf('SOLEN_SAVING', customer), clock, { balance: 120, opened })
    openAccount(customer, productOf('DRIFT', customer), clock, { balance: 2400, opened })
    Object.assign(openAccount(customer, productOf('WISP_SAVER', customer), clock, { balance: 3150.75, opened }), {
      kind: 'GOAL',
      nickname: 'Trip to Japan',
    })
  },
)

customers.add(
  {
    userName: 'ghaith',
    name: 'Ghaith Mansour',
    arabicName: 'غيث منصور',
    gender: 'M',
    note: 'His details are out of date, so he gets no further product.',
  },
  overdue,
)

customers.add({
  userName: 'maysoon',
  name: 'Maysoon Darwish',
  arabicName: 'ميسون درويش',
  employer: OWN_STAFF,
  note: 'Works for the bank, so she may buy no prize certificates.',
})

/*
 * Registers sample borrowers whose credit files, loans and balances steer the loan answers to
 * different outcomes. Each call of borrower adds one person together with a function that fills
 * the credit file and then, if asked, prepares the customer at the bank. The debt builders supply
 * the liabilities that issuance later filters. The calls run when the module loads, so importing
 * it is what registers the people.
 */
import loadSettings from '../../../settings/load'
import type { Debt, Liability } from '../../../src/features/loans/offer/types'
import { customers } from '../../answering'
import type { Bank } from '../../bank/Bank'
import type { Customer } from '../../bank/model'
import { ibanOf } from '../../bank/numbers'
import { creditFileOf } from './applications'
import { openLoan } from './issue'
import { monthsAfter } from './pricing'

type Person = Parameters<typeof customers.add>[0]
type File = ReturnType<typeof creditFileOf>

/**
 * The user name is the first word of the name plus 'loan', so Lina Haddad becomes linaloan and
 * first names must differ. Fields in person override the defaults. The file is a function, so each
 * call yields fresh objects that can be changed for one customer alone, and prepare runs after the
 * file is filled.
 */
function borrower(
  name: string,
  note: string,
  file: () => File,
  person: Partial<Person> = {},
  prepare?: (customer: Customer, bank: Bank) => void,
) {
  const userName = `${name.split(' ')[0]!.toLowerCase()}loan`
  customers.add({ userName, name, note, salary: 20_000, nationality: 'JO', ...person }, (customer, bank) => {
    Object.assign(creditFileOf(customer), { journeyType: 'POST_LOGIN', ...file() })
    prepare?.(customer, bank)
  })
}

/**
 * Gives a loan that is a year into its term: the first instalment was due 11 months ago, the next
 * is due in one month and the last in 24. The balance is set afterwards because openLoan starts it
 * at the full -60,000.
 */
function giveLoan(customer: Customer, bank: Bank) {
  const loan = openLoan(bank, customer, {
    amount: 60_000,
    tenor: 36,
    instalment: 1880,
    rate: 7.99,
    firstDue: monthsAfter(bank.clock(), -11),
  })
  Object.assign(loan, { balance: -41_500, nextDue: monthsAfter(bank.clock(), 1) })
}

const owes = (id: string, name: string, osLoan: number, monthly: number, more: Partial<Liability> = {}): Liability => ({
  id,
  name,
  osLoan,
  dsrUtilizationLimit: monthly,
  dsrUtilizationOS: monthly,
  settlementRequired: true,
  settleId: 'NOT_SELECTED',
  source: 'CREDIT_BUREAU',
  ...more,
})
/**
 * The personal loan must be settled and belongs to a primary debt, so issuance removes it even
 * when it is not selected. The card stays unless it is selected.
 */
const atAlWaha = (): Debt => ({
  providerNo: 'B11',
  bankName: 'Al Waha Bank',
  primaryDebt: true,
  liabilities: [
    owes('1', 'PERSONAL_LOAN', 50_000, 1900),
    owes('2', 'CREDIT_CARD', 8000, 400, { settlementRequired: false }),
  ],
})
/**
 * This is no primary debt, so at issuance its card goes only if the applicant selected it,
 * whatever settlementRequired says.
 */
const atCorniche = (): Debt => ({
  providerNo: 'B12',
  bankName: 'Corniche Commercial Bank',
  liabilities: [
    owes('3', 'CREDIT_CARD', 20_000, 1000),
    owes('4', 'CAR_LOAN', 35_000, 1100, { settlementRequired: false }),
  ],
})
const here = (): Debt => ({
  providerNo: loadSettings().VELMORA_PROVIDER_NO!,
  bankName: 'Velmora Bank',
  liabilities: [owes('5', 'CREDIT_CARD', 6000, 300, { settlementRequired: false, source: 'RCMS_INTERNAL' })],
})

const noData = () => ({})
borrower('Lina Haddad', 'Can take a first personal loan.', noData)
borrower('Saeed Al Marri', 'An Emirati who can take Islamic personal finance.', noData, {
  nationality: 'AE',
  gender: 'M',
  segment: 'ISLAMIC',
  salary: 32_000,
})
borrower('Maya Khoury', 'Banks with Oza, and can take its salary-transfer loan.', () => ({ journeyType: 'OZA_STL' }), {
  segment: 'OZA',
})
borrower('Tala Nasser', 'Has a personal loan to top up, and an instalment to postpone.', noData, {}, giveLoan)
borrower(
  'Ziad Farah',
  'Has a loan, and too little money for the fee of a postponement.',
  noData,
  { gender: 'M' },
  (customer, bank) => {
    giveLoan(customer, bank)
    const account = customer.accounts[0]!
    bank.pay(account, account.balance - 40, 'Cash withdrawal')
  },
)
borrower(
  'Hadi Mansour',
  'Has debts at two other banks for a loan to buy out.',
  () => ({ debts: [atAlWaha(), atCorniche()] }),
  { gender: 'M' },
)
borrower('Reem Sabbagh', 'Has debts at one other bank for a loan to buy out, and a card here that stays.', () => ({
  debts: [atAlWaha(), here()],
}))
// The salaryElsewhere flag makes the IBAN required in the customer details and sends the issuance
// to the back office instead of booking at once.
borrower(
  'Samir Awad',
  `Is paid at Al Waha Bank (${ibanOf('123456789012', '971')}): his loan waits for the back office.`,
  () => ({ salaryElsewhere: true }),
  { gender: 'M' },
)
borrower('Dima Issa', 'Gets no loan: her short-term offer is not approved.', () => ({
  journeyType: 'PBST',
  decision: { ozaApprovedFlag: false },
}))
borrower('Rola Jaber', 'Gets no loan in the app: her file deviates from the rules.', () => ({
  decision: { deviation: 'NON_WORKABLE' },
}))
borrower('Nada Kassem', 'Is offered debt consolidation in place of a loan.', () => ({
  decision: { deviation: 'WORKABLE' },
}))
borrower('Hala Rizk', 'Has a loan application in progress already.', () => ({
  decision: { irisAppStatus: 'IN_PROGRESS', irisProductType: 'LOANS' },
}))
borrower('Mira Saad', 'Must renew her Emirates ID before a loan.', noData)
borrower('Yara Toma', 'Must show that she is in the UAE before a loan.', () => ({ locationRequired: true }))

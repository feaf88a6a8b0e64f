/*
 * Builds the sandbox's customers from descriptions of people, with products whose sizes follow
 * from salary, wealth and segment. bareCustomer makes the person, the access data and the
 * restrictions; makeCustomer adds accounts and, above wealth 0, cards, loans and savings. The
 * accounts must come first, because loans and savings read the main account as accounts[0]. The
 * functions that add products draw from generators of their own, named after the user and the
 * purpose, so another draw in one leaves the values in the others alone. Transaction histories are
 * passed on as functions, to be generated when they are first read.
 */
import { restrictionsOf } from './entitlements'
import { history, type Life } from './history'
import { Ledger } from './ledger'
import { openMetal } from './metals'
import { Customer, type Device, TERMS_VERSION } from './model'
import { cents, DAY, emiratesIdOf, randomFrom } from './numbers'
import { PASSWORD, type Person } from './people'
import { accountProducts, cardProducts, issueCard, openAccount } from './products'

const MONTH = 30 * DAY
/** More than the app allows, even without the device in use. */
const MANY_DEVICES = ['Pearl 9', 'Pearl 10 Mini', 'Gazelle X', 'Gazelle Tab', 'Oryx 5', 'Oryx 6 Pro']

/** A customer without any products. */
export function bareCustomer(person: Person, place: number, clock: () => number): Customer {
  const { segment, special } = person
  const random = randomFrom(person.userName)
  const now = clock()
  // Made for everybody, though only 'MANY_DEVICES' customers receive them: the secrets use up
  // random digits, so making them on demand would change the identity numbers drawn afterwards.
  // The first was registered one month ago, the last six.
  const devices: Device[] = MANY_DEVICES.map((name, at) => ({
    id: `0000DEVICE${at}`,
    name,
    secret: random.digits(16),
    registered: now - (at + 1) * MONTH,
  }))
  // The place must differ between customers, since the customer number and the mobile number are
  // derived from it: place 3 gives 4100411 and 971501033333.
  const customer = new Customer(
    place,
    {
      cif: String(4_100_000 + place * 137),
      name: person.name,
      arabicName: person.arabicName,
      segment,
      born: person.born,
      gender: person.gender,
      nationality: person.nationality,
      emiratesId: emiratesIdOf(Number(person.born.slice(0, 4)), random),
      passport: `${random.pick(['N', 'P', 'R', 'T'])}${random.digits(8)}`,
      mobile: `97150${1_000_000 + place * 11_111}`,
      email: `${person.name.split(' ')[0]!.toLowerCase()}@example.com`,
      employer: person.employer,
      salary: person.salary,
      city: person.city,
      restrictedActions: restrictionsOf(segment, special === 'RESTRICTED' || special === 'SUSPENDED'),
    },
    {
      userName: person.userName,
      password: PASSWORD,
      registered: special !== 'UNREGISTERED',
      locked: special === 'LOCKED',
      temporary: special === 'TEMPORARY',
      suspended: special === 'SUSPENDED',
      wrongPasswords: 0,
      terms: { signIn: special === 'NEW_TERMS' ? '2' : TERMS_VERSION, biometrics: TERMS_VERSION },
      devices: special === 'MANY_DEVICES' ? devices : [],
      pushToken: '',
      pushDevice: '',
      previousSignIn: now - random.whole(1, 6) * DAY - random.whole(0, 40_000_000),
    },
  )
  customer.notes.push(person.note)
  return customer
}

/** A customer with all products that such a person usually has. */
export function makeCustomer(person: Person, place: number, clock: () => number): Customer {
  const customer = bareCustomer(person, place, clock)
  giveAccounts(customer, person, clock)
  if (person.wealth > 0) {
    giveCreditCards(customer, person, clock)
    giveLoans(customer, person, clock)
    giveSavings(customer, person, clock)
  }
  return customer
}

function giveAccounts(customer: Customer, person: Person, clock: () => number) {
  const { segment, salary, wealth, purchasesADay = 1.4 } = person
  const random = randomFrom(`${person.userName} accounts`)
  const isOza = segment.startsWith('OZA')
  const isIslamic = segment.startsWith('ISLAMIC')
  const isTeenager = segment === 'OZA_PIM'
  const now = clock()
  // At least 900 days, so that the main account is older than the 730 days of its history.
  const opened = now - random.whole(900, 3000) * DAY
  const branch = random.pick(['Al Safa', 'Corniche', 'Marina Gate', 'Al Majaz'])
  const income = isTeenager ? 400 : salary

  const product = isTeenager
    ? accountProducts.pim
    : isOza
      ? accountProducts.oza
      : accountProducts[isIslamic ? 'islamicCurrent' : 'current']
  // A new customer gets the account without history, further accounts or a debit card. It still
  // has to be opened, as loans and savings look for it.
  if (person.special === 'NEW') return void openAccount(customer, product, clock, { branch })
  // With a salary of 18,000, wealth 1 and 1.4 purchases a day, size is 18,000 / 12,600 = 1.43,
  // just under the cap of 1.5, and the balance is kept between 900 and 54,000.
  const life: Life = {
    monthly: isTeenager
      ? [{ day: 1, description: 'Pocket money from Hessa', amount: 400, category: 'POCKET_MONEY' }]
      : [
          { day: 25, description: `Salary ${person.employer}`, amount: salary, category: 'SALARY' },
          { day: 1, description: 'Rent, Al Waha Real Estate', amount: -Math.round(salary * 0.28), category: 'HOUSING' },
          { day: 7, description: 'City Water & Power', amount: -Math.round(180 + salary * 0.01), category: 'BILLS' },
          { day: 12, description: 'Sahara Mobile, monthly plan', amount: -199, category: 'BILLS' },
        ],
    purchasesADay: isTeenager ? 0.4 : purchasesADay,
    size: isTeenager ? 0.12 : Math.max(0.2, Math.min(1 + wealth * 0.5, salary / (purchasesADay * 9000))),
    lowest: income * 0.05,
    highest: income * 3,
    topUp: 'Transfer from savings',
    sweep: 'Transfer to savings',
  }
  const balance = random.amount(income * 0.6, income * 1.8)
  // Has a generator to itself because the history is drawn only when the ledger is first read; a
  // shared one would make purchases depend on what was drawn before.
  const past = history(randomFrom(`${person.userName} past`), now, life)
  const main = openAccount(customer, product, clock, { balance, opened, branch, past })

  // Two credits a month and no purchases. For a balance of 10,000 these are 20 and 200, so going
  // back two years takes off about 5,280, the balance stays between 0 and 20,000, and no
  // correcting transfer is needed.
  const quiet = (balance: number): Life => ({
    ...life,
    monthly: [
      {
        day: 28,
        description: isIslamic ? 'Savings profit' : 'Savings interest',
        amount: cents(balance * 0.002),
        category: isIslamic ? 'PROFIT' : 'INTEREST',
      },
      { day: 26, description: 'Monthly saving', amount: cents(balance * 0.02), category: 'TRANSFER' },
    ],
    purchasesADay: 0,
    lowest: 0,
    highest: balance * 2,
  })
  const add = (kind: keyof typeof accountProducts, about: number, currency = 'AED') => {
    const balance = random.amount(about * 0.5, about)
    return openAccount(customer, accountProducts[kind], clock, {
      balance,
      currency,
      opened: opened + 200 * DAY,
      branch,
      past: history(random, now, quiet(balance)),
    })
  }
  if (isTeenager) add('goal', 900)
  if (wealth > 0) {
    add('savings', salary * 5)
    add(isIslamic ? 'islamicForeign' : 'foreign', salary, 'USD')
  }
  if (wealth > 1) add(isIslamic ? 'islamicForeign' : 'foreign', salary, 'EUR')
  if (person.userName === 'sara') add('savings', 240).status = 'DORMANT'

  const debit = isOza ? cardProducts.ozaDebit : wealth > 1 ? cardProducts.goldDebit : cardProducts.debit
  issueCard(customer, debit, clock, { accountNumber: main.number, status: 'ACTIVE' })
}

function giveCreditCards(customer: Customer, { userName, salary, wealth }: Person, clock: () => number) {
  const random = randomFrom(`${userName} cards`)
  const limit = Math.round(salary * 2.5)
  // Card balances are negative, so 0 is the highest and minus the limit the lowest. Going back,
  // purchases reduce the debt; where it would drop below nothing, a payment is put in. With a
  // limit of 10,000 and 50 owed after a purchase of 80, that payment is 3,550. The size is part of
  // the generator's name, so cards of different sizes get different purchases.
  const past = (size: number, lowest: number) =>
    history(randomFrom(`${userName} card ${size}`), clock(), {
      monthly: [],
      purchasesADay: 0.7,
      size,
      lowest,
      highest: 0,
      topUp: 'Payment received, thank you',
      sweep: 'Cash advance',
    })
  const owed = random.amount(limit * 0.1, limit * 0.4)
  const pearl = issueCard(customer, cardProducts.pearl, clock, {
    limit,
    owed,
    status: 'ACTIVE',
    past: past(1 + wealth, -limit),
  })
  // Refers to the id of the pearl card, which therefore has to be issued first. The limit is a
  // fifth of that card's.
  issueCard(customer, cardProducts.pearl, clock, {
    primary: pearl.id,
    limit: Math.round(limit / 5),
    owed: random.amount(80, 900),
    holder: `${random.pick(['KARIM', 'LAILA', 'JANA'])} ${customer.facts.name.split(' ').at(-1)!.toUpperCase()}`,
    status: 'ACTIVE',
    past: past(0.2, -limit / 5),
  })
  // a new card, sent by post and not activated yet
  issueCard(customer, cardProducts.dune, clock, { limit: Math.round(limit / 2) })
  if (wealth > 1) {
    pearl.autoPay = 'F'
    // Wealth 2 gives a locked card with debt and history, more than that a digital one that owes
    // nothing and is given no history.
    issueCard(customer, cardProducts.dune, clock, {
      limit: Math.round(limit / 4),
      owed: wealth === 2 ? random.amount(400, 4000) : 0,
      status: wealth === 2 ? 'LOCKED' : 'DIGITAL',
      past: wealth === 2 ? past(wealth, -limit / 4) : undefined,
    })
  }
  // stolen, with an outstanding balance
  if (userName === 'hessa')
    issueCard(customer, cardProducts.dune, clock, {
      limit: Math.round(limit / 4),
      owed: 312.4,
      status: 'BLOCKED',
      past: past(0.3, -limit / 4),
    })
  customer.points = random.whole(4000, 30_000) * wealth
}

const loanNames = { HOME: 'Home loan', PERSONAL: 'Personal loan', CAR: 'Car loan' }

function giveLoans(customer: Customer, { userName, salary, wealth, segment }: Person, clock: () => number) {
  const random = randomFrom(`${userName} loans`)
  const now = clock()
  const accountNumber = customer.accounts[0]!.number
  // Wealth 1 gives the first two loans, wealth 2 or more all three, so the order of the list
  // matters.
  const kinds = [
    { kind: 'PERSONAL' as const, amount: salary * 8, months: 48, rate: 6.49 },
    { kind: 'CAR' as const, amount: salary * 5, months: 60, rate: 2.99 },
    { kind: 'HOME' as const, amount: salary * 60, months: 300, rate: 4.25 },
  ].slice(0, wealth + 1)
  kinds.forEach(({ kind, amount, months, rate }, at) => {
    const paid = random.whole(8, Math.min(months - 6, 30))
    // Interest is charged on half the term, as the debt averages about half the amount: 80,000
    // over 48 months at 6.49% makes 80,000 × 1.1298 / 48 = 1,883.
    const instalment = Math.round((amount * (1 + (rate / 100) * (months / 24))) / months)
    const payday = random.whole(3, 27)
    /** The payday that is this many months after the last one. */
    const due = (later: number) => {
      const today = new Date(now)
      // On 15 June, payday 10 has passed, so due(0) is 10 June and due(1) 10 July; payday 20
      // hasn't, so they are 20 May and 20 June. Date.UTC carries months below 0 or above 11 into
      // the neighbouring years.
      const passed = payday <= today.getUTCDate() ? 0 : 1
      return Date.UTC(today.getUTCFullYear(), today.getUTCMonth() - passed + later, payday)
    }
    // Newest first, as a ledger expects. Each step back takes off one instalment, so the debt was
    // larger; the oldest entry is one month after opened.
    const past = (balance: number) =>
      Array.from({ length: paid }, (_, month) => ({
        reference: `VML${customer.facts.cif}${paid - month}`,
        at: due(-month),
        description: 'Instalment',
        amount: instalment,
        balance: balance - month * instalment,
        category: 'LOAN',
      }))
    // The details are assigned to the ledger itself, as copying it into a plain object would lose
    // its methods and private state. After 12 of 48 payments on 80,000 the balance is -60,000.
    customer.loans.push(
      Object.assign(new Ledger(-Math.round(amount * (1 - paid / months)), 'AED', clock, past), {
        number: `20${customer.facts.cif}0${at + 1}`,
        kind,
        // Islamic banking offers finance, not loans.
        name: segment.startsWith('ISLAMIC') ? loanNames[kind].replace('loan', 'finance') : loanNames[kind],
        amount,
        instalment,
        rate,
        opened: due(-paid),
        ends: due(months - paid),
        nextDue: due(1),
        nickname: '',
        accountNumber,
      }),
    )
  })
}

function giveSavings(customer: Customer, { userName, salary, wealth }: Person, clock: () => number) {
  const now = clock()
  const random = randomFrom(`${userName} savings`)
  const { cif } = customer.facts
  const main = customer.accounts[0]!
  // Rounded to whole thousands: 73,800 becomes 74,000. Three months of the term are over, so a
  // deposit of 12 months matures in 9.
  const deposit = (order: number, kind: 'TERM' | 'STEP_UP', amount: number, months: number, rate: number) => ({
    number: `30${cif}0${order}`,
    kind,
    amount: Math.round(amount / 1000) * 1000,
    currency: 'AED',
    rate,
    opened: now - 3 * MONTH,
    matures: now + (months - 3) * MONTH,
    branch: main.branch,
    nickname: '',
    accountNumber: main.number,
  })
  customer.deposits.push(deposit(1, 'TERM', salary * 6, 12, 4.1), deposit(2, 'STEP_UP', salary * 2, 24, 3.6))
  openMetal(customer, 'GOLD', clock, 4 * wealth)
  customer.investments.push({
    number: `40${cif}02`,
    kind: 'GLOBAL_STOCKS',
    name: 'Global stocks',
    currency: 'USD',
    quantity: 12,
    value: random.amount(4000, 9000) * wealth,
    cash: random.amount(100, 900),
  })
  if (wealth > 1) {
    openMetal(customer, 'SILVER', clock, 300)
    customer.investments.push(
      {
        number: `40${cif}04`,
        kind: 'FUNDS',
        name: 'Gulf Growth Fund',
        currency: 'USD',
        quantity: 900,
        value: 22_400,
        cash: 0,
      },
      {
        number: `40${cif}05`,
        kind: 'BONDS',
        name: 'Harbour 2031 Bond',
        currency: 'USD',
        quantity: 20,
        value: 19_850,
        cash: 0,
      },
    )
  }
  // Policies of Gold customers are about to end, so they can be renewed.
  const ends = now + (wealth === 2 ? 24 * DAY : 7 * MONTH)
  // A policy runs for 365 days: one that ends in 24 days began 341 days ago, the others, which end
  // in 210 days, 155 days ago.
  const year = { starts: ends - 365 * DAY, ends }
  customer.policies.push(
    {
      number: `MOT${cif}`,
      kind: 'MOTOR',
      name: 'Motor insurance',
      insurer: 'Sidra Insurance',
      cover: 85_000,
      premium: 2150,
      ...year,
    },
    {
      number: `LIF${cif}`,
      kind: 'LIFE',
      name: 'Term life',
      insurer: 'Sidra Insurance',
      cover: salary * 60,
      premium: 1900,
      ...year,
    },
  )
  customer.certificates.push({
    number: `VT${cif}`,
    amount: 10_000 * wealth,
    bought: now - 8 * MONTH,
    nextDraw: now + random.whole(4, 25) * DAY,
  })
}

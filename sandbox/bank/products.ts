/*
 * Defines the account and card products and turns them into a customer's holdings. Opening an
 * account or issuing a card builds a ledger, merges the product's facts into that same object and
 * appends it to the customer's list. Numbers come from the customer's `cif` and the count of
 * products held or closed, so each product must be appended before the next one of its kind is
 * numbered. The card helpers then read these objects and translate status, debt and limit into the
 * app's terms.
 */
import { Ledger, type Past } from './ledger'
import type { Account, Card, Customer, Product } from './model'
import { cents, ibanOf, randomFrom, withCheckDigit } from './numbers'

/** The bank's products, by the codes that the app knows. */
export const accountProducts = {
  current: { code: 'CURFMF', name: 'Current Account', arabicName: 'الحساب الجاري' },
  islamicCurrent: { code: 'ECURAC', name: 'Islamic Current Account', arabicName: 'الحساب الجاري الإسلامي' },
  savings: { code: 'SAVACR', name: 'Savings Account', arabicName: 'حساب التوفير' },
  oza: { code: 'SAVOZA', name: 'Oza Account', arabicName: 'حساب أوزا' },
  pim: { code: 'CURPIM', name: 'Pim Account', arabicName: 'حساب بيم' },
  goal: { code: 'MSPIM', name: 'Wisp Saver', arabicName: 'حساب ويسب للتوفير' },
  foreign: { code: 'SAVFCY', name: 'Foreign Currency Account', arabicName: 'حساب العملات الأجنبية' },
  islamicForeign: { code: 'ICRQRT', name: 'Foreign Currency Account', arabicName: 'حساب العملات الأجنبية' },
} satisfies Record<string, Product>

/**
 * Nothing in an entry says whether it is debit or credit: `issueCard` decides that by
 * `accountNumber` alone. The code also becomes part of the picture's name.
 */
export const cardProducts = {
  debit: { code: 'UDVMF', name: 'Debit Card', arabicName: 'بطاقة الخصم' },
  goldDebit: { code: 'UDVSG', name: 'Gold Debit Card', arabicName: 'بطاقة الخصم الذهبية' },
  ozaDebit: { code: 'UDKAVO', name: 'Oza Debit Card', arabicName: 'بطاقة أوزا للخصم' },
  pearl: { code: 'VMPEARL', name: 'Pearl Credit Card', arabicName: 'بطاقة اللؤلؤ الائتمانية' },
  rode: { code: 'VMRODE', name: 'Rode Shopping Card', arabicName: 'بطاقة رود للتسوق' },
  dune: { code: 'VMDUNE', name: 'Dune Cashback Card', arabicName: 'بطاقة الكثبان للاسترداد النقدي' },
} satisfies Record<string, Product>

/** The status of a card, in the app's terms. */
const cardStatuses: Record<Card['status'], string> = {
  ACTIVE: 'ACTIVE',
  LOCKED: 'LOCKED',
  BLOCKED: 'BLOCKED',
  INACTIVE: 'PENDING_ACTIVATION',
  DIGITAL: 'DIGITALLY_ACTIVE',
  CLOSED: 'CLOSED',
}

type NewAccount = { currency?: string; balance?: number; opened?: number; branch?: string; past?: Past }

/** The amount that a card can still be charged with. */
export const leftOn = ({ status, limit, balance }: Card) => (status === 'BLOCKED' ? 0 : cents(limit + balance))

/** The account that a debit card is linked to, or a credit card's own, which it shares with its supplementary cards. */
export const cardAccountOf = ({ accountNumber, primary, id }: Card) => accountNumber ?? `account-of-${primary ?? id}`

/** The fields that lists and pages about a card have in common, in the app's terms. */
export const factsOfCard = (card: Card) => ({
  cardNo: card.number.slice(-4),
  encryptedCardNumber: card.id,
  encryptedPrimaryCard: card.primary,
  cardType: card.primary ? 'S' : 'P',
  cardIssuer: card.kind === 'CREDIT' ? '1000' : '2000',
  cashLimit: card.cashLimit ?? Math.round(card.limit * 0.6),
  cardStatus: cardStatuses[card.status],
  cardHolderName: card.holder,
  plasticTypeDescription: card.product.name.toUpperCase(),
  shortCode: card.picture,
  assetCode: card.product.code,
  nickname: card.nickname,
  currency: card.currency,
  currentBalance: -card.balance,
  availableCreditLimit: leftOn(card),
  totalCreditLimit: card.limit,
})

/** Opens an account for the customer. */
export function openAccount(customer: Customer, product: Product, clock: () => number, more: NewAccount = {}): Account {
  // `opened` is only recorded on the account. The ledger receives `past` but not this date, so a
  // caller who backdates an account has to keep the two consistent.
  const { currency = 'AED', balance = 0, opened = clock(), branch = 'Al Safa', past } = more
  // Closed accounts count too, so a number isn't reused: with two open and one closed, the next
  // ends in 04.
  const number = `10${customer.facts.cif}${customer.nextOrder('accounts')}`
  // Matches CURFMF, ECURAC and CURPIM. ICRQRT doesn't contain CUR, so the Islamic foreign currency
  // account becomes SAVINGS, like SAVFCY.
  const isCurrent = product.code.includes('CUR')
  // The facts are assigned onto the ledger itself, because spreading it into a new object would
  // lose its prototype's methods. Products are compared by identity, so a copy of `goal` wouldn't
  // get the kind GOAL.
  const account = Object.assign(new Ledger(balance, currency, clock, past), {
    number,
    iban: ibanOf(number),
    kind:
      product === accountProducts.goal ? ('GOAL' as const) : isCurrent ? ('CURRENT' as const) : ('SAVINGS' as const),
    product,
    status: 'ACTIVE' as const,
    opened,
    branch,
    nickname: '',
    hasChequeBook: product === accountProducts.oza || (isCurrent && product !== accountProducts.pim),
  })
  customer.accounts.push(account)
  return account
}

type NewCard = Partial<Pick<Card, 'limit' | 'primary' | 'accountNumber' | 'status' | 'holder' | 'autoPay'>> & {
  /**
   * A positive debt, which the ledger holds as a negative balance.
   */
  owed?: number
  past?: Past
}

/** Issues a credit card, or a debit card if `accountNumber` is given. */
export function issueCard(customer: Customer, product: Product, clock: () => number, more: NewCard = {}): Card {
  const { limit = 0, owed = 0, status = 'INACTIVE', holder = customer.facts.name.toUpperCase(), past } = more
  const { cif } = customer.facts
  const order = customer.nextOrder('cards')
  const kind = more.accountNumber ? ('DEBIT' as const) : ('CREDIT' as const)
  const number = withCheckDigit(`${kind === 'CREDIT' ? '552970' : '452970'}${cif}${order}`)
  // Seeded with the card number, so the same card gets the same CVV and expiry month in every run.
  // The CVV is drawn first; another draw before either would change them.
  const random = randomFrom(number)
  // One reading in UTC serves both dates: the expiry year is three years on, and payment is due on
  // the 3rd of next month, where December rolls over into January.
  const now = new Date(clock())
  // With 5000 owed, the balance is -5000 and the minimum due 250; with 1000 owed, 5% is only 50,
  // so the floor of 100 applies. On a limit of 8000, `leftOn` gives 3000 for the first.
  const card = Object.assign(new Ledger(-owed, 'AED', clock, past), {
    id: `card-${cif}-${order}`,
    number,
    cvv: random.digits(3),
    expires: `${String(random.whole(1, 12)).padStart(2, '0')}${(now.getUTCFullYear() + 3) % 100}`,
    kind,
    primary: more.primary,
    product,
    picture: `${product.code}-${customer.facts.segment}`,
    holder,
    status,
    limit,
    minimumDue: owed ? Math.max(100, Math.round(owed * 0.05)) : 0,
    due: Date.UTC(now.getUTCFullYear(), now.getUTCMonth() + 1, 3),
    nickname: '',
    accountNumber: more.accountNumber,
    autoPay: more.autoPay,
  })
  customer.cards.push(card)
  return card
}

/*
 * Moves money to credit cards and manages the saved cards that can be paid. A saved card of
 * another customer is known by its shortened number, and wholeNumbers leads from that back to the
 * real card at payment. Payments to cards at this bank, whether booked or collected by autopay, go
 * through payCard, which debits the account, credits the card and lowers the minimum due. Autopay
 * runs on the bank's clock as a chain in which each collection schedules the next. Cashback is
 * credited to the card out of the amount that cashbackOf keeps.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { Cashback, redeemCashback } from '../../../src/features/cards/cashback/state'
import type { ccBookPayment } from '../../../src/features/cards/payments/state'
import { answers, assumed, controls, type CustomerRequest, customers, refuse, remember } from '../../answering'
import type { Bank } from '../../bank/Bank'
import { checkLimit } from '../../bank/limits'
import type { Account, Card, Customer } from '../../bank/model'
import { cents, DAY, withCheckDigit } from '../../bank/numbers'
import { freezeOf } from '../../bank/sources'
import type { Fields } from '../../http/fields'
import { readSecrets } from '../../crypto/keys'
import { beneficiaryService } from '../beneficiaries/checks'
import { OWN_BANK } from '../beneficiaries/directory'
import { addBeneficiary, beneficiaryOf, checkPayable } from '../beneficiaries/list'
import { autopayOf, cashbackOf, countPayment, primaryCardIn } from './holding'

/** Card payments: to the customer's own cards and saved ones, by autopay, and with cashback. */

/** The app gets only the first and last digits of a saved card; the full number stays here. */
const shortened = (number: string) => `${number.slice(0, 6)}******${number.slice(-4)}`
/**
 * Leads from the shortened number to the full one, separately for each customer. Without an entry
 * here, a payment to a saved card at this bank is refused as if the card were closed.
 */
const wholeNumbers = remember((_customer: Customer) => new Map<string, string>())

/**
 * Searches the cards of every customer. An undefined number matches none, so a failed lookup in
 * wholeNumbers can be passed in as it is.
 */
const creditCardAt = (bank: Bank, number?: string) =>
  bank.customers.flatMap(({ cards }) => cards).find((card) => card.number === number && card.kind === 'CREDIT')

function numberIn({ accountNumber }: { accountNumber: string }, { body }: CustomerRequest) {
  // A number that can't be read becomes an empty string, which then fails the pattern.
  const [number = ''] = readSecrets(body.text('dpRandomNumber'), accountNumber) ?? []
  // The check digit is worked out again from the other digits and compared, so most mistyped
  // numbers are refused.
  return /^\d{15,16}$/.test(number) && withCheckDigit(number.slice(0, -1)) === number
    ? number
    : refuse('INVALID_REQUEST', 'This is no card number.')
}

beneficiaryService(['CCP'], {
  coolingPeriod: 0,
  check(details, request) {
    const number = numberIn(details, request)
    const card = creditCardAt(request.bank, number)
    if (!card || request.customer.cards.includes(card)) refuse('CM-4004', 'This is not another customer’s credit card.')
    // The full number has to be stored now, because the details returned for the saved card
    // contain only the short form.
    wholeNumbers(request.customer).set(shortened(number), number)
    return { accountNumber: shortened(number), bankName: OWN_BANK, currency: 'AED' }
  },
})

// The reverse of the check for CCP: a credit card of this bank is refused. The full number isn't
// stored, since paying such a card uses only its last four digits, in the description.
beneficiaryService(['PMTO'], {
  check(details, request) {
    const number = numberIn(details, request)
    if (creditCardAt(request.bank, number)) refuse('CM-4004', 'This is one of our cards.')
    return { accountNumber: shortened(number), currency: 'AED' }
  },
})

customers.give('sara', 'Has saved a card of another bank, and one of Fatima’s.', (customer, bank) => {
  const added = bank.clock() - 60 * DAY
  const { number, holder } = bank.customer('fatima').cards.find(({ kind }) => kind === 'CREDIT')!
  // This calls addBeneficiary directly, without the check that stores the full number, so it has
  // to be stored here for the card to be payable.
  wholeNumbers(customer).set(shortened(number), number)
  const card = { currency: 'AED', fullName: customer.facts.name }
  addBeneficiary(
    customer,
    {
      ...card,
      serviceTypeCode: 'CCP',
      nickname: 'Fatima’s card',
      fullName: holder,
      accountNumber: shortened(number),
      bankName: OWN_BANK,
    },
    added,
  )
  addBeneficiary(
    customer,
    {
      ...card,
      serviceTypeCode: 'PMTO',
      nickname: 'Travel card',
      accountNumber: '497100******3318',
      bankName: 'Gulf Pearl Bank',
      swiftCode: 'GPRLAEAD',
    },
    added,
  )
})

controls.show('Card numbers to pay', (bank) => [
  { text: `Another bank’s card: ${withCheckDigit('497100000000123')}` },
  { text: `Omar’s credit card: ${bank.customer('omar').cards.find(({ kind }) => kind === 'CREDIT')?.number}` },
])

function dirhamAccount(customer: Customer, number: string) {
  const account = customer.account(number)
  if (account.currency !== 'AED' || account.status !== 'ACTIVE' || freezeOf(account).debits)
    refuse('TN-4102', 'This account cannot pay a card.')
  return account
}

function payCard(bank: Bank, from: Account, card: Card, amount: number) {
  // The account is debited first, so a payment refused at this step leaves the card and its
  // minimum due unchanged.
  const paid = bank.pay(from, amount, `Payment to card ${card.number.slice(-4)}`, 'BILLS')
  card.post({ description: 'Payment received, thank you', amount })
  countPayment(card, amount)
  return paid
}

/** Checks the fields of a payment. Those for another customer's card at this bank aren't specified yet. */
function checkPayment(body: Fields, isWithin: boolean) {
  const within = ['serviceType', 'paidAmount', 'debitAccountNumber', 'branch', 'ownAccount', 'cardName']
  if (!isWithin)
    body.only(
      ...['creditAccountNumber', 'awInstBICCode?', 'creditBenName', 'amount', 'debitAccountNumber'],
      ...['debitTransferBranch', 'debitCurrency', 'beneficiaryId', 'cardName'],
    )
  else if (body.flag('ownAccount')) body.only('cardNumber', ...within)
  else body.assumed('beneficiaryId', ...within)
}

answers.on(
  'POST',
  Endpoints.CARD_PAYMENT_BOOK_ENDPOINT,
  ['paymentDestination'],
  ({ bank, customer, params, body }): ResponseOf<typeof ccBookPayment> => {
    const isWithin = params.paymentDestination === 'velmora'
    checkPayment(body, isWithin)
    // The amount has a different field name for each destination.
    const amount = body.number(isWithin ? 'paidAmount' : 'amount')
    const from = dirhamAccount(customer, body.text('debitAccountNumber'))
    // A payment to the customer's own card ends here, before the beneficiary checks and
    // checkLimit, so it isn't counted towards a limit.
    if (body.flag('ownAccount'))
      return { referenceNo: payCard(bank, from, customer.card(body.text('cardNumber')), amount).reference }

    const saved = beneficiaryOf(customer, body.text('beneficiaryId'))
    const service = isWithin ? 'CCP' : 'PMTO'
    // A card saved as PMTO can't be paid as one of this bank, nor the other way round.
    if (saved.serviceTypeCode !== service) refuse('INVALID_REQUEST', 'This beneficiary is paid otherwise.')
    checkPayable(saved, amount, bank.clock())
    // The check returns a function that is called only after the payment below, so a refused
    // payment isn't counted.
    const count = checkLimit(customer, service, amount, bank.clock())
    const paid = isWithin
      ? payCard(
          bank,
          from,
          creditCardAt(bank, wholeNumbers(customer).get(saved.accountNumber)) ??
            refuse('CM-4004', 'This card is closed.'),
          amount,
        )
      : bank.pay(from, amount, `Payment to ${saved.bankName} card ${saved.accountNumber.slice(-4)}`, 'BILLS')
    count()
    return { referenceNo: paid.reference }
  },
)

/**
 * The result is a timestamp, as setUTCMonth returns one. A day that the next month lacks runs
 * over: 31 January leads to 3 March in a common year.
 */
const monthAfter = (day: number) => new Date(day).setUTCMonth(new Date(day).getUTCMonth() + 1)

/** Collects the payment on every due date, while the card has autopay and the account has enough money. */
export function planAutopay(bank: Bank, card: Card) {
  // Due dates that have already passed are skipped, not collected later.
  while (card.due <= bank.clock()) card.due = monthAfter(card.due)
  bank.at(card.due, function collect() {
    // Returning before the next date is scheduled ends the chain for this card.
    if (!card.autoPay || card.status === 'CLOSED') return
    // The next collection is scheduled before the payment is tried, so a month without enough
    // money doesn't stop the later ones.
    card.due = monthAfter(card.due)
    bank.at(card.due, collect)
    const { account } = autopayOf(card)
    // Option F takes the whole debt, and otherwise the minimum due is taken. It is all or nothing:
    // with 900 in the account and 1,000 to pay, no money moves.
    const amount = card.autoPay === 'F' ? -card.balance : card.minimumDue
    if (account?.status === 'ACTIVE' && amount > 0 && amount <= account.balance) payCard(bank, account, card, amount)
  })
}

customers.each((customer, bank) => {
  for (const card of customer.cards.filter(({ autoPay }) => autoPay)) {
    autopayOf(card).account = customer.accounts[0]
    planAutopay(bank, card)
  }
})

answers.on('POST', Endpoints.CARD_AUTOPAY_REGISTER_ENDPOINT, [], (request): void => {
  const { bank, customer, body } = request
  body.assumed('cardNumber', 'autoRecoveryOption', 'recoveryAccount')
  const card = primaryCardIn(request)
  const option = body.text('autoRecoveryOption')
  if (option !== 'P' && option !== 'F') return refuse('INVALID_REQUEST', 'There is no such option.')
  const account = dirhamAccount(customer, body.text('recoveryAccount'))
  // An account that is already set means that a chain of collections is running, and a second
  // chain would collect twice. The test must come before the account is set below. The running
  // chain reads the account and the option at each collection, so it picks up new settings by
  // itself.
  if (!autopayOf(card).account) planAutopay(bank, card)
  autopayOf(card).account = account
  card.autoPay = option
})

const LEAST_CASHBACK = 50

answers.on(
  'POST',
  Endpoints.CARD_CASHBACK_ENQUIRY_ENDPOINT,
  [],
  ({ customer, body }): Cashback =>
    assumed({
      redeemableAmount: cashbackOf(customer.card(body.text('cardNumber'))).amount,
      minimumAmount: LEAST_CASHBACK,
    }),
)

answers.on('POST', Endpoints.CARD_CASHBACK_REDEEM_ENDPOINT, [], (request): ResponseOf<typeof redeemCashback> => {
  request.body.assumed('cardNumber', 'amount')
  const card = primaryCardIn(request)
  const cashback = cashbackOf(card)
  const amount = request.body.number('amount')
  if (amount < LEAST_CASHBACK || amount > cashback.amount) refuse('CM-4005', 'This amount cannot be redeemed.')
  // The rest can become too small to redeem: 180 less 150 leaves 30, which is below the least
  // amount of 50.
  cashback.amount = cents(cashback.amount - amount)
  return assumed({ referenceNo: card.post({ description: 'Cashback', amount }).reference })
})

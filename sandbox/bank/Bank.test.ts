/*
 * Checks the sandbox bank through its public methods: the generated customers, number formats,
 * transfers, card payments and one-time passwords. Tests that need a bank create their own, so
 * changes to balances or cards don't leak between them. Time comes from a fixed clock, and
 * refusals are compared by error code through `codeOf`.
 */
import { createBank } from './Bank'
import { emiratesIdOf, isIban, randomFrom, withCheckDigit } from './numbers'
import { CODE } from './oneTimePasswords'

/**
 * Months count from zero, so this is 15 June 2026, 09:00 UTC. A fixed time lets two banks be
 * compared entry by entry.
 */
const clock = () => Date.UTC(2026, 5, 15, 9)
/**
 * Gives the error code of a refusal, or undefined when the work succeeds, so `toBeUndefined` below
 * means accepted.
 */
const codeOf = (work: () => unknown) => {
  try {
    work()
  } catch (error) {
    return (error as { errorCode: string }).errorCode
  }
}

test('every bank starts with the same customers, with valid numbers and consistent histories', () => {
  const [bank, other] = [createBank({ clock }), createBank({ clock })]
  bank.customers.forEach((customer, at) => {
    const { emiratesId } = customer.facts
    expect(withCheckDigit(emiratesId.slice(0, -1))).toBe(emiratesId)
    for (const card of customer.cards) expect(withCheckDigit(card.number.slice(0, -1))).toBe(card.number)
    for (const account of customer.accounts) {
      expect(isIban(account.iban)).toBe(true)
      const { transactions, balance } = account
      expect(transactions).toEqual(other.customers[at]!.account(account.number).transactions)
      // Histories run from newest to oldest, so the first entry must carry the current balance.
      if (transactions[0]) expect(transactions[0].balance).toBe(balance)
      // `slice(1)` shifts the positions by one, so `transactions[place]` is the next newer entry.
      // A balance of 100 followed by an amount of -30 must give 70. The tolerance of 0.005 absorbs
      // floating-point error.
      const broken = transactions.slice(1).filter((earlier, place) => {
        const later = transactions[place]!
        return earlier.at > later.at || Math.abs(earlier.balance + later.amount - later.balance) > 0.005
      })
      expect(broken).toEqual([])
    }
  })
  expect(bank.customer('omar').accounts[0]!.transactions.length).toBeGreaterThan(9900)
})

test.each([
  ['AE07 0331 2345 6789 0123 456', true],
  ['AE07 0331 2345 6789 0123 457', false],
  ['GB82WEST12345698765432', true],
  ['', false],
])('the IBAN "%s" is valid: %s', (iban, isValid) => expect(isIban(iban)).toBe(isValid))

test('an Emirates ID has 15 digits and contains the year of birth', () =>
  expect(emiratesIdOf(1991, randomFrom('any'))).toMatch(/^7841991\d{8}$/))

test('a transfer debits one account and credits the other in its currency', () => {
  const bank = createBank({ clock })
  const [main, savings, dollars] = bank.customer('sara').accounts
  const [before, had] = [main!.balance, dollars!.balance]
  // At 3.6725 dirhams to the dollar, 367.25 buys exactly 100.
  bank.transfer(main!, dollars!, 367.25, 'Holiday')
  expect(main!.balance).toBeCloseTo(before - 367.25, 2)
  expect(dollars!.balance).toBeCloseTo(had + 100, 2)
  expect(main!.transactions[0]).toMatchObject({ description: 'Holiday', amount: -367.25, balance: main!.balance })

  const left = savings!.balance
  // One hundredth above the balance is enough for a refusal. `pay` refuses before anything is
  // posted to either side, so the balance can be compared exactly afterwards.
  expect(codeOf(() => bank.transfer(savings!, main!, left + 0.01))).toBe('TN-4101')
  expect(codeOf(() => bank.transfer(savings!, main!, -5))).toBe('TN-4001')
  expect(savings!.balance).toBe(left)
})

test('a card can be charged up to its limit, and not once it is blocked', () => {
  const bank = createBank({ clock })
  const card = bank.customer('sara').cards.find(({ kind }) => kind === 'CREDIT')!
  // What is owed on a card is a negative balance: a limit of 10,000 and a balance of -1,500 leave
  // 8,500 to spend.
  const left = card.limit + card.balance
  expect(codeOf(() => bank.pay(card, left + 1, 'Too much'))).toBe('TN-4101')
  bank.pay(card, left, 'Just enough')
  expect(card.balance).toBe(-card.limit)
  card.status = 'BLOCKED'
  // Clearing the debt leaves room for a charge of 1, so only the block can explain the refusal.
  card.balance = 0
  expect(codeOf(() => bank.pay(card, 1, 'Coffee'))).toBe('TN-4102')
})

test('a one-time password is accepted once, and refused when wrong, exhausted or expired', () => {
  // The bank reads `now` through the closure, so raising it later ages the passwords already sent.
  let now = clock()
  const { otp } = createBank({ clock: () => now })
  const check = (token: string, code: string) => codeOf(() => otp.check(token, code, 'BEFORE_SIGN_IN'))

  const { challengeToken } = otp.send('phone')
  // One wrong code doesn't use up the password: the right one still works next, but only once.
  expect(check(challengeToken, '000000')).toBe('CS-1023')
  expect(check(challengeToken, CODE)).toBeUndefined()
  expect(check(challengeToken, CODE)).toBe('CS-1024')

  const second = otp.send('phone').challengeToken
  // The third wrong code gets a different error, CS-1022, because the attempts are then exhausted.
  expect([1, 2, 3].map(() => check(second, '000000'))).toEqual(['CS-1023', 'CS-1023', 'CS-1022'])

  const third = otp.send('phone').challengeToken
  // Six minutes is past the password's lifetime. An expired password gives the same code as a used
  // one.
  now += 6 * 60_000
  expect(check(third, CODE)).toBe('CS-1024')
})

test('a one-time password confirms only the order described in its message', () => {
  const { otp } = createBank({ clock })
  const details = { amount: 1, currency: 'AED', payee: 'Fatima' }
  // Sends a new password for each comparison, since an accepted one can't be used again.
  const isFor = (message: object, order: object) =>
    codeOf(() => otp.check(otp.send('phone', '', 'AFTER_SIGN_IN', message).challengeToken, CODE, undefined, order))
  // The order may list several names for the payee; it is enough that one of them is the name in
  // the message.
  const order = { amount: 1, currency: 'AED', payee: ['Fatima Noor', 'Fatima'] }
  expect(isFor(details, order)).toBeUndefined()
  // The first three orders each differ from the message in one detail, and the last has no details
  // at all, so each comparison is tested by itself.
  const others = [{ ...order, amount: 8000 }, { ...order, currency: 'USD' }, { ...order, payee: ['Omar'] }, {}]
  expect(others.map((other) => isFor(details, other))).toEqual(others.map(() => 'VERIFY_OTP_4003'))
  // A message without details can't confirm an order that has them.
  expect(isFor({}, order)).toBe('VERIFY_OTP_4003')
})

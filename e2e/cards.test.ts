import assert from 'node:assert/strict'
import { test } from 'node:test'
import { beneficiariesOf } from '../sandbox/answers/beneficiaries/list'
import { plansOf } from '../sandbox/answers/cards/deals'
import { cashbackOf, dealsOf, payProtectOf, pinOf } from '../sandbox/answers/cards/holding'
import { DAY, ibanOf, withCheckDigit } from '../sandbox/bank/numbers'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, enterCode, openReview, readPrice, signIn, useBrowser } from './app'
import { stepsIn } from './identity'

useBrowser()

const shown = ({ page }: App, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last()
const tap = (app: App, text: string | RegExp) => shown(app, text).click()
const lastDigits = ({ number }: { number: string }) => new RegExp(number.slice(-4))
const pearlOf = ({ bank }: App) => bank.customer('sara').cards.find(({ kind }) => kind === 'CREDIT')!

async function openService(app: App, name: string) {
  await app.page.getByRole('tab', { name: 'More' }).click()
  await tap(app, name)
}

async function openPearl(app: App) {
  await tap(app, lastDigits(pearlOf(app)))
  await app.page.getByTestId('Item0').click()
  await shown(app, 'Pay card').waitFor()
}

async function chooseAction(app: App, name: string) {
  await app.page.getByRole('button', { name: 'More' }).last().click()
  await tap(app, name)
}

async function openAction(app: App, name: string) {
  await openPearl(app)
  await chooseAction(app, name)
}

/** Presses the box itself: its text contains links. */
const acceptTerms = ({ page }: App) => page.getByRole('checkbox').click({ position: { x: 8, y: 8 } })

async function choosePin(app: App, { expires }: { expires: string }) {
  await app.fill('Expiry date', expires)
  await tap(app, 'Continue')
  for (const label of ['New PIN', 'Enter it again']) await app.page.getByLabel(label).last().fill('7391')
  await tap(app, 'Set PIN')
}

test('a card is activated with its expiry date and an encrypted PIN', async () => {
  const app = await signIn('sara')
  const card = app.bank.customer('sara').cards.find(({ status }) => status === 'INACTIVE')!
  await tap(app, 'Activate now')
  await app.fill('Expiry date', '0120')
  await tap(app, 'Continue')
  await app.see('This isn’t the expiry date')
  await choosePin(app, card)
  await enterCode(app)
  await app.see('Your card is active')
  assert.deepEqual([card.status, pinOf(card).pin], ['ACTIVE', '7391'])
  await app.checkSecrets('"7391"')
  await app.close()
})

test('a card that was activated on another phone isn’t reported as a failure', async () => {
  const app = await signIn('sara')
  const card = app.bank.customer('sara').cards.find(({ status }) => status === 'INACTIVE')!
  await tap(app, 'Activate now')
  await choosePin(app, card)
  card.status = 'ACTIVE'
  await enterCode(app)
  await app.see('The card is already active')
  await app.close()
})

test('a locked card is unlocked and locked again, and a refused block is not reported as a success', async () => {
  const app = await signIn('sara')
  const card = Object.assign(pearlOf(app), { status: 'LOCKED' as string })
  await openService(app, 'Card controls')
  await app.see('Choose a card')
  await tap(app, lastDigits(card))
  await tap(app, 'Unlock card')
  await tap(app, 'Lock card')
  await shown(app, 'Unlock card').waitFor()
  assert.equal(card.status, 'LOCKED')

  await tap(app, 'Block and replace')
  await tap(app, 'It is lost')
  card.status = 'BLOCKED'
  await tap(app, 'Block and replace card')
  await app.see('The card is not blocked')
  await app.close()
})

test('after lost responses, a block is checked and a PIN is set again', async () => {
  const app = await signIn('sara')
  const steps = stepsIn(app, 'en')
  await openPearl(app)
  await steps.tap('Card controls', 'Block merchant types', 'ATMs')
  app.bank.fail('CARD_CONTROL_SAVE_MCC_ENDPOINT', 'LOST_ANSWER')
  await tap(app, 'Save')
  await app.see('This may have gone through')
  await tap(app, 'Card controls')
  await app.see('1 blocked')

  const choosePin = async () => {
    for (const label of ['New PIN', 'Enter it again']) await app.page.getByLabel(label).last().fill('7391')
    await app.page.getByRole('button', { name: 'Reset PIN' }).last().click()
    await enterCode(app)
  }
  await tap(app, 'Reset PIN')
  app.bank.fail('CARD_PIN_RESET_INIT_ENDPOINT', 'LOST_ANSWER')
  await choosePin()
  await app.see('either the old or the new one may work')
  await tap(app, 'Try again')
  await choosePin()
  await app.see('The new PIN is set')
  await app.close()
})

test('a card can be cancelled once it and its supplementary card are paid off', async () => {
  const app = await signIn('sara')
  const card = pearlOf(app)
  const cancel = async () => {
    await openAction(app, 'Cancel card')
    await tap(app, 'Continue to cancel')
  }
  app.bank.customer('sara').accounts[0]!.post({ description: 'Bonus', amount: 50_000 })
  await cancel()
  await tap(app, 'Pay now')
  await tap(app, 'Continue')
  await app.see('You are paying')
  app.bank
    .customer('sara')
    .cards.find(({ primary }) => primary)!
    .post({ description: 'Coffee', amount: -20 })
  await tap(app, 'Pay now')
  await tap(app, 'Change the amount')
  await tap(app, 'Continue')
  await tap(app, 'Pay now')
  await tap(app, 'Back to home')
  await cancel()
  await tap(app, 'I no longer use it')
  await tap(app, 'Cancel my card')
  await app.see('Your card is cancelled')
  assert.equal(card.status, 'CLOSED')
  await app.close()
})

test('on a card’s page, cashback is redeemed, Pay Protect cancelled, a country blocked and limits lowered', async () => {
  const app = await signIn('sara')
  const steps = stepsIn(app, 'en')
  const card = pearlOf(app)
  const expected = card.balance + cashbackOf(card).amount
  await openAction(app, 'Redeem cashback')
  await steps.tap('Redeem all', 'Redeem')
  await app.see('Cashback redeemed')
  await tap(app, 'Back to card')
  await chooseAction(app, 'Pay Protect')
  await steps.tap('Cancel Pay Protect', 'Yes, cancel it')
  await app.see('Pay Protect is cancelled')
  await steps.tap('Back to card', 'Card controls', 'Block countries', 'Asia', 'India', 'Continue', 'Save')
  await tap(app, 'Daily limit')
  await app.fill('Daily limit', '500000')
  await tap(app, 'Save')
  await app.see('The daily limit is now AED 5,000.00')
  await app.see('1 blocked')
  await app.back()
  await chooseAction(app, 'Lower the limit')
  await app.fill('New credit limit', '20000')
  await steps.tap('Continue', 'Confirm')
  await app.see('Your limit is lowered')
  assert.deepEqual(
    [card.balance.toFixed(2), payProtectOf(card).subscribed, card.limit],
    [expected.toFixed(2), false, 20_000],
  )
  await app.close()
})

test('a card leads to the page of its loyalty partner', async () => {
  const app = await signIn('sara')
  await openAction(app, 'Smiles')
  await app.page.frameLocator('iframe').getByText('Welcome to Smiles').waitFor()
  await app.close()
})

test('part of a card’s balance is repaid in instalments', async () => {
  const app = await signIn('sara')
  await openPearl(app)
  await tap(app, 'Your card')
  await app.press(/of your balance in instalments/)
  await app.fill('Amount to convert', '5000')
  await stepsIn(app, 'en').tap('36 months', '12 months')
  await openReview(app, Endpoints.GET_CARD_BEPP_ENQUIRY_ENDPOINT, () => tap(app, 'Continue'))
  await acceptTerms(app)
  await tap(app, 'Confirm')
  await app.see('Your plan is set up')
  const { type, amount, tenure } = dealsOf(pearlOf(app))[0]!
  assert.deepEqual([type, amount, tenure], ['BALANCE_CONVERSION', 5000, 12])
  await app.close()
})

test('instant cash is credited to the account, and the card is charged the amount of the review', async () => {
  const app = await signIn('sara')
  const [card, account] = [pearlOf(app), app.bank.customer('sara').accounts[0]!]
  const [owed, held] = [card.balance, account.balance]
  await openService(app, 'Instant cash')
  await app.fill('Amount', '2000')
  await tap(app, 'Send to')
  await tap(app, 'My account at Velmora')
  await app.see('Choose an account')
  await tap(app, account.number)
  await openReview(app, Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_TENURES_ENDPOINT, () => tap(app, 'Continue'))
  await app.see(/AED\s2,549\.69/)
  await acceptTerms(app)
  const plan = plansOf(app.bank).cash.find(({ dealType, tenure }) => dealType === 'IEC' && tenure === 24)!
  plan.interestRate = 1.19
  await tap(app, 'Confirm')
  await app.see('The figures have changed')
  await app.see(/AED\s2,598\.20/)
  await tap(app, 'Confirm')
  await app.see('Enter your code')
  // An order with outdated terms is refused, and the new ones are shown.
  plan.interestRate = 1.29
  await enterCode(app)
  await app.see('We couldn’t book your deal')
  await tap(app, 'Back')
  await app.see('The figures have changed')
  await readPrice(app)
  await tap(app, 'Confirm')
  await enterCode(app)
  await app.see('Your deal is booked')
  assert.deepEqual([(account.balance - held).toFixed(2), (owed - card.balance).toFixed(2)], ['2000.00', '2027.50'])
  assert.equal(dealsOf(card)[0]?.total, 2619.2)
  await app.close()
})

const otherReceivers: Record<string, (app: App) => Promise<void>> = {
  'an account at another bank': async (app) => {
    await tap(app, 'Account at another UAE bank')
    await app.fill('IBAN', ibanOf('1234567890123', '971'))
    await app.fill('Account holder', 'Lina Adel')
  },
  'another bank’s card': async (app) => {
    await tap(app, 'Another bank’s credit card')
    await app.fill('Card number', withCheckDigit('497100000000123'))
    await app.fill('Expiry date', '1239')
    await stepsIn(app, 'en').tap('Bank that issued the card', 'Gulf Pearl Bank')
  },
}

for (const [receiver, enter] of Object.entries(otherReceivers))
  test(`instant cash is sent to ${receiver}`, async () => {
    const app = await signIn('sara')
    await openService(app, 'Instant cash')
    await app.fill('Amount', '2000')
    await tap(app, 'Send to')
    await enter(app)
    await tap(app, 'Continue')
    // The step with the amount has the same button.
    await app.see('Monthly instalment')
    await openReview(app, Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_TENURES_ENDPOINT, () => tap(app, 'Continue'))
    await acceptTerms(app)
    await tap(app, 'Confirm')
    await enterCode(app)
    await app.see('Your deal is booked')
    assert.equal(dealsOf(pearlOf(app))[0]?.amount, 2000)
    await app.close()
  })

test('a supplementary card is issued with the name and the limit that were entered', async () => {
  const app = await signIn('sara')
  const steps = stepsIn(app, 'en')
  await openAction(app, 'Supplementary card')
  await app.see('Which card would you like to share?')
  await tap(app, lastDigits(pearlOf(app)))
  await steps.tap('Apply now', 'I have read and agree')
  await steps.sendCard('Their Emirates ID')
  await steps.tap('Confirm')
  await steps.fill({ 'Name on the card': 'Dana Barakat', 'Their mobile number': '501234567' })
  await app.fill('Their spending limit', '2000')
  await steps.tap('Relationship to you', 'Spouse', 'Continue')
  await acceptTerms(app)
  await steps.tap('Confirm')
  await enterCode(app)
  await app.see('The card is on its way')
  const { holder, limit, primary } = app.bank.customer('sara').cards.at(-1)!
  assert.deepEqual([holder, limit, primary], ['DANA BARAKAT', 2000, pearlOf(app).id])
  await app.close()
})

test('autopay collects on the due date, also for the replacement of a lost card', async () => {
  const app = await signIn('sara')
  const sara = app.bank.customer('sara')
  const owed = -pearlOf(app).balance
  for (const account of sara.accounts) account.post({ description: 'Bonus', amount: 50_000 })
  await openPearl(app)
  await tap(app, 'Your card')
  await tap(app, 'Card details')
  await tap(app, 'Set it up')
  await tap(app, 'The outstanding balance')
  await tap(app, 'Set up autopay')
  await app.see('Autopay is on')
  await tap(app, 'Done')
  await shown(app, 'Outstanding balance').waitFor()

  await app.back()
  await tap(app, 'Card controls')
  await stepsIn(app, 'en').tap('Block and replace', 'It is lost', 'Block and replace card')
  await app.see('The card is blocked')
  app.bank.moveClock(35 * DAY)
  const { balance, transactions } = sara.cards.at(-1)!
  assert.deepEqual([balance, transactions[0]?.amount], [0, owed])
  await app.close()
})

test('a payment isn’t sent if autopay has paid the card in the meantime', async () => {
  const app = await signIn('sara')
  const card = pearlOf(app)
  app.bank.customer('sara').accounts[0]!.post({ description: 'Bonus', amount: 50_000 })
  await openPearl(app)
  await tap(app, 'Pay card')
  await tap(app, 'Continue')
  await app.see('You are paying')
  await app.leave()
  card.post({ description: 'Autopay', amount: -card.balance })
  await app.comeBack()
  await tap(app, 'Pay now')
  await app.see('There is nothing left to pay')
  await tap(app, 'Don’t pay')
  await app.see('Pay a credit card')
  assert.equal(card.balance, 0)
  await app.close()
})

test('another bank’s card is saved with the bank’s code, and a saved card is paid', async () => {
  const app = await signIn('sara')
  const { accounts } = app.bank.customer('sara')
  const held = accounts[0]!.balance
  await tap(app, 'More')
  await stepsIn(app, 'en').tap('Billers', 'Add a biller', 'Credit card of another bank')
  await app.fill('Card number', withCheckDigit('497100000000123'))
  await stepsIn(app, 'en').tap('Bank that issued the card', 'Gulf Pearl Bank')
  await app.fill('Name on the card', 'Sara Adel')
  await app.fill('Nickname', 'Shoping')
  await tap(app, 'Continue')
  await app.see('Enter your code')
  await app.back()
  await app.fill('Nickname', 'Shopping')
  await tap(app, 'Continue')
  await enterCode(app)
  await app.see('The card is saved')
  const { swiftCode, nickname } = beneficiariesOf(app.bank.customer('sara')).at(-1)!
  assert.deepEqual([swiftCode, nickname], ['GPRLAEAD', 'Shopping'])

  await tap(app, 'View billers')
  await stepsIn(app, 'en').tap('Travel card', 'Pay')
  await app.fill('Amount', '25000')
  await stepsIn(app, 'en').tap('Continue', 'Pay now')
  await app.see('Payment made')
  assert.equal((held - accounts[0]!.balance).toFixed(2), '250.00')
  await app.close()
})

/** Applies for a first card, up to the step with the salary. */
async function applyFor(card: string) {
  const app = await signIn('karim.card')
  const steps = stepsIn(app, 'en')
  await steps.tap('Get a credit card', card, 'Apply for this card', 'I have read and agree', 'Continue')
  await steps.sendCard('Your Emirates ID')
  await steps.tap('Confirm')
  await steps.fill({ 'UAE resident since': '042015', 'Full name': 'Karim Adel Nassar' })
  await steps.tap('Continue', 'Employer', 'Lantern Books', 'Continue')
  return { app, steps }
}

test('a customer applies for a first card, and after a refusal the input is still there', async () => {
  const { app, steps } = await applyFor('Dune Cashback Card')
  await app.fill('Monthly salary', '99000')
  await steps.tap('Bank', 'Velmora')
  await app.see('Monthly salary')
  await app.back()
  await steps.tap('Lantern Books', 'Marsa Trading', 'Continue')
  // Another employer means another salary, paid into the same account.
  assert.equal(await app.page.getByLabel('Monthly salary').last().inputValue(), '')
  await app.fill('Monthly salary', '12000')
  await steps.tap('Continue')
  await app.see('Your credit limit')
  // A corrected employer stays when the customer goes back past that step.
  await app.page.getByLabel('Edit Employer').click()
  await steps.tap('Change it', 'Marsa Trading', 'Lantern Books', 'Continue')
  await app.see('Monthly salary')
  for (const heading of ['Employed', 'UAE resident since']) {
    await app.back()
    await app.see(heading)
  }
  await steps.tap('Continue')
  await app.see('Lantern Books')
  await steps.tap('Continue', 'Continue')
  await app.see('Your credit limit')
  await app.see('Lantern Books')
  await acceptTerms(app)
  await steps.tap('Continue', 'No', 'Continue')
  app.bank.fail('CARD_ONBOARDING_APPLY_CARD_ETP_ENDPOINT', { errorCode: 'CM-9999' })
  await tap(app, 'Send application')
  await enterCode(app)
  await app.see('Your application wasn’t sent')
  await tap(app, 'Try again')
  await tap(app, 'Send application')
  await enterCode(app)
  await app.see('Congratulations!')
  assert.equal(app.bank.customer('karim.card').cards.at(-1)?.status, 'DIGITAL')
  await app.close()
})

test('a customer who earns too little for the chosen card applies for another one', async () => {
  const { app, steps } = await applyFor('Pearl Credit Card')
  app.bank.choose('Card applications', 'Checked by the back office')
  await app.fill('Monthly salary', '7000')
  await tap(app, 'IBAN')
  await app.fill('IBAN', ibanOf('1234567890123', '971'))
  await tap(app, 'Continue')
  await app.see('Another card suits you better')
  await steps.tap('Apply for this card', 'I have read and agree')
  await app.see('Your credit limit')
  await acceptTerms(app)
  await steps.tap('Continue', 'No', 'Continue', 'Send application')
  await enterCode(app)
  await app.see('Thank you for applying')
  app.bank.backOffice.decide('Dune Cashback Card', 'Approve')
  assert.equal(app.bank.customer('karim.card').cards.at(-1)?.limit, 10_500)
  await app.close()
})

test('a cardholder corrects the employer on record, and the correction outlives another look at the Emirates ID', async () => {
  const app = await signIn('sara')
  const steps = stepsIn(app, 'en')
  await openService(app, 'Apply for a credit card')
  await steps.tap('Apply for this card', 'I have read and agree')
  await app.fill('Rode ID', 'sara@example.com')
  await steps.tap('Continue')
  await steps.sendCard('Your Emirates ID')
  await steps.tap('Confirm')
  await app.page.getByLabel('Edit Employer').click()
  await steps.tap('Change it', 'Employer', 'Lantern Books', 'Continue')
  await app.fill('Monthly salary', '12000')
  await steps.tap('Bank', 'Velmora', 'Continue')
  await app.see(/18,000/)
  await app.back()
  await steps.tap('Confirm')
  await app.see('Lantern Books')
  await steps.tap('Continue')
  await app.see('Your salary account')
  await steps.tap('Continue')
  await app.see('Your credit limit')
  await app.see(/18,000/)
  await app.see('Lantern Books')
  await app.close()
})

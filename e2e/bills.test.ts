import assert from 'node:assert/strict'
import { test } from 'node:test'
import { beneficiariesOf } from '../sandbox/answers/beneficiaries/list'
import { consumerOf, TOLL_PIN } from '../sandbox/answers/bills/billers'
import { cents } from '../sandbox/bank/numbers'
import type { DevTools } from '../src/core/app/dev/devTools'
import { type App, enterCode, signIn, tap, useBrowser } from './app'

useBrowser()

declare const devTools: DevTools

const balanceOf = ({ bank }: App, userName: string) => bank.customer(userName).accounts[0]!.balance

async function pay(app: App) {
  await tap(app, 'Continue')
  await app.see('You are paying')
  await app.page.getByRole('group', { name: 'Paying from' }).getByText('Current account').waitFor()
  await tap(app, 'Pay')
  await enterCode(app)
}

test('a saved bill is paid with its fee, and then nothing is due', async () => {
  const app = await signIn('bushra')
  const bill = consumerOf(app.bank, 'SEWA', '5520417736')
  await tap(app, 'Pay')
  await tap(app, 'My bills')

  await tap(app, 'Office')
  await app.see('You have reached today’s limit')
  await app.back()
  // The list below fetches bills too, at any time.
  app.bank.fail('BILL_DETECTION_ENDPOINT', 'DISCONNECT', Infinity)
  await tap(app, 'Farm')
  await app.see('We couldn’t get the bill')
  app.bank.failures.clear()

  await tap(app, 'Parents')
  await app.see('SEWA adds a fee')
  await app.checkAccessibility()
  await tap(app, 'Continue')
  await app.see('You are paying')
  // Somebody else pays part of the bill.
  bill.amount = cents(bill.amount - 40)
  await tap(app, 'Pay')
  await app.see(/There is now/)
  await app.checkAccessibility()
  await tap(app, 'Change the amount')
  const left = cents(balanceOf(app, 'bushra') - bill.amount - 10)
  await app.page.locator(`input[value="${bill.amount.toFixed(2)}"]`).waitFor()
  app.bank.fail('BILL_PAYMENT_PAY_BILL_ENDPOINT', { errorCode: 'LM-2007' })
  await pay(app)
  await app.see('You have reached your daily limit')
  await tap(app, 'Return to the payment')
  await tap(app, 'Pay')
  await enterCode(app)
  await app.see('Your payment has been made')
  assert.deepEqual([bill.amount, balanceOf(app, 'bushra')], [0, left])
  await app.back()
  await tap(app, 'Not now')
  await tap(app, 'Parents')
  await app.see('Nothing is due')
  await app.close()
})

test('an empty toll account is added with its PIN and topped up immediately', async () => {
  const app = await signIn('sara')
  await tap(app, 'More')
  await tap(app, 'Billers')
  await tap(app, 'Add a biller')
  await tap(app, 'Top up your toll account')
  await app.fill('Account number', '33445500')
  await app.fill('Salik PIN', '1111')
  await app.fill('Nickname', 'Jeep')
  await tap(app, 'Continue')
  await app.see('This isn’t the PIN')
  await app.fill('Salik PIN', TOLL_PIN)
  await tap(app, 'Continue')
  await enterCode(app)
  await tap(app, 'Top up')
  await tap(app, '100')
  await pay(app)
  await app.see('Your top-up is complete')
  assert.equal(consumerOf(app.bank, 'SALIK', '33445500').amount, 100)
  await app.checkSecrets(`"${TOLL_PIN}"`)
  await app.close()
})

test('a one-off payment saves no beneficiary, and a lost response is reported as such', async () => {
  const app = await signIn('sara')
  const saved = beneficiariesOf(app.bank.customer('sara')).length
  await tap(app, 'Pay')
  await tap(app, 'New payment')
  await tap(app, 'Etisalat')
  await tap(app, 'Landline')
  await app.fill('Landline number', '00971 4 123 4599')
  await tap(app, 'Continue')
  await app.see('The biller has no account with this number')
  await app.fill('Landline number', '04 123-4567')
  await tap(app, 'Continue')
  await app.see('You have a bill to pay')
  await tap(app, 'Continue')
  // The selected account or card stays while the amount is changed.
  await tap(app, 'Current account')
  await tap(app, 'Pearl credit card')
  await app.back()
  await tap(app, 'Continue')
  await tap(app, 'Pearl credit card')
  await tap(app, 'Current account')
  await app.back()
  app.bank.fail('BILL_PAYMENT_PAY_BILL_ENDPOINT', 'LOST_ANSWER')
  await pay(app)
  await app.see('This may have gone through')
  assert.equal(consumerOf(app.bank, 'ETMPDEL', '041234567').amount, 0)
  assert.equal(beneficiariesOf(app.bank.customer('sara')).length, saved)
  await app.close()
})

test('a beneficiary is renamed twice, activated and deleted', async () => {
  const app = await signIn('bushra')
  await tap(app, 'More')
  await tap(app, 'Billers')
  await tap(app, 'Wallets')
  await tap(app, 'Company wallet')
  for (const nickname of ['Shop', 'Studio']) {
    await app.page.getByRole('button', { name: /Nickname/ }).click()
    await app.page.getByRole('textbox', { name: 'Nickname' }).fill(nickname)
    await tap(app, 'Save')
    await app.see(nickname)
  }
  await tap(app, 'Activate now')
  await enterCode(app)
  await app.see(/^Top up$/)
  await tap(app, 'Delete')
  await tap(app, 'Yes, delete')
  await enterCode(app)
  await app.see('Biller deleted')
  assert.ok(!beneficiariesOf(app.bank.customer('bushra')).some(({ serviceTypeCode }) => serviceTypeCode === 'NOQD'))
  await app.close()
})

test('the banner opens a donation, which gets a reference', async () => {
  const app = await signIn('sara')
  const left = cents(balanceOf(app, 'sara') - 25)
  await app.press('Give to those in need')
  await app.see('Paying from')
  await app.fill('Amount, AED', '0')
  await tap(app, 'Donate')
  await app.see('The smallest donation')
  await tap(app, '25')
  await app.checkAccessibility()
  await app.press(/Donate.*25/)
  await enterCode(app)
  await app.see(/^DN\d+$/)
  assert.equal(balanceOf(app, 'sara'), left)
  await app.close()
})

test('the older journey offers to save a toll account after a one-off payment', async () => {
  const app = await signIn('sara')
  await app.see('Welcome back')
  await app.page.waitForFunction(() => 'devTools' in globalThis)
  await app.page.evaluate(() => devTools.open('ROUTE_BILL_PAYMENT_BENEFICIARY_SELECTION'))
  await tap(app, 'New payment')
  await tap(app, 'Salik')
  await app.fill('Account number', '33445500')
  await app.fill('Salik PIN', TOLL_PIN)
  await tap(app, 'Continue')
  await tap(app, '100')
  await pay(app)
  await tap(app, 'Save this biller')
  await app.fill('Nickname', 'Jeep')
  await tap(app, 'Save')
  await enterCode(app)
  await app.see('Your biller has been added')
  assert.ok(beneficiariesOf(app.bank.customer('sara')).some(({ nickname }) => nickname === 'Jeep'))
  await app.close()
})

test('the bills that a filter makes visible are fetched', async () => {
  const app = await signIn('bushra')
  await tap(app, 'Pay')
  await tap(app, 'My bills')
  await app.see('Parents')
  const office = app.page.waitForRequest((request) => Boolean(request.postData()?.includes('DUMPLND')))
  await tap(app, 'Telecom')
  await office
  await app.close()
})

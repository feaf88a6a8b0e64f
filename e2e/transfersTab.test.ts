import assert from 'node:assert/strict'
import { test } from 'node:test'
import { ordersOf } from '../sandbox/answers/transfers/book'
import { registryOf } from '../sandbox/answers/transfers/mobile'
import { cents, ibanOf } from '../sandbox/bank/numbers'
import type { DevTools } from '../src/core/app/dev/devTools'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, openApp, signIn, useBrowser } from './app'

useBrowser()

declare const devTools: DevTools

const choose = ({ page }: App, name: string) =>
  page.getByRole('radio', { name }).filter({ visible: true }).first().click()
const openTab = ({ page }: App, name: string) =>
  page.getByRole('tab', { name }).filter({ visible: true }).first().click()

async function enterCode(app: App) {
  await app.see(/new code in/)
  await app.page.locator('input').filter({ visible: true }).first().click()
  await app.page.keyboard.type('123456')
}

async function start(userName: string, service: string) {
  const app = await signIn(userName)
  await openTab(app, 'Transfer')
  await app.press(service)
  return app
}

async function toBeneficiary(app: App, nickname: string, amount: string) {
  await app.press('Choose a beneficiary')
  await choose(app, nickname)
  await app.press('Continue')
  await app.fill('Transfer amount', amount)
}

async function select(app: App, field: string, option: string) {
  await app.press(field)
  await choose(app, option)
}

test('a transfer abroad loses its deal, costs what the review shows and appears in the tracker', async () => {
  const app = await start('rania', 'International transfer')
  await toBeneficiary(app, 'Thomas', '250')
  await app.fill('FX deal number', 'FX1002')
  await app.press('Review')
  await app.press('Remove the FX deal')
  await app.press('Yes, remove it')
  await app.see('The FX deal has been removed')
  await app.press('Review')
  await select(app, 'Who pays the charges?', 'We share')
  await select(app, 'Purpose of payment', 'Education')
  await app.see(/1,041\.98/)
  await app.checkAccessibility()
  await app.press('Confirm and send')
  await enterCode(app)
  await app.see('Your money is on its way')
  assert.match(app.bank.otp.latest?.purpose ?? '', /^FUNDS_TRANSFER \w{3} 250\.00 Thomas/)
  const [order] = ordersOf(app.bank.customer('rania'))
  assert.deepEqual([order?.quote.debit, order?.dealNumber], [1041.98, undefined])

  await app.back()
  await app.press('Track a SWIFT transfer')
  await app.press(order!.reference)
  await app.see('Sent to the beneficiary’s bank')
  await app.close()
})

test('charges that couldn’t be confirmed matter only to a customer who pays them', async () => {
  const app = await start('rania', 'International transfer')
  const notice = app.page.getByText('We couldn’t confirm the charges').filter({ visible: true })
  await toBeneficiary(app, 'Thomas', '250')
  await app.press('Review')
  await select(app, 'Who pays the charges?', 'The beneficiary pays')
  await select(app, 'Purpose of payment', 'Education')
  app.bank.fail('MT_EXCHANGE_ENDPOINT', 'DISCONNECT')
  await app.press('Confirm and send')
  await app.see('Enter your code')
  await app.back()
  await app.see('Confirm and send')
  assert.equal(await notice.count(), 0)
  await select(app, 'Who pays the charges?', 'I pay all charges')
  await notice.waitFor()
  await app.close()
})

test('the page can’t be changed while a request is pending, so that it matches what is sent', async () => {
  const app = await start('rania', 'International transfer')
  const { page } = app
  const field = (label: string) => page.getByLabel(label).filter({ visible: true }).first()
  const options = page.getByRole('radio').filter({ visible: true })
  /** Presses without moving the focus from the current field, as a finger does. */
  const pressKeepingFocus = (name: string) =>
    page.getByRole('button', { name }).evaluate((button: HTMLElement) => button.click())

  await app.press('Choose a beneficiary')
  await choose(app, 'Jose')
  await field('Final beneficiary (optional)').fill('Jose')
  await app.press(/^Beneficiary.*Jose/)
  await choose(app, 'Thomas')
  // The final beneficiary belongs to the beneficiary who forwards the money.
  assert.equal(await field('Final beneficiary (optional)').inputValue(), '')
  await app.press(/^Beneficiary.*Thomas/)
  await choose(app, 'Jose')
  assert.equal(await field('Final beneficiary (optional)').inputValue(), 'Jose')
  await app.press(/^Beneficiary.*Jose/)
  await choose(app, 'Thomas')
  await field('Final beneficiary (optional)').fill('Thomas')
  app.bank.fail('GET_CURRENCIES_ENDPOINT', { delay: 1500 })
  await pressKeepingFocus('Continue')
  await page.keyboard.type(' and Jose')
  assert.equal(await field('Final beneficiary (optional)').inputValue(), 'Thomas')
  await page
    .getByRole('button', { name: /Thomas/ })
    .filter({ visible: true })
    .click()
  assert.equal(await options.filter({ hasText: 'Jose' }).count(), 0)

  await app.fill('Transfer amount', '100')
  app.bank.fail('MT_EXCHANGE_ENDPOINT', { delay: 1500 })
  await pressKeepingFocus('Review')
  await page.keyboard.type('00')
  await page
    .getByRole('button', { name: /^Currency/ })
    .filter({ visible: true })
    .click()
  assert.equal(await options.count(), 0)
  assert.equal(await field('Transfer amount').inputValue(), '100')
  await app.see('Who pays the charges?')
  await app.back()
  await field('Transfer amount').press('End')
  await page.keyboard.type('5')
  assert.equal(await field('Transfer amount').inputValue(), '1,005')

  await page.evaluate(() => devTools.open('ROUTE_M2M_GENERATION_ENTER_MOBILE'))
  await field('Mobile number').fill('501234567')
  app.bank.fail('GET_NUMBER_DETAILS', { delay: 1500 })
  await pressKeepingFocus('Continue')
  await page.keyboard.press('Backspace')
  await app.press('Choose from contacts')
  assert.equal(await field('Mobile number').inputValue(), '501234567')
  await app.see('Confirm and send')
  await app.close()
})

test('a quick remit that the partner declines is not a success, and is listed in the dashboard', async () => {
  const app = await start('sara', 'Quick remit')
  app.bank.choose('Quick remit', 'REJECTED')
  await app.press('India')
  await toBeneficiary(app, 'Priya', '5000')
  await app.press('Review')
  await select(app, 'Purpose of payment', 'Family')
  await app.press('Confirm and send')
  await enterCode(app)
  await app.see('Your transfer was not made')
  await app.press('Back to transfers')
  await app.press('My quick remits')
  await app.see('Declined')
  await app.close()
})

test('a promo code is not in the total, and “My quick remits” shows what it saved', async () => {
  const app = await start('sara', 'Quick remit')
  await app.press('India')
  await toBeneficiary(app, 'Priya', '18000')
  await app.press('Apply a promo code')
  await app.press('Apply')
  await app.press('Review')
  await select(app, 'Purpose of payment', 'Family')
  await app.back()
  await app.press('Review')
  await app.see('Total before the promo code')
  await app.press('Confirm and send')
  await enterCode(app)
  await app.see('“My quick remits” shows what is taken from your account.')
  await app.press('Back to transfers')
  await app.press('My quick remits')
  await app.press(/Priya/)
  await app.press('Details')
  await app.see('AED 0.00')
  await app.see('1 AED = 22.665714 INR')
  await app.close()
})

test('a beneficiary who is added during a quick remit is searched for in its country', async () => {
  const app = await start('rania', 'Quick remit')
  await app.press('India')
  await app.press('Add a beneficiary')
  await app.see(/IFSC/)
  await app.close()
})

test.describe('the older steps', () => {
  for (const [type, nickname, amount] of [
    ['QRT', 'Priya', '5000'],
    ['INFT', 'Thomas', '250'],
  ] as const)
    test(`debit the amount of their review for ${type}`, async () => {
      const app = await signIn('rania')
      await app.page.getByRole('tablist').waitFor()
      await app.page.waitForFunction(() => 'devTools' in globalThis)
      await app.page.evaluate((params) => devTools.open('ROUTE_TRANSFERS_CHOOSE_ACCOUNT', params), { type })
      await toBeneficiary(app, nickname, amount)
      await app.press('Continue')
      // The charges can't be fetched again on the review, but the customer can still pay.
      const fetched = new Set<string>()
      await app.page.route(/\/transfers\/(exchange|charges)$/, (route) => {
        const url = route.request().url()
        if (fetched.has(url)) return route.abort()
        fetched.add(url)
        return route.fallback()
      })
      await select(app, 'Purpose of payment', 'Education')
      await app.press('Continue')
      await app.see('Total debit')
      const shown = await app.page.locator('body').innerText()
      await app.see('We couldn’t confirm the charges')
      await app.press('Confirm')
      await enterCode(app)
      await app.see('Your money is on its way')
      await app.see('We couldn’t confirm the charges')
      const [order] = ordersOf(app.bank.customer('rania'))
      assert.ok(shown.replaceAll(',', '').includes(order!.quote.debit.toFixed(2)))
      await app.close()
    })

  test('don’t price an amount at an earlier rate if its own rate has failed', async () => {
    const app = await signIn('rania')
    await app.page.getByRole('tablist').waitFor()
    await app.page.waitForFunction(() => 'devTools' in globalThis)
    await app.page.evaluate(() => devTools.open('ROUTE_TRANSFERS_CHOOSE_ACCOUNT', { type: 'INFT' }))
    await toBeneficiary(app, 'Thomas', '')
    app.bank.fail(Endpoints.MONEY_TRANSFER_CURRENCY_EXCHANGE_ENDPOINT, { status: 503 })
    await app.fill('Transfer amount', '25')
    await app.press('Try again')
    assert.equal(await app.page.getByLabel('Transfer amount').last().inputValue(), '25')
    await app.close()
  })
})

test('a transfer between own accounts whose response is lost can’t be sent again', async () => {
  const app = await start('rania', 'Between my accounts')
  await select(app, 'Choose an account', 'USD')
  // Without a network when the customer returns, the selection stays.
  app.bank.fail(Endpoints.PAYMENT_SOURCE_ACCOUNTS_ENDPOINT, { status: 503 })
  await app.leave()
  await app.comeBack()
  await app.press('Try again')
  await app.press('Continue')
  await app.fill('Transfer amount', '100')
  await app.press('Review')
  app.bank.fail(Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT, 'LOST_ANSWER')
  await app.press('Confirm and send')
  await app.see('This may have gone through')
  assert.equal(app.bank.customer('rania').accounts.at(-1)?.balance, 2600)
  await app.close()
})

test('gold is sold at the price of the review', async () => {
  const app = await start('tariq', 'Between my accounts')
  const account = app.bank.customer('tariq').accounts[0]!
  const before = account.balance
  await select(app, 'Current account', 'Gold account')
  await select(app, 'Choose an account', 'Current account')
  await app.press('Continue')
  await app.fill('Ounces of gold', '1.5')
  await app.press('Review')
  await app.see('AED 14,403.00')
  await app.see('XAU 1.00 = AED 9,602.00')
  await app.press('Confirm and send')
  await app.see('Money transferred')
  assert.equal(cents(account.balance - before), 14_403)
  await app.close()
})

test('a customer registers her number and sends money to another customer’s', async () => {
  const app = await start('sara', 'To a mobile number')
  const account = app.bank.customer('victoria').accounts[0]!
  const before = account.balance
  await app.see('A mobile number is all it takes')
  await app.press('Register your number')
  await app.see('Current account')
  await app.press('Continue')
  await enterCode(app)
  await app.see('You’re all set')
  await app.press('Send money')
  await app.press('Choose from contacts')
  await app.press('Family')
  await app.press('Continue')
  await app.fill('Amount', '75')
  await app.press('Confirm and send')
  await enterCode(app)
  await app.see('Your money has been sent')
  assert.equal(Math.round(account.balance - before), 75)
  await app.close()
})

test('a customer gets the money for her number at another bank, and de-links the number', async () => {
  const app = await start('rania', 'To a mobile number')
  const { mobile } = app.bank.customer('rania').facts
  const registration = () => registryOf(app.bank).get(`+${mobile}`)
  await app.see('Huda Saleh')
  await app.press('Menu')
  await app.press('Settings')
  await app.press('Edit')
  await app.press('Receiving account')
  await choose(app, 'At another UAE bank')
  await app.fill('Account holder’s name', 'Rania Khoury')
  await app.press(/^Bank/)
  await app.press('Gulf Pearl Bank')
  await app.fill('IBAN', ibanOf('123', '971'))
  await app.press('Continue')
  await enterCode(app)
  await app.see('Your receiving account has been changed')
  assert.equal(registration()?.bankId, '971')
  await app.press('Edit')
  await app.press('De-link account')
  await app.press('Yes, de-link it')
  await app.see('You have no registered number')
  assert.equal(registration(), undefined)
  await app.close()
})

test('before sign-in, a number is registered with the code that is sent to it', async () => {
  const app = await openApp()
  await app.press('Menu')
  await app.press('Receive money sent to your mobile number')
  await app.fill('Mobile number', '554127788')
  await app.press('Continue')
  await app.fill('Account holder’s name', 'Huda Saleh')
  await app.press(/^Bank/)
  await app.press('Gulf Pearl Bank')
  await app.fill('IBAN', ibanOf('123', '971'))
  await app.press('Continue')
  await enterCode(app)
  await app.see('Your number is registered')
  assert.equal(app.bank.otp.latest?.to, '+971554127788')
  assert.equal(registryOf(app.bank).get('+971554127788')?.bankId, '971')
  await app.close()
})

test('a currency is added only to a list that has been loaded', async () => {
  const app = await signIn('rania')
  await openTab(app, 'More')
  app.bank.fail(Endpoints.GET_USER_SETTING, { status: 503 })
  await app.press('Exchange rates')
  await app.see('We couldn’t load this')
  await app.press('Add a currency')
  await app.press('British Pound')
  await app.see('British Pound (GBP)')
  assert.equal(app.bank.customer('rania').settings.FX_RATE, 'USD,EUR,INR,GBP')
  await app.close()
})

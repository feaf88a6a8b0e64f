import assert from 'node:assert/strict'
import { test } from 'node:test'
import { cents } from '../sandbox/bank/numbers'
import { Endpoints } from '../src/core/network/endpoints'
import { signIn, tap, useBrowser } from './app'

useBrowser()

/** Signs in and opens the investments tile on the home. */
async function openInvestments(userName: string, tile = 'StaticInvestmentTile') {
  const app = await signIn(userName)
  const customer = app.bank.customer(userName)
  const opening = customer.accounts[0]!.balance
  await app.page
    .getByTestId(tile)
    .filter({ hasText: /invest/i })
    .first()
    .click()
  return {
    ...app,
    held: (kind: string) => customer.investments.find((one) => one.kind === kind),
    dirhams: () => cents(customer.accounts[0]!.balance - opening),
    type: (amount: string) => app.page.getByRole('textbox', { name: /Ounces|Amount/ }).fill(amount),
    tap: async (...texts: string[]) => {
      for (const text of texts) await tap(app, text)
    },
  }
}

test('gold is bought at the quoted rate, up to the account’s balance, and transfers show the same holding', async () => {
  const { bank, page, tap, type, see, press, back, held, dirhams, checkAccessibility, close } =
    await openInvestments('jawahir')
  await tap('Gold', 'Buy')
  await see('XAU 1.00 = AED 9,698.25')
  await tap('Continue')
  await type('900')
  await see('Please enter less')
  await type('0.5')
  await tap('Continue')
  await see('Check your order')
  await checkAccessibility()
  // After a refusal for lack of money, the data is refetched on every step.
  const account = bank.customer('jawahir').accounts[0]!
  const { balance } = account
  account.balance = 500
  await press(/Buy XAU/)
  await tap('Back')
  await see('Your account holds only AED 500.00')
  await back()
  await see('Your account holds only AED 500.00')
  account.balance = balance
  await back()
  await tap('Continue')
  await see('Your account holds AED 1')
  await type('0.5')
  await tap('Continue')
  await press(/Buy XAU/)
  await see('Transaction successful')
  assert.deepEqual([held('GOLD')?.quantity, dirhams()], [8.5, -4849.13])
  await back()
  await see('+XAU 0.50')
  await see('AED 82,025.00')
  await checkAccessibility()
  await back()
  await back()
  await tap('Transfer', 'Between my accounts', 'Current account')
  await page.getByRole('radio', { name: /Gold account.*8\.50/ }).waitFor()
  await close()
})

test('a silver account is emptied during its closure', async () => {
  const { page, tap, type, see, press, held, dirhams, close } = await openInvestments('jawahir')
  await tap('Silver', 'Close account')
  await see('Keep my account')
  await tap('Close account', 'Sell it')
  await see('XAG 1.00 = AED 111.443')
  await tap('Continue')
  await type('300')
  await tap('Continue')
  await press(/Sell XAG/)
  await tap('Done')
  await page.getByText('Sell it').waitFor({ state: 'detached' })
  await tap('Choose a reason', 'I am leaving the UAE', 'Continue')
  await see('You are closing')
  await tap('Close account')
  await see('Silver account is closed')
  assert.deepEqual([held('SILVER'), dirhams()], [undefined, 33_432.9])
  await close()
})

test('a trading account is opened, funded and traded on, and only free cash can be withdrawn', async () => {
  const { page, tap, type, see, press, held, dirhams, close } = await openInvestments('badriya', 'EmptyTile')
  await tap('Trade on the world’s markets', 'Continue', 'Continue', 'Get started')
  await page.getByRole('checkbox').click()
  await tap('Open my account', 'See my account', 'Deposit')
  await see('USD 1.00 = AED 3.69086')
  await tap('Continue')
  await type('250')
  await tap('Continue')
  await press(/Deposit USD/)
  await tap('Done', 'Open the trading platform')
  const broker = page.frameLocator('iframe')
  await broker.getByText('Buy a share').click()
  await broker.getByText('USD 150.00').waitFor()
  await press('Back')
  await see('USD 150.00')
  await tap('Withdraw')
  await see('USD 1.00 = AED')
  await tap('Continue')
  await type('151')
  await tap('Continue')
  await type('150')
  await tap('Continue')
  await press(/Withdraw USD.150/)
  await see('Transaction successful')
  assert.deepEqual([held('GLOBAL_STOCKS')?.cash, held('GLOBAL_STOCKS')?.value, dirhams()], [0, 100, -374.59])
  await close()
})

test('a refused sale changes nothing and can be sent again, and a lost response leads to the account', async () => {
  const { bank, tap, type, see, press, held, dirhams, close } = await openInvestments('jawahir')
  await tap('Gold', 'Sell')
  await see('XAU 1.00 =')
  await tap('Continue')
  await type('2')
  await tap('Continue')
  await see('Check your order')
  const [account] = bank.customer('jawahir').accounts
  account!.status = 'DORMANT'
  await press(/Sell XAU/)
  await see('No money has moved.')
  await see('The account is not active.')
  assert.deepEqual([held('GOLD')?.quantity, dirhams()], [8, 0])
  account!.status = 'ACTIVE'
  await tap('Back')
  bank.fail(Endpoints.PRODUCT_INVESTMENT_GOLD_FUND_TRANSFER, 'LOST_ANSWER')
  await press(/Sell XAU/)
  await see('may have gone through')
  assert.equal(held('GOLD')?.quantity, 6)
  await tap('Back to the account')
  await see('-XAU 2.00')
  await close()
})

test('an investor reads what a fund cost, and what the broker charges', async () => {
  const { tap, see, press, close } = await openInvestments('jawahir')
  await tap('Mutual funds', 'Gulf Growth Fund')
  await see('USD 21,500.00')
  await press('Back')
  await press('Back')
  await tap('Global stocks', 'Price plans')
  await see('USD 0.02')
  await close()
})

test('loaded holdings stay visible while the failed ones are refetched', async () => {
  const app = await signIn('jawahir')
  app.bank.fail(Endpoints.INVESTMENT_BOND_ENDPOINT, 'LOST_ANSWER')
  await tap(app, 'More')
  await tap(app, 'Other investments')
  await app.see('MARSA')
  await tap(app, 'Some holdings didn’t load')
  await tap(app, 'Harbour 2031 Bond')
  await app.see('15/06/2031')
  await app.close()
})

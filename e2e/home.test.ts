import assert from 'node:assert/strict'
import { test } from 'node:test'
import { Endpoints } from '../src/core/network/endpoints'
import { signIn, useBrowser } from './app'
import { watchMoves } from './moves'

useBrowser()

test('a failed widget doesn’t affect the others, and changes show when the customer returns', async () => {
  const { page, bank, press, see, checkAccessibility, leave, comeBack, close } = await signIn('omar', {
    // The data is fetched at the sign-in, and again by the home if that has failed by then.
    given: (own) => own.fail(Endpoints.PRODUCT_SUMMARY_ACC_LOAN_DEP_ENDPOINT, { status: 503 }, 2),
  })
  await see('Outstanding balance')
  await see('We couldn’t load your accounts')
  // Screen readers start at the customer's name.
  await page.locator('h1:focus').waitFor()
  bank.failures.clear()
  await press('We couldn’t load your accounts')
  await see('4 accounts')
  await checkAccessibility()

  await page.getByTestId('Loans').click()
  await see('Home loan')
  const [account] = bank.find('omar')!.accounts
  await page.getByTestId('Accounts0').click()
  await see('Current balance')
  await leave()
  account!.post({ description: 'Juice in the park', amount: -8 })
  await comeBack()
  await see('Juice in the park')
  await press('Back')
  account!.balance += 1000
  await page.getByTestId('Accounts1').click()
  await press('Send money')
  await press('Between my accounts')
  await see(bank.find('omar')!.accounts[1]!.number)
  for (let step = 0; step < 3; step++) await press('Back')
  await page.getByRole('tab', { name: 'More' }).click()
  await page.waitForTimeout(800)
  await page.getByRole('tab', { name: 'Home' }).click()
  await see(account!.balance.toLocaleString('en-US').replace(/\.\d+$/, ''))
  assert.ok(await page.getByText('Home loan').isVisible(), 'what was open stays open')
  await close()
})

test('accounts that had loaded before the home opened are fetched again when the customer returns', async () => {
  const { page, bank, see, close } = await signIn('sara')
  await see('Current account')
  bank.find('sara')!.accounts[0]!.balance = 4321
  await page.getByRole('tab', { name: 'More' }).click()
  await page.waitForTimeout(800)
  await page.getByRole('tab', { name: 'Home' }).click()
  await see('4,321')
  await close()
})

test('a card with a supplementary card asks which one to use, in Arabic', async () => {
  const { page, see, checkAccessibility, close } = await signIn('mariam', { language: 'ar' })
  await page.getByTestId('Cards0').click()
  await see('أي بطاقة تود الاطلاع عليها؟')
  await checkAccessibility()
  await page.getByTestId('Item2').click()
  await page.getByText('أي بطاقة تود الاطلاع عليها؟').waitFor({ state: 'hidden' })
  await close()
})

test('nothing moves while the home loads, and the customer’s own widgets follow the accounts and cards', async () => {
  const { page, press, see, close } = await signIn('sara', {
    given: ({ delay }) => {
      delay(Endpoints.PRODUCT_SUMMARY_ACC_LOAN_DEP_ENDPOINT, 900)
      delay(Endpoints.PRODUCT_CARD_ENDPOINT, 1500)
      delay(Endpoints.KYC_EXPIRY_STATUS, 1200)
    },
  })
  const moves = await watchMoves(page)
  await see('Orvana rewards')
  assert.deepEqual(await moves(), [])
  await press('Customise your home screen')
  const stored = page.waitForResponse((answer) => answer.request().method() === 'PUT')
  await page.getByText('Rewards', { exact: true }).filter({ visible: true }).click()
  await stored
  await press('Back')
  const topOf = async (id: string) => (await page.getByTestId(id).filter({ visible: true }).boundingBox())!.y
  assert.ok((await topOf('orvanPointsDetails')) < (await topOf('Loans')))
  await close()
})

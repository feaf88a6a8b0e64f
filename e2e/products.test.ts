import assert from 'node:assert/strict'
import { test } from 'node:test'
import { signIn, useBrowser } from './app'

useBrowser()

test('a customer finds one of ten thousand transactions', async () => {
  const { page, bank, press, see, fill, checkAccessibility, close } = await signIn('omar')
  bank.pay(bank.customer('omar').accounts[0]!, 1234.5, 'Sailing lessons')
  await page.getByTestId('Accounts0').click()
  await see('Today')
  await see('-AED 1,234.50')
  await see('Karak Stop')
  await checkAccessibility()

  await fill('Search by name or amount', 'sailing')
  await page.getByText('Karak Stop').first().waitFor({ state: 'detached' })
  await see('Sailing lessons')
  await press('Clear search')
  await see('Karak Stop')

  // More pages load while scrolling, and rows that are scrolled away are removed.
  const quarterAgo = new Date(Date.now() - 85 * 86_400_000).toLocaleDateString('en', { month: 'long' })
  const then = page.getByRole('heading', { name: new RegExp(quarterAgo) })
  await page.mouse.move(200, 600)
  for (const until = Date.now() + 120_000; Date.now() < until && !(await then.count()); )
    await page.mouse.wheel(0, 1500)
  await then.first().waitFor()
  assert.ok((await page.getByText(/^[-+]AED/).count()) < 300)
  await close()
})

test('an account gets a nickname, which the home shows', async () => {
  const { page, bank, press, see, fill, checkAccessibility, close } = await signIn('sara')
  await page.getByTestId('Accounts0').click()
  await page.getByRole('tab', { name: 'Details' }).click()
  await see('Sole owner')
  await checkAccessibility()
  await press('Nickname')
  await fill('Nickname', 'Household')
  await checkAccessibility()
  await press('Save')
  await see('Nickname updated')
  assert.equal(bank.customer('sara').accounts[0]!.nickname, 'Household')
  await press('Back')
  await press('Back')
  await see('Household')
  await close()
})

test('a loan shows the remaining instalments, and whom to contact for its settlement', async () => {
  const { page, press, see, checkAccessibility, close } = await signIn('sara')
  await page.getByTestId('Loans').click()
  await page.getByTestId('Loans0').click()
  await press('Repayment plan')
  await see('Instalments left')
  await see(/^Instalment \d+$/)
  await checkAccessibility()
  await press('Back')
  await press(/^More$/)
  await press('Settle the loan')
  await see(/^We arrange this for you .* number \w+ ready/)
  await checkAccessibility()
  await close()
})

test('a loan shows the repaid amount, in Arabic on a small phone', async () => {
  const { page, press, see, checkAccessibility, close } = await signIn('fatima', { language: 'ar', width: 320 })
  await page.getByTestId('Loans').click()
  await page.getByTestId('Loans0').click()
  await see('المتبقي للسداد')
  await checkAccessibility()
  await press('الدفعات')
  await see('المبلغ المدفوع')
  await checkAccessibility()
  await close()
})

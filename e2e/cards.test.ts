import { test } from 'node:test'
import { signIn, useBrowser } from './app'

useBrowser()

test('a customer repays a purchase in instalments', async () => {
  const { page, press, see, checkAccessibility, close } = await signIn('omar')
  await page.getByTestId('Cards0').click()
  await page.getByTestId('Item0').click()
  await see('Available to spend')
  await checkAccessibility()

  await press('Repay this in instalments')
  const slider = page.getByRole('slider')
  await slider.focus()
  for (const _ of [1, 2, 3]) await slider.press('ArrowLeft')
  await see('0.00% p.m.')
  await checkAccessibility()
  await press('Continue with this plan')
  await see('You pay in all')
  await checkAccessibility()
  await press('Confirm')
  await see('Your plan is set up')
  await press('Done')
  await page.getByRole('radio', { name: 'In instalments' }).click()
  await see('Nujoom Electronics')
  await close()
})

test('a locked card says so on a small phone in Arabic', async () => {
  const { page, press, see, checkAccessibility, close } = await signIn('yousef', { language: 'ar', width: 320 })
  await page.getByTestId('Cards1').click()
  await see('مقفلة مؤقتاً')
  await checkAccessibility()
  await page.getByRole('tab', { name: 'بطاقتك' }).click()
  await press('تفاصيل البطاقة')
  await see('الحد الائتماني')
  await checkAccessibility()
  await close()
})

import assert from 'node:assert/strict'
import { test } from 'node:test'
import { signIn, useBrowser } from './app'

useBrowser()

test('a customer views her products, opens an account from there, returns by the tabs and signs out', async () => {
  const { page, press, see, checkAccessibility, close } = await signIn('sara')
  const tab = (name: string) => page.getByRole('tab', { name })
  await tab('More').click()
  await see('Orvana rewards')
  await see('86,420')
  await checkAccessibility()
  await press('You have')
  await press('10410000001')
  await see('19,929.37')
  assert.equal(await tab('More').isVisible(), false)
  await press('Back')
  await tab('Home').click()
  await see('Welcome back')
  await tab('More').click()
  await press('Log out')
  await page.getByLabel('Password').waitFor()
  await close()
})

import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, useBrowser } from './app'

useBrowser()

test('a customer looks at what she has, opens an account from there, comes back by the tabs and signs out', async () => {
  const { page, press, fill, see, checkAccessibility, close } = await openApp({
    setup: { notificationPermissionToBeDisplayed: false },
  })
  await page.evaluate(() => {
    localStorage.setItem('biometry', 'none')
    localStorage.setItem('secure:firstTime', 'false')
  })
  await page.reload()
  await fill('User name', 'sara')
  await fill('Password', 'Velmora1!')
  await press('Log in')
  const tab = (name: string) => page.getByRole('tab', { name })
  await tab('More').click()
  await see('Orvana rewards')
  await see('10,190')
  await checkAccessibility()
  await press('You have (AED)')
  await press('10410000001')
  await see('19,929.37')
  assert.equal(await tab('More').isVisible(), false)
  await press('Back')
  await tab('Home').click()
  await see('Welcome back')
  await tab('More').click()
  await press('Sign out')
  await page.getByLabel('Password').waitFor()
  await close()
})

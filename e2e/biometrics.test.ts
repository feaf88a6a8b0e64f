import assert from 'node:assert/strict'
import { test } from 'node:test'
import { openApp, useBrowser } from './app'

useBrowser()

test('a customer turns on the sign-in by face and uses it the next time', async () => {
  const { page, bank, press, fill, see, checkAccessibility, close } = await openApp({
    setup: { notificationPermissionToBeDisplayed: false },
    stored: { 'secure:firstTime': 'false' },
  })
  await fill('User name', 'sara')
  await fill('Password', 'Velmora1!')
  await press('Turn on face login')
  await press('Log in')
  await see('Your phone checks that it’s you')
  await checkAccessibility()
  await press('Turn on face login')
  await press('Agree and continue')
  await press('Confirm')
  await page.getByRole('tablist').waitFor()
  assert.equal(bank.find('sara')?.access.devices.length, 1)

  await page.reload()
  await press('Log in with your face')
  await press('Confirm')
  await page.getByRole('tablist').waitFor()

  bank.customer('sara').access.devices.length = 0
  await page.reload()
  await press('Log in with your face')
  await press('Confirm')
  await see('Biometric login is no longer set up on this phone')
  await see('Remember my user name')
  await close()
})

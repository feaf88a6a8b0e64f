import assert from 'node:assert/strict'
import { test } from 'node:test'
import type { DevTools } from '../src/core/app/dev/devTools'
import { openApp, openAtSignIn, useBrowser } from './app'

declare const devTools: DevTools

useBrowser()

test('a customer turns on face login and uses it the next time', async () => {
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

  // New terms of this optional service can be declined.
  bank.customer('sara').access.terms.biometrics = 'older'
  await page.reload()
  await press('Log in with your face')
  await press('Confirm')
  await see('Sign-in with biometrics')
  await press('Back')
  await page.getByRole('tablist').waitFor()

  // Somebody who knows the phone's passcode has registered another face.
  await page.evaluate(() => localStorage.setItem('biometry', 'FaceID added'))
  await page.reload()
  await press('Log in with your face')
  await see('Biometric login is no longer set up on this phone')
  assert.equal(await page.locator('dialog').count(), 0)
  await fill('User name', 'sara')
  await fill('Password', 'Velmora1!')
  await press('Turn on face login')
  await press('Log in')
  await see('Your phone checks that it’s you')
  await press('Turn on face login')
  await press('Agree and continue')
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

test('a customer with five devices removes one to use face login on this phone', async () => {
  const { bank, press, fill, see, close } = await openApp({
    setup: { notificationPermissionToBeDisplayed: false },
    stored: { 'secure:firstTime': 'false' },
  })
  await fill('User name', 'dalia')
  await fill('Password', 'Velmora1!')
  await press('Turn on face login')
  await press('Log in')
  await see('Biometric login works on up to 5 devices')
  await press('Manage devices')
  await press('Remove Old phone')
  await press('Remove device')
  await see('The device has been removed')
  await press('Back')
  await press('Turn on face login')
  await press('Agree and continue')
  await press('Confirm')
  await see('How may we reach you?')
  const names = bank.customer('dalia').access.devices.map(({ name }) => name)
  assert.deepEqual(names, ['Work phone', 'Tablet', 'Travel phone', 'Kitchen tablet', 'Browser'])
  await close()
})

test('when another customer turns on face login, it replaces the previous customer’s', async () => {
  const app = await openAtSignIn()
  const { page, bank, press, fill, see } = app
  const [sara, tariq] = [bank.customer('sara'), bank.customer('tariq')]
  const toggle = page.getByRole('switch', { name: 'Biometric login' })
  const openProfile = async (userName: string) => {
    await fill('User name', userName)
    await fill('Password', 'Velmora1!')
    await page.getByRole('button', { name: 'Log in', exact: true }).click()
    await page.getByRole('tab', { name: 'More' }).click()
    await press('Profile and settings')
  }
  await page.evaluate(() => localStorage.setItem('biometry', 'FaceID'))
  for (const userName of ['sara', 'tariq']) {
    await page.reload()
    if (userName === 'tariq') await press('Use user name and password instead')
    await openProfile(userName)
    assert.equal(await toggle.isChecked(), false)
    await toggle.click()
    await press('Turn on face login')
    await press('Agree and continue')
    await press('Confirm')
    await page.locator('[role=switch][aria-label="Biometric login"][aria-checked=true]').waitFor()
  }
  assert.deepEqual([sara.access.devices.length, tariq.access.devices.length], [0, 1])

  await page.reload()
  await press('Quick balance')
  await press('Confirm')
  await see(tariq.accounts[0]!.nickname || tariq.accounts[0]!.product.name)

  // While the phone checks the face, a tapped link opens an application. That must not use the customer's session.
  await page.reload()
  await page.waitForFunction(() => 'devTools' in globalThis)
  await press('Quick balance')
  await page.evaluate(() => devTools.openIncomingLink('velmora://casa_onboarding_carousal'))
  await see('Your account, from your phone')
  await press('Confirm')
  await page.locator('dialog').waitFor({ state: 'detached' })
  assert.equal(await page.evaluate(() => devTools.store.getState().app.setup.quickBalance), false)

  await page.reload()
  tariq.access.locked = true
  await press('Quick balance')
  await press('Confirm')
  await see('We couldn’t get your balances')
  await app.close()
})

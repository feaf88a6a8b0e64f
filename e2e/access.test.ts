import assert from 'node:assert/strict'
import { test } from 'node:test'
import { logIn, openApp, openAtSignIn, signIn, useBrowser } from './app'

useBrowser()

test('a customer signs in on a new phone and accepts the terms', async () => {
  const { page, bank, press, fill, see, checkAccessibility, checkSecrets, close } = await openApp({
    stored: { biometry: 'none' },
  })
  await see('Open an account in minutes')
  await checkAccessibility()
  await press('Log in')
  await fill('User name', 'sara')
  await fill('Password', 'wrong')
  await press('Log in')
  await see('User name or password is not right')
  await fill('Password', 'Velmora1!')
  await press('Log in')
  await see('Mobile banking')
  await checkAccessibility()
  await press('Agree and continue')
  await press('Not now')
  await page.getByRole('tablist').waitFor()
  await checkSecrets('Velmora1!')
  assert.equal(bank.find('sara')?.access.wrongPasswords, 0)
  await close()
})

test('a customer views the quick balance and signs in with a fingerprint, in Arabic', async () => {
  const { page, bank, press, see, checkAccessibility, leave, comeBack, close } = await openApp({
    language: 'ar',
    setup: { userSegments: 'ISLAMIC', notificationPermissionToBeDisplayed: false },
    stored: {
      ...{ biometry: 'TouchID', 'device-id': 'phone-1', 'secure:firstTime': 'false' },
      'secure:biometricsEnabled': 'TouchID',
      'secure:biometrics': JSON.stringify({ secret: 'secret', phone: 'TouchID' }),
    },
    given: (bank) => {
      const phone = { id: 'phone-1', name: 'Phone', secret: 'secret', registered: 0 }
      bank.customer('fatima').access.devices.push(phone)
    },
  })
  const { accounts } = bank.customer('fatima')
  await press('الرصيد السريع')
  await press('تأكيد')
  await see(accounts[0]!.number.slice(-4))
  await checkAccessibility()
  await leave()
  await comeBack()
  await page.getByText(accounts[0]!.number.slice(-4)).waitFor({ state: 'hidden' })
  await press('تسجيل الدخول ببصمة الإصبع')
  await press('تأكيد')
  await page.getByRole('tablist').waitFor()
  await close()
})

test('a customer switches the app to Arabic and signs in again', async () => {
  const app = await signIn('sara')
  await app.page.getByRole('tab', { name: 'More' }).click()
  await app.press('Profile and settings')
  await app.press('Language')
  await app.press('التبديل إلى العربية')
  await app.see('أهلاً بك')
  await logIn(app, 'sara', 'ar')
  await app.see('مرحباً بعودتك')
  await app.close()
})

test('a session that the bank has ended returns to the sign-in and leaves no data behind', async () => {
  const { bank, fill, press, see, checkSecrets, leave, comeBack, close } = await openAtSignIn()
  await fill('User name', 'omar')
  await fill('Password', 'Velmora1!')
  await press('Log in')
  const { facts, accounts } = bank.find('omar')!
  await see(facts.name)
  await leave()
  bank.endSessions()
  await comeBack()
  await see('Remember my user name')
  await checkSecrets('Velmora1!', facts.name, accounts[0]!.number)
  await close()
})

import assert from 'node:assert/strict'
import { test } from 'node:test'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import type { DevTools } from '../src/core/app/dev/devTools'
import { type App, logIn, openApp, openAtSignIn, signIn, useBrowser } from './app'

declare const devTools: DevTools

useBrowser()

const born = (date: string) => date.split('-').reverse().join('')

/** Passes the captcha, and enters the code sent to the customer's phone. */
async function prove(app: App, codeTitle: string) {
  await app.page.frameLocator('iframe').getByRole('button').first().click()
  await app.see(codeTitle)
  await enterCode(app)
}

async function enterCode({ page }: App) {
  // The form behind this page is still mounted.
  await page.locator('input[autocomplete=one-time-code]').last().pressSequentially(CODE, { delay: 40 })
}

async function choosePassword({ page, checkAccessibility }: App, label: string, again: string, password: string) {
  await page.getByLabel(label, { exact: true }).fill(password)
  await page.getByLabel(again, { exact: true }).fill(password)
  await checkAccessibility()
}

test('a customer without a user name tries to recover one with a card, and then registers with an account', async () => {
  const app = await openApp()
  const { page, bank, press, fill, see, checkAccessibility, close } = app
  const { facts, accounts, cards, access } = bank.customer('nadia')
  await press('Log in')
  await press('Forgot user name?')
  await fill('Card number', cards[0]!.number)
  await fill('CVV', cards[0]!.cvv)
  await fill('Date of birth', born(facts.born))
  await press('Continue')
  await prove(app, 'Enter your code')
  await press('Register')
  await see('Invited by')
  await checkAccessibility()
  await press('I don’t have a card')
  await fill('Account or customer number', accounts[0]!.number)
  // The form for a card stays mounted below this one.
  await page.getByLabel('Date of birth').last().fill(born(facts.born))
  await page.getByRole('button', { name: 'Continue' }).last().click()
  await prove(app, 'Enter your code')
  await see('Choose a user name')
  await fill('User name', 'victoria')
  await see('This user name is taken')
  await fill('User name', 'nadia.k')
  await checkAccessibility()
  await page.getByRole('button', { name: 'Continue', disabled: false }).filter({ visible: true }).click()
  await choosePassword(app, 'New password', 'New password again', 'Velmora2!')
  await press('Continue')
  await page.getByRole('button', { name: 'Agree and continue' }).click()
  await press('Go to login')
  await see('Remember my user name')
  assert.deepEqual([access.userName, access.password, access.registered], ['nadia.k', 'Velmora2!', true])
  await close()
})

test('a locked-out customer sets a new password without a card, in Arabic', async () => {
  const app = await openApp({ language: 'ar' })
  const { page, bank, press, see, close } = app
  const { facts, access } = bank.customer('lina')
  // The form for a card stays mounted below this one.
  const fill = (label: string, value: string) => page.getByLabel(label).last().fill(value)
  await press('تسجيل الدخول')
  await press('نسيت كلمة المرور؟')
  await press('ليست لدي بطاقة')
  await see('ليست لديك بطاقة؟')
  await fill('رقم الحساب أو رقم العميل', facts.cif)
  await fill('تاريخ الميلاد', born(facts.born))
  await fill('اسم المستخدم', 'lina')
  await page.getByRole('button', { name: 'متابعة' }).last().click()
  await prove(app, 'أدخل الرمز')
  await see('اختر كلمة مرور جديدة')
  await choosePassword(app, 'كلمة المرور الجديدة', 'تأكيد كلمة المرور', 'Velmora2!')
  await press('متابعة')
  await press('الذهاب إلى تسجيل الدخول')
  assert.deepEqual([access.password, access.locked], ['Velmora2!', false])
  await close()
})

test('a forgotten user name is sent to its owner, despite failures of the bank', async () => {
  const app = await openApp()
  const { bank, press, fill, see, checkAccessibility, close } = app
  const { facts, cards } = bank.customer('sara')
  await press('Log in')
  await press('Forgot user name?')
  await fill('Card number', cards[0]!.number)
  await fill('CVV', cards[0]!.cvv)
  await fill('Date of birth', born(facts.born))
  await press('Continue')
  bank.fail('PRELOGIN_OTP_VERIFY_ENDPOINT', { status: 503 })
  await prove(app, 'Enter your code')
  await press('Try again')
  await see('Enter your code')
  await enterCode(app)
  await see('Your user name is on its way')
  await checkAccessibility()
  await press('Proceed to Sign In')
  await see('Remember my user name')
  await close()
})

test('temporary credentials are replaced by the customer’s own', async () => {
  const app = await openApp()
  const { page, bank, press, fill, see, checkSecrets, close } = app
  const { facts, access } = bank.find('tmp70421')!
  await press('Log in')
  await fill('User name', 'tmp70421')
  await fill('Password', 'Velmora1!')
  await press('Log in')
  await fill('Account or customer number', facts.cif)
  await fill('Date of birth', born(facts.born))
  await press('Continue')
  await prove(app, 'Enter your code')
  await see('Choose a user name')
  await fill('User name', 'nour.k')
  await page.getByRole('button', { name: 'Continue', disabled: false }).filter({ visible: true }).click()
  await choosePassword(app, 'New password', 'New password again', 'Velmora2!')
  await press('Continue')
  await page.getByRole('button', { name: 'Agree and continue' }).click()
  await see('This login is now your own')
  await checkSecrets('Velmora1!', 'Velmora2!')
  assert.deepEqual([access.userName, access.password, access.temporary], ['nour.k', 'Velmora2!', false])
  await close()
})

test('a signed-in customer changes the password and signs in again', async () => {
  const app = await signIn('sara')
  const { page, bank, press, fill, see, checkSecrets, close } = app
  await page.getByRole('tablist').waitFor()
  await page.waitForFunction(() => 'devTools' in globalThis)
  await page.evaluate(() => devTools.open('ROUTE_UPDATE_PASSWORD'))
  await fill('Current password', 'Velmora1!')
  await choosePassword(app, 'New password', 'New password again', 'Velmora2!')
  await press('Continue')
  await see('Enter your code')
  await enterCode(app)
  await see('Your password is changed')
  await checkSecrets('Velmora1!', 'Velmora2!')
  await press('Continue')
  await see('Remember my user name')
  assert.equal(bank.find('sara')?.access.password, 'Velmora2!')
  await close()
})

test('the login forgets the old user name as soon as it is changed', async () => {
  const app = await openAtSignIn()
  const { page, bank, press, fill, see, close } = app
  await press('Remember my user name')
  await logIn(app, 'sara')
  await page.getByRole('tablist').waitFor()
  await page.waitForFunction(() => 'devTools' in globalThis)
  await page.evaluate(() => devTools.open('Access_Username_Reset'))
  await fill('User name', 'sara.haddad')
  await page.getByRole('button', { name: 'Continue', disabled: false }).filter({ visible: true }).click()
  await see('Enter your code')
  await enterCode(app)
  await see('Your user name is changed')
  await page.reload()
  await see('Remember my user name')
  assert.equal(await page.getByLabel('User name', { exact: true }).inputValue(), '')
  assert.ok(bank.find('sara.haddad'))
  await close()
})

import assert from 'node:assert/strict'
import { test } from 'node:test'
import { applications } from '../sandbox/answers/opening/applications'
import type { DevTools } from '../src/core/app/dev/devTools'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, openApp, useBrowser } from './app'

useBrowser()

const PASSWORD = 'Sandy#Dune7'
const PICTURE = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg=='

declare const devTools: DevTools
const themeOf = ({ page }: App) => page.evaluate(() => devTools.store.getState().app.setup.userSegments)

/** An applicant's steps, in the words of either language. */
function applicant(app: App, language: 'en' | 'ar' = 'en') {
  const { page, see, fill } = app
  const say = (en: string, ar: string) => (language === 'en' ? en : ar)
  const tap = async (en: string, ar = en) => {
    await page.getByText(say(en, ar), { exact: true }).filter({ visible: true }).last().click()
  }
  const next = () => tap('Next', 'التالي')
  const save = () => tap('Save', 'حفظ')
  const code = (digits: string) => page.locator('input[autocomplete=one-time-code]:visible').fill(digits)

  async function contact(mobile: string, email: string) {
    await tap('Get started', 'ابدأ الآن')
    await fill(say('Mobile number', 'رقم الهاتف المتحرك'), mobile)
    await fill(say('E-mail address', 'البريد الإلكتروني'), email)
    await next()
  }
  async function prove() {
    await code('123456')
    await see(say('Confirm your e-mail address', 'أكّد بريدك الإلكتروني'))
    await code('123456')
  }

  async function identity() {
    for (const side of [say('Front side', 'الوجه الأمامي'), say('Back side', 'الوجه الخلفي')]) {
      await page.getByText(side).filter({ visible: true }).last().click()
      const chooser = page.waitForEvent('filechooser')
      await page.getByTestId('pickerActionItem').nth(1).click()
      await (await chooser).setFiles({ name: 'id.png', mimeType: 'image/png', buffer: Buffer.from(PICTURE, 'base64') })
      await page.getByTestId('pickerActionItem').first().waitFor({ state: 'hidden' })
    }
    await next()
    await see('Dana Sami Barakat')
    await tap('Confirm', 'تأكيد')
  }

  async function wealthAndTax() {
    await tap('Savings and investments', 'المدخرات والاستثمارات')
    await tap('Just give a total', 'إدخال الإجمالي فقط')
    await fill(say('Total value', 'القيمة الإجمالية'), '120000')
    await save()
    await see(say('Just give a total', 'إدخال الإجمالي فقط'))
    await save()
    await next()
    await tap('Yes', 'نعم')
    await tap('Yes, I’d like a debit card', 'نعم، أرغب في بطاقة خصم')
    await next()
    await tap('None of these applies to me', 'لا ينطبق عليّ أي مما سبق')
    await next()
    for (const at of [0, 1])
      await page
        .getByRole('radio', { name: say('No', 'لا'), exact: true })
        .nth(at)
        .click()
    await tap('Preferred branch', 'الفرع المفضل')
    await tap('Deira, Dubai', 'ديرة، دبي')
    await next()
  }

  async function address() {
    await fill(say('Flat or villa', 'الشقة أو الفيلا'), 'Flat 12, Palm Court, 4th Street')
    await tap('Nearest landmark', 'أقرب معلم')
    await fill(say('Search for a place', 'ابحث عن مكان'), 'dubai')
    await page
      .getByText(/Dubai.*United Arab/)
      .filter({ visible: true })
      .first()
      .click()
    await fill(say('House and street', 'المنزل والشارع'), '14 Rainbow Street')
    await fill(say('Area or landmark', 'المنطقة أو المعلم'), 'First Circle')
    await fill(say('City', 'المدينة'), 'Wadi Musa')
    await page.getByRole('checkbox', { name: say('My details are true', 'أقرّ بصحة') }).click()
    await next()
    await tap('Open my account', 'افتح حسابي')
  }

  async function appointmentAndCredentials() {
    await page.getByRole('radio', { name: /9:00/ }).click()
    await tap('Book this time', 'احجز هذا الموعد')
    await page.locator('input[autocomplete=username-new]').waitFor()
    // The account has no login yet: the back key asks before it leaves.
    await app.back()
    await see(say('you can’t log in yet', 'لا يمكنك تسجيل الدخول بعد'))
    await app.back()
    await page.getByRole('dialog').waitFor({ state: 'hidden' })
    await page.locator('input[autocomplete=username-new]').fill('danabarakat')
    await page.getByRole('button').filter({ visible: true }).last().click()
    for (const at of [0, 1]) await page.locator('input[type=password]:visible').nth(at).fill(PASSWORD)
    await sendPassword()
  }
  const sendPassword = () => page.getByRole('button').filter({ visible: true }).last().click()

  async function signIn() {
    await see(say('Welcome aboard', 'أهلاً بك معنا'))
    await app.checkSecrets(PASSWORD)
    await tap('Log in', 'تسجيل الدخول')
    await page.locator('input[type=password]:visible').fill(PASSWORD)
    await app.checkSecrets('Barakat', '@example.com')
    await page.locator('input:visible').first().fill('danabarakat')
    await app.press(say('Log in', 'تسجيل الدخول'))
    await tap('Agree and continue', 'موافقة ومتابعة')
  }

  return {
    tap,
    next,
    code,
    contact,
    prove,
    identity,
    wealthAndTax,
    address,
    appointmentAndCredentials,
    sendPassword,
    signIn,
  }
}

/** The welcome slides move on by themselves, so this press doesn't wait for one to stand still. */
const apply = ({ page }: App) =>
  page
    .getByRole('button', { name: /Open an account|افتح حسابك/ })
    .first()
    .dispatchEvent('click')

async function open(language: 'en' | 'ar' = 'en', { hasSlides = true } = {}) {
  const app = await openApp({ language, setup: { notificationPermissionToBeDisplayed: false } })
  await app.page.evaluate(() => localStorage.setItem('biometry', 'none'))
  if (!hasSlides) await app.page.route(/app_login/, (route) => route.abort())
  await app.page.reload()
  await apply(app)
  return { app, steps: applicant(app, language) }
}

test('somebody new opens an account in one go, and no dropped connection loses it', async () => {
  const { app, steps } = await open()
  await steps.contact('0521234567', 'new@example.com')
  await steps.code('000000')
  await app.see('2 tries left')
  app.bank.fail(Endpoints.CASA_VERIFY_OTP_ENDPOINT, 'DISCONNECT')
  await steps.code('123456')
  await app.see('couldn’t check your code')
  await steps.prove()

  await steps.tap('Salaried')
  await steps.next()
  await app.fill('Company name', 'Marsa Trading')
  await app.fill('Job title', 'Accountant')
  await app.fill('Monthly salary', '18000')
  app.bank.fail(Endpoints.CASA_EMPLOYMENT_DETAILS_ENDPOINT, 'DISCONNECT')
  await steps.next()
  await steps.tap('Try again')
  await steps.next()
  await steps.tap('Conventional')
  await steps.tap('Current account')
  await steps.tap('Choose this current account')
  await steps.identity()
  await steps.wealthAndTax()
  await steps.address()
  app.bank.fail(Endpoints.PRE_AUTH_ENDPOINT, 'DISCONNECT')
  await steps.appointmentAndCredentials()
  await steps.tap('Try again')
  await app.page.getByText('couldn’t create your login').waitFor({ state: 'hidden' })
  await steps.sendPassword()
  await steps.signIn()
  await app.see('Your welcome kit is on its way')

  const { facts, accounts, cards } = app.bank.customer('danabarakat')
  assert.deepEqual(
    [facts.segment, facts.mobile, accounts.map(({ product }) => product.code), cards.map(({ holder }) => holder)],
    ['CONV', '971521234567', ['CURCOB'], ['DANA BARAKAT']],
  )
  await app.close()
})

test('a half-finished application is resumed in Arabic, also after the answer to its last step was lost', async () => {
  const { app, steps } = await open('ar')
  await steps.contact('557654321', 'dana@example.com')
  await steps.prove()
  await steps.tap('', 'اختر هذا الحساب الجاري')
  assert.equal(await themeOf(app), 'ISLAMIC')
  await steps.identity()
  await steps.wealthAndTax()
  app.bank.fail(Endpoints.CASA_CREATE_ACCOUNT, 'LOST_ANSWER')
  await steps.address()
  await steps.tap('', 'العودة إلى البداية')
  await app.page.waitForFunction(() => devTools.store.getState().app.setup.userSegments === 'CONV')

  await apply(app)
  await steps.contact('557654321', 'dana@example.com')
  await steps.prove()
  await steps.appointmentAndCredentials()
  await steps.signIn()
  await app.see('باقة الترحيب')

  const { facts, accounts } = app.bank.customer('danabarakat')
  assert.deepEqual([facts.segment, accounts.length], ['ISLAMIC', 1])
  assert.ok(applications(app.bank).get('971557654321')?.saved.appointment)
  await app.close()
})

test('the way in is there without the slides, and three wrong codes end the application', async () => {
  const { app, steps } = await open('en', { hasSlides: false })
  await steps.contact('521234567', 'new@example.com')
  for (const told of ['2 tries left', 'one try left', 'Too many tries']) {
    await steps.code('000000')
    await app.see(told)
  }
  await app.close()
})

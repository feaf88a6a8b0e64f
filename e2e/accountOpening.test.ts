import assert from 'node:assert/strict'
import { test } from 'node:test'
import { applications } from '../sandbox/answers/opening/applications'
import type { DevTools } from '../src/core/app/dev/devTools'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, openApp, useBrowser } from './app'
import { stepsIn } from './identity'
import { applicant } from './openingSteps'

useBrowser()

declare const devTools: DevTools
const themeOf = ({ page }: App) => page.evaluate(() => devTools.store.getState().app.setup.userSegments)

/** The welcome slides change automatically, so this press can't wait for the page to be still. */
const apply = ({ page }: App) =>
  page
    .getByRole('button', { name: /Open an account|افتح حسابك/ })
    .first()
    .dispatchEvent('click')

async function open(language: 'en' | 'ar' = 'en', { hasSlides = true } = {}) {
  const app = await openApp({
    language,
    setup: { notificationPermissionToBeDisplayed: false },
    stored: { biometry: 'none' },
  })
  if (!hasSlides) {
    await app.page.route(/app_login/, (route) => route.abort())
    await app.page.reload()
  }
  await apply(app)
  return { app, steps: applicant(app, language) }
}

test('a new customer opens an account in one visit, despite dropped connections', async () => {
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
  await steps.currentAccountOf('Conventional')
  await steps.tap('Choose this current account')
  await steps.identity()
  await steps.wealthAndTax()
  await steps.address()
  app.bank.fail(Endpoints.CASA_BOOK_APPOINTMENT, 'LOST_ANSWER')
  app.bank.fail(Endpoints.PRE_AUTH_ENDPOINT, 'DISCONNECT')
  await steps.appointmentAndCredentials({ isAnswerLost: true })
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

test('a business owner declares property and taxes abroad, and learns which documents to show', async () => {
  const { app, steps } = await open()
  const { see, tap, fill } = stepsIn(app, 'en')
  await steps.contact('521234567', 'owner@example.com')
  await steps.prove()
  await tap('Self-employed', 'Continue')
  await fill({
    'Company name': 'Marsa Trading',
    'Job title': 'Owner',
    'Annual income': '240000',
    'Balance you expect to keep': '20000',
  })
  await tap('Continue', 'Luxury Goods', 'Continue')
  await steps.currentAccountOf('Conventional')
  await tap('Choose this current account')
  await steps.identity()

  await tap('Real estate', 'Add a property', 'Type of property', 'Villa', 'Country', 'Albania')
  await fill({ 'Value of the property': '900000' })
  await tap('Save')
  await see('Property 1')
  await tap('Save', 'Other sources', 'Add a source', 'Type of source', 'Gift')
  await fill({ Value: '50000' })
  await tap('Save')
  await see('Gift')
  await tap('Save', 'Continue', 'No, thank you', 'Continue', 'None of these applies to me', 'Continue')
  // The first question is about taxes abroad, the second about transfers from abroad.
  await app.press(/^Yes$/)
  await tap('Country of tax residence', 'Albania')
  await fill({ 'Tax ID number': 'K123' })
  await tap('Save', 'Continue', 'Yes', 'Country', 'Algeria', 'Continue', 'Continue')
  await tap('Preferred branch', 'Deira, Dubai', 'Continue')
  await steps.address()
  await steps.appointmentAndCredentials()
  await see('What we need to see')
  const { employmentDetailsDto, wealthInfo, taxDetailsDto } = applications(app.bank).get('971521234567')!.saved
  assert.deepEqual(employmentDetailsDto?.businessIndustriesList, ['luxury'])
  assert.deepEqual(wealthInfo, {
    REAL_ESTATE: { properties: [{ name: 'Property 1', type: '2', value: 900_000, locationCode: 'AL' }] },
    OTHERS: { properties: [{ type: '2', value: 50_000 }] },
  })
  assert.deepEqual(taxDetailsDto?.remittanceCountryList, ['DZ'])
  assert.deepEqual(taxDetailsDto?.crsDetailsDto?.countriesWithTaxNumber, [
    { taxCountry: 'AL', taxNumber: 'K123', noTaxReason: '' },
  ])
  await app.close()
})

test('a half-finished application is resumed in Arabic, even after the response to its last step was lost', async () => {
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
  await steps.appointmentAndCredentials({ isResumed: true })
  await steps.signIn()
  await app.see('باقة الترحيب')
  // Without isolation, the groups of the courier's number would be reordered in Arabic text.
  await app.see(/شركة التوصيل: \u2066[\d ]+\u2069/)

  const { facts, accounts, cards } = app.bank.customer('danabarakat')
  assert.deepEqual([facts.segment, accounts.length, cards.length], ['ISLAMIC', 1, 0])
  assert.ok(applications(app.bank).get('971557654321')?.saved.appointment)
  await app.close()
})

test('an account can be opened without the slides, and three wrong codes end the application', async () => {
  const { app, steps } = await open('en', { hasSlides: false })
  await steps.contact('521234567', 'new@example.com')
  for (const message of ['2 tries left', 'one try left', 'Too many tries']) {
    await steps.code('000000')
    await app.see(message)
  }
  await app.close()
})

test('a late response for one applicant doesn’t change the next one’s application', async () => {
  const { app, steps } = await open()
  const work = async (company: string) => {
    await steps.tap('Salaried')
    await steps.next()
    await app.fill('Company name', company)
    await app.fill('Job title', 'Accountant')
    await app.fill('Monthly salary', '18000')
    await steps.next()
  }
  app.bank.delay(Endpoints.CASA_VALIDATE_SALARY, 4000)
  await steps.contact('521234567', 'anna@example.com')
  await steps.prove()
  const late = app.page.waitForResponse((response) => response.url().endsWith(Endpoints.CASA_VALIDATE_SALARY))
  await work('Anna Trading')
  await app.press('Back')
  await app.press('Close')
  await app.press('Leave')

  await apply(app)
  await steps.contact('552345678', 'ben@example.com')
  await steps.prove()
  await late
  await work('Ben Trading')
  await app.see('Conventional')
  const saved = ['971521234567', '971552345678'].map((mobile) => applications(app.bank).get(mobile)?.saved)
  assert.deepEqual(
    saved.map((steps) => steps?.employmentDetailsDto?.companyName),
    [undefined, 'Ben Trading'],
  )
  await app.close()
})

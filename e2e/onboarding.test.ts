import assert from 'node:assert/strict'
import { test } from 'node:test'
import { digitalApplications } from '../sandbox/answers/identity/onboarding'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, openApp, useBrowser } from './app'
import { stepsIn } from './identity'

// Only the digital brand's app has this journey.
useBrowser('dist/oza')

const PASSWORD = 'Sandy#Dune7'
const CARD = 'Take a photo of your Emirates ID'

async function begin(app: App, language: 'en' | 'ar') {
  const { tap, fill } = stepsIn(app, language)
  await app.press(/An account as|حساب بسرعتك/)
  await tap('Get started')
  await fill({ 'Mobile number': '559876543', 'Email address': 'dana@example.com' })
  await tap('Continue')
  await app.page.locator('input[autocomplete=one-time-code]:visible').fill('123456')
}

for (const language of ['en', 'ar'] as const)
  test(`a new customer opens an account, signs in, sends the documents and is activated (${language})`, async () => {
    const app = await openApp({
      language,
      width: language === 'ar' ? 320 : 390,
      setup: { notificationPermissionToBeDisplayed: false },
      stored: { biometry: 'none' },
    })
    const { page, bank } = app
    const { see, tap, fill, sendCard, sendDocument, showFace } = stepsIn(app, language)
    await begin(app, language)
    await sendCard(CARD)
    await tap('Confirm')
    await showFace()
    await see('It’s you')
    await tap('Salaried', 'Continue')
    await fill({ 'Monthly salary': '12500.50', 'Office and building': 'Office 4, Bay Tower', Area: 'Business Bay' })
    await tap('Emirate', 'Dubai', 'Continue', 'Oza Smart')
    const choose = () => page.getByRole('button').filter({ visible: true }).last().click()
    await choose()
    // The account is still selected after going back to the work details.
    await see('Where do you pay tax?')
    await app.back()
    await see('Oza Smart')
    await app.back()
    await see('Tell us about your job')
    await tap('Continue')
    await see('Oza Smart')
    await choose()

    await tap('No, I have none', 'Source of funds', 'Rental income')
    bank.fail(Endpoints.EFR_TAX_DETAILS_ENDPOINT, { status: 503 })
    await tap('Continue')
    await see('That didn’t work')
    await tap('Try again', 'Continue')

    await fill({
      'Flat or villa number': '12',
      'Building or street': 'Palm Court',
      Area: 'Al Safa',
      'Town or city': 'Amman',
    })
    await tap('Emirate', 'Dubai')
    await page.getByRole('checkbox').filter({ visible: true }).last().click()
    bank.fail(Endpoints.EFR_ACCOUNT_CREATE_ENDPOINT, 'LOST_ANSWER')
    await tap('Open my account')
    await see('Your account may be open')
    await tap('Back', 'Open my account')
    await page.locator('input[autocomplete=username-new]').fill('danabarakat')
    // The account is open now, so the back key must ask before it leaves without a login.
    await app.back()
    await tap('Stay and continue')
    await page.getByRole('dialog').waitFor({ state: 'hidden' })
    await page.getByRole('button').filter({ visible: true }).last().click()
    for (const at of [0, 1]) await page.locator('input[type=password]:visible').nth(at).fill(PASSWORD)
    await page.getByRole('button').filter({ visible: true }).last().click()
    await see('Your residence visa')
    await app.checkSecrets(PASSWORD)
    const { facts, accounts } = bank.customer('danabarakat')
    assert.deepEqual([facts.salary, accounts.map(({ product }) => product.code)], [12500.5, ['CURNEW']])
    assert.equal(digitalApplications(bank).get(facts.mobile)?.tax?.sourceOfFunds, 'RENTAL')

    await tap('Log in')
    await page.locator('input:visible').first().fill('danabarakat')
    await page.locator('input[type=password]:visible').fill(PASSWORD)
    await tap('Log in', 'Agree and continue', 'Send us your documents')
    await sendDocument('Take a photo of your passport')
    await tap('Confirm')
    await sendDocument('Take a photo of your residence visa')
    await tap('Confirm')
    await see('We have your documents')
    bank.backOffice.decide('Account activation', 'Activate')
    await tap('Done', 'Your account is active')
    await see('Available balance')
    await app.close()
  })

test('an expired ID is photographed again, a face that doesn’t match opens no account, and the applicant resumes', async () => {
  const app = await openApp({ given: (bank) => bank.choose('Identity document', 'Expired') })
  const { bank } = app
  const { see, tap, sendCard, showFace } = stepsIn(app, 'en')
  await begin(app, 'en')
  await sendCard(CARD)
  await see('This document has expired or expires soon')
  bank.choose('Identity document', 'Good')
  await tap('Try again')
  await sendCard(CARD)
  await tap('Confirm')
  bank.choose('Face check', 'Doesn’t match')
  await showFace()
  await see('Your face didn’t match your ID')
  bank.choose('Face check', 'Doesn’t match, for good')
  await tap('Try again')
  await see('We couldn’t confirm your identity')
  await tap('Close')
  assert.ok(!bank.customers.some(({ facts }) => facts.mobile === '971559876543'))

  await begin(app, 'en')
  await see('Is this correct?')
  await app.close()
})

test('an applicant on low wages is offered a simple account, and one with a business declares ties to the US', async () => {
  const app = await openApp({
    given: (bank) => bank.choose('Applicant with a salary under 5,000', 'Works for a Tadbeer centre'),
  })
  const { see, tap, fill, sendCard, showFace } = stepsIn(app, 'en')
  await begin(app, 'en')
  await sendCard(CARD)
  await tap('Confirm')
  await showFace()
  await see('It’s you')
  await tap('Salaried', 'Continue')
  const office = { 'Office and building': 'Office 4, Bay Tower', Area: 'Business Bay' }
  await fill({ 'Monthly salary': '1500', ...office })
  await tap('Emirate', 'Dubai', 'Continue')
  await see('Oza Simple')

  await app.back()
  await app.back()
  await tap('Self-employed', 'Continue')
  await fill({
    'Company name': 'Dana Studio',
    'Yearly income': '240000',
    'Job title': 'Designer',
    'Balance you expect to keep': '10000',
    ...office,
  })
  await tap('Emirate', 'Dubai', 'Continue', 'Law Firms', 'Continue')
  await tap('Choose Oza Smart', 'Yes', 'I hold a US Green Card', 'Save')
  await tap('Add a tax residency', 'Country of tax residence', 'Albania')
  await fill({ 'Tax ID number': 'K123' })
  await tap('Save', 'Continue')
  await see('Where shall we send your card?')
  const { work, tax } = digitalApplications(app.bank).get('971559876543')!
  const { fatcaDetailsDto, crsDetailsDto } = tax as Record<string, Record<string, unknown>>
  assert.deepEqual(
    [work?.employer, fatcaDetailsDto?.usGreenCard, crsDetailsDto?.countriesWithTaxNumber],
    ['Dana Studio', true, [{ taxCountry: 'AL', taxNumber: 'K123', noTaxReason: '' }]],
  )
  await app.close()
})

import assert from 'node:assert/strict'
import { test } from 'node:test'
import { activationOf } from '../sandbox/answers/identity/activation'
import { holderOf, holdersOf } from '../sandbox/answers/identity/records'
import { Endpoints } from '../src/core/network/endpoints'
import { choosePicture, signIn, useBrowser } from './app'
import { stepsIn } from './identity'

useBrowser()

async function as(userName: string, language: 'en' | 'ar') {
  const app = await signIn(userName, { language, width: language === 'ar' ? 320 : 390 })
  const customer = app.bank.customer(userName)
  return { ...app, ...stepsIn(app, language), customer, holder: holderOf(app.bank, customer) }
}

for (const language of ['en', 'ar'] as const) {
  test(`a face check opens the update of a wealthy account holder, and the bank asks for more documents (${language})`, async () => {
    const app = await as('ghassan', language)
    const { page, bank, find, see, tap, fill, photograph, sendCard, showFace, holder, close } = app
    await tap('Your details are due for a review soon.', 'Start the update')
    await see('First, confirm that it’s you')
    await tap('Continue', 'Start')
    await showFace()
    await sendCard('Now take a photo of your Emirates ID')
    await tap('Confirm')
    await see('Your identity is confirmed')
    await tap('Continue', 'Start the update', 'Edit')
    await fill({ City: 'Sharjah' })
    await tap('Save', 'Yes, that’s right')
    await fill({ 'Income per year': '1234.56' })
    await tap('Continue', 'Luxury Goods', 'Continue', 'Real estate')
    await fill({ 'Total value': '6000000' })
    await tap(
      'Save',
      'Continue',
      'Add a property',
      'Type of property',
      'Villa',
      'Country',
      language === 'en' ? 'Albania' : 'أذربيجان',
    )
    await fill({ 'Value of the property': '6000000' })
    await tap('Save', 'Continue', 'Add a source', 'Source of income', 'Investment income')
    await fill({ Description: 'Shares', Value: '6000000', 'From the year': '2005', 'To the year': '2020' })
    await tap('Save')
    for (const kind of ['CV', 'Title deed']) {
      await tap('Add a document', 'Type of document', kind)
      const chooser = page.waitForEvent('filechooser')
      await tap('Choose a PDF file')
      await (await chooser).setFiles({ name: 'paper.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF') })
      await tap('Save')
      await find('Save').waitFor({ state: 'hidden' })
    }
    await page.getByRole('button', { name: /CV|سيرة ذاتية/ }).click()
    await find('CV').waitFor({ state: 'detached' })
    await tap('Continue', 'No', 'I accept this declaration', 'Continue', 'I live in the UAE')
    await see('Where do you live?')
    await photograph('Add a photo or a PDF')
    await tap('Utility bill', 'Continue', 'Submit')
    await see('We have your update')
    const { profile, sow, files, submitted } = holder
    const { city } = submitted!.organizationAddress as Record<string, unknown>
    assert.deepEqual(
      [profile.annualIncome, profile.riskLevel, sow?.properties?.length, [...files], city],
      [1234.56, 'Level3', 1, ['Title Deed', 'ADDRESSPROOF'], 'Sharjah'],
    )
    await tap('Done')
    await find('Your details are due for a review soon.').waitFor({ state: 'hidden' })

    bank.backOffice.decide('KYC update', 'Ask for documents')
    // The banner doesn't push down accounts that are in sight, so it takes a second visit.
    const status = page.waitForResponse((answer) => answer.url().includes(Endpoints.KYC_EXPIRY_STATUS))
    await tap('More', 'Home')
    await status
    await tap('More', 'Home', 'Your details are due for a review soon.')
    await see('We need more from you')
    await tap('Add documents')
    await see('Confirm your work details')
    await close()
  })

  test(`a new customer answers the bank’s questions (${language})`, async () => {
    const { see, tap, fill, photograph, customer, close } = await as('qais', language)
    await tap('We have a few questions')
    await see(language === 'en' ? 'Will you pay in cash regularly?' : 'هل ستودع نقداً بانتظام؟')
    await tap('No', 'Send answers')
    await see('Please enter at least two characters.')
    await fill({ 'Your answer, in English': 'Salary and bills' })
    await photograph('Document')
    await tap('Send answers', 'Done')
    await see('We are activating your account')
    assert.deepEqual(activationOf(customer).answers, ['No', 'Salary and bills', 'Yes'])
    await close()
  })
}

test('a sponsored customer corrects her ID, adds a tax country, and photographs the documents of several sponsors', async () => {
  const { page, find, see, back, tap, fill, photograph, sendCard, sendDocument, bank, holder, close } = await as(
    'lubna',
    'en',
  )
  await tap('Your details are due for a review soon.', 'Start the update', 'Yes, that’s right')
  await fill({ 'Amount per month': '2000' })
  await tap('Continue')
  // After going back to the first page, the steps again depend on the earlier answers.
  while (!(await find('Start the update').isVisible())) await back()
  await tap(
    'Start the update',
    'Yes, that’s right',
    'Continue',
    'Yes',
    'Add a country',
    'Country of tax residence',
    'Albania',
  )
  await fill({ 'Tax ID number': 'K123' })
  await tap('Save', 'Country of birth', 'Algeria', 'I accept this declaration', 'Continue', 'I live in the UAE')
  await sendCard('Take a photo of your Emirates ID')
  await tap('Edit')
  await fill({ Profession: 'Homemaker' })
  await tap('Save')
  await see('Homemaker')
  // The same photos are read again, and the correction is kept.
  await back()
  await see('Take a photo of your Emirates ID')
  await tap('Continue')
  await see('Homemaker')
  await tap('Confirm')
  bank.choose('Emirates ID in a KYC update', 'Is an older card')
  const sponsor = 'Take a photo of your sponsor’s Emirates ID'
  await sendCard(sponsor)
  await tap('Confirm')
  await sendDocument('Take a photo of your sponsor’s visa')
  await tap('Confirm', 'Runs a business', 'Luxury Goods', 'Continue')
  await see('Where do you live?')
  await photograph('Add a photo or a PDF')
  await tap('Utility bill', 'Continue')
  await see('Check your details')

  // Every question has been answered, but for another sponsor.
  while (!(await find(sponsor).isVisible())) await back()
  bank.choose('Identity document', 'Somebody else’s')
  for (const at of [0, 1]) {
    await page.getByText('Retake').filter({ visible: true }).nth(at).click()
    await choosePicture(page)
  }
  await tap('Continue')
  await see('Rana Walid Darwish')
  await tap('Confirm')
  await sendDocument('Take a photo of your sponsor’s visa')
  await tap('Confirm', 'Works for a company')
  await see('Where do you live?')
  await tap('Continue', 'Submit')
  await see('We have your update')
  const { annualIncome, visaProfession, sponsorDetails } = holder.submitted ?? {}
  const { employmentType, highRiskBusinesses } = sponsorDetails as Record<string, unknown>
  assert.deepEqual([annualIncome, visaProfession, employmentType, highRiskBusinesses], [24_000, 'Homemaker', 1, null])
  await close()
})

test('each of two holders abroad uploads their own passport and proof', async () => {
  const { see, tap, fill, sendDocument, photograph, customer, close } = await as('henrik', 'en')
  for (const salary of ['30000', '20000']) {
    await tap(
      'Your details are due for a review soon.',
      'Start the update',
      'No, it has changed',
      'I have a new employer',
      'Company name',
      'Oasis Schools',
      'Continue',
    )
    await fill({ 'Salary per month': salary })
    await tap('Continue', 'No', 'I accept this declaration', 'Continue', 'I live abroad')
    await sendDocument('Take a photo of your passport')
    await tap('Confirm', 'Utility bill')
    await photograph('Add a photo or a PDF')
    await tap('Continue', 'Submit')
    await see('We have your update')
    await tap('Done')
  }
  const submitted = holdersOf(customer).map((holder) => holder.submitted ?? {})
  assert.deepEqual(
    submitted.map(({ salary, companyCode }) => [salary, companyCode]),
    [
      [30_000, '108'],
      [20_000, '108'],
    ],
  )
  assert.notEqual(submitted[0]?.passportId, submitted[1]?.passportId)
  await close()
})

test('a refused transfer opens the update, and succeeds after it', async () => {
  const { page, see, tap, fill, close } = await as('faris', 'en')
  const beginTransfer = async () => {
    await page.getByRole('tab', { name: 'Send' }).click()
    await tap('Fatima')
    await page.getByRole('textbox', { name: /^Amount, / }).fill('40')
  }
  await beginTransfer()
  await tap('Update my details', 'Start the update', 'Yes, that’s right')
  await fill({ 'Salary per month': '9000' })
  await tap('Continue', 'No', 'I accept this declaration', 'Continue', 'I live in the UAE')
  await see('Where do you live?')
  await tap('Continue')
  // A correction returns directly to the summary.
  await page.getByLabel('Edit Monthly salary').click()
  await fill({ 'Salary per month': '9500' })
  await tap('Continue', 'Submit', 'Done')
  await beginTransfer()
  await tap('Continue', 'Confirm and send')
  await see('Money sent')
  await close()
})

test('another ID number is refused, and declaring non-residence ends the reminder', async () => {
  const { find, see, tap, fill, sendCard, showFace, holder, close } = await as('yousef', 'en')
  await tap('Confirm that it’s you', 'Start')
  await showFace()
  await sendCard('Now take a photo of your Emirates ID')
  await see('Is this the number on your card?')
  await fill({ 'Emirates ID number': '784199012345671' })
  await tap('Confirm')
  await see('This ID number doesn’t match')
  await tap('Back to home', 'Confirm that it’s you', 'I no longer live in the UAE', 'Yes, I have left', 'Back to home')
  await find('Confirm that it’s you').waitFor({ state: 'hidden' })
  assert.equal(holder.profile.declaredNR, true)
  await close()
})

test('the documents of a new customer and her sponsor are sent to the back office', async () => {
  const { see, tap, sendDocument, photograph, customer, close } = await as('shatha', 'ar')
  await tap('Send us your documents')
  await sendDocument('Take a photo of your passport')
  await tap('Confirm')
  await sendDocument('Take a photo of your residence visa')
  await tap('Confirm')
  await photograph('Sponsor’s passport', 'Sponsor’s visa')
  await tap('Send documents', 'Done')
  await see('We are activating your account')
  assert.deepEqual(activationOf(customer).owed, [])
  await close()
})

test('a tax country without a number is declared from the profile, with its reason', async () => {
  const { page, see, tap, fill, holder, close } = await as('sara', 'en')
  await page
    .getByRole('button', { name: /profile/i })
    .first()
    .click()
  await tap('Tax declaration', 'Tax residency (CRS)', 'Yes', 'Add a country', 'Country of tax residence', 'Albania')
  await tap('I don’t have a tax ID number', 'Tell us why', 'I am unable to get one')
  await fill({ 'Please explain': 'Applied for' })
  await tap('Save', 'I accept this declaration', 'Save declaration', 'Done')
  await see('Review or change your declaration')
  assert.deepEqual(holder.profile.crsDetails?.crsList, [
    { country: 'AL', tin: '', reason: 'REAS_B', details: 'Applied for' },
  ])
  await close()
})

import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { claimDocumentsOf } from '../sandbox/answers/insurance/claims'
import { insuranceMailsOf, particularsOf } from '../sandbox/answers/insurance/policies'
import { DAY } from '../sandbox/bank/numbers'
import { enterCode, logIn, useBrowser } from './app'
import { openInsurance } from './insuranceSteps'

useBrowser()

/** Opens the payment of a renewal whose policy the insurer issues later. */
async function openRenewal() {
  const app = await openInsurance('ruqayya', 'My policies')
  const policy = app.customer.policies.at(-4)!
  particularsOf(policy).needsDocuments = false
  app.bank.choose('Motor policies are issued', 'Later')
  await app.tap(policy.number, 'Renew this policy', 'Continue', 'Choose', 'Continue with this plan')
  await app.on('United Arab Emirates', 'Title', 'Mrs', 'Continue')
  return { ...app, policy }
}

/** Describes a car for a new quote, up to its value. */
async function describeCar() {
  const app = await openInsurance('sara', 'Motor insurance')
  const { tap, on, apply, type } = app
  await tap('Continue', 'Get a new quote', 'No')
  await apply()
  await on('Let’s get your car covered', 'Continue', 'Title', 'Mrs', 'Country of first licence', 'Egypt', 'Continue')
  const car = {
    'What are you insuring?': 'A car I already own',
    'Driving experience': '5 years or more',
    'Model year': String(new Date().getFullYear() - 3),
    'Emirate of registration': 'Dubai',
    Make: 'Falcon',
    Model: 'Breeze',
    Specification: 'GLX',
    Engine: '2.0 L',
  }
  for (const field of Object.entries(car)) await tap(...field)
  await tap('Continue')
  await on('Value and cover')
  await type('Value of the car (AED)', '60000')
  return app
}

describe('motor insurance', { concurrency: 3 }, () => {
  test('a car is insured with a promotion code', async () => {
    const { tap, on, type, paper, pay, paid } = await describeCar()
    await tap('Continue', 'Get my quote', 'Choose')
    await type('Promo code', 'DRIVE10')
    // A code that was entered but not applied still counts.
    await tap('Continue with this plan')
    await on('You saved', 'Continue with this plan')
    for (const name of ['Emirates ID', 'Driving licence', 'Vehicle registration'] as const) await paper(name)
    await pay()
    await paid()
  })

  test('a modified car is referred to the insurance team', async () => {
    const { page, customer, tap, on, close } = await describeCar()
    await page.getByRole('radiogroup', { name: 'Has it been modified?' }).getByText('Yes').click()
    // The team is notified in the background.
    const notified = page.waitForResponse(/trigger-mail/)
    await tap('Continue', 'Get my quote')
    await on('We can’t give you an instant quote')
    await notified
    assert.deepEqual(insuranceMailsOf(customer), ['Lead MOTOR'])
    await close()
  })

  test('a policy is renewed with its documents', async () => {
    const { customer, tap, on, paper, pay, paid } = await openInsurance('ruqayya', 'My policies')
    const policy = customer.policies.at(-4)!
    const { ends } = policy
    await tap(policy.number, 'Renew this policy', 'Continue', 'Choose', 'Continue with this plan')
    await on('United Arab Emirates', 'Title', 'Mrs', 'Continue')
    for (const name of ['Emirates ID', 'Driving licence', 'Vehicle registration'] as const) await paper(name)
    await pay()
    await paid(() => policy)
    // The policy is extended by thirteen months, without paying for any period twice.
    assert.ok(policy.ends - ends > 390 * DAY)
  })

  test('a renewal that is paid but not issued yet is not offered again', async () => {
    const app = await openRenewal()
    const { policy, tap, on, pay, page, see, close } = app
    await pay()
    await see(/please don’t pay again/)
    // The survey opens after a few seconds.
    await tap('Not now', 'Done', 'Get insured', 'My policies')
    await on('Your renewal is being issued', policy.number)
    await see('It is paid. The insurer will email you the policy.')
    assert.equal(await page.getByText('Renew this policy').count(), 0)
    // The same after another login on this phone.
    await page.reload()
    await logIn(app, 'ruqayya')
    await tap('Get insured', 'My policies')
    await on('Your renewal is being issued', policy.number)
    await see('It is paid. The insurer will email you the policy.')
    await close()
  })

  test('a renewal whose payment got no response warns against paying again', async () => {
    const { bank, policy, tap, on, pay, see, close } = await openRenewal()
    bank.fail('MOTOR_SUBMIT', 'LOST_ANSWER')
    await pay()
    await on('This may have gone through', 'My policies')
    await tap(policy.number, 'Renew this policy')
    await see(/You may have paid for this renewal already/)
    await close()
  })

  test('a renewal warns against paying again if the app ended during the payment, but not after a wrong code', async () => {
    const app = await openRenewal()
    const { bank, policy, tap, pay, page, see, close } = app
    await pay('000000')
    await see(/That code isn’t right/)
    const isStored = () => JSON.stringify(localStorage).includes('isUnsure')
    assert.equal(await page.evaluate(isStored), false)
    bank.fail('MOTOR_SUBMIT', 'SILENCE')
    await enterCode(app)
    await page.waitForFunction(isStored)
    await page.reload()
    await logIn(app, 'ruqayya')
    await tap('Get insured', 'My policies', policy.number, 'Your renewal quote is ready')
    await see(/You may have paid for this renewal already/)
    await close()
  })

  test('a renewal works without the profile, and leaving it emails the quote and shows all policies', async () => {
    const { bank, customer, tap, on, leaveJourney, close } = await openInsurance('ruqayya', 'My policies')
    await tap('Renew', 'Falcon Breeze', 'Continue', 'Choose')
    bank.fail('MOTOR_GET_USER_PROFILE', { status: 503 })
    await tap('Continue with this plan')
    await on('Back to home', 'Try again')
    await on('Please check them. They will appear on the policy.')
    await leaveJourney()
    await on('Get insured', 'Get insured')
    await on('Get a quote, check your details, pay. All in the app.')
    assert.match(insuranceMailsOf(customer).join(), /^Quotation/)
    await close()
  })

  test('a saved claim is resumed and submitted', async () => {
    const app = await openInsurance('ruqayya', 'My policies')
    const { customer, page, back, tap, on, type, paper, photograph, tickAll, leaveJourney, close } = app
    await tap('Claims', 'Continue your saved claim', 'Workshop', 'Al Marsa Garage', 'Location', 'Dubai', 'Continue')
    await on('How can we reach you?', 'Continue', 'I was not at fault')
    await type('Report number', '2026-4471')
    await tap('Continue')
    await photograph('Photo of the report')
    for (const name of ['Emirates ID', 'Driving licence'] as const) await paper(name)
    await photograph('Front side', 'Back side')
    await on('Check the registration', 'Edit')
    await type('Plate number', '22222')
    await tap('Save')
    await on('K 22222')
    // The same photos are read again, and the correction is kept.
    await back()
    await on('Take a photo of both sides of the registration card', 'Continue')
    await on('K 22222', 'Continue')
    await photograph('First photo')
    await on('Policyholder')
    // Once resumed, the claim can be corrected without the photos that were already sent.
    await leaveJourney()
    await tap('My policies', 'Claims', 'Continue your saved claim', 'Edit Plate')
    await on('We have your earlier photos. Add new ones only to replace them.', 'Continue')
    await on('Policyholder')
    const edit = page.getByText('Edit', { exact: true }).filter({ visible: true })
    await edit.first().click()
    await on('What happened?', 'Cause', 'Fire', 'Continue')
    await on('Policyholder')
    await edit.nth(1).click()
    await type('Report number', '2026-4472')
    await tap('Continue')
    await on('2026-4472')
    await tickAll()
    await tap('Submit claim')
    await on('Claim submitted')
    const { claim, claimStatus } = particularsOf(customer.policies.at(-1)!)
    assert.equal(claimStatus, 'PENDING_REGISTRATION')
    assert.equal(claimDocumentsOf(customer, claim?.claimId).at(-1), 'CAR_IMAGE')
    await close()
  })

  test('a saved quotation for a new car is paid with the dealer’s receipt, and with an added cover whose response was lost', async () => {
    const { bank, page, tap, on, type, paper, photograph, pay, paid } = await openInsurance(
      'ruqayya',
      'Motor insurance',
    )
    const openPlans = () => tap('Retrieve a quote', 'Falcon Summit', 'See the plans')
    const covers = page.getByRole('checkbox').filter({ visible: true })
    await tap('Continue')
    await openPlans()
    bank.fail('MOTOR_INSURANCE_UPDTE_QUOTE', 'LOST_ANSWER')
    await covers.last().click()
    await openPlans()
    await covers.and(page.getByRole('checkbox', { checked: true })).waitFor()
    // An added cover stays in the quotation, also on the page from which it was opened.
    await covers.first().click()
    await covers
      .first()
      .and(page.getByRole('checkbox', { checked: true }))
      .waitFor()
    await tap('Back')
    await on('Quote reference', 'See the plans')
    await covers
      .first()
      .and(page.getByRole('checkbox', { checked: true }))
      .waitFor()
    await on('Choose your plan', 'Choose', 'Continue with this plan')
    for (const name of ['Emirates ID', 'Driving licence'] as const) await paper(name)
    await photograph('Payment receipt')
    await type('Engine number', 'EN4471')
    await type('Chassis number', 'SHL4RV7C012345678')
    await tap('Continue')
    await pay()
    await paid()
  })
})

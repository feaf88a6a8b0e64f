import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { claimDocumentsOf } from '../sandbox/answers/insurance/claims'
import { insuranceMailsOf, particularsOf } from '../sandbox/answers/insurance/policies'
import { DAY } from '../sandbox/bank/numbers'
import { useBrowser } from './app'
import { openInsurance } from './insuranceSteps'

useBrowser()

describe('motor insurance', { concurrency: 3 }, () => {
  test('a car is insured with a promotion code', async () => {
    const { tap, on, apply, type, paper, pay, paid } = await openInsurance('sara', 'marketPlace.carInsurance')
    await tap('proceedButton', 'journeys.buyNew', 'global.no')
    await apply()
    await on(
      'quote.motorInsurance.heading',
      'proceedButton',
      'customerDetails.salutation',
      'terms.Mrs',
      'customerDetails.licenceCountry',
      'terms.Egypt',
      'next',
    )
    const car = {
      type: 'vehicleDetails.motorInsurance.renew',
      drivingExp: 'terms.5_years_or_more',
      year: String(new Date().getFullYear() - 3),
      regPlace: 'terms.Dubai',
      make: 'Falcon',
      model: 'Breeze',
      spec: 'GLX',
      vehicleCategory: '2.0 L',
    }
    for (const [field, choice] of Object.entries(car)) await tap(`vehicleDetails.motorInsurance.${field}`, choice)
    await tap('next')
    await on('vehicleDetails.motorInsurance.coverHeading')
    await type('vehicleDetails.motorInsurance.sumInsured', '60000')
    await tap('next', 'vehicleDetails.motorInsurance.getQuote', 'quotation.motorInsurance.choose')
    await type('quotation.motorInsurance.enterCode', 'DRIVE10')
    // A code that was typed but not applied still counts.
    await tap('quotation.motorInsurance.proceedPayment')
    await on('quotation.motorInsurance.youSaved', 'quotation.motorInsurance.proceedPayment')
    for (const section of ['emiratesId', 'drivingLicence', 'vehicleRegistration']) await paper(section)
    await pay()
    await paid()
  })

  test('a policy is renewed with its documents', async () => {
    const { customer, tap, on, paper, pay, paid } = await openInsurance('ruqayya', 'myPolicies')
    const policy = customer.policies.at(-4)!
    const { ends } = policy
    await tap(
      policy.number,
      'renewCtaInpolicy',
      'proceedButton',
      'quotation.motorInsurance.choose',
      'quotation.motorInsurance.proceedPayment',
    )
    await on('terms.United_Arab_Emirates', 'customerDetails.salutation', 'terms.Mrs', 'next')
    for (const section of ['emiratesId', 'drivingLicence', 'vehicleRegistration']) await paper(section)
    await pay()
    await paid(() => policy)
    // Thirteen months on top of the present cover, and none of it paid twice.
    assert.ok(policy.ends - ends > 390 * DAY)
  })

  test('a renewal gets over a failed profile, and leaving it mails the quote and shows all policies', async () => {
    const { bank, customer, tap, on, leaveJourney, close } = await openInsurance('ruqayya', 'myPolicies')
    await tap('motorClaim.tabValue.renew', 'Falcon Breeze', 'proceedButton', 'quotation.motorInsurance.choose')
    bank.fail('MOTOR_GET_USER_PROFILE', { status: 503 })
    await tap('quotation.motorInsurance.proceedPayment')
    await on('global.backToDashBoard', 'tryAgain')
    await on('customerDetails.description')
    await leaveJourney()
    await on('portfolio.explore', 'portfolio.explore')
    await on('buyIn3Steps')
    assert.match(insuranceMailsOf(customer).join(), /^Quotation/)
    await close()
  })

  test('a saved claim is resumed and submitted', async () => {
    const { customer, tap, on, type, paper, photograph, tickAll, close } = await openInsurance('ruqayya', 'myPolicies')
    const key = (name: string) => `motorClaim.${name}`
    await tap(
      key('tabValue.reportClaim'),
      key('continueClaim'),
      key('driverGarageDetails.garageName'),
      'Al Marsa Garage',
      key('driverGarageDetails.garageLocation'),
      'terms.Dubai',
      'next',
    )
    await on(key('customerDetails.heading'), 'next', key('reportView.noFault'))
    await type(key('reportView.number'), '2026-4471')
    await tap('next')
    await photograph('documentation.policeReport.frontTitle')
    for (const section of ['emiratesId', 'drivingLicence', 'vehicleRegistration']) await paper(section)
    await photograph('documentation.motorImagesUpload.frontTitle')
    await on(key('inConclusion.ownerDetail'))
    await tickAll()
    await tap(key('confirm'))
    await on(key('successScreen.claimSubmit'))
    const { claim, claimStatus } = particularsOf(customer.policies.at(-1)!)
    assert.equal(claimStatus, 'PENDING_REGISTRATION')
    assert.equal(claimDocumentsOf(customer, claim?.claimId).at(-1), 'CAR_IMAGE')
    await close()
  })

  test('a saved quotation for a new car is paid with the dealer’s receipt, and with the cover that was added unheard', async () => {
    const { bank, page, tap, on, type, paper, photograph, pay, paid } = await openInsurance(
      'ruqayya',
      'marketPlace.carInsurance',
    )
    const openPlans = () => tap('journeys.retrieveQuote', 'Falcon Summit', 'retrievedQuote.motorInsurance.seePlans')
    const covers = page.getByRole('checkbox').filter({ visible: true })
    await tap('proceedButton')
    await openPlans()
    bank.fail('MOTOR_INSURANCE_UPDTE_QUOTE', 'LOST_ANSWER')
    await covers.last().click()
    await openPlans()
    await covers.and(page.getByRole('checkbox', { checked: true })).waitFor()
    // A cover that is added goes with the quotation, also back to the page that it was opened from.
    await covers.first().click()
    await covers
      .first()
      .and(page.getByRole('checkbox', { checked: true }))
      .waitFor()
    await tap('kit.back')
    await on('retrievedQuote.motorInsurance.quoteRef', 'retrievedQuote.motorInsurance.seePlans')
    await covers
      .first()
      .and(page.getByRole('checkbox', { checked: true }))
      .waitFor()
    await on(
      'quotation.motorInsurance.heading',
      'quotation.motorInsurance.choose',
      'quotation.motorInsurance.proceedPayment',
    )
    for (const section of ['emiratesId', 'drivingLicence']) await paper(section)
    await photograph('documentation.paymentReceipt.frontTitle')
    await type('documentation.fields.engineNumber', 'EN4471')
    await type('documentation.fields.chassisNo', 'SHL4RV7C012345678')
    await tap('next')
    await pay()
    await paid()
  })
})

import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { insuranceMailsOf } from '../sandbox/answers/insurance/policies'
import { useBrowser } from './app'
import { openInsurance } from './insuranceSteps'

useBrowser()

describe('insurance', { concurrency: 3 }, () => {
  test('critical illness cover is bought for a beneficiary', async () => {
    const { tap, on, apply, type, tickAll, paid } = await openInsurance('sara', 'marketPlace.criticalInsurance')
    await tap('proceedButton')
    await apply()
    await on('policyDetails.frequency', 'next')
    await type('beneficiary.fullName', 'Omar Haddad')
    await type('beneficiary.age', '12')
    await tap('beneficiary.relation', 'beneficiary.relations.daughter', 'next')
    await on('healthDeclaration.heading')
    await tickAll()
    await tap('next')
    await on('viewSummary.firstPayment', 'payment.pay')
    await paid()
  })

  test('a tenant insures the contents of a flat', async () => {
    const { tap, on, apply, type, pay, paid } = await openInsurance('sara', 'marketPlace.homeInsurance')
    const key = (name: string) => `quote.homeInsurance.${name}`
    await tap('proceedButton', 'journeys.buyNew')
    await apply()
    await tap(
      key('typeOfOwner.imTenant'),
      'next',
      key('propertyType.apartment'),
      'next',
      key('covers.homeOnly'),
      'next',
    )
    for (const [field, value] of Object.entries({ buildingName: 'Marina Heights', villaFlat: '1204', noBedrooms: '2' }))
      await type(key(`address.${field}`), value)
    await tap(key('address.emirate'), 'terms.Dubai', 'next', '350,000', 'next')
    await on(key('perYear'), 'next')
    await on('customerDetails.description', 'next')
    await pay()
    await paid()
  })

  test('a cat is insured', async () => {
    const { tap, on, apply, type, paper, photograph, pay, paid } = await openInsurance(
      'sara',
      'marketPlace.petInsurance',
    )
    const key = (name: string) => `petInsurance.${name}`
    await tap('proceedButton', 'journeys.buyNew')
    await apply()
    await tap('terms.Cat')
    await type(key('petType.inputName'), 'Luna')
    await tap(
      'next',
      key('petAgeBreed.mixedBreed'),
      key('petAgeBreed.age'),
      'terms.1_to_3_years',
      'next',
      key('petOwner.self'),
      'next',
      '4.5',
      'next',
    )
    await on(key('quoteOptions.annualLimit'), key('quoteOptions.choose'), 'quotation.motorInsurance.proceedPayment')
    await paper('emiratesId')
    await type(key('petMicroChip.petInputID'), '900123456789012')
    await tap('next')
    await photograph('documentation.petVaccination.frontTitle')
    await on('documentation.petImage.subHeading', 'next')
    await on(key('inConclusion.plan'), 'next')
    await pay()
    await paid()
  })

  test('a pet that was left half described is resumed, and an old one goes to an adviser', async () => {
    const { customer, tap, on, apply, type, leaveJourney, close } = await openInsurance(
      'sara',
      'marketPlace.petInsurance',
    )
    const key = (name: string) => `petInsurance.${name}`
    await tap('proceedButton', 'journeys.buyNew')
    await apply()
    await tap('terms.Dog')
    await type(key('petType.inputName'), 'Rex')
    await leaveJourney()
    await on('buyIn3Steps', 'marketPlace.petInsurance', 'proceedButton', 'Rex', 'next')
    await tap(key('petAgeBreed.mixedBreed'), key('petAgeBreed.age'), 'terms.8_years_or_more', 'next')
    await on(key('referred.heading'))
    assert.deepEqual(insuranceMailsOf(customer), ['Pet PET_AGE'])
    await close()
  })

  test('a call is booked in the marketplace', async () => {
    const { page, customer, tap, on, close } = await openInsurance('sara', 'marketPlace.title')
    await on('marketPlace.inauguralOffer', 'marketPlace.needHelp')
    const sheet = page.getByRole('dialog')
    await sheet.getByRole('radio', { disabled: false }).last().click()
    await sheet.getByRole('radio', { name: /5:30/ }).click()
    await tap('marketPlace.chooseSlot')
    await on('marketPlace.executiveReach', 'done')
    await on('marketPlace.inauguralOffer')
    assert.match(insuranceMailsOf(customer).join(), /^Call .*2:30.*5:30/)
    await close()
  })

  test('a saved home quote is paid with cover for helpers', async () => {
    const { bank, tap, on, pay, paid } = await openInsurance('sara', 'marketPlace.homeInsurance')
    const key = (name: string) => `quote.homeInsurance.${name}`
    const openQuote = () =>
      tap('journeys.retrieveQuote', key('propertyType.apartment'), 'retrievedQuote.homeInsurance.proceedToPayment')
    await tap('proceedButton')
    await openQuote()
    // The quotation has another id by then.
    bank.fail('HOME_INSURANCE_UPDATE_DOMESTIC_HELPERS', 'LOST_ANSWER')
    await tap(key('helpers.add'), key('helpers.confirm'))
    await openQuote()
    await on(
      key('helpers.change'),
      key('helpers.remove'),
      key('helpers.add'),
      key('helpers.more'),
      key('helpers.confirm'),
    )
    // By now it has a third id, and the page beneath was opened with the second.
    await on(key('helpers.change'), 'kit.back')
    await on('retrievedQuote.homeInsurance.heading', 'retrievedQuote.homeInsurance.proceedToPayment')
    await on(key('helpers.change'), 'next')
    await on('customerDetails.description', 'next')
    await pay()
    await paid()
  })
})

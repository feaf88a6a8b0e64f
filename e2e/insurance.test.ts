import assert from 'node:assert/strict'
import { describe, test } from 'node:test'
import { insuranceMailsOf } from '../sandbox/answers/insurance/policies'
import { useBrowser } from './app'
import { openInsurance } from './insuranceSteps'

useBrowser()

describe('insurance', { concurrency: 3 }, () => {
  for (const cover of ['Critical illness', 'Term life'])
    test(`${cover} cover is bought for a beneficiary`, async () => {
      const { customer, tap, on, apply, type, tickAll, paid } = await openInsurance('sara', cover)
      await tap('Continue')
      await apply()
      await on('Your premium', 'Continue')
      await type('Full name', 'Omar Haddad')
      await type('Age', '12')
      await tap('Relationship', 'Daughter', 'Continue')
      await on('Health declaration')
      await tickAll()
      await tap('Continue')
      await on('First payment', 'Pay')
      await paid()
      assert.equal(customer.policies.at(-1)?.name, cover)
    })

  test('an owner insures a mortgaged villa with its most valuable item, from the quote saved when leaving', async () => {
    const { customer, tap, on, apply, type, leaveJourney, pay, paid } = await openInsurance('sara', 'Home insurance')
    await tap('Continue', 'Get a new quote')
    await apply()
    await tap('I own it', 'Continue', 'Yes', 'Bank', 'Dune Commercial Bank', 'Continue', 'I live there', 'Continue')
    await tap('Villa or townhouse', 'Continue', 'Building', 'Home contents', 'Continue')
    await type('Building or community', 'Marina Heights')
    await type('Villa or flat number', '12')
    await type('Bedrooms', '4')
    await tap('Emirate', 'Dubai', 'Continue')
    await on('What is the building worth?', 'Continue')
    await tap('350,000', 'Yes', 'Continue')
    await type('Description', 'Piano')
    await type('Value (AED)', '60000')
    await tap('Continue')
    // The price of the building, the contents and the piano.
    await on('1,757.70')
    await leaveJourney()
    await tap('Get insured', 'Home insurance', 'Continue', 'Retrieve a quote', 'Villa or townhouse')
    await on('Your saved quote', 'Continue with this quote')
    assert.match(insuranceMailsOf(customer).join(), /^Lead HQ/)
    await on('For one year', 'Continue')
    await on('Please check them. They will appear on the policy.', 'Continue')
    await pay()
    await paid()
  })

  test('a tenant insures the contents of a flat', async () => {
    const { page, back, tap, on, apply, type, pay, paid } = await openInsurance('sara', 'Home insurance')
    await tap('Continue', 'Get a new quote')
    await apply()
    await tap('I’m a tenant', 'Continue', 'Apartment', 'Continue', 'Home contents', 'Continue')
    await type('Building or community', 'Marina Heights')
    // The keyboard's "Next" key leads from field to field.
    for (const next of ['1204', '2']) {
      await page.keyboard.press('Enter')
      await page.keyboard.type(next)
    }
    await tap('Emirate', 'Dubai', 'Continue', '350,000')
    await page.getByRole('radio', { name: 'Yes' }).last().click()
    await tap('Continue')
    await on('Damage to the landlord’s property')
    await on('For one year', 'Add cover for domestic helpers', 'Cover them for')
    await on('Domestic helpers added')
    // Changing the cover keeps the address and the helpers.
    for (const heading of ['What are your contents worth?', 'Where is it?', 'What would you like to cover?']) {
      await back()
      await page.getByText(heading).filter({ visible: true }).waitFor()
    }
    await tap('Personal belongings', 'Continue')
    await on('Where is it?', 'Continue')
    await on('What are your contents worth?', 'Continue', 'Up to 25,000', 'Continue')
    await on('Domestic helpers added', 'Continue')
    await on('Please check them. They will appear on the policy.', 'Continue')
    await pay()
    await paid()
  })

  test('a cat is insured with a saved quote', async () => {
    const app = await openInsurance('sara', 'Pet insurance')
    const { tap, on, apply, type, leaveJourney, paper, photograph, pay, paid } = app
    await tap('Continue', 'Get a new quote')
    await apply()
    await tap('Cat')
    await type('Pet’s name', 'Luna')
    await tap('Continue', 'Mixed breed', 'Age', '1 to 3 years', 'Continue', 'I do', 'Continue', '4.5', 'Continue')
    await on('Vet fees a year, up to')
    await leaveJourney()
    await tap('Insurance marketplace', 'Retrieve a quote', 'Pet insurance', 'Luna', 'See the plans')
    await on('Vet fees a year, up to', 'Choose', 'Continue with this plan')
    await paper('Emirates ID')
    await type('Microchip number', '900123456789012')
    await tap('Continue')
    await photograph('Photo of the card')
    await on('Optional. It helps identify your pet in a claim.', 'Continue')
    await on('Plan', 'Continue')
    await pay()
    await paid()
  })

  test('a half-completed pet application is resumed, and an old pet is referred to an adviser', async () => {
    const { customer, tap, on, apply, type, leaveJourney, close } = await openInsurance('sara', 'Pet insurance')
    await tap('Continue', 'Get a new quote')
    await apply()
    await tap('Dog')
    await type('Pet’s name', 'Rex')
    await leaveJourney()
    await on('Get a quote, check your details, pay. All in the app.', 'Pet insurance', 'Continue', 'Rex', 'Continue')
    await tap('Mixed breed', 'Age', '8 years or more', 'Continue')
    await on('We’ll be in touch')
    assert.deepEqual(insuranceMailsOf(customer), ['Pet PET_AGE'])
    await close()
  })

  test('each of two pets keeps its own application', async () => {
    const { back, tap, on, apply, type, see, close } = await openInsurance('sara', 'Pet insurance')
    await tap('Continue', 'Get a new quote')
    await apply()
    await tap('Dog')
    await type('Pet’s name', 'Rex')
    await tap('Continue', 'Mixed breed', 'Age', '1 to 3 years', 'Continue')
    await on('Who owns Rex?')
    await back()
    await back()
    await tap('Cat')
    await type('Pet’s name', 'Luna')
    await tap('Continue')
    await on('Tell us about Luna', 'Back')
    await tap('Dog')
    await type('Pet’s name', 'Rex')
    await tap('Continue')
    await on('Tell us about Rex', 'Continue')
    await see('Who owns Rex?')
    await close()
  })

  test('a callback is booked in the marketplace', async () => {
    const { page, customer, tap, on, close } = await openInsurance('sara', 'Insurance marketplace')
    await on('For owners and tenants.', 'Need help choosing?')
    const sheet = page.getByRole('dialog')
    await sheet.getByRole('radio', { disabled: false }).last().click()
    await sheet.getByRole('radio', { name: /5:30/ }).click()
    await tap('Book the call')
    await on('An adviser will call you on', 'Done')
    await on('For owners and tenants.')
    assert.match(insuranceMailsOf(customer).join(), /^Call .*2:30.*5:30/)
    await close()
  })

  test('a saved home quote is paid with cover for helpers', async () => {
    const { bank, tap, on, pay, paid } = await openInsurance('sara', 'Home insurance')
    const openQuote = () => tap('Retrieve a quote', 'Apartment', 'Continue with this quote')
    await tap('Continue')
    await openQuote()
    // The quotation has got a new id.
    bank.fail('HOME_INSURANCE_UPDATE_DOMESTIC_HELPERS', 'LOST_ANSWER')
    await tap('Add cover for domestic helpers', 'Cover them for')
    await openQuote()
    await on(
      'Change cover for domestic helpers',
      'Remove this cover',
      'Add cover for domestic helpers',
      'Add a helper',
      'Cover them for',
    )
    // It has a third id now, while the page below was opened with the second.
    await on('Change cover for domestic helpers', 'Back')
    await on('Your saved quote', 'Continue with this quote')
    await on('Change cover for domestic helpers', 'Continue')
    await on('Please check them. They will appear on the policy.', 'Continue')
    await pay()
    await paid()
  })
})

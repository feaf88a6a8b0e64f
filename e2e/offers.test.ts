import assert from 'node:assert/strict'
import { test } from 'node:test'
import { Endpoints } from '../src/core/network/endpoints'
import { signIn, useBrowser } from './app'

// The home of offers is in the digital brand's app only.
useBrowser('dist/oza')

test('the offers home survives what fails, and leads to an offer, the cashback and a story', async () => {
  const { page, press, fill, see, checkAccessibility, close } = await signIn('arjun', {
    given: (bank) => bank.fail(Endpoints.OZA_OFFERS, { status: 503 }),
  })
  await see('Your stories')
  assert.equal(await page.getByText('Debit card perks').count(), 0)

  await press(/^Earn up to/)
  await see(/cashback earned$/)
  await checkAccessibility()
  await press('Back')

  await see('Debit card perks')
  await press('Free coffee on Fridays')
  await see('In all 14 shops in Dubai and Sharjah')
  await checkAccessibility()
  await press('Back')
  await checkAccessibility()

  await press('Add yours')
  await fill('Link to your YouTube video', 'https://youtu.be/abcdefghijk')
  await press('Send')
  await press('Back to home')
  await see('All your products')
  await close()
})

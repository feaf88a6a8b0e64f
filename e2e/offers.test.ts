import assert from 'node:assert/strict'
import { test } from 'node:test'
import { activationOf } from '../sandbox/answers/identity/activation'
import { Endpoints } from '../src/core/network/endpoints'
import { signIn, useBrowser } from './app'
import { watchMoves } from './moves'

// Only the digital brand's app has the offers home.
useBrowser('dist/oza')

for (const [userName, state] of [
  ['arjun', 'ACTIVATED'],
  ['kavya', 'PENDING_WITH_BPM'],
] as const)
  test(`nothing moves while the offers home of ${userName} loads (${state})`, async () => {
    const { page, see, close } = await signIn(userName, {
      given: (bank) => {
        activationOf(bank.customer(userName)).state = state
        bank.delay(Endpoints.OZA_OFFERS, 900)
        bank.delay(Endpoints.PRODUCT_CARD_ENDPOINT, 1500)
        bank.delay(Endpoints.ACCOUNT_ACTIVATION_STATUS, 1200)
      },
    })
    const moves = await watchMoves(page)
    await see('Your stories')
    assert.deepEqual(await moves(), [])
    await close()
  })

test('the offers home works despite failures, and opens an offer, the cashback and a story', async () => {
  const { page, press, fill, see, checkAccessibility, close } = await signIn('arjun', {
    given: (bank) => {
      bank.fail(Endpoints.OZA_OFFERS, { status: 503 })
      bank.fail(Endpoints.GET_CUSTOMER_ACTIVE_OFFER, { status: 503 })
    },
  })
  await see('Your stories')
  assert.equal(await page.getByText('Debit card perks').count(), 0)

  await press(/^Earn up to/)
  await see(/cashback earned$/)
  await checkAccessibility()
  await press('Back')

  await see('Debit card perks')
  await see('A little extra, right away')
  await press('Free coffee on Fridays')
  await see('In all 14 shops in Dubai and Sharjah')
  await checkAccessibility()
  await press('Back')
  await checkAccessibility()

  await press('Add yours')
  await fill('Link to your YouTube video', 'https://youtu.be/abcdefghijk')
  await press('Send')
  await press('Back to home')
  await see('View all products')
  await close()
})

import assert from 'node:assert/strict'
import { test } from 'node:test'
import { programmesOf } from '../sandbox/answers/rewards/redemptions'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, type Options, openReview, signIn, useBrowser } from './app'

useBrowser()

const POINTS = 86_420
const pointsOf = ({ bank }: App) => bank.customer('sara').points

async function openRewards(options?: Options) {
  const app = await signIn('sara', options)
  await app.page.getByRole('tab', { name: 'More' }).click()
  await app.press('Orvana rewards')
  await app.see('Spend your points')
  return app
}

async function confirm(app: App) {
  await app.press(/^Confirm$/)
  await app.page.locator('input[autocomplete=one-time-code]').last().fill(CODE)
}

test('a gift of miles deducts the rounded points, and the statement shows its receiver', async () => {
  const app = await openRewards()
  await app.press('Gift miles')
  await app.press('Huda Saleh')
  await app.press('Continue')
  await app.fill('Orvana points to convert', '12345')
  await app.press('Continue')
  await app.see('12,000')
  app.bank.fail('REWARD_POST_SKYWARD_GIFTING_REDEEM_ENDPOINT', 'LOST_ANSWER')
  await confirm(app)
  await app.press('See points statement')
  await app.see('74,420 points')
  await app.press('Points redeemed')
  await app.see('Skywards miles for Huda Saleh')
  assert.equal(pointsOf(app), POINTS - 12_000)
  await app.close()
})

test('points are converted into miles, sent to a friend at a merchant, and spent on a voucher', async () => {
  const app = await openRewards()
  await app.press('Convert to miles')
  await app.fill('Skywards number', '318842906')
  await app.press('Continue')
  await app.fill('Orvana points to convert', '6000')
  await app.press('Continue')
  await confirm(app)
  await app.see('Your points are converted')

  await app.press('Done')
  await app.press('Orvana rewards')
  await app.press('Marsa Market')
  await app.press('Send as a gift')
  await app.fill('First name', 'Huda')
  await app.fill('Last name', 'Saleh')
  await app.fill('Membership number', '771 2345')
  await app.press('Continue')
  await app.fill('Orvana points to convert', '4000')
  await app.press('Continue')
  await confirm(app)
  await app.see('Your gift is on its way')

  await app.press('Done')
  await app.press('Orvana rewards')
  await app.press('Layan Mall')
  await app.press('AED 100')
  await app.press('Continue')
  await confirm(app)
  await app.see(/^GC\d+$/)
  assert.equal(pointsOf(app), POINTS - 30_000)
  await app.close()
})

test('a customer with too few points reads how many are missing', async () => {
  const app = await openRewards({ given: (bank) => (bank.customer('sara').points = 3200) })
  for (const [reward, missing] of [
    ['Pay your card', '1,800 points'],
    ['Gift miles', '1,800 points'],
    ['Zaytoun Kitchen', '5,800 points'],
  ] as const) {
    await app.press(reward)
    await app.see(missing)
    await app.press('OK')
  }
  await app.close()
})

test('a shop that takes points is found by its area', async () => {
  const app = await openRewards()
  await app.press('Pay in stores')
  await app.press('See all stores')
  await app.press('Dining')
  await app.page.getByText('Sadaf Books').filter({ visible: true }).waitFor({ state: 'hidden' })
  await app.fill('Search by name or area', 'business bay')
  await app.press('Zaytoun Kitchen')
  await app.see('Call the store')
  await app.close()
})

test('points that may have reached a partner can’t be sent again from the review', async () => {
  const app = await openRewards()
  await app.press('Gift miles')
  await app.press('Huda Saleh')
  await app.press('Continue')
  await app.fill('Orvana points to convert', '12000')
  await app.press('Continue')
  app.bank.choose('Redeeming points', 'CL-1003')
  await confirm(app)
  await app.see('Our partner didn’t confirm the transfer')
  await app.press('Back')
  await app.see('Spend your points')
  await app.close()
})

test('a refusal of the merchant returns to the review, and the transfer then succeeds', async () => {
  const app = await openRewards()
  await app.press('Marsa Market')
  await app.press('Convert for myself')
  await app.fill('Membership number', '012345')
  await app.press('Continue')
  await app.see('We couldn’t find this membership.')
  await app.fill('Membership number', '7712 345')
  await app.press('Continue')
  await app.fill('Orvana points to convert', '4000')
  // The points are kept while the number is checked again.
  await app.press('Change')
  await app.press('Continue')
  await app.see('240')
  await app.press('Continue')
  app.bank.choose('Redeeming points', 'CL-1002')
  await confirm(app)
  await app.see('We couldn’t convert your points')
  await app.press('Try again')
  app.bank.choose('Redeeming points', 'Completes')
  await confirm(app)
  await app.see('Your points are transferred')
  assert.equal(pointsOf(app), POINTS - 4000)
  await app.close()
})

test('a voucher that failed at the bank leads to the statement; one that was paid for shows its reference', async () => {
  const app = await openRewards()
  await app.press('Layan Mall')
  await app.press('Continue')
  app.bank.choose('Issuing a voucher', 'SYSTEM_ERROR')
  await confirm(app)
  await app.see('Check your points statement before you try again.')
  await app.press('Back to rewards')
  await app.press('Layan Mall')
  await app.press('Continue')
  app.bank.choose('Issuing a voucher', 'SYSTEM_ERROR_DEBITED')
  await confirm(app)
  await app.see(/^OR\d+$/)
  await app.press('Back to rewards')
  await app.see('Spend your points')
  await app.see('76,420')
  await app.close()
})

test('a card is paid once, however often the button is pressed', async () => {
  const app = await openRewards()
  const owed = () => app.bank.customer('sara').cards.reduce((sum, { balance }) => sum - balance, 0)
  const before = owed()
  await app.press('Pay your card')
  await app.fill('Orvana points to redeem', '10000')
  await openReview(app, Endpoints.REWARD_POST_EXCHANGE_RATE_ENDPOINT, () => app.press('Continue'))
  await app.see(/AED\s50\.00/)
  programmesOf(app.bank).ORV_CASH!.exchangeRate = 250
  await app.press('Agree and pay')
  await app.see('The figures have changed')
  await app.see(/AED\s40\.00/)
  app.bank.fail('REWARD_POST_ORVANA_CASH_REDEEM_ENDPOINT', { errorCode: 'CL-1099' })
  await app.press('Agree and pay')
  await app.see('No points were taken')
  await app.press('Try again')
  await app.page.getByRole('button', { name: 'Agree and pay' }).dblclick()
  await app.see('Paid to your card')
  await app.see(/AED\s40\.00/)
  assert.equal(Math.round(before - owed()), 40)
  assert.equal(pointsOf(app), POINTS - 10_000)
  await app.close()
})

test('a friend from the contacts is referred once, and can be tracked', async () => {
  const app = await signIn('rifaat')
  const refer = async () => {
    await app.press('Choose from contacts')
    await app.press('Huda Saleh')
    await app.press('Send invitation')
  }
  await app.page.getByRole('tab', { name: 'Refer' }).click()
  await app.press('Refer a friend')
  await refer()
  await app.press('Refer another friend')
  await refer()
  await app.press('Refer someone else')
  await app.press('Back')
  app.bank.press('Referred friends take their next step')
  await app.press('My referrals')
  await app.press('Account opened')
  await app.see('You referred Huda Saleh')
  await app.close()
})

test('a voucher can’t be confirmed while its terms can’t be loaded', async () => {
  const app = await openRewards()
  await app.see('Layan Mall')
  await app.page.route(/\/content$/, (route) => route.abort())
  await app.press('Layan Mall')
  await app.press('Continue')
  await app.see('Please check your connection')
  assert.equal(await app.page.getByRole('button', { name: 'Confirm' }).count(), 0)
  await app.page.unroute(/\/content$/)
  await app.press('Try again')
  await app.see('By confirming you accept')
  await app.close()
})

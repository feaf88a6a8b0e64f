import assert from 'node:assert/strict'
import { test } from 'node:test'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, signIn, useBrowser } from './app'

useBrowser('dist/oza')

const balanceOf = ({ bank }: App, userName: string) => bank.customer(userName).accounts[0]!.balance

async function openOffer(app: App, title: string) {
  await app.press(title)
  await app.press('Get this offer')
}

/** Swipes up from the ball, by a share of the pitch's height. */
async function swipe({ page }: App, share: number) {
  await page.getByTestId('pitch').hover()
  const { x, y, width, height } = (await page.getByTestId('pitch').boundingBox())!
  await page.mouse.move(x + width / 2, y + height * 0.85)
  await page.mouse.down()
  await page.mouse.move(x + width / 2, y + height * (0.85 - share), { steps: 8 })
  await page.mouse.up()
}

test('a dream is chosen once, and afterwards the offer opens the entries', async () => {
  const app = await signIn('kiran')
  await openOffer(app, 'Win your dream')
  await app.press('Choose my dream')
  await app.press('Gold')
  await app.press('Enter the draw')
  await app.press('See my entries')
  await app.see('2 of 11')
  await app.press('Add money')
  await app.see('Your IBAN')
  await app.back()
  await app.back()
  await app.press('Get this offer')
  await app.see('Grand draw entries')
  await app.close()
})

test('a draw that was skipped can’t be joined later', async () => {
  const app = await signIn('kiran')
  await openOffer(app, 'Win your dream')
  await app.press('Choose my dream')
  await app.press('I’m not interested')
  await app.press('Yes, skip it')
  await app.press('Back to home')
  await openOffer(app, 'Win your dream')
  await app.see('You’re not taking part')
  await app.close()
})

test('a donation has a minimum and a maximum, and is debited from the chosen account, also for relief packets', async () => {
  const app = await signIn('arjun')
  const before = balanceOf(app, 'arjun')
  await openOffer(app, 'Help flood-hit families')
  await app.press(/^Other$/)
  await app.fill('Amount, AED', '5001')
  await app.see('You can give up to')
  assert.ok(await app.page.getByRole('button', { name: 'Donate', exact: true }).isDisabled())
  await app.fill('Amount, AED', '75')
  await app.press(/^Donate AED/)
  await app.see('Thank you for giving')
  assert.equal(Math.round(before - balanceOf(app, 'arjun')), 75)
  await app.press('Back to home')
  await openOffer(app, 'Help flood-hit families')
  await app.see(/given AED.75 so far/)
  await app.press('Donate again')
  const [suggested, other] = app.bank.customer('arjun').accounts
  const change = async (from = suggested!, to = other!) => {
    await app.press(from.number)
    await app.press(to.number)
  }
  const toPackets = async () => {
    await app.press('Give relief packets instead')
    await app.see('How many packets?')
  }
  await change()
  await toPackets()
  await change(other, suggested)
  await app.back()
  // Each visit starts with the account of the first step.
  await toPackets()
  await app.press(/^Donate AED/)
  await app.see('Thank you for giving')
  assert.equal(other!.transactions[0]?.amount, -50)
  await app.close()
})

test('the birthday campaign gives a coupon after a retry, and a place in the draw', async () => {
  const app = await signIn('lujain')
  await app.press('We have a surprise for you')
  await app.press('Let’s celebrate')
  await app.press('tap the candle')
  app.bank.fail(Endpoints.OZA_BIRTHDAY_ISSUE_COUPON, { errorCode: 'E_BDAY_BUSY' })
  await app.press('Open my surprise')
  await app.see('Your surprise got stuck')
  await app.press('Try again')
  await app.see(/BDAY-\d{6}/)
  await app.press('There’s more')
  await app.press('Unwrap it')
  await app.press('A travel voucher')
  await app.press('I accept the terms of the draw')
  await app.press('Enter the draw')
  await app.see('You’re in the draw!')
  await app.see('A travel voucher')
  await app.close()
})

test('a weak shot is saved, a good one wins, and the game can’t be played again', async () => {
  const app = await signIn('kiran')
  await openOffer(app, 'Football Fever')
  await app.see('You have 2 games to play')
  await app.press('Play now')
  await swipe(app, 0.18)
  await app.see('Shot 2 of 3')
  await app.press('Back')
  await app.press('Play now')
  await app.see('Shot 2 of 3')
  await swipe(app, 0.48)
  await app.see(/GOAL-\d{6}/)
  await app.see('An online shopping voucher worth')
  await app.press('Back to home')
  await openOffer(app, 'Football Fever')
  await app.see('You have 1 game to play')
  await app.close()
})

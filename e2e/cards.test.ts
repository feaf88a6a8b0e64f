import assert from 'node:assert/strict'
import { test } from 'node:test'
import { dealsOf, pinOf } from '../sandbox/answers/cards/holding'
import { type App, enterCode, signIn, useBrowser } from './app'

useBrowser()

const shown = ({ page }: App, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true }).last()
const tap = (app: App, text: string | RegExp) => shown(app, text).click()
const lastDigits = ({ number }: { number: string }) => new RegExp(number.slice(-4))
const pearlOf = ({ bank }: App) => bank.customer('sara').cards.find(({ kind }) => kind === 'CREDIT')!

async function openService(app: App, name: string) {
  await app.page.getByRole('tab', { name: 'More' }).click()
  await tap(app, name)
}

test('a card is activated with its expiry date and a PIN that only the bank can read', async () => {
  const app = await signIn('sara')
  const card = app.bank.customer('sara').cards.find(({ status }) => status === 'INACTIVE')!
  await tap(app, 'Activate now')
  await app.fill('Expiry date', '0120')
  await tap(app, 'Continue')
  await app.see('This isn’t the expiry date')
  await app.fill('Expiry date', card.expires)
  await tap(app, 'Continue')
  for (const label of ['New PIN', 'Enter it again']) await app.page.getByLabel(label).last().fill('7391')
  await tap(app, 'Set PIN')
  await enterCode(app)
  await app.see('Your card is active')
  assert.deepEqual([card.status, pinOf(card).pin], ['ACTIVE', '7391'])
  await app.checkSecrets('"7391"')
  await app.close()
})

test('a locked card is unlocked and locked again, and a refused block is not told as done', async () => {
  const app = await signIn('sara')
  const card = Object.assign(pearlOf(app), { status: 'LOCKED' as string })
  await openService(app, 'Card control')
  await app.see('Choose a card')
  await tap(app, lastDigits(card))
  await tap(app, 'Unlock card')
  await tap(app, 'Lock card')
  await shown(app, 'Unlock card').waitFor()
  assert.equal(card.status, 'LOCKED')

  await tap(app, 'Block and replace')
  await tap(app, 'It is lost')
  card.status = 'BLOCKED'
  await tap(app, 'Block and replace card')
  await app.see('Your card is not blocked')
  await app.close()
})

test('a card is cancelled once it and its supplementary card are paid', async () => {
  const app = await signIn('sara')
  const card = pearlOf(app)
  const cancel = async () => {
    await tap(app, lastDigits(card))
    await app.page.getByTestId('Item0').click()
    await shown(app, 'Pay card').waitFor()
    await app.page.getByRole('button', { name: 'More' }).last().click()
    await tap(app, 'Cancel card')
    await tap(app, 'Continue to cancel')
  }
  app.bank.customer('sara').accounts[0]!.post({ description: 'Bonus', amount: 50_000 })
  await cancel()
  await tap(app, 'Pay now')
  await tap(app, 'Continue')
  await app.see('You are paying')
  await tap(app, 'Pay now')
  await tap(app, 'Back to home')
  await cancel()
  await tap(app, 'I no longer use it')
  await tap(app, 'Cancel my card')
  await app.see('Your card is cancelled')
  assert.equal(card.status, 'CLOSED')
  await app.close()
})

test('instant cash reaches the account, and the card is charged what the review showed', async () => {
  const app = await signIn('sara')
  const [card, account] = [pearlOf(app), app.bank.customer('sara').accounts[0]!]
  const [owed, held] = [card.balance, account.balance]
  await openService(app, 'Instant cash')
  await app.fill('Amount', '2000')
  await tap(app, 'Send to')
  await tap(app, 'My Velmora account')
  await app.see('Choose an account')
  await tap(app, account.number)
  await tap(app, 'Continue')
  await app.see(/AED\s2,549\.69/)
  await app.page.getByRole('checkbox').click({ position: { x: 8, y: 8 } })
  await tap(app, 'Confirm')
  await enterCode(app)
  await app.see('Your deal is booked')
  assert.deepEqual([(account.balance - held).toFixed(2), (owed - card.balance).toFixed(2)], ['2000.00', '2026.49'])
  assert.equal(dealsOf(card)[0]?.total, 2523.2)
  await app.close()
})

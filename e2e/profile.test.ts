import assert from 'node:assert/strict'
import { test } from 'node:test'
import { requests } from '../sandbox/answers/authorizations'
import { withdrawalsOf } from '../sandbox/answers/profile/cardlessCash'
import { casesOf } from '../sandbox/answers/profile/help'
import { alertsOf, communicationOf, contactsOf } from '../sandbox/answers/profile/settings'
import { vaultOf } from '../sandbox/answers/profile/vault'
import { subscriptionOf } from '../sandbox/answers/statements'
import { limitOf } from '../sandbox/bank/limits'
import { DAY } from '../sandbox/bank/numbers'
import { drawing, toPng } from '../sandbox/media/drawings'
import { type App, choosePicture, enterCode, signIn, useBrowser } from './app'

useBrowser()

const inSheet = ({ page }: App, name: string) => page.getByRole('dialog').getByRole('button', { name }).click()

async function openFromMore(app: App, entry: string | RegExp) {
  await app.page.getByRole('tab', { name: 'More' }).click()
  await app.press(entry)
}

test('a new Emirates ID becomes the latest document and ends the reminder on the home', async () => {
  const app = await signIn('victoria')
  const { page, press, see } = app
  await page.getByTestId('IdExpiryBanner').click()
  await press(/^Emirates ID/)
  await press('Upload a new one')
  for (const side of ['Front side', 'Back side']) {
    await press(side)
    await choosePicture(page, toPng(drawing('id.png')))
  }
  await press('Continue')
  await see('Is this correct?')
  await press('Submit')
  await see('Document saved')
  await press('Back to home')
  await page.getByTestId('IdExpiryBanner').waitFor({ state: 'detached' })
  const { latest, history } = vaultOf(app.bank.customer('victoria'))
  assert.ok(Date.parse(latest[0]!.expiryDate!) > app.bank.clock() + 365 * DAY)
  assert.equal(history.filter(({ docType }) => docType === 'EIDA').length, 2)

  // A request expires while the customer reads it.
  await page.getByTestId('AuthTile').click()
  await page.getByRole('button', { name: 'View document' }).last().click()
  await press('Approve')
  app.bank.moveClock(5.5 * DAY)
  await inSheet(app, 'Yes, approve')
  await see(/has expired/)
  await page.getByRole('tab', { name: /Active/ }).click()
  await page.getByRole('button', { name: 'View document' }).nth(1).waitFor({ state: 'detached' })

  await press('View document')
  await press('Continue')
  await press('I understand the risk')
  await press('Approve')
  await inSheet(app, 'Yes, approve')
  await see('You have approved the request')
  await app.close()
})

test('a customer rejects a request that doesn’t suit them', async () => {
  const app = await signIn('victoria')
  await app.page.getByTestId('AuthTile').click()
  await app.press('View document')
  await app.press('Continue')
  await app.press('Reject')
  await inSheet(app, 'Yes, reject')
  await app.see('You have rejected the request')
  assert.equal(requests(app.bank.customer('victoria'))[0]!.status, 'Rejected')
  await app.close()
})

test('preferences, details and alerts are saved, and a watch can be registered once another device is removed', async () => {
  const app = await signIn('dalia', { given: (bank) => bank.choose('Watch', 'Paired') })
  const { page, press, see, fill } = app
  const dalia = app.bank.customer('dalia')
  await page.getByRole('switch', { name: 'SMS' }).click()
  await inSheet(app, 'Save')
  await see('Your preferences have been saved')
  assert.deepEqual(communicationOf(dalia).channels, { email: false, sms: true, phoneCall: false })

  await openFromMore(app, 'Profile and settings')
  await press('Personal details')
  await press(/^Another phone number/)
  await fill('New phone number', '043334444')
  await inSheet(app, 'Done')
  // The banner closes after five seconds. A busy machine may poll too late from here, so the page itself waits for it.
  const banner = page.waitForFunction(() => document.body.innerText.includes('Your details have been updated'))
  await enterCode(app)
  await banner
  assert.equal(contactsOf(dalia).phoneNumber, '043334444')
  await press(/^Courier address/)
  await fill('Flat or villa, building', 'Villa 9')
  await fill('Emirate', 'Sharjah')
  await press('Save')
  await enterCode(app)
  await see('Villa 9')
  assert.equal(contactsOf(dalia).courierAddressLine4, 'Sharjah')

  await app.back()
  await press('Transaction alerts')
  await fill('Money out, from', '250')
  await press('Save')
  await see('Your alerts have been updated')
  assert.equal(alertsOf(dalia).debitThreshold, 250)

  await app.back()
  // Headless browsers deny notifications.
  await page.evaluate(() => Object.defineProperty(Notification, 'permission', { value: 'granted' }))
  await press('Notification settings')
  for (const isOn of [true, false]) {
    await page.getByRole('switch', { name: 'Allow notifications', checked: !isOn }).click()
    await page.getByRole('switch', { name: 'Allow notifications', checked: isOn }).waitFor()
    assert.equal(Boolean(dalia.access.pushToken), isOn)
  }

  await app.back()
  await press('Manage devices')
  await press('Remove Old phone')
  await inSheet(app, 'Remove device')
  await see('The device has been removed')
  await press('Your bank on your wrist')
  await press('Continue')
  await fill('Enter your new PIN', '246813')
  await fill('Enter it again', '246813')
  await fill('Enter it again', '2468')
  assert.ok(await page.getByRole('button', { name: 'Submit' }).isDisabled())
  await fill('Enter it again', '246813')
  await press('Submit')
  await see('Your watch is registered')
  assert.equal(dalia.access.devices.at(-1)?.secret, '246813')
  await app.checkSecrets('246813')
  await app.close()
})

test('cardless cash is debited, and refunded when its request is deleted', async () => {
  const app = await signIn('sara')
  const { press, see } = app
  const sara = app.bank.customer('sara')
  const before = sara.accounts[0]!.balance
  await openFromMore(app, 'Cardless cash')
  await app.fill('Amount', '150')
  await press('Get the code')
  assert.deepEqual(withdrawalsOf(sara), [])
  await app.fill('Amount', '500')
  await press('Get the code')
  await enterCode(app)
  await see('We have texted you your code')
  assert.equal(sara.accounts[0]!.balance, before - 500)
  await app.back()
  await press('Delete request')
  await inSheet(app, 'Delete request')
  await see('You have no active requests.')
  await app.page.waitForFunction(() =>
    [...document.querySelectorAll('[role=alert]')].some(
      (alert) => alert.textContent?.includes('has been deleted') && getComputedStyle(alert).opacity === '1',
    ),
  )
  assert.equal(sara.accounts[0]!.balance, before)
  assert.equal(limitOf(sara, 'cardless-cash', app.bank.clock()).dailyUsedAmount, 0)
  await app.close()
})

test('a statement is downloaded, and the subscription is cancelled and taken out again', async () => {
  const app = await signIn('sara')
  const { press, see } = app
  const sara = app.bank.customer('sara')
  await openFromMore(app, 'E-statements')
  await press('Account statements')
  const download = app.page.waitForEvent('download')
  await press('Download')
  assert.match((await download).suggestedFilename(), /^Statement .*\.pdf$/)
  await app.back()
  await press('Unsubscribe')
  await inSheet(app, 'Yes, unsubscribe')
  await enterCode(app)
  await see('You have unsubscribed')
  assert.equal(subscriptionOf(sara).current, undefined)

  await press('Back to home')
  await openFromMore(app, 'E-statements')
  await press('Subscribe')
  await press('Quarterly')
  await press(/^I have read/)
  await press('Confirm')
  await enterCode(app)
  await see('Your subscription is saved')
  assert.equal(subscriptionOf(sara).current?.frequency, 'QUARTERLY')
  await app.close()
})

test('a complaint about an ATM is tracked and escalated, and a higher limit and a letter are requested', async () => {
  const app = await signIn('sara')
  const { press, see, fill } = app
  const sara = app.bank.customer('sara')
  await openFromMore(app, 'Help and contact')
  await press('Raise a complaint')
  await press('The ATM kept my card')
  await fill('Search', 'souk')
  await press(/^Gold Souk/)
  await fill('What happened', 'It kept my card on Friday evening.')
  await press('Submit')
  await see('We have your complaint')
  await app.back()
  await press('Track complaints')
  await see('The ATM kept my card')
  app.bank.backOffice.decide('Complaint', 'Decline')
  await press('The ATM kept my card')
  await see('Our answer')
  await press('Escalate complaint')
  await fill('Why are you not satisfied?', 'I still have no card after a week.')
  await press('Submit')
  await press('Back to help')
  assert.equal(casesOf(sara)[0]?.status, 'ESCALATED')

  const card = sara.cards.find(({ kind, primary }) => kind === 'CREDIT' && !primary)!
  for (const other of sara.cards) if (other !== card) other.status = 'LOCKED'
  const newLimit = card.limit + 5000
  await press('Request a service')
  await press('Credit cards')
  await press('Continue')
  await see('Higher credit limit')
  await app.page.getByRole('button', { name: 'Continue' }).last().click()
  await press('Agree and continue')
  await fill('New limit', String(newLimit))
  await fill('IBAN', sara.accounts[0]!.iban)
  await press('Submit request')
  await see('We have your request')
  app.bank.backOffice.decide('Higher credit limit', 'Approve')
  assert.equal(card.limit, newLimit)

  await press('Back to help')
  await press('Request a service')
  await press(/^Letters/)
  await press('Continue')
  await press('No-liability letter')
  await app.page.getByRole('button', { name: 'Continue' }).last().click()
  await fill('Addressee', 'Gulf Housing')
  await press('Submit request')
  await see('Find a branch to collect it')
  assert.equal(casesOf(sara)[0]?.caseSubType, 'NO_LETTER_LIABIL')
  await app.close()
})

test('a pin opens its ATM at the first press, also on a partly scrolled map', async () => {
  const app = await signIn('sara')
  await app.page.getByRole('tab', { name: 'More' }).click()
  await app.press('ATMs and branches')
  const pin = app.page.locator('.leaflet-marker-pane').getByLabel('Al Ain Oasis')
  await pin.waitFor()
  await app.page.mouse.move(200, 800)
  await app.page.mouse.wheel(0, 220)
  await pin.click({ delay: 100 })
  await app.see('Get directions')
  await app.back()
  // The map is hidden during the search, and then shows the results.
  await app.press('Search')
  await app.fill('Search', 'Oasis')
  await pin.waitFor({ state: 'detached' })
  await app.page.keyboard.press('Enter')
  await pin.waitFor()
  await app.close()
})

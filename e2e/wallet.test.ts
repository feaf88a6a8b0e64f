import assert from 'node:assert/strict'
import { test } from 'node:test'
import { toBuffer } from 'qrcode'
import { codeOf } from '../sandbox/answers/wallet/codes'
import { atBank, provider, walletOf } from '../sandbox/answers/wallet/wallets'
import { type App, enterCode, logIn, signIn, useBrowser } from './app'
import { stepsIn } from './identity'

useBrowser()

declare const textOfPage: () => string

const wallet = ({ bank }: App, userName: string) => walletOf(bank, bank.customer(userName))!
const inAccounts = ({ bank }: App, userName: string) =>
  Math.round(bank.customer(userName).accounts.reduce((sum, { balance }) => sum + balance * 100, 0)) / 100

async function openWallet(userName: string, biometry = 'FaceID') {
  const app = await signIn(userName)
  await app.context.grantPermissions(['camera'])
  await app.page.getByRole('tab', { name: 'Wallet' }).waitFor()
  await app.page.evaluate((kind) => localStorage.setItem('biometry', kind), biometry)
  await app.page.getByRole('tab', { name: 'Wallet' }).click()
  return app
}

const showFace = ({ page }: App) => page.locator('dialog button[value=accepted]').click()
const enterAmount = (app: App, amount: string) => app.fill(/^Amount/, amount)

async function setUpFace(app: App) {
  await app.press('Turn on face login')
  await app.press('Agree and continue')
  await showFace(app)
  await app.see('Wallet balance')
}

async function openToPay(userName: string) {
  const app = await openWallet(userName)
  await app.press('Scan to pay')
  await app.press('Set up now')
  await setUpFace(app)
  return app
}

async function scan(app: App, buffer: Buffer) {
  await app.press('Scan to pay')
  await app.page.locator('input[type=file]').setInputFiles({ name: 'code.png', mimeType: 'image/png', buffer })
}

async function toNumber(app: App, number: string, amount: string) {
  await app.page.getByTestId('itemsend').click()
  await app.press('To a mobile number')
  await app.fill('Mobile number', number)
  await app.press('Continue')
  await enterAmount(app, amount)
}

async function pay(app: App) {
  await app.press('Continue')
  await app.press('Pay now')
  await showFace(app)
}

function fail({ bank }: App, operation: string, how = 'TECHNICAL_ERROR') {
  bank.choose('Wallet operation that fails', operation)
  bank.choose('Wallet operation fails with', how)
}

test('a customer registers, tops up, and pays another by number and by code', async () => {
  const app = await openWallet('ghada')
  const before = inAccounts(app, 'ghada')
  await app.press('Get started')
  await app.press('Accept and continue')
  await enterCode(app)
  await setUpFace(app)

  await app.press('Top up')
  await enterAmount(app, '200')
  await app.press('Confirm top-up')
  await enterCode(app)
  await app.press('Done')

  await toNumber(app, '501234567', '77')
  await app.fill('Note (optional)', 'For Huda')
  await app.back()
  await app.fill('Mobile number', wallet(app, 'marwan').mobile)
  await app.press('Continue')
  await app.see('Note (optional)')
  assert.doesNotMatch(await app.page.evaluate(() => textOfPage()), /77|Huda/)
  await enterAmount(app, '12.5')
  app.bank.fail('SAVE_VEVO_PAYMENT_TRANSACTION_DETAILS_ENDPOINT', { status: 500 })
  await pay(app)
  await app.see('Payment sent')
  await app.press('Done')

  await scan(app, await toBuffer(codeOf(wallet(app, 'marwan'), 30)))
  await app.see('The payee has set this amount')
  await pay(app)
  await app.see('Payment sent')
  await app.back()
  await app.see('157.50')
  // Money for his number was credited to his default wallet, at another bank.
  assert.deepEqual(
    [wallet(app, 'ghada').balance, wallet(app, 'marwan').balance, inAccounts(app, 'ghada').toFixed(2)],
    [157.5, 330, (before - 200).toFixed(2)],
  )

  await app.press('Receive')
  await app.press('Show my QR code')
  await app.page.getByAltText('Your QR code').waitFor()
  await app.press('Done')
  await app.press('Receive')
  await app.press('Ask for an amount')
  await enterAmount(app, '45.5')
  await app.press('Show QR code')
  const ownCode = await app.page.locator('img[alt="Your QR code"]').getAttribute('src')
  await app.press('Done')
  // The result of a slow scan opens its page once the customer is back.
  const answered = app.page.waitForResponse('**/provider/scanQrCode')
  await app.page.route('**/provider/scanQrCode', async (route) => {
    await app.page.waitForTimeout(1500)
    await route.fallback()
  })
  await scan(app, Buffer.from(ownCode!.split(',')[1]!, 'base64'))
  await app.page.getByRole('tab', { name: 'Home' }).click()
  await answered
  await app.see('Welcome back')
  await app.page.getByRole('tab', { name: 'Wallet' }).click()
  await app.see('Paying from')
  await app.see('Ghada Nasser')
  await app.see('The payee has set this amount')
  await app.close()
})

test('a customer whose details are overdue updates them, and then gets her wallet', async () => {
  const app = await openWallet('sumaya', 'none')
  const { tap, see, fill } = stepsIn(app, 'en')
  await tap('Get started', 'Accept and continue', 'Update my details', 'Start the update', 'Yes, that’s right')
  await fill({ 'Salary per month': '12000' })
  await tap('Continue', 'No', 'I accept this declaration', 'Continue', 'I live in the UAE')
  await see('Where do you live?')
  await tap('Continue', 'Submit', 'Done', 'Wallet', 'Get started', 'Accept and continue')
  await enterCode(app)
  await tap('Go to my wallet')
  await see('Wallet balance')
  await app.close()
})

test('a wallet that the bank didn’t save is saved again, not created again', async () => {
  const app = await openWallet('ghada', 'none')
  app.bank.fail('SAVE_VEVO_REGISTRATION_DETAILS_ENDPOINT', { errorCode: 'SYSTEM_ERROR' })
  await app.press('Get started')
  await app.press('Accept and continue')
  await enterCode(app, '000000')
  await app.see('That code isn’t right.')
  assert.equal(wallet(app, 'ghada'), undefined)
  await enterCode(app)
  await app.press('Back to wallet')
  await app.press('Link my wallet')
  await app.press('Go to my wallet')
  await app.press('Scan to pay')
  await app.see('You can’t pay on this phone')
  assert.equal(atBank(app.bank.customer('ghada')).walletId, wallet(app, 'ghada').id)
  await app.close()
})

test('a refused payment is recorded and can be corrected; an empty response is not a success', async () => {
  const app = await openToPay('shaikha')
  await toNumber(app, '559999999', '10')
  await pay(app)
  await app.see('We couldn’t find that wallet')
  await app.press('Back to payment')
  fail(app, 'payByMobileNumber', 'Empty answer')
  await app.press('Pay now')
  await showFace(app)
  await app.see('This may have gone through')
  await app.press('Back to wallet')
  await app.see('Wallet balance')
  const [{ status, error, amount } = {}] = atBank(app.bank.customer('shaikha')).records
  assert.deepEqual([status, error, amount], ['failure', 'DESTINATION_WALLET_NOT_FOUND', '10.00'])

  // A face that was registered afterwards can't be used to pay.
  await toNumber(app, '559999999', '10')
  await app.press('Continue')
  await app.page.evaluate(() => localStorage.setItem('biometry', 'FaceID added'))
  await app.press('Pay now')
  await app.press('Set up now')
  await setUpFace(app)
  await app.close()
})

test('a wallet becomes the default one without a response, and its automatic top-up runs when a shop is paid', async () => {
  const app = await openToPay('marwan')
  await app.press('Wallet settings')
  await app.press(/^Default wallet/)
  fail(app, 'setAsDefaultWallet', 'Carried out, answer lost')
  await app.press('Make this my default')
  await app.see('We got no answer')
  await app.page.getByRole('button', { name: /^Default wallet.*Yes/ }).waitFor()
  fail(app, 'None')
  await app.press(/Auto top-up/)
  await app.page.getByRole('switch').click()
  await app.fill('When my balance falls below', '280')
  await app.fill('Add this amount', '50')
  await app.press('Save')
  await enterCode(app)
  await app.see('Auto top-up is saved')
  await app.back()
  await scan(app, await toBuffer(codeOf(provider(app.bank).wallets.find(({ owner }) => !owner)!)))
  await enterAmount(app, '42')
  await pay(app)
  await app.see('The merchant has been paid.')
  await app.press('Done')
  await app.see('308.00')
  await app.close()
})

test('new terms can be accepted after a failure; the wallet is emptied, and shown as locked without a response', async () => {
  const app = await openWallet('shamsa')
  const before = inAccounts(app, 'shamsa')
  fail(app, 'updateTermsAndCondition', 'Empty answer')
  await app.press('Read the new terms')
  await app.press('Accept and continue')
  await app.see('We couldn’t record your acceptance')
  fail(app, 'None')
  await app.press('Accept and continue')

  await app.press('Withdraw')
  await enterAmount(app, '150')
  await app.press('Confirm withdrawal')
  await enterCode(app)
  await app.press('Done')
  fail(app, 'blockWallet', 'Carried out, answer lost')
  await app.press('Lock wallet')
  await app.press('Lock now')
  await app.see('No money can move')
  const { balance, isLocked } = wallet(app, 'shamsa')
  assert.deepEqual([balance, isLocked, inAccounts(app, 'shamsa').toFixed(2)], [0, true, (before + 150).toFixed(2)])
  await app.close()
})

test('disconnecting the phone or logging out ends the wallet’s session, and the next customer gets their own wallet', async () => {
  const app = await openWallet('shaikha', 'none')
  await app.see('Wallet balance')
  const { tokens } = provider(app.bank)
  await app.press('Wallet settings')
  await app.press('Disconnect this phone')
  await app.press('Disconnect now')
  await app.see('Welcome back')
  assert.equal(tokens.size, 0)
  await app.page.getByRole('tab', { name: 'Wallet' }).click()
  await app.see('Wallet balance')
  const [first] = tokens.keys()
  await app.page.getByRole('tab', { name: 'More' }).click()
  await app.press('Log out')
  await app.page.getByLabel('Password').waitFor()
  await logIn(app, 'marwan')
  await app.page.getByRole('tab', { name: 'Wallet' }).click()
  await app.see('Wallet balance')
  assert.equal(tokens.has(first!), false)
  assert.equal([...tokens.values()].at(-1)?.customer, app.bank.customer('marwan'))
  await app.close()
})

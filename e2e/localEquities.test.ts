import assert from 'node:assert/strict'
import { test } from 'node:test'
import { tradingApplicationOf } from '../sandbox/answers/wealth/localEquities'
import { securitiesOf } from '../sandbox/answers/wealth/localEquitiesAccount'
import { drawing, toPng } from '../sandbox/media/drawings'
import type { DevTools } from '../src/core/app/dev/devTools'
import {
  ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN,
  ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD,
} from '../src/core/navigation/routeNames'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, choosePicture, signIn, tap, useBrowser } from './app'

declare const devTools: DevTools

useBrowser()

const answer = ({ page }: App, questionId: number, text: string) =>
  page.getByTestId(`question-${questionId}`).getByText(text, { exact: true }).click()

async function photograph({ page, press }: App, place: string) {
  await press(place)
  await choosePicture(page, toPng(drawing('id.png')))
}

async function openStep({ page }: App, route: string) {
  await page.waitForFunction(() => 'devTools' in globalThis)
  await page.evaluate((name) => devTools.open(name), route)
}

async function begin(app: App) {
  await app.press('Start trading')
  await app.press('Set up a trading account')
  await app.press('Start my application')
}

async function denyAll(app: App) {
  await answer(app, 1, 'No')
  await answer(app, 2, 'No')
  await answer(app, 10, 'None')
  await tap(app, 'Next')
}

async function chooseAccount(app: App) {
  await app.see('Is this correct?')
  await tap(app, 'Submit')
  await app.see('Choose an account')
  await app.page.getByRole('radio').filter({ visible: true }).last().click()
  await tap(app, 'Next')
}

async function sign({ page, press }: App) {
  const pad = page.getByRole('img', { name: /sign/i }).filter({ visible: true })
  await pad.dragTo(pad, { sourcePosition: { x: 40, y: 120 }, targetPosition: { x: 240, y: 60 } })
  await press('Confirm and continue')
}

async function answerRiskProfile(app: App) {
  await app.see('Now for your trading account')
  await tap(app, 'Next')
  await answer(app, 21, 'Growth over the years')
  await answer(app, 22, 'Medium')
  await answer(app, 23, 'No')
  await answer(app, 24, 'Select all')
  await tap(app, 'Next')
}

async function accept(app: App) {
  await app.press('Confirm details')
  await app.page.getByRole('checkbox', { name: /accept the terms/ }).click()
  await tap(app, 'Accept and Proceed')
}

test('an insider declares it, signs, and gets a trading account with investor numbers', async () => {
  const app = await signIn('dalalshares')
  const { bank, press, see, fill } = app
  const customer = bank.customer('dalalshares')
  const application = tradingApplicationOf(customer)
  await begin(app)
  await answer(app, 1, 'Yes')
  await fill('Details', 'Director at Marsa Ports')
  await answer(app, 2, 'No')
  await answer(app, 10, '5% or more of a company')
  await fill('Stock 1', 'Marsa Ports')
  await press('Add new')
  await fill(/^Stock 2/, 'Sahara Mobile')
  await tap(app, 'Next')
  await press('I have read this declaration')
  assert.deepEqual(Object.keys(application.answers), [])
  await tap(app, 'Accept and Proceed')

  await see('Is this still your ID?')
  assert.deepEqual(Object.fromEntries(application.answers.INSIDER!), {
    1: 'Director at Marsa Ports',
    4: '',
    27: '',
    28: 'Marsa Ports',
    29: 'Sahara Mobile',
  })
  await tap(app, 'Continue')
  await chooseAccount(app)
  await sign(app)
  await answerRiskProfile(app)
  await press('Confirm details')
  await see('This is required')
  await fill('PO box', '4410')
  // The input is kept after going back one step.
  await app.back()
  await see('Growth over the years')
  await tap(app, 'Next')
  await accept(app)

  await see('Your trading account is open')
  const { account, investorNumbers } = securitiesOf(customer)
  assert.equal(
    account?.settlementAccount,
    customer.accounts.findLast(({ currency, kind }) => currency === 'AED' && kind !== 'GOAL')?.number,
  )
  await see(investorNumbers.DFM!)
  await app.back()
  await press('Start trading')
  await see('You’re ready to trade')
  await see(account!.number)
  await app.close()
})

test('a non-resident applies with a passport, and finds the application after a lost response', async () => {
  const app = await signIn('nikolai', { given: (bank) => bank.choose('Trading account', 'Waits for the back office') })
  const { bank, press, see, fill } = app
  const customer = bank.customer('nikolai')
  await begin(app)
  await denyAll(app)
  await photograph(app, 'Photo page')
  await tap(app, 'Continue')
  await see(customer.facts.passport)
  await chooseAccount(app)
  await press('Use a photo or a saved signature')
  await photograph(app, 'Add a photo')
  await press('Confirm and continue')
  await answerRiskProfile(app)
  await fill('Name in Arabic', 'نيكولاي إيفانوف')
  await fill('City', 'Sofia')
  bank.fail(Endpoints.LOCAL_EQUITIES_VELMORA_SEC_ACCEPT_TERMS_CONDITIONS, 'LOST_ANSWER')
  await accept(app)

  await press('Check my application')
  await see('We’re opening your account')
  assert.equal(tradingApplicationOf(customer).details?.city, 'Sofia')
  bank.backOffice.decide('trading account', 'Approve')
  await tap(app, 'Done')
  await press('Start trading')
  await see('You’re ready to trade')
  await app.close()
})

test('a customer from the IPO skips the introduction, and returns to the IPO', async () => {
  const app = await signIn('widad')
  const { press, see, fill } = app
  const reachRisks = async () => {
    await press('Subscribe now')
    await see('How would you like to subscribe?')
    await tap(app, 'Continue')
    await press('I understand and accept these risks.')
    await tap(app, 'Continue')
  }
  await press('Subscribe to the share offer')
  await reachRisks()
  await tap(app, 'Open an account')
  await press('Start my application')
  await denyAll(app)
  await see('Is this still your ID?')
  await tap(app, 'Continue')
  await chooseAccount(app)
  await sign(app)
  await answerRiskProfile(app)
  await fill('PO box', '4410')
  await accept(app)
  await press('Continue to the IPO')
  await reachRisks()
  await see('Your investor number')
  await app.close()
})

test('an expired ID is neither offered nor accepted, and the answers are kept for a later visit', async () => {
  const app = await signIn('elham', { given: (bank) => bank.choose('Identity document', 'Expired') })
  const { page, press, see } = app
  await begin(app)
  await denyAll(app)
  await see('Add both sides of your valid Emirates ID.')
  await photograph(app, 'Front side')
  await tap(app, 'Continue')
  await see('This Emirates ID has expired')
  await press('Upload my ID again')
  await see('Add both sides of your valid Emirates ID.')

  for (const _step of ['ID', 'questions', 'progress', 'description']) await app.back()
  await begin(app)
  await page.getByTestId('question-10').getByRole('radio', { name: 'None', checked: true }).waitFor()

  // The application was started but not sent.
  await openStep(app, ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN)
  await see('Two markets, one account')
  await app.close()
})

test('a step that is opened directly checks with the bank first: an inactive account shows whom to call', async () => {
  const app = await signIn('imad')
  await app.see('Start trading')
  await openStep(app, ROUTE_LOCAL_EQUITIES_DOCUMENT_UPLOAD)
  await app.see('Your trading account is inactive')
  await app.see('Call Velmora Securities')
  await app.checkAccessibility()
  await app.close()
})

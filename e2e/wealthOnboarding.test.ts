import assert from 'node:assert/strict'
import { test } from 'node:test'
import { investorOf } from '../sandbox/answers/wealth/investor'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, signIn, tap, useBrowser } from './app'
import { investing } from './riskProfileSteps'

useBrowser()

const recordOf = ({ bank }: App, userName: string) => investorOf(bank.customer(userName))
const currenciesOf = (app: App, userName: string) => recordOf(app, userName).accounts.map(({ currency }) => currency)
const openInvestments = (app: App) => tap(app, 'Your investments')

for (const [language, tile, coolingOff, notNow] of [
  ['en', 'Open an investment account', 'Your cooling-off period is running', 'Not now'],
  ['ar', 'افتح حساباً استثمارياً', 'فترة التريّث سارية', 'ليس الآن'],
] as const)
  test(`a customer opens each investment account once, and waives the cooling-off (${language})`, async () => {
    const app = await signIn('widad', { language })
    const { see, press, choose, tick, answerTheRest } = investing(app, language)
    await tap(app, tile)
    await press('letStart')
    await press('clientClassification.ORDINARY.name')
    await press('next')
    await tick()
    await press('submit')
    await see('clientClassification.confirmationScreen.txnRefNumber')
    await press('next')

    // The goal of preserving capital doesn't match very high risks.
    await see('cpra.title.1')
    await choose(0)
    await press('next')
    await choose(4)
    await press('next')
    await press('inconsistences.change_goal')
    await press('confirm')
    await see('cpra.title.1')
    await choose(2)
    await press('next')
    await answerTheRest()

    await tap(app, 'AED')
    await tap(app, 'USD')
    await press('next')
    await see('master_agreement.parties')
    await app.back()
    await press('next')
    await press('confirm')
    await see('tickToGoOn')
    await tick()
    await press('confirm')
    await see('confirmation.title2')
    assert.deepEqual(currenciesOf(app, 'widad'), ['AED', 'USD'])
    assert.equal(recordOf(app, 'widad').riskProfile?.rating, 'R3')

    await tap(app, notNow)
    await app.back()
    await tap(app, coolingOff)
    await tick()
    await press('confirm')
    await see('coolingOff.waived')
    assert.ok(recordOf(app, 'widad').coolingOffWaived)
    await app.close()
  })

test('an expired risk profile is renewed before a currency is added, even without a professional’s documents', async () => {
  const app = await signIn('renata')
  const { see, press, tick, answerAll } = investing(app)
  await tap(app, 'Invest in another currency')
  await see('refusals.expiredProfile.text')
  await press('proceed')
  await press('letStart')
  await press('clientClassification.PROFESSIONAL.name')
  await press('next')
  await tick()
  await press('submit')
  await see('clientClassification.errorScreen.professionalHeader')
  await press('next')
  await answerAll({ boldly: true })
  await app.see('Aggressive Growth')
  const { riskProfile, classification } = recordOf(app, 'renata')
  assert.deepEqual([riskProfile?.rating, classification], ['R5', 'ORDINARY'])
  await app.close()
})

test('an investor adds a currency, and after a lost response reads that it may have gone through', async () => {
  const app = await signIn('idris')
  const { see, press } = investing(app)
  await openInvestments(app)
  await press('newIvtAccount.entrypoint.title')
  await press('accountDetails.add_new_currency')
  await tap(app, 'JPY')
  await press('add')
  app.bank.fail(Endpoints.CREATE_IVT_ACCOUNTS, 'LOST_ANSWER')
  await see('newIvtAccount.accountOpenTitle')
  await press('confirm')
  await app.see('This may have gone through')
  assert.deepEqual(currenciesOf(app, 'idris'), ['AED', 'USD', 'JPY'])
  await app.close()
})

test('a private client changes her classification, and continues to her risk profile', async () => {
  const app = await signIn('victoria')
  const { see, press, tick } = investing(app)
  await openInvestments(app)
  await press('services.classification.title')
  await press('clientClassification.ORDINARY.name')
  await press('next')
  await tick()
  await press('submit')
  await press('clientClassification.confirmationScreen.secondaryCTA')
  await see('wealth_features.cpra_status')
  assert.equal(recordOf(app, 'victoria').classification, 'ORDINARY')
  await app.close()
})

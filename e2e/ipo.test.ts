import assert from 'node:assert/strict'
import { test } from 'node:test'
import { subscriptionsOf } from '../sandbox/answers/wealth/ipo'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, openReview, signIn, tap, useBrowser } from './app'
import { investing } from './riskProfileSteps'

useBrowser()

function subscriber(app: App, language: 'en' | 'ar' = 'en') {
  const steps = investing(app, language)
  const { tick } = steps
  const text = (key: string) => steps.text(`ipoSubscription.${key}`)
  const see = (key: string) => app.see(text(key))
  const press = (key: string) => tap(app, text(key))
  const next = () => tap(app, language === 'en' ? 'Continue' : 'متابعة')
  const fill = (key: string, value: string) => app.fill(text(`investmentAmount.${key}`), value)

  async function begin() {
    await tap(app, language === 'en' ? 'Subscribe to the share offer' : 'اكتتب في طرح الأسهم')
    await press('cta.subscribe')
  }
  async function acceptRisks(way = 'without') {
    await press(`leverage.${way}`)
    await next()
    await press('risks.accept')
    await next()
  }
  async function identify() {
    await press('ninEntry.useKnown')
    await see('ninEntry.broker')
    await next()
    await see('tranche.title')
    await next()
  }
  async function payFromFirstAccount() {
    await next()
    await see('account.title')
    await steps.choose(0)
    await next()
  }
  async function submit() {
    await see('cta.submit')
    await tick()
    await press('cta.submit')
  }
  return { text, see, press, next, fill, tick, begin, acceptRisks, identify, payFromFirstAccount, submit }
}

for (const [language, width] of [
  ['en', 390],
  ['ar', 320],
] as const)
  test(`a subscription with leverage debits the contribution and the fee, once (${language})`, async () => {
    const app = await signIn('ibtisam', { language, width })
    const steps = subscriber(app, language)
    const customer = app.bank.customer('ibtisam')
    const before = customer.accounts[0]!.balance
    await steps.begin()
    await steps.acceptRisks('with')
    await steps.identify()
    await steps.fill('contribution', '10000')
    await steps.fill('leverage', '41000')
    await steps.next()
    await steps.see('investmentAmount.errorMessage.exceededLeverage')
    await steps.fill('leverage', '40000')
    await steps.payFromFirstAccount()
    await steps.see('imaDocuments.onConfirm')
    await steps.tick()
    await steps.next()
    await steps.see('leveragePdf.onConfirm')
    await steps.tick()
    await openReview(app, Endpoints.IPO_VALIDATE_DATA.replace('issuerVal', ''), steps.next)
    assert.equal(customer.accounts[0]!.balance, before)
    await steps.see('cta.submit')
    app.bank.choose('Leverage fee', 'Raised')
    await steps.submit()
    await app.see(language === 'en' ? 'The fee has changed' : 'تغيّرت الرسوم')
    await app.see(/AED.10,200\.00/)
    assert.equal(customer.accounts[0]!.balance, before)
    await steps.press('cta.submit')
    await steps.see('confirmation.title')
    await app.see(/AED.10,200\.00/)
    assert.equal(Math.round(before - customer.accounts[0]!.balance), 10_200)
    assert.deepEqual(
      subscriptionsOf(customer).map(({ leverageAmount }) => leverageAmount),
      [40_000],
    )
    await app.close()
  })

test('customers without a securities account subscribe with their own funds, and a second subscription has its own outcome', async () => {
  const app = await signIn('ilyas')
  const steps = subscriber(app)
  const subscribe = async () => {
    await steps.begin()
    await steps.acceptRisks('with')
    await steps.press('noNinOrVs.secondaryLable')
    await app.fill(steps.text('ninEntry.label'), '1000000000')
    await steps.see('ninEntry.unknown')
    await steps.identify()
    await steps.fill('amount', '5000')
    await steps.payFromFirstAccount()
    await steps.submit()
  }
  await subscribe()
  await steps.see('confirmation.title')
  // The survey opens after a few seconds.
  await tap(app, 'Not now')
  await tap(app, 'Done')
  app.bank.fail(Endpoints.IPO_SUBMIT_DATA, 'LOST_ANSWER')
  await subscribe()
  await app.see('may have gone through')
  assert.equal(subscriptionsOf(app.bank.customer('ilyas')).length, 2)
  await app.close()
})

test('an expired ID, an inactive securities account and a frozen account are each reported', async () => {
  const expired = await signIn('elham')
  await subscriber(expired).begin()
  await subscriber(expired).see('eligibilityError.WIPOS_5011.header')
  await expired.close()

  const inactive = await signIn('imad')
  await subscriber(inactive).begin()
  await subscriber(inactive).acceptRisks()
  await inactive.see('securities@velmora.example')
  await inactive.close()

  const frozen = await signIn('firas')
  const steps = subscriber(frozen)
  await steps.begin()
  await steps.acceptRisks()
  await steps.identify()
  await steps.fill('amount', '5000')
  await steps.payFromFirstAccount()
  await steps.see('account.frozen')
  await frozen.close()
})

test('Continue retries a failed check of the investor number, and the amount outlives a change to leverage', async () => {
  const app = await signIn('ibtisam')
  const { begin, acceptRisks, press, next, see, fill } = subscriber(app)
  await begin()
  // The customer's account at the securities arm isn't needed yet.
  app.bank.fail(Endpoints.LOCAL_EQUITIES_ELIGIBILITY, { status: 503 })
  await acceptRisks()
  app.bank.fail(Endpoints.IPO_QUERY_BROKER, { errorCode: 'INVALID_REQUEST' })
  await press('ninEntry.useKnown')
  await app.see(/couldn.t load this/)
  await next()
  await see('ninEntry.broker')

  await next()
  await see('tranche.title')
  await next()
  await fill('amount', '7000')
  for (const heading of ['tranche.title', 'ninEntry.title', 'risks.title', 'leverage.title']) {
    await app.back()
    await see(heading)
  }
  await acceptRisks('with')
  await see('ninEntry.broker')
  await next()
  await see('tranche.title')
  await next()
  await see('investmentAmount.contribution')
  assert.equal(await app.page.locator('input:visible').first().inputValue(), '7,000')
  await app.close()
})

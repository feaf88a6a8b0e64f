import assert from 'node:assert/strict'
import { test } from 'node:test'
import { investorOf } from '../sandbox/answers/wealth/investor'
import { facilityOf } from '../sandbox/answers/wealth/securedLoan'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, openApp, signIn, tap, useBrowser } from './app'
import { applicant } from './openingSteps'
import { investing } from './riskProfileSteps'

useBrowser()

type Language = 'en' | 'ar'
const STEPS = 'bundlePreposition.initiateWealthJourney'
const RISKS = 'bundlePreposition.learnTheRisks'

async function takeFacility(app: App, language: Language) {
  const { see, press, tick } = investing(app, language)
  const agree = async (heading: string, button = 'proceed') => {
    await see(heading)
    await tick()
    await press(button)
  }
  await agree('bundlePreposition.keyFact.reviewKey')
  await agree('investment.securedLoanTerms.herebyAccep', 'confirm')
  await press(`${RISKS}.LearnRisks`)
  await agree(`${RISKS}.understandRiskCheckbox`)
  await agree(`${RISKS}.understandPenalCheckbox`)
  await agree('bundlePreposition.lombard.securityAgreement.customerAckhowlegement')
  for (const key of ['risksAssociated', 'penalInterest', 'submit']) await press(`${RISKS}.${key}`)
}

/** Selects every product on the welcome screen's offer, and opens an account for them. */
async function apply(language: Language, salary: string, kind: [string, string]) {
  const app = await openApp({ language, setup: { notificationPermissionToBeDisplayed: false } })
  const translate = (en: string, ar: string) => (language === 'en' ? en : ar)
  const wealth = investing(app, language)
  const opening = applicant(app, language)
  // The slides change automatically.
  await app.page.getByLabel(translate('Start investing now', 'ابدأ الاستثمار الآن')).first().dispatchEvent('click')
  await wealth.press('investment.getStated')
  await wealth.press('investment.selectProducts')
  await app.page.getByText(wealth.text('investment.viewDetail')).nth(1).click()
  await app.press(translate('Back', 'رجوع'))
  await wealth.press('investment.meetThisCriteria')
  await wealth.press('investment.proceed')
  await wealth.see('investment.beforeWeStart.beforeStart')
  await wealth.press('investment.proceed')

  await opening.contact('0521234567', 'new@example.com')
  await opening.prove()
  await opening.tap('Salaried', 'أعمل براتب')
  await opening.next()
  await app.see(translate('Company name', 'اسم الشركة'))
  for (const [at, value] of ['Marsa Trading', 'Director', salary].entries())
    await app.page.locator('input:visible').nth(at).fill(value)
  await opening.next()
  await opening.currentAccountOf(...kind)
  await opening.tap('Choose this current account', 'اختر هذا الحساب الجاري')
  await opening.identity()
  if (Number(salary) >= 50_000) await opening.passport()
  await opening.wealthAndTax()
  await opening.address()
  await opening.appointmentAndCredentials()
  await app.see(translate('Welcome aboard', 'أهلاً بك معنا'))
  await opening.tap('Continue', 'متابعة')

  async function openInvestmentAccount() {
    await wealth.press(`${STEPS}.InitiateInvestmentAccount`)
    await wealth.press('letStart')
    await wealth.answerAll()
    await wealth.see('confirmation.riskRating.R3.classification')
    await app.page.getByRole('button').filter({ visible: true }).last().click()
    await wealth.see('master_agreement.parties')
    await wealth.tick()
    await wealth.press('confirm')
    await wealth.see(`${STEPS}.steps.investmentAccDisc`)
  }
  return { app, ...wealth, openInvestmentAccount, customer: app.bank.customer('danabarakat') }
}

test('a new customer opens an account and sets up all four products', async () => {
  const { app, see, press, tick, openInvestmentAccount, customer } = await apply('en', '60000', [
    'Conventional Gold',
    '',
  ])
  await see(`${STEPS}.title`)
  await tick()
  await press(`${STEPS}.initiateTamsaSaver`)
  await press(`${STEPS}.initGlobalStovkTrading`)
  await app.see('Open my account')
  await tick()
  await tap(app, 'Open my account')
  await openInvestmentAccount()
  await press(`${STEPS}.InitiateSecuredLoanfacility`)
  await takeFacility(app, 'en')
  await see(`${STEPS}.steps.securedLoanDisc`)
  assert.deepEqual(
    [
      customer.accounts.map(({ currency }) => currency),
      customer.investments.map(({ kind }) => kind),
      facilityOf(customer).limit,
    ],
    [['AED', 'AED', 'USD'], ['GLOBAL_STOCKS'], 500_000],
  )
  await tap(app, 'Log in')
  await app.page.locator('input[type=password]:visible').waitFor()
  await app.page.waitForFunction('!JSON.stringify(devTools.store.getState()).includes("Barakat")')
  await app.close()
})

test('a refused product doesn’t block the others, and after a lost response the order can be sent again', async () => {
  const { app, see, press, tick, customer } = await apply('en', '60000', ['Conventional Gold', ''])
  await see(`${STEPS}.title`)
  await tick()
  app.bank.fail(Endpoints.TAMSA_SAVER_ACCOUNT_CREATE, { errorCode: 'INVALID_REQUEST' })
  await press(`${STEPS}.initiateTamsaSaver`)
  await see(`${STEPS}.steps.refused`)
  await press(`${STEPS}.initGlobalStovkTrading`)
  await app.see('Open my account')
  await tick()
  app.bank.fail(Endpoints.GLOBAL_STOCK_ACCOUNT_CREATE, 'LOST_ANSWER')
  await tap(app, 'Open my account')
  await tap(app, 'Continue')
  await tap(app, 'Open my account')
  await see(`${STEPS}.steps.globalStocksDisc`)
  assert.deepEqual([customer.accounts.length, customer.investments.length], [1, 1])
  await app.close()
})

test('the holder of a new Islamic account selects again, and gets the Islamic products', async () => {
  const { app, see, press, tick, openInvestmentAccount, customer } = await apply('ar', '60000', ['', 'إسلامي ذهبي'])
  await see('investment.isLamicCustomer.islamicInvest')
  await press('investment.selectProducts')
  await press('investment.proceed')
  await see(`${STEPS}.kfsPart3Islamic`)
  await tick()
  await press(`${STEPS}.initiateTamsaSaverIsLamic`)
  await see(`${STEPS}.steps.tamsaStepsDiscIslamic`)
  await openInvestmentAccount()
  await see('bundlePreposition.confirmation.title')
  assert.equal(investorOf(customer).accounts.length, 2)
  assert.deepEqual(
    customer.accounts.slice(1).map(({ product }) => product.code),
    ['INEPLU', 'INEPLU'],
  )
  await app.close()
})

test('a customer with too low an income keeps the account and gets none of the products', async () => {
  const { app, see, customer } = await apply('en', '18000', ['Conventional', ''])
  await see('investment.successData.unfortunatelyMeet')
  assert.deepEqual([investorOf(customer).accounts.length, customer.accounts.length], [0, 1])
  await app.close()
})

test('an investor takes the secured loan facility, once', async () => {
  const app = await signIn('idris', { language: 'ar', width: 320 })
  const { see, press } = investing(app, 'ar')
  const open = async () => {
    await app.page.getByTestId('StaticInvestmentTile').click()
    await press('services.securedLoan.title')
  }
  await open()
  await press('investment.securedLoan.proceed')
  await takeFacility(app, 'ar')
  await app.see(`SLF${app.bank.customer('idris').facts.cif}`)
  // The survey opens after a few seconds.
  await app.press('ليس الآن')
  await press('investment.secureLoanConfirmation.done')
  await open()
  await see('investment.securedLoan.hasFacility')
  await app.close()
})

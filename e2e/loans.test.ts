import assert from 'node:assert/strict'
import { test } from 'node:test'
import { newApplications } from '../sandbox/answers/loans/applications'
import { promotions } from '../sandbox/answers/loans/pricing'
import { ibanOf } from '../sandbox/bank/numbers'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import type { DevTools } from '../src/core/app/dev/devTools'
import { type App, signIn, useBrowser } from './app'
import { borrowing, openAsStranger } from './loanSteps'

useBrowser()

declare const devTools: DevTools

const loansOf = ({ bank }: App, userName: string) => bank.customer(userName).loans

for (const language of ['en', 'ar'] as const) {
  test(`a customer takes a loan with a promotion, at the instalment from the calculator (${language})`, async () => {
    const app = await signIn('linaloan', { language })
    const { tap, see, fill, begin, reference, instalment, accept } = borrowing(app, language)
    const [account] = app.bank.customer('linaloan').accounts
    const before = account!.balance
    await begin()
    await reference()
    await fill('configureLoanOffer.loanAmount', '100000')
    await tap('welcome.promoText')
    await fill('labels.promoCode', 'NOFEE')
    await tap('actions.apply')
    await app.see(/NOFEE/)
    const shown = await instalment()
    await accept()
    await see('confirmationScreen.nonUaefts.title')
    assert.deepEqual(
      loansOf(app, 'linaloan').map((loan) => [loan.amount, loan.instalment]),
      [[100_000, shown]],
    )
    assert.equal(account!.balance, before + 100_000)
    // The survey opens after a few seconds.
    await app.press(language === 'ar' ? 'ليس الآن' : 'Not now')
    await tap('actions.backToDashBoard')
    await app.see(/100,000/)
    await app.close()
  })

  test(`a new customer applies, opens an account, and logs in to the loan (${language})`, async () => {
    const app = await openAsStranger(language)
    const { tap, see, code, upload, strangerToOffer, instalment, agree, accept } = borrowing(app, language)
    const confirming = app.page.waitForRequest(/ocr-confirm/, { timeout: 0 })
    await strangerToOffer(async () => {
      await code('000000')
      await app.page.waitForFunction('devTools.store.getState().loans.personalLoanJourney.preLoginOtp.isInvalidOTP')
      await code(CODE)
    })
    const shown = await instalment()
    await accept()
    await tap('ntbLanding.salaryTransferAccount.openAccount')
    await tap('fatca.sendKfs')
    await see('fatca.kfsSent')
    await tap('labels.no')
    await agree()
    await tap('actions.continue')
    await tap('actions.bookAppointment')
    // The slot is taken in the meantime. The correction afterwards is still sent to the bank.
    app.bank.fail('LOANS_CASA_BOOK_APPOINTMENT', { errorCode: 'SLOT_TAKEN' })
    await app.press(/10:00/)
    await tap('bookAppointment.chooseThisSlot')
    await see('bookAppointment.later')
    await app.back()
    await tap('labels.no')
    await tap('actions.bookAppointment')
    await app.press(/10:00/)
    await tap('bookAppointment.chooseThisSlot')
    await see('ntbLanding.salaryTransferAccount.done')
    await app.see(/10:00/)
    await tap('ntbLanding.uploadDocuments.btnText')
    for (const name of ['STL', 'PASSPORT', 'VISA', 'SECURITY_CHEQUE']) {
      await tap(`uploadDocuments.names.${name}`)
      await upload('uploadDocuments.choose')
      await tap('uploadDocuments.upload')
    }
    await tap('uploadDocuments.names.VISA')
    await tap('uploadDocuments.remove')
    await upload('uploadDocuments.choose')
    await tap('uploadDocuments.upload')
    await tap('actions.continue')
    await tap('actions.createCredentials')
    await app.page.locator('input:visible').fill('danabarakat')
    await app.page.locator('button:visible').last().click()
    await app.page.locator('input[type=password]:visible').first().fill('Sunrise9!')
    await app.page.locator('input[type=password]:visible').last().fill('Sunrise9!')
    await app.page.locator('button:visible').last().click()
    await see('ntbLanding.userCredential.success.title')
    assert.equal(app.bank.customer('danabarakat').cards.length, 0)
    const token = (await confirming).headers().authorization!.replace('Bearer ', '')
    await app.checkSecrets('Sunrise9!', token)
    assert.deepEqual(
      loansOf(app, 'danabarakat').map((loan) => loan.instalment),
      [shown],
    )
    // The survey opens after a few seconds, on whatever screen is open.
    await app.press(language === 'ar' ? 'ليس الآن' : 'Not now')
    await tap('actions.proceedToSignIn')
    await app.page.locator('input[type=password]:visible').fill('Sunrise9!')
    await app.page.locator('input:visible').first().fill('danabarakat')
    await app.press(language === 'ar' ? 'تسجيل الدخول' : 'Log in')
    await app.press(language === 'ar' ? 'موافقة ومتابعة' : 'Agree and continue')
    await app.see(/180,000/)
    await app.close()
  })
}

test('a newcomer continues a saved application from its link, or with the same Emirates ID from another number', async () => {
  const app = await openAsStranger('en')
  const { tap, see, code, showId, strangerToOffer } = borrowing(app, 'en')
  await strangerToOffer()
  await tap('actions.saveForLater')
  await tap('actions.close')
  const { uuid } = newApplications(app.bank)[0]!.newcomer
  await app.page.evaluate((params) => devTools.open('ROUTE_LOANS_RESUME_APPLICATION', params), { uuid })
  await tap('actions.resumeApplication')
  await code(CODE)
  await see('ntbLanding.loanOffer.resume.title')
  await app.back()
  await app.press('A loan for your next plan')
  await showId('0551112222')
  await tap('actions.confirm')
  await see('resumeApplication.duplicate')
  await code(CODE)
  await tap('ntbLanding.loanOffer.resume.btnText')
  await app.see('AED 360,000.00')
  await app.close()
})

test('a pre-approved loan is paid out at once', async () => {
  const app = await signIn('sara')
  const { see, fill, begin, accept } = borrowing(app, 'en')
  const [account] = app.bank.customer('sara').accounts
  const before = account!.balance
  await begin()
  await fill('configureLoanOffer.loanAmount', '10000')
  await accept()
  await see('confirmationScreen.nonUaefts.title')
  assert.equal(Math.round(account!.balance - before), 10_000 - 105)
  await app.close()
})

test('a customer who is paid at another bank adds a debt to settle, and gets the loan once the back office agrees', async () => {
  const app = await signIn('samirloan')
  const { tap, see, fill, pick, begin, reference, accept } = borrowing(app, 'en')
  const [account] = app.bank.customer('samirloan').accounts
  const before = account!.balance
  await begin()
  await pick('labels.bankName', 'Al Waha Bank')
  await app.fill('IBAN', ibanOf('123456789012', '971'))
  await tap('actions.continue')
  await reference()
  await fill('configureLoanOffer.loanAmount', '100000')
  await tap('configureLoanOffer.debtConsolidationBanner.addDebts.title')
  await tap('buyOut.addEditDebt.add.title')
  await pick('labels.bankName', 'Al Waha Bank')
  await pick('buyOut.addEditDebt.kind', 'Credit card')
  await fill('buyOut.addEditDebt.outstanding', '30000')
  await fill('buyOut.addEditDebt.monthly', '1500')
  await tap('actions.save')
  await tap('actions.continue')
  await accept()
  await see('confirmationScreen.uaefts.title')
  assert.equal(account!.balance, before)
  app.bank.backOffice.decide('salary at another bank', 'Approve')
  assert.equal(account!.balance - before, 100_000 - 1050 - 30_000)
  await app.close()
})

test('an Emirati borrows on a salary and a pension', async () => {
  const app = await signIn('linaloan', {
    given: (bank) => Object.assign(bank.customer('linaloan').facts, { nationality: 'AE' }),
  })
  const { tap, fill, pick, openOffer, personalDetail, reference, accept } = borrowing(app, 'en')
  await openOffer()
  await tap('actions.agreeAndBegin')
  await personalDetail()
  await tap('employment.types.BOTH')
  await pick('labels.companyName', 'Marsa Trading')
  await fill('labels.salary', '20000')
  await fill('labels.pension', '10000')
  await tap('actions.continue')
  await reference()
  await app.see('AED 600,000.00')
  await accept()
  await app.see('Your loan is ready')
  await app.close()
})

test('a saved top-up is resumed, and issued once although the response is lost', async () => {
  const app = await signIn('talaloan')
  const { tap, begin, openOffer, accept } = borrowing(app, 'en')
  await begin('SAVE1')
  await app.see(/Saved with/)
  await tap('actions.saveForLater')
  await tap('actions.close')
  await openOffer()
  await tap('actions.resumeApplication')
  await app.see(/Saved with/)
  await app.fill('Loan amount', '60000')
  app.bank.fail('POST_LOAN_ISSUANCE', 'LOST_ANSWER')
  await accept()
  await app.see(/may have gone through/)
  assert.deepEqual(
    loansOf(app, 'talaloan').map(({ balance, rate }) => [balance, rate]),
    [[-60_000, 6.99]],
  )
  await app.close()
})

async function beginWithNewEmployer({ tap, fill, pick, openOffer, personalDetail }: ReturnType<typeof borrowing>) {
  await openOffer()
  await tap('actions.agreeAndBegin')
  await personalDetail()
  await tap('labels.newEmployer')
  await tap('actions.continue')
  await pick('labels.companyName', 'Gazelle Logistics')
  await pick('labels.profession', 'Engineer')
  await fill('labels.salary', '90000')
  await tap('actions.continue')
}

test('an employer change that was reverted doesn’t affect the offer, and refused figures are replaced by new ones with the same amount and code', async () => {
  const app = await signIn('linaloan')
  const steps = borrowing(app, 'en')
  const { tap, see, fill, reference, agree, accept } = steps
  await beginWithNewEmployer(steps)
  await see('reference.title')
  await app.back()
  await app.back()
  await tap('labels.employmentIsSame')
  await tap('actions.continue')
  await reference()
  await app.see('AED 400,000.00')
  await fill('configureLoanOffer.loanAmount', '100000')
  await tap('welcome.promoText')
  await fill('labels.promoCode', 'SPRING')
  await tap('actions.apply')
  await app.see(/Saved with SPRING/)
  // The first due date and the code's terms change while the review is open.
  await tap('actions.continue')
  await see('loanDetail.totalPayable')
  app.bank.moveClock(20 * 24 * 3600_000)
  const { SPRING } = promotions
  promotions.SPRING = { actualInterestRate: 4.49 }
  await agree()
  await tap('actions.takeLoan')
  await app.see(/Your offer has changed/)
  await accept()
  await app.see('Your loan is ready')
  promotions.SPRING = SPRING!
  assert.deepEqual(
    loansOf(app, 'linaloan').map(({ amount, rate }) => [amount, rate]),
    [[100_000, 4.49]],
  )
  await app.close()
})

test('an application that is started again has the known employer’s salary, and the promo code that was entered last', async () => {
  const app = await signIn('linaloan')
  const steps = borrowing(app, 'en')
  const { tap, openOffer, begin, reference } = steps
  await beginWithNewEmployer(steps)
  await reference()
  await app.see('AED 1,000,000.00')
  await tap('welcome.promoText')
  await steps.fill('labels.promoCode', 'SAVE1')
  await tap('actions.apply')
  await app.see(/Saved with SAVE1/)
  await tap('actions.saveForLater')
  await tap('actions.close')
  await openOffer()
  await tap('actions.resumeApplication')
  await app.page.getByLabel('Remove the promo code').click()
  await steps.see('welcome.promoText')
  await app.back()
  await begin('SAVE1', () => tap('actions.startAgain'))
  await tap('actions.seeOffer')
  await app.see(/Saved with SAVE1/)
  await app.see('AED 400,000.00')
  await app.close()
})

test('a buy-out credits what is left of the amount after fees and the debts that were selected last', async () => {
  const app = await signIn('hadiloan')
  const { tap, see, begin, reference, accept } = borrowing(app, 'en')
  await begin()
  await reference()
  await tap('buyOut.chooseSettlement.premium')
  await tap('actions.continue')
  await app.see('Fees, with VAT')
  await app.fill('Term in months', '36')
  await app.fill('Loan amount', '100000')
  await tap('configureLoanOffer.debtConsolidationBanner.editDebts.title')
  await app.press('Credit card, Al Waha Bank')
  await tap('actions.continue')
  await app.see('Fees, with VAT')
  await app.back()
  await see('buyOut.chooseSettlement.title')
  await app.back()
  await tap('actions.seeOffer')
  await tap('buyOut.chooseSettlement.custom')
  await tap('actions.continue')
  await tap('actions.continue')
  await app.see('Fees, with VAT')
  assert.equal(await app.page.locator('input:visible').last().inputValue(), '36')
  await accept()
  await app.see('Your loan is ready')
  assert.equal(app.bank.customer('hadiloan').accounts[0]!.transactions[0]!.amount, 100_000 - 1050 - 78_000)
  await app.close()
})

test('an instalment is postponed for a fee, and only once', async () => {
  const app = await signIn('talaloan')
  const { tap, see, openLoan } = borrowing(app, 'en')
  const { loans, accounts } = app.bank.customer('talaloan')
  const [due, balance] = [loans[0]!.nextDue, accounts[0]!.balance]
  await openLoan()
  await app.press(/^Postpone/)
  await app.page.getByText('terms of postponement', { exact: true }).click()
  await tap('actions.iagree')
  await tap('postPonement.apply.postpone')
  await tap('actions.backToLoan')
  assert.ok(loans[0]!.nextDue > due)
  assert.equal(Math.round(balance - accounts[0]!.balance), 105)
  await app.press(/^Postpone/)
  await see('postPonement.verification.reasonsCode.CL-PT03')
  await app.close()
})

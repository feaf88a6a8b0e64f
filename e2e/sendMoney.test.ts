import assert from 'node:assert/strict'
import { test } from 'node:test'
import { addBeneficiary, beneficiariesOf, personAt } from '../sandbox/answers/beneficiaries/list'
import { ordersOf } from '../sandbox/answers/transfers/book'
import { promotions } from '../sandbox/answers/transfers/prices'
import { cents, DAY, ibanOf } from '../sandbox/bank/numbers'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import { freezeOf } from '../sandbox/bank/sources'
import { Endpoints } from '../src/core/network/endpoints'
import { signIn, useBrowser } from './app'

useBrowser()

const SUBMISSION = 'MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT'

async function openSendMoney(language: 'en' | 'ar' = 'en') {
  const app = await signIn('tariq', { language })
  const { page, bank } = app
  await page.getByRole('tab', { name: language === 'en' ? 'Send' : /إرسال|أرسل/ }).click()
  const tariq = bank.customer('tariq')
  const tap = async (...texts: string[]) => {
    for (const text of texts) await page.getByText(text, { exact: true }).filter({ visible: true }).last().click()
  }
  return {
    ...app,
    tariq,
    tap,
    type: (amount: string) => page.getByRole('textbox', { name: /^(Amount|المبلغ), / }).fill(amount),
    enterCode: () => page.locator('input[autocomplete=one-time-code]').last().fill(CODE),
    /** After Back the form reloads, and its rows can't be pressed until then. */
    openDetails: () => page.getByRole('button', { name: 'Additional details', disabled: false }).click(),
    /** The bank's response to whether to offer enrolment. Customers who leave the result earlier get no offer. */
    enrolmentStatus: () =>
      page.waitForResponse((response) => response.url().endsWith(Endpoints.NPSS_ENROLLMENT_STATUS)),
    /** Returns a function that returns the change of the balance since this call. */
    watch: (ledger: { balance: number } = tariq.accounts[0]!) => {
      const before = ledger.balance
      return () => cents(ledger.balance - before)
    },
  }
}

test('a slow transfer is sent once despite two presses; a refused one keeps the form; a lost one is found in the history', async () => {
  const app = await openSendMoney()
  const { tap, type, see, bank, page } = app
  const [mine, fatimas] = [app.watch(), app.watch(bank.customer('fatima').accounts[0])]
  await app.checkAccessibility()
  const freeze = freezeOf(app.tariq.accounts[0]!)
  freeze.debits = true
  await tap('Fatima')
  await type('40.10')
  await see('The account can’t be used')
  freeze.debits = false
  await tap('Continue')
  await see('needs no code')
  await app.back()
  await tap('Continue', 'Confirm and send')
  await see('Please accept the terms')
  await page.getByRole('checkbox', { name: /^I accept/ }).click()
  bank.fail(SUBMISSION, { delay: 500 })
  await page.getByRole('button', { name: 'Confirm and send' }).evaluate((button: HTMLElement) => {
    for (const _ of [1, 2, 3]) button.click()
  })
  await see('Money sent')
  assert.deepEqual([mine(), fatimas()], [-40.1, 40.1])
  const saved = page.waitForEvent('download')
  await tap('Save receipt')
  assert.match((await saved).suggestedFilename(), /^eStatement_\d+\.pdf$/)

  await app.back()
  await page.getByRole('button', { name: /^Fatima .*Send again/ }).click()
  await see('Total debit')
  await app.checkAccessibility()
  await tap('Continue')
  await see('Review transfer')
  bank.fail(SUBMISSION, { errorCode: 'TN-4101' })
  await tap('Confirm and send')
  await see('No money has left your account')
  await tap('Back to the transfer', 'Continue')
  bank.fail(SUBMISSION, 'LOST_ANSWER')
  await tap('Confirm and send')
  await see('This may have gone through')
  await tap('Track and manage')
  await see(ordersOf(app.tariq)[0]!.reference)
  assert.deepEqual([mine(), fatimas()], [-80.2, 80.2])
  await app.close()
})

test('Continue asks for a missing purpose and then goes on, unless the customer went back', async () => {
  const app = await openSendMoney()
  await app.tap('In the UAE', 'Rent')
  await app.type('50')
  await app.tap('Continue')
  await app.see('What is this transfer for?')
  await app.back()
  await app.openDetails()
  await app.tap('Purpose', 'Education', 'Confirm')
  await app.see('Purpose: Education')
  await app.back()
  await app.tap('In the UAE', 'Rent')
  await app.type('60')
  await app.tap('Continue', 'Goods or services')
  await app.see('Review transfer')
  await app.see('Goods or services')
  await app.close()
})

test('SWIFT with a deal, gold and a card cost what the review shows', async () => {
  const app = await openSendMoney()
  const { tap, type, see, tariq, page } = app
  const dirhams = app.watch()
  await tap('Abroad', 'Grace')
  await app.fill('Postal code', '60601')
  await app.fill('City', 'Chicago')
  await tap('Continue')
  await type('100')
  await tap('I have an FX deal number')
  await page.getByRole('textbox', { name: 'Deal number' }).fill('fx1001')
  await tap('Apply')
  await see('Deal FX1001')
  await tap('Continue')
  await see('Review transfer')
  await see('AED 472.25')
  await tap('Confirm with a code')
  await app.enterCode()
  await see('Your money is on its way')
  assert.equal(dirhams(), -472.25)
  assert.equal(beneficiariesOf(tariq).find(({ nickname }) => nickname === 'Grace')?.beneficiaryPostalCode, '60601')

  const gold = app.watch(tariq.investments.find(({ kind }) => kind === 'GOLD')?.account)
  await tap('Start a new transfer', 'Paying from', 'Frozen savings')
  await see('Payments from this account are on hold')
  await tap('OK', 'Gold account', 'Choose a beneficiary', 'Current account')
  await type('1')
  await see('AED 9,602.00')
  await tap('Continue', 'Confirm and send')
  await see('Money sent')
  assert.deepEqual([gold(), dirhams()], [-1, cents(9602 - 472.25)])

  const card = app.watch(tariq.cards.find(({ kind }) => kind === 'CREDIT'))
  await tap('Start a new transfer', 'Paying from')
  await page.getByRole('radio', { name: /card/i }).first().click()
  await tap('OK', 'Choose a beneficiary', 'Rashid')
  await type('250')
  await tap('Continue', 'Confirm with a code')
  const enrolmentStatus = app.enrolmentStatus()
  await app.enterCode()
  await enrolmentStatus
  await tap('Track your transfer', 'Yes, enrol me')
  await see('You’re enrolled')
  assert.equal(card(), -250)
  await app.close()
})

test('a scheduled transfer runs when it is due, and a cancelled one never does', async () => {
  const app = await openSendMoney()
  const { tap, type, see, bank, page } = app
  await tap('In the UAE', 'Rent')
  await type('75')
  await tap('Continue', 'Goods or services')
  await see('Review transfer')
  await app.back()
  await app.openDetails()
  await tap('Now', 'Later')
  await page.getByRole('dialog').getByRole('radio', { disabled: false }).filter({ hasText: /^\d+$/ }).first().click()
  await tap('Save', 'Confirm', 'Continue')
  await page.getByRole('checkbox', { name: /^I accept/ }).click()
  const enrolmentStatus = app.enrolmentStatus()
  await tap('Confirm and send')
  await enrolmentStatus
  await tap('Track your transfer', 'Not now', 'Cancel')
  await see('AED 600.00 will not be sent')
  await tap('Yes, cancel it')
  await see('Transfer cancelled')
  await tap('OK', 'Cancel')
  await see('AED 75.00 will not be sent')
  const dirhams = app.watch()
  bank.moveClock(10 * DAY)
  assert.equal(dirhams(), -76.05)
  await tap('Yes, cancel it')
  await see('This transfer has been sent')
  await tap('OK')
  // The list shows the transfer as it was until it has reloaded.
  await page
    .getByRole('button', { name: /^Cancel,/ })
    .filter({ visible: true })
    .waitFor({ state: 'hidden' })
  await app.close()
})

test('a recurring transfer follows its new frequency, and each payment has its details', async () => {
  const app = await openSendMoney()
  const { tap, type, see, press, bank, page } = app
  await tap('Abroad', 'Priya', 'INR', 'UAE Dirham')
  await type('100')
  await app.openDetails()
  await tap('Now', 'Recurring', 'Every week')
  const days = page.getByRole('dialog').getByRole('radio', { disabled: false }).filter({ hasText: /^\d+$/ })
  await days.first().click()
  await days.nth(20).click()
  await tap('Save', 'Confirm', 'Continue', 'Confirm with a code')
  await app.enterCode()
  await tap('Track your transfer')
  await press(/^Change, Priya/)
  await tap('Every week', 'Every two weeks', 'Continue', 'Confirm the change')
  await see('Recurring transfer changed')
  await tap('OK')
  await see('Every two weeks')
  bank.moveClock(16 * DAY)
  const payments = ordersOf(app.tariq).filter(({ runOf, beneficiary }) => runOf && beneficiary?.nickname === 'Priya')
  assert.equal(payments.length, 2)
  await press(/^Payments, Priya/)
  await press(/Priya Menon.*Completed/)
  await see('AED 115.75')
  await tap('Tracker')
  await see('Paid to the beneficiary')
  await app.close()
})

test('in Arabic, a beneficiary is added and immediately paid by quick remit, with an offer', async () => {
  const app = await openSendMoney('ar')
  const { tap, fill, see, page } = app
  const dirhams = app.watch()
  await tap('إضافة مستفيد')
  await fill('ابحث عن دولة', 'India')
  await tap('الهند')
  await page.getByRole('textbox', { name: /IFSC/ }).fill('MLBR0000140')
  await tap('البحث عن البنك')
  await fill('رقم الحساب', '123456789012')
  await tap('متابعة')
  await fill('الاسم الكامل', 'Meera Nair')
  await page.getByRole('textbox').nth(1).fill('Meera')
  await fill('عنوان الشارع', '2 Beach Road')
  await fill('المدينة', 'Kozhikode')
  // Going back to the account keeps all its input.
  await app.back()
  await see('رقم الحساب')
  await tap('متابعة')
  await tap('صلتك بالمستفيد')
  await page.getByRole('dialog').getByRole('radio').first().click()
  await tap('متابعة', 'التأكيد برمز')
  await app.enterCode()
  await tap('أرسل الأموال الآن')
  await app.type('25000')
  await tap('عروض لهذا التحويل', 'بدون رسوم تحويل', 'تطبيق', 'متابعة', 'التأكيد برمز')
  await app.enterCode()
  await see('تم إرسال المبلغ')
  assert.equal(dirhams(), -1102.99)
  await app.close()
})

test('an offer that has ended before the code is entered is reported as the reason, and the form shows the charge again', async (context) => {
  const app = await openSendMoney()
  await app.tap('Abroad', 'Priya')
  await app.type('25000')
  await app.tap('Offers for this transfer', 'No transfer fee', 'Apply', 'Continue', 'Confirm with a code')
  const ended = promotions.splice(0)
  context.after(() => promotions.push(...ended))
  await app.enterCode()
  await app.see('This promo code doesn’t apply')
  await app.tap('Back to the transfer')
  await app.see('AED 15.75')
  await app.close()
})

test('an account at this bank is added by its number, and becomes a favourite', async () => {
  const app = await openSendMoney()
  const { tap, fill, see, bank } = app
  await tap('Add beneficiary', 'United Arab Emirates', 'Account at Velmora')
  await fill('Account number', bank.customer('omar').accounts[0]!.number)
  await tap('Continue')
  await fill('Full name', 'Omar Saeed')
  await fill('Nickname', 'Omar')
  await tap('Continue', 'Confirm with a code')
  await app.enterCode()
  await tap('View all beneficiaries')
  await app.press('Options for Omar')
  await tap('Add to favourites', 'Favourites')
  await app.press('Options for Omar')
  await see('Remove from favourites')
  await app.close()
})

test('deleting a beneficiary also cancels the scheduled transfers, as the customer was told', async () => {
  const app = await openSendMoney()
  app.bank.fail('BENEFICIARY_PL_SI_EXISTS', { status: 503 })
  await app.tap('Beneficiaries', 'Rashid', 'Delete')
  await app.see('We couldn’t check')
  await app.tap('Try again')
  await app.see('will be cancelled too')
  await app.tap('Yes, delete')
  const deletion = app.page.waitForRequest((request) => request.method() === 'PUT')
  await app.enterCode()
  assert.equal((await deletion).postDataJSON().cancelPayLaterSI, true)
  await app.see('Beneficiary deleted')
  await app.close()
})

test('a search among many beneficiaries starts with the best match, however far the list was scrolled', async () => {
  const app = await signIn('rania', {
    given: (bank) => {
      for (let number = 10; number < 99; number++)
        addBeneficiary(
          bank.customer('rania'),
          { ...personAt('Gulf Pearl Bank', 'LOCAL', `Payee ${number}`, ibanOf(`55500${number}`, '971')), nickname: '' },
          0,
        )
    },
  })
  await app.press('Send')
  await app.press('In the UAE')
  const isInSight = (name: string) =>
    [...document.querySelectorAll('div')].some(
      (text) => text.textContent === name && text.getBoundingClientRect().y > 0,
    )
  await app.page.getByText('Payee 24').scrollIntoViewIfNeeded()
  assert.equal(await app.page.evaluate(isInSight, 'Payee 10'), false)
  await app.fill('Search', 'payee')
  await app.page.waitForFunction(isInSight, 'Payee 10')
  await app.close()
})

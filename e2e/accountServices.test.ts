import assert from 'node:assert/strict'
import { test } from 'node:test'
import { signatureOf } from '../sandbox/answers/accountServices/papers'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, enterCode, openReview, signIn, useBrowser } from './app'

useBrowser()

const shown = ({ page }: App, role: 'checkbox' | 'radio', name: RegExp) =>
  page.getByRole(role, { name }).filter({ visible: true }).last()
const acceptTerms = (app: App) => shown(app, 'checkbox', /I accept/).click()

async function chooseAccount(app: App, name: RegExp) {
  await app.press('Choose an account')
  await shown(app, 'radio', name).click()
}

async function askToClose(app: App, account: string) {
  await app.press('See all')
  await app.see('Open a new account')
  await app.page.getByText(account).filter({ visible: true }).last().click()
  await startClosing(app)
}

async function startClosing(app: App) {
  await app.see('Total available balance')
  await app.press(/^More$/)
  await app.press('Close account')
  await app.see('Keep my account')
  await app.press(/^Close account$/)
}

test('an Islamic customer accepts how profit is paid, and the home shows her new account', async () => {
  const app = await signIn('fatima')
  await app.press('Open another account')
  await app.press(/^Tamsa Saver$/)
  await app.press('Continue')
  await app.press(/^Accept$/)
  await shown(app, 'radio', /USD/).click()
  await shown(app, 'checkbox', /Key Facts/).click()
  await acceptTerms(app)
  await app.checkAccessibility()
  await app.press(/^Open account$/)
  await app.see('Your Tamsa Saver account is open')
  await app.back()
  await app.press('See all')
  await app.see('Islamic Tamsa Saver')
  const { product, currency } = app.bank.customer('fatima').accounts.at(-1)!
  assert.deepEqual([product.code, currency], ['INESRT', 'USD'])
  await app.close()
})

test('a deposit is booked at the displayed rate, from the selected account', async () => {
  const app = await signIn('sara')
  const { accounts, deposits } = app.bank.customer('sara')
  const [current, savings] = accounts
  const before = current!.balance
  await app.page.getByTestId('Deposits').click()
  await app.press('Open another deposit')
  await app.fill('Deposit amount', '10000')
  await app.press('What happens at maturity?')
  await app.press('Renew the deposit with its interest')
  await app.see('4.10%')
  await app.press('Continue')
  await chooseAccount(app, /Current account/)
  await app.page
    .getByRole('button', { name: /Current account/ })
    .filter({ visible: true })
    .last()
    .click()
  await shown(app, 'radio', /10410000002/).click()
  await acceptTerms(app)
  await openReview(app, Endpoints.GET_INTEREST_RATE_ENDPOINT, () => app.press('Continue'))
  await app.see('To open')
  app.bank.choose('Deposit rates', 'Fallen')
  await app.press('Open fixed term deposit')
  await app.see('The rate has changed')
  await app.see('3.85%')
  assert.equal(deposits.length, 2)

  // The rate may change again before the order arrives.
  app.bank.fail('BOOK_DEPOSIT_ENDPOINT', { errorCode: 'E_CASA_FD_INTEREST_MISMATCH' })
  await app.press('Open fixed term deposit')
  await app.see('This rate is no longer available')
  await app.press('Try again')
  await app.see('3.85%')
  await app.press('Continue')
  await acceptTerms(app)
  await app.press('Continue')
  await app.see('To open')
  await app.press('Open fixed term deposit')
  await app.see('Your fixed term deposit is open')
  const opened = deposits[2]
  assert.deepEqual([deposits.length, opened?.amount, opened?.rate], [3, 10_000, 3.85])
  assert.deepEqual([Math.round(before - current!.balance), opened?.accountNumber], [10_000, savings!.number])
  await app.close()
})

test('a deposit is partly withdrawn, and edited', async () => {
  const app = await signIn('sara')
  const [deposit] = app.bank.customer('sara').deposits
  const { amount } = deposit!
  await app.page.getByTestId('Deposits').click()
  await app.page.getByTestId('Deposits0').click()
  await app.press('Redeem deposit')
  await app.press('A part of it')
  await app.fill('Amount', '20000')
  await app.press('Continue')
  await app.see('You are redeeming')
  await app.press(/^Redeem deposit$/)
  await app.see('The money is in your account')
  await app.see('AED 20,000.00')
  assert.equal(deposit!.amount, amount - 20_000)

  await app.press('Back to home')
  await app.page.getByTestId('Deposits0').click()
  await app.press('Change deposit')
  await app.press('What happens at maturity?')
  await app.press('Renew the deposit with its interest')
  await app.press('Continue')
  await acceptTerms(app)
  await app.press(/^Change deposit$/)
  await app.see('Your deposit has been changed')

  await app.press('Back to home')
  await app.page.getByTestId('Deposits0').click()
  await app.press('Redeem deposit')
  await app.see('A part of it')
  await openReview(app, '/deposits/details', () => app.press('Continue'))
  await app.see('You are redeeming')
  deposit!.amount += 250
  await app.press(/^Redeem deposit$/)
  await app.see('The balance has changed')
  await app.press(/^Redeem deposit$/)
  await app.see('The money is in your account')
  await app.see(`AED ${deposit!.amount.toLocaleString('en')}`)

  await app.press('Back to home')
  // Until the home has reloaded, it also shows the redeemed deposit.
  const sara = app.bank.customer('sara')
  await app.press(sara.deposits[0]!.number)
  await app.press('Redeem deposit')
  await app.press('Continue')
  await app.see('You are redeeming')
  // It matures while the review is open.
  sara.close('deposits', sara.deposits[0]!)
  await app.press(/^Redeem deposit$/)
  await app.see('You no longer have this product')
  await app.close()
})

test('certificates are bought once even if the response is lost, and encashed', async () => {
  const app = await signIn('sara')
  const { accounts, certificates } = app.bank.customer('sara')
  const before = accounts[0]!.balance
  await app.page.getByTestId('VelmoraTavrinor').click()
  accounts[0]!.balance = 100
  await app.press('Buy more')
  await app.fill('Number of certificates', '2')
  await app.see(/^There is not enough/)
  accounts[0]!.balance = before
  await app.leave()
  await app.comeBack()
  await app.page.getByText(/^There is not enough/).waitFor({ state: 'detached' })
  await acceptTerms(app)
  await app.press('Continue')
  await app.press(/^Confirm$/)
  app.bank.fail('CREATE_VELMORA_TAVRINOR_CERTIFICATE_ENDPOINT', 'LOST_ANSWER')
  await enterCode(app)
  await app.see('This may have gone through')
  assert.deepEqual([certificates.length, Math.round(before - accounts[0]!.balance)], [2, 2000])

  await app.press('Check my accounts')
  await app.page.getByTestId('VelmoraTavrinor').click()
  await app.press('10 certificates')
  await app.press('Encash certificates')
  await app.fill('Number of certificates', '4')
  await app.press('Continue')
  await app.press(/^Confirm$/)
  await app.see('Your certificates have been encashed')
  assert.deepEqual([certificates[0]?.amount, Math.round(before - accounts[0]!.balance)], [6000, -2000])
  await app.close()
})

test('a letter on paper about one account is charged to another', async () => {
  const app = await signIn('sara')
  const [current, savings] = app.bank.customer('sara').accounts
  await app.page.getByRole('tab', { name: 'More' }).click()
  await app.press('Help and contact')
  await app.press('Request a service')
  await app.press(/^Letters/)
  await app.press('Continue')
  await app.press('IBAN, balance and other letters')
  await app.press('Continue')
  await app.press('Balance letter')
  await app.press('On paper')
  await app.press('Continue')
  await app.press('One account')
  await chooseAccount(app, new RegExp(savings!.number))
  await app.fill('Addressee', 'Embassy')
  await app.press('Continue')
  await app.press(/^Confirm$/)
  await enterCode(app)
  await app.see('Your balance letter is on its way')
  assert.equal(current!.transactions[0]?.amount, -52.5)
  await app.close()
})

test('a paper statement is ordered', async () => {
  const app = await signIn('sara')
  await app.page.getByTestId('Accounts0').click()
  await app.see('Send money')
  await app.press(/^More$/)
  await app.press('Paper statement')
  await app.press('The last year')
  await app.press('Continue')
  await app.press(/^Confirm$/)
  await app.see('We’ve ordered your statement')
  await app.close()
})

test('an email with the account number is prepared for the customer’s employer', async () => {
  const app = await signIn('sara')
  await app.page.getByRole('tab', { name: 'More' }).click()
  await app.press('Transfer your salary to us')
  await app.press('Email my HR now')
  await app.fill('HR email address', 'hr@marsa.example')
  const mail = app.page.waitForEvent('download')
  await app.press('Prepare email')
  assert.match((await mail).suggestedFilename(), /_iban_letter\.eml$/)
  await app.close()
})

const waysToEmpty: Record<string, (app: App) => Promise<void>> = {
  'a card payment': async (app) => {
    await app.press('Pay your credit card')
    await app.press('Pearl credit card')
    await app.see('All that the account holds')
    await app.press('Continue')
    await app.press('Pay now')
    await app.press(/^Done$/)
    // The account's page is still below in the stack.
    await app.back()
    await app.back()
    await app.see('AED 0.00')
    await startClosing(app)
  },
  'a transfer': async (app) => {
    await app.press('Transfer it')
    await app.press('Between my accounts')
    await chooseAccount(app, /Current account/)
    await app.press('Continue')
    await app.press('Review')
    await app.press('Confirm and send')
    await app.press(/^Done$/)
  },
}

for (const [way, empty] of Object.entries(waysToEmpty))
  test(`an account is emptied by ${way}, and its closure goes on`, async () => {
    const app = await signIn('rumaitha')
    const { accounts, closed } = app.bank.customer('rumaitha')
    const account = accounts.find(({ product }) => product.code === 'DIAPAB')!
    await askToClose(app, account.number)
    await app.see('Empty the account first')
    await empty(app)
    await app.press('Choose a reason')
    await app.press('I am leaving the UAE')
    await app.press('Continue')
    await app.see('You are closing')
    // Interest is credited before the last press. The page before shows it, even without the list of accounts.
    account.balance = 75
    app.bank.fail(Endpoints.PRODUCT_SUMMARY_ACC_LOAN_DEP_ENDPOINT, { status: 500 })
    await app.press(/^Close account$/)
    await app.see('Empty the account first')
    account.balance = 0
    // The reason is kept. The page refetches the balance when it is focused again.
    await app.press('I am leaving the UAE')
    await app.see('Tell us why')
    await app.back()
    await app.press('Continue')
    await app.press(/^Close account$/)
    await app.see('Solen Bonus Saver is closed')
    assert.deepEqual(closed.accounts, [account])
    await app.close()
  })

test('a Wisp Saver is closed, and its savings move to the selected account', async () => {
  const app = await signIn('rumaitha')
  const { accounts, closed } = app.bank.customer('rumaitha')
  const [savings, goal] = [accounts[1]!, accounts.find(({ kind }) => kind === 'GOAL')!]
  const total = savings.balance + goal.balance
  await app.press('See all')
  await app.press(goal.nickname)
  await app.see('Total available balance')
  await app.press(/^More$/)
  await app.press('Close account')
  await app.press('Reason for closing')
  await app.press('I have reached my goal')
  await chooseAccount(app, new RegExp(savings.number))
  await acceptTerms(app)
  await app.press('Continue')
  await app.press(/^Close account$/)
  await app.see('Your Wisp Saver is closed')
  assert.deepEqual([closed.accounts, savings.balance], [[goal], total])
  await app.close()
})

test('a dormant account can send money once the bank has activated it', async () => {
  const app = await signIn('sara')
  const { number } = app.bank.customer('sara').accounts.find(({ status }) => status === 'DORMANT')!
  const openAccount = async () => {
    await app.press('See all')
    await app.press(number)
  }
  await openAccount()
  assert.ok(await app.page.getByRole('button', { name: 'Send money' }).isDisabled())
  await app.press('Activate this account')
  await shown(app, 'checkbox', /are up to date/).click()
  await app.press('Request activation')
  await enterCode(app)
  await app.see(/Your request is in review/)
  app.bank.backOffice.decide(number, 'Approve')
  await app.press('Back to home')
  await openAccount()
  await app.press('Send money')
  await app.see('Between my accounts')
  await app.close()
})

test('a lost cheque book order asks to look for a message, and one without a signature on record asks to sign', async () => {
  const app = await signIn('sara')
  const order = async () => {
    await app.page.getByTestId('Accounts0').click()
    await app.see('Send money')
    await app.press(/^More$/)
    await app.press('Cheque book')
    await app.press('1 cheque book')
    await app.press('Continue')
    await app.press(/^Confirm$/)
  }
  await order()
  app.bank.fail('REQUEST_CHEQUE_BOOK_ENDPOINT', 'LOST_ANSWER')
  await enterCode(app)
  await app.see(/look for a message from us/)
  await app.press('Back to home')
  signatureOf(app.bank.customer('sara')).status = 'NOT_AVAILABLE'
  await order()
  await app.see('We need your signature')
  await app.page.getByRole('img', { name: /sign/i }).click()
  await app.press('Send signature')
  await app.see('We have received your signature')
  assert.equal(signatureOf(app.bank.customer('sara')).status, 'PENDING_WITH_FE')
  await app.close()
})

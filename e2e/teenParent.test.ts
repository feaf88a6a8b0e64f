import assert from 'node:assert/strict'
import { test } from 'node:test'
import { childrenOf, primaryOf, teenOf } from '../sandbox/answers/teen/family'
import { childOfferOf } from '../sandbox/answers/teen/onboarding'
import { cents, DAY } from '../sandbox/bank/numbers'
import { Endpoints } from '../src/core/network/endpoints'
import { enterCode, signIn, useBrowser } from './app'
import { stepsIn } from './identity'

useBrowser('dist/oza')

type Language = 'en' | 'ar'

async function as(userName: string, language: Language = 'en') {
  const app = await signIn(userName, { language, width: language === 'ar' ? 320 : 390 })
  const steps = stepsIn(app, language)
  const parent = app.bank.customer(userName)
  const { page } = app
  /** For texts that contain a name or an amount. */
  const like = (words: RegExp) => page.getByText(words).filter({ visible: true }).last()
  async function openChildren() {
    await steps.tap('View all products')
    await like(/Oza Pim account|حسابا? أوزا بيم/).click()
  }
  return {
    ...app,
    ...steps,
    parent,
    openChildren,
    tapLike: (words: RegExp) => like(words).click(),
    seeLike: (words: RegExp) => like(words).waitFor(),
    typeAmount: (amount: string) => app.fill(/, AED$/, amount),
    async openChild(name: string) {
      await openChildren()
      await steps.tap(app.bank.customer(name).facts.name)
      await steps.see('Available to spend')
    },
    /** Another member of the family logs in, at the same bank. */
    async changeTo(name: string, password = 'Velmora1!') {
      await page.evaluate(() => localStorage.removeItem('secure:usrm'))
      await page.reload()
      await page.locator('input').first().fill(name)
      await page.locator('input[type=password]').fill(password)
      await steps.tap('Log in')
    },
  }
}

type Phone = Awaited<ReturnType<typeof as>>

async function openAccount({ page, bank, back, parent, see, seeLike, tap, fill, sendCard, checkSecrets }: Phone) {
  const pressNext = () =>
    page
      .getByRole('button', { name: /^(Continue|متابعة)$/, disabled: false })
      .filter({ visible: true })
      .last()
      .click()
  await tap('An account for your child', 'Get started')
  await see('Send money in a moment')
  await tap('Continue', 'I’m ready')
  await fill({ 'Child’s mobile number': parent.facts.mobile.slice(3), 'Child’s email': 'dana@example.com' })
  await tap('Continue')
  await see(
    'This number belongs to a customer already. If that is your child, they may have a login. Otherwise, please enter your child’s own number.',
  )
  await fill({ 'Child’s mobile number': '551234567' })
  // The input is kept after going back one page.
  await back()
  await tap('I’m ready', 'Continue')
  bank.choose('Identity document', 'Expired')
  await sendCard('Your child’s Emirates ID')
  await see('This Emirates ID has expired or expires soon')
  bank.choose('Identity document', 'Good')
  await tap('Try again', 'Continue')
  await see('Is this correct?')
  await seeLike(/55 123 4567/)
  await page
    .getByRole('button', { name: /^(Edit|تعديل)/ })
    .filter({ visible: true })
    .last()
    .click()
  await fill({ 'Child’s mobile number': '551234568' })
  await tap('Continue')
  // The ID doesn't have to be photographed again.
  await see('Your child’s Emirates ID')
  await tap('Continue')
  await seeLike(/55 123 4568/)
  await tap('Confirm', 'I agree to my child’s face being checked with the identity authority.', 'Start face check')
  await tap('US phone number', 'Continue')
  await fill({ 'Flat or villa number': '12', 'Building or street': 'Palm Court', Area: 'Al Safa' })
  await tap('Emirate', 'Dubai')
  await page.getByRole('checkbox').filter({ visible: true }).last().click()
  await tap('Open the account')
  await fill({ 'Child’s user name': 'danabarakat' })
  await pressNext()
  await fill({ 'Child’s password': 'Sunny7!day', 'Child’s password again': 'Sunny7!day' })
  await pressNext()
  await see('Have these ready for the courier')
  await checkSecrets('Sunny7!day')
  await tap('Done')
}

for (const language of ['en', 'ar'] as const)
  test(`a parent opens an account; the child earns, requests and saves money, and both balances are right (${language})`, async () => {
    const phone = await as('moza', language)
    const { bank, parent, see, seeLike, tap, tapLike, fill, typeAmount, changeTo, close } = phone
    const before = parent.accounts[0]!.balance
    await openAccount(phone)
    const [child, ...more] = childrenOf(bank, parent)
    assert.deepEqual([child?.access.userName, more], ['danabarakat', []])
    const openChild = () => phone.openChildren().then(() => tap(child!.facts.name))

    await openChild()
    await tap('Tasks', 'Add a task', 'Outdoors', 'Continue', 'Task', 'Write your own')
    await fill({ 'Name of the task': 'Paint the fence' })
    await tap('Save')
    await typeAmount('22.50')
    await tap('Review', 'Assign the task', 'Done')

    await changeTo('danabarakat', 'Sunny7!day')
    await tap('See my tasks', 'Done!')
    await fill({ 'Your message': 'Two coats' })
    await tap('Send to my parent', 'Back to home')
    await see('Nothing to do right now')
    await tap('Request money')
    await typeAmount('60')
    await tap('Continue')
    await fill({ 'Tell your parent': 'Pizza night' })
    bank.fail(Endpoints.OZA_PIM_CHILD_SAVE_REQUEST_MONEY, { status: 400 })
    await tap('Send request', 'Try again', 'Send request', 'Back to home')

    await changeTo('moza')
    await openChild()
    await tap('Requests')
    await tapLike(/Paint the fence/)
    await see('Two coats')
    await tap('Approve and pay', 'Done', 'Pizza night', 'Approve and send', 'Done')
    await see('Nothing is waiting for you')

    await changeTo('danabarakat', 'Sunny7!day')
    await seeLike(/82\.50/)
    await tap('Dreaming of something?', 'Books', 'Continue')
    await fill({ 'Name of your goal': 'Atlas' })
    await typeAmount('100')
    await tap('Create goal', 'Add money now')
    await see('From my account')
    await typeAmount('15.25')
    await tap('Add to my goal', 'Back to home')
    await seeLike(/67\.25/)

    await changeTo('moza')
    await openChild()
    await seeLike(/67\.25/)
    await tap('Saving goals')
    await seeLike(/84\.75/)
    assert.deepEqual(
      [parent.accounts[0]!.balance, ...child!.accounts.map(({ balance }) => balance)],
      [cents(before - 82.5), 67.25, 15.25],
    )
    await close()
  })

test('a request is rejected, and past ones can be viewed', async () => {
  const { bank, see, seeLike, tap, tapLike, openChild, back, close } = await as('hessa')
  const zayed = bank.customer('zayed')
  const before = primaryOf(zayed).balance
  await openChild('zayed')
  await tap('Requests')
  await tapLike(/Cinema with Khalid/)
  await tap('Reject')
  await see('Reject this request?')
  await tap('Reject')
  await see('The request is rejected.')
  assert.deepEqual([teenOf(zayed).requests[0]?.status, primaryOf(zayed).balance], ['REJECTED', before])

  await back()
  await tap('Tasks', 'Finished', 'Water the garden')
  await seeLike(/Did the front/)
  await back()
  await back()
  await tap('Saving goals', 'Comic box set')
  await see('Savings for Comic box set')
  await close()
})

test('money arrives immediately, and pocket money every week', async () => {
  const { page, bank, see, tap, typeAmount, openChild, close } = await as('hessa')
  const account = primaryOf(bank.customer('zayed'))
  const before = account.balance
  await openChild('zayed')
  await tap('Send money')
  await typeAmount('60')
  await page.getByRole('button', { name: /60\.00/ }).click()
  await tap('Done')
  assert.equal(account.balance, cents(before + 60))

  await tap('Schedule pocket money')
  await typeAmount('25')
  const chooseFirstDay = () => page.getByRole('dialog').getByRole('radio', { disabled: false }).first().click()
  await tap('First payment')
  await see('Choose the first day')
  await chooseFirstDay()
  await tap('Confirm start date', 'End date (optional)')
  await see('Choose the last day')
  await chooseFirstDay()
  await tap('Confirm end date', 'Review')
  await see('Each payment')
  await tap('Schedule pocket money')
  await see('What happens next')
  bank.moveClock(10 * DAY)
  assert.equal(account.balance, cents(before + 60 + 2 * 25))
  await close()
})

test('the offer is declined permanently, and a child who is too young or a parent with outdated details can’t go on', async () => {
  const moza = await as('moza')
  await moza.tap('An account for your child', 'Not interested')
  await moza.page.getByText('An account for your child').waitFor({ state: 'hidden' })
  assert.equal(childOfferOf(moza.parent).isDeclined, true)
  await moza.page.getByRole('tab', { name: 'More' }).click()
  await moza.tap('Open an account for your child', 'Get started', 'Continue', 'I’m ready')
  await moza.fill({ 'Child’s mobile number': '551234567', 'Child’s email': 'dana@example.com' })
  await moza.tap('Continue')
  moza.bank.choose('Identity document', 'A small child’s')
  await moza.sendCard('Your child’s Emirates ID')
  await moza.see('Your child needs to be 12 or older')
  await moza.close()

  const obaid = await as('obaid')
  await obaid.tap('An account for your child', 'Get started', 'Continue', 'I’m ready')
  await obaid.see('Please update your details first')
  await obaid.close()
})

test('a lost approval is reported as such, and can’t be paid again; the other child has no requests', async () => {
  const { bank, see, tap, tapLike, openChild, back, close } = await as('hessa')
  const account = primaryOf(bank.customer('zayed'))
  const before = account.balance
  await openChild('zayed')
  await tap('Requests')
  await tapLike(/Cinema with Khalid/)
  bank.fail(Endpoints.OZA_PIM_ACTION_APPROVE_MONEY_REQUEST, 'LOST_ANSWER')
  await tap('Approve and send')
  await see('This may have gone through')
  await back()
  await openChild('zayed')
  await see('1 request is waiting for your answer')
  assert.equal(account.balance, cents(before + 45))

  bank.backOffice.decide('Pim account', 'Activate')
  await back()
  // The list hasn't changed.
  await tap(bank.customer('meera').facts.name, 'Requests')
  await see('Nothing is waiting for you')
  await close()
})

test('a child’s card is activated and locked, and then the parent’s own', async () => {
  const app = await as('hessa')
  const { page, bank, parent, see, tap, tapLike, fill, openChild, close } = app
  const card = bank.customer('meera').cards[0]!
  await openChild('meera')
  await see('This account isn’t active yet')
  await tap('Oza Pim debit card ready to activate')
  await fill({ 'Expiry date': card.expires })
  await tap('Continue')
  await fill({ 'New PIN': '7391', 'Enter it again': '7391' })
  await tap('Set PIN')
  await enterCode(app)
  await page.getByText(/card is active/).waitFor()
  await app.back()
  await openChild('meera')
  await tap('Card controls', 'Lock card')
  await see('Unlock card')
  assert.equal(card.status, 'LOCKED')

  for (let screens = 3; screens > 0; screens--) await app.back()
  const own = parent.cards.find(({ kind, status }) => kind === 'CREDIT' && status === 'ACTIVE')!
  await page.getByRole('tab', { name: 'More' }).click()
  await tap('Card controls')
  await tapLike(new RegExp(own.number.slice(-4)))
  await tap('Lock card')
  await see('Unlock card')
  assert.equal(own.status, 'LOCKED')
  await close()
})

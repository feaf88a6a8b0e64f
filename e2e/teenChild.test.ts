import assert from 'node:assert/strict'
import { test } from 'node:test'
import { goalsOf, primaryOf, teenOf } from '../sandbox/answers/teen/family'
import { cents } from '../sandbox/bank/numbers'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, signIn, tap, useBrowser } from './app'
import { checkChoices } from './choices'
import { watchMoves } from './moves'

// Only the digital brand's app has a child's tabs.
useBrowser('dist/oza')

checkChoices({
  'kind of goal': {
    as: 'zayed',
    opens: 'NAVIGATOR_PIMCHILD_CREATE_GOALS_STACK',
    choose: ['Books', 'Sports'],
    then: [
      'Continue',
      { 'Name of your goal': ['Atlas', 'Skates'], 'How much does it cost?, AED': ['137.11', '142.22'] },
    ],
    order: ['Create goal', 'Add money now'],
  },
})

const openTab = ({ page }: App, name: string) => page.getByRole('tab', { name }).click()

test('nothing moves while the home loads, although a card waits for its activation', async () => {
  const { page, see, close } = await signIn('meera', {
    given: (bank) => {
      bank.backOffice.decide('Pim account', 'Activate')
      bank.delay(Endpoints.OZA_PIM_CHILD_ACCOUNT_DETAILS, 900)
      bank.delay(Endpoints.PRODUCT_CARD_ENDPOINT, 1500)
      bank.delay(Endpoints.OZA_PIM_CHILD_VIEWS_TASKS, 900)
    },
  })
  const moves = await watchMoves(page)
  await see('Your card is waiting')
  await see('Know your savings')
  assert.deepEqual(await moves(), [])
  await close()
})

test('a task is declined, and disappears from the home', async () => {
  const app = await signIn('zayed')
  const { page, bank, press, fill, see, checkAccessibility, close } = app
  await see('You have 2 tasks to do')
  await checkAccessibility()
  await press('See my tasks')
  await press('Decline')
  await fill('Your message', 'No time')
  await press('Decline this task')
  await press('Back to home')
  await see('You have 1 task to do')
  const { name, status, comment } = teenOf(bank.customer('zayed')).tasks[0]!
  assert.deepEqual([name, status, comment], ['Tidy your room', 'REJECTED', 'No time'])

  await openTab(app, 'Tasks')
  await see('Earlier')
  assert.equal(await page.getByRole('button', { name: 'Back', exact: true }).filter({ visible: true }).count(), 0)
  await close()
})

test('a goal is created, topped up for a game, and closed, and its money is paid back', async () => {
  const app = await signIn('zayed', {
    given: (bank) => bank.fail(Endpoints.OZA_PIM_CHILD_VIEWS_GOALS, { status: 503 }),
  })
  const { bank, press, fill, see, checkAccessibility, close } = app
  const zayed = bank.customer('zayed')
  const before = primaryOf(zayed).balance
  const goal = () => goalsOf(zayed).find(({ goalName }) => goalName === 'Console')

  await press('See my goals')
  await press('Try again')
  await see('Headphones')
  await press('New goal')
  await tap(app, 'Games')
  await checkAccessibility()
  await press('Continue')
  await fill('Name of your goal', 'Console')
  await fill('How much does it cost?', '400')
  await press('Create goal')
  await press('Add money now')
  await fill('Amount', '20')
  bank.fail(Endpoints.FOOTBALL_FEVER_PENDING_ATTEMPTS, { delay: 4000 })
  await press('Add to my goal')
  await see('The money is in your goal. Keep it up!')
  // Nothing covers the button that leaves the page.
  await app.page.getByRole('button', { name: 'Back to home' }).click({ trial: true })
  await see(/You’ve earned a game/)
  assert.deepEqual([goal()?.availableBalance, primaryOf(zayed).balance], [20, cents(before - 20)])
  await press('Play now')
  await see('You have 1 game to play')
  await press('Back')
  await see('You have 4 savings goals')

  await openTab(app, 'Goals')
  await press('Console')
  await press('Add money')
  await fill('Amount', '5')
  bank.fail(Endpoints.MONEY_TRANSFER_INITIATE_TRANSFER_ENDPOINT, 'LOST_ANSWER')
  await press('Add to my goal')
  await see('This may have gone through')
  await press('My goals')
  await see(/25\.00.* of .*400\.00/)

  await press('Console')
  await press('Close goal')
  await press('Close it anyway')
  await fill('Your reason', 'Got one for Eid')
  // Somebody else pays into the goal at the last moment, and the response that shows it is slow.
  bank.fail(Endpoints.OZA_PIM_CHILD_VIEWS_GOALS, { delay: 6000 })
  zayed.accounts.find(({ number }) => number === goal()?.accountNumber)!.balance += 10
  await press('Close my goal')
  await see(/AED\s35\.00 that you have saved/)
  await press('Close my goal')
  await see(/35\.00 is back in your account/)
  assert.deepEqual([goal()?.status, primaryOf(zayed).balance], ['CLOSED', cents(before + 10)])
  await close()
})

test('an avatar stays until the child removes it', async () => {
  const { bank, page, press, see, close } = await signIn('zayed')
  const teen = teenOf(bank.customer('zayed'))
  const edit = () => page.getByRole('button', { name: 'Change your picture' }).click()
  await edit()
  await press('Avatar 3')
  await press('I love it')
  await see('Share my avatar')
  await press('Back')
  await edit()
  await press('I love it')
  await edit()
  assert.match(teen.avatarLink, /male-2\.svg$/)
  await press('Remove your picture')
  await press('I love it')
  await page.getByText('Share my avatar').waitFor({ state: 'hidden' })
  assert.equal(teen.avatarLink, '0')
  await close()
})

test('an account that isn’t activated shows a tracker instead of its money', async () => {
  const app = await signIn('meera', { language: 'ar' })
  await app.see('نراجع كل شيء')
  assert.equal(await app.page.getByText('اطلب مالاً').count(), 0)
  await openTab(app, 'المهام')
  await app.see('لا مهام بعد')
  app.bank.backOffice.decide('Pim account', 'Activate')
  await openTab(app, 'الرئيسية')
  await app.press('بطاقتك بانتظارك')
  await app.see('ثلاث خطوات لوليّ أمرك')
  await app.close()
})

test('a double press opens a tab once, and after a new nickname the child’s own account opens', async () => {
  const app = await signIn('zayed')
  const { page, press, fill, see, close } = app
  await see('You have 2 tasks to do')
  let reads = 0
  page.on('request', (request) => {
    if (request.method() === 'POST' && request.url().endsWith(Endpoints.OZA_PIM_CHILD_VIEWS_TASKS)) reads += 1
  })
  await page.getByRole('tab', { name: 'Tasks' }).dblclick()
  await see('Decline')
  assert.equal(reads, 1)

  await openTab(app, 'Account')
  await tap(app, 'Details')
  await press('Add a nickname')
  await fill('Nickname', 'Mine')
  await press('Save')
  await see('Nickname updated')
  await see('My account')
  await close()
})

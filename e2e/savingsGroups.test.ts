import assert from 'node:assert/strict'
import { referenceOf } from '../sandbox/bank/model'
import { test } from 'node:test'
import { groupsOf, totalOf } from '../sandbox/answers/savingsGroups/groups'
import { Endpoints } from '../src/core/network/endpoints'
import { type App, signIn, useBrowser } from './app'
import { stepsIn } from './identity'

useBrowser('dist/oza')

const NEW_FUNDS = 'New funds for savings groups'

async function openGroups(userName: string, language: 'en' | 'ar' = 'en') {
  const app = await signIn(userName, {
    language,
    width: language === 'ar' ? 320 : 390,
    given: (bank) => bank.choose(NEW_FUNDS, 'AED 200000'),
  })
  const steps = stepsIn(app, language)
  await steps.tap('View all products', 'Save together, earn more')
  await steps.see('Welcome to Oza Groups')
  const lookUp = async (code: string) => {
    await steps.fill({ 'Group code': code })
    await steps.tap('Find group')
  }
  const join = async (code: string) => {
    await steps.tap('Join a group')
    await lookUp(code)
    await steps.see('Join this group')
    await steps.tap('Join this group', 'No', 'Confirm')
  }
  const enter = async (amount: number) => {
    await steps.tap('Deposit')
    await app.page.locator('input[inputmode=decimal]').last().fill(String(amount))
    await steps.tap('Continue')
  }
  const confirm = async () => {
    await app.page
      .getByRole('checkbox')
      .last()
      .click({ position: { x: 8, y: 8 } })
    await steps.tap('Confirm deposit')
  }
  return { app, ...steps, lookUp, join, enter, confirm }
}

const balanceOf = ({ bank }: App, userName: string) => bank.customer(userName).accounts[0]!.balance

for (const language of ['en', 'ar'] as const)
  test(`two customers save in a group and raise its interest rate (${language})`, async () => {
    const arjun = await openGroups('arjun', language)
    await arjun.tap('Continue')
    await arjun.tap('Continue', 'Continue')
    await arjun.tap('Get started')
    await arjun.tap('Create a group')
    await arjun.fill({ 'Group name': 'Kerala trip' })
    await arjun.tap('Choose an icon', language === 'en' ? 'Travel' : 'السفر')
    await arjun.tap('Continue')
    await arjun.tap('Continue', 'Yes')
    await arjun.tap('Confirm')
    await arjun.enter(6000)
    await arjun.confirm()
    await arjun.see('Your deposit is in')
    const group = groupsOf(arjun.app.bank).at(-1)!
    assert.deepEqual([group.name, totalOf(group), group.rate], ['Kerala trip', 6000, 2])
    await arjun.app.close()

    // Each phone has its own bank, so the group is copied to Hessa's.
    const { app, find, tap, see, join, enter, confirm } = await openGroups('hessa', language)
    groupsOf(app.bank).push(group)
    const before = balanceOf(app, 'hessa')
    await tap('Skip')
    await join(group.code.toLowerCase())
    await enter(5000)
    await confirm()
    await tap('Done')
    await see('The group’s rate has changed')
    await app.checkAccessibility()
    assert.deepEqual(
      group.members.map(({ name, deposit }) => [name, deposit?.rate]),
      [
        ['Arjun', 2.25],
        [undefined, 2.25],
      ],
    )

    await app.press(language === 'en' ? /^My deposit/ : /^وديعتي/)
    await tap('View deposit')
    await app.see(group.members[1]!.deposit!.number)
    assert.equal(await find('Redeem deposit').count(), 0)
    await app.back()
    await app.press(language === 'en' ? 'Group options' : 'خيارات المجموعة')
    await tap('Leave group', 'I understand that I give up my interest')
    await tap('Yes, leave')
    await see('You have left the group')
    assert.deepEqual([balanceOf(app, 'hessa'), group.rate], [before, 2])
    await tap('Done')
    await see('Save together, earn more')
    await app.close()
  })

test('a group that can’t be joined shows the reason, and one that can shows its own rates', async () => {
  const { app, tap, see, lookUp } = await openGroups('arjun')
  await tap('Skip', 'Join a group')
  for (const [code, message] of [
    ['ABC', 'No group has this code'],
    ['CROWD1', 'This group is full'],
    ['FILLED', 'This group has reached its limit'],
    ['CLOSED', 'This group has closed'],
  ] as const) {
    await lookUp(code)
    await see(message)
    await app.back()
  }
  await lookUp('EARLY1')
  await tap('Join this group', 'Yes', 'Confirm')
  await app.press('Group options')
  await tap('Interest rates')
  await see('1.75%')

  // Another member's payment shows after going back.
  groupsOf(app.bank).find(({ code }) => code === 'EARLY1')!.members[0]!.amount += 500
  await app.back()
  await app.see(/AED.9,500.00/)
  await app.close()
})

test('only new funds are accepted, and a lost response is reported as such', async () => {
  const { app, tap, see, join, enter, confirm } = await openGroups('arjun')
  await tap('Skip')
  await join('SUMMER')
  app.bank.choose(NEW_FUNDS, 'AED 2000')
  await enter(8000)
  await app.see(/Send AED.3,000.00 more/)
  await tap('How to add funds')
  await see('VLMRAEAD')
  await tap('Back to the group')

  app.bank.choose(NEW_FUNDS, 'AED 7000')
  app.bank.fail(Endpoints.BOOST_MAKE_DEPOSIT_SUBMIT, 'LOST_ANSWER')
  await enter(8000)
  await tap('Deposit this amount')
  await confirm()
  await see('This may have gone through')
  await tap('Back to the group')
  await app.see(/My deposit: AED.7,000.00/)
  await app.back()
  await tap('Deposits')
  await app.see(referenceOf(app.bank.customer('arjun').deposits.at(-1)!))
  await app.close()
})

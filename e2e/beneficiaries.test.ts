import assert from 'node:assert/strict'
import { test } from 'node:test'
import { beneficiariesOf } from '../sandbox/answers/beneficiaries/list'
import { ibanOf, withIbanCheck } from '../sandbox/bank/numbers'
import type { Beneficiary } from '../src/features/beneficiaries/shared/vocabulary'
import { type App, enterCode, signIn, tap, useBrowser } from './app'

useBrowser()

const savedOf = ({ bank }: App, userName = 'nabil') => beneficiariesOf(bank.customer(userName))

async function fill({ page }: App, values: Record<string, string>) {
  for (const [name, value] of Object.entries(values))
    await page.getByRole('textbox', { name }).filter({ visible: true }).last().fill(value)
}

async function openList(userName = 'nabil') {
  const app = await signIn(userName)
  await tap(app, 'More')
  await app.press('Transfer beneficiaries')
  return app
}

async function startAdding(kind: string, userName?: string) {
  const app = await openList(userName)
  await tap(app, 'Add a beneficiary')
  await tap(app, kind)
  return app
}

async function add(app: App) {
  await tap(app, 'Add beneficiary')
  await enterCode(app)
}

test('an account at this bank is added as a beneficiary, cools down, is renamed and deleted', async () => {
  const app = await startAdding('At Velmora')
  await fill(app, { 'Account number': '000000000001', Nickname: 'Omar' })
  await add(app)
  await app.see('We couldn’t find an account with this number')
  await fill(app, { 'Account number': app.bank.customer('omar').accounts[0]!.number })
  await add(app)
  await app.see('hours to activation')
  await tap(app, 'View details')
  await app.press(/Edit.*Nickname/i)
  await fill(app, { Nickname: 'Brother' })
  await tap(app, 'Save')
  await app.see('Nickname updated')
  await app.checkAccessibility()
  assert.equal(savedOf(app)[0]?.nickname, 'Brother')
  await tap(app, 'Delete')
  await tap(app, 'Yes, delete')
  await enterCode(app)
  await app.see('You have no beneficiaries yet')
  assert.deepEqual(savedOf(app), [])
  await app.close()
})

test('after a lost response the list shows that the beneficiary was added', async () => {
  const app = await openList()
  // Accounts in the UAE don't need the rules of a country.
  app.bank.fail('GET_COUNTRIES_ENDPOINT', { status: 503 })
  await tap(app, 'Add a beneficiary')
  await tap(app, 'At another UAE bank')
  await fill(app, { IBAN: ibanOf('1234', '971') })
  await tap(app, 'Get bank details')
  await tap(app, 'Confirm and continue')
  await fill(app, { 'Account holder’s name': 'Ali Hassan', Nickname: 'Landlord' })
  app.bank.fail('ADD_EDIT_BENEFICIARY_ENDPOINT', 'LOST_ANSWER')
  await add(app)
  await tap(app, 'View all beneficiaries')
  await app.see('Landlord')
  assert.equal(savedOf(app).length, 1)
  await app.close()
})

test('abroad, an unknown code is reported, and the selected branch is saved', async () => {
  const app = await startAdding('Abroad')
  await app.press('Germany')
  await tap(app, 'SWIFT code')
  await fill(app, { 'SWIFT code': 'XXXXDEFF' })
  await tap(app, 'Search')
  await app.see('We couldn’t find a bank')
  await fill(app, { 'SWIFT code': 'NRDHDEHH' })
  await tap(app, 'Search')
  await app.press(/Mitte, Berlin/)
  await tap(app, 'Confirm and continue')
  await fill(app, {
    IBAN: withIbanCheck('DE', '100700110012345678'),
    'Account holder’s name': 'Anna Vogel',
    Nickname: 'Anna',
    'Address line 1': '1 Main Street',
    City: 'Berlin',
  })
  await add(app)
  await tap(app, 'Make a transfer')
  await tap(app, 'International transfer')
  await app.see(/Nordhafen Bank\s+\W*DE/)
  // Neither the steps nor the list of countries are left in the stack.
  await app.back()
  await app.back()
  await app.see('hours to activation')
  const [{ swiftCode, currency } = {}] = savedOf(app)
  assert.deepEqual([swiftCode, currency], ['NRDHDEHH100', 'EUR'])
  await app.close()
})

/** The texts to press and the fields to fill, starting with the kind of account. */
const accounts: Record<string, { steps: (string[] | Record<string, string>)[]; saved: Partial<Beneficiary> }> = {
  'in the UAE for another currency, by its IBAN': {
    steps: [
      ['In the UAE, in another currency'],
      { IBAN: ibanOf('1234', '971') },
      ['Search', 'Confirm and continue', 'Account currency', 'Euro'],
      { 'Account holder’s name': 'Lina Haddad' },
    ],
    saved: { bankName: 'Gulf Pearl Bank', currency: 'EUR' },
  },
  'in India, by its branch': {
    steps: [
      ['Abroad, by quick remit', 'India', 'Find the branch', 'Beneficiary Bank Name', 'Malabar Bank'],
      ['Beneficiary State Name', 'Kerala', 'Beneficiary City Name', 'Kochi', 'Beneficiary Branch Name', 'Fort Road'],
      ['Search for this account', 'Confirm and continue', 'Relationship to you', 'Parent'],
      { 'Account number': '501234567899', 'Account holder’s name': 'Ravi Menon' },
    ],
    saved: { serviceTypeCode: 'QRIN', bankBranchName: 'Fort Road', routingCode: 'MLBR0000102' },
  },
  'in Pakistan, by its bank and IBAN': {
    steps: [
      ['Abroad, by quick remit', 'Pakistan', 'Beneficiary Bank Name', 'Indus Crescent Bank'],
      { IBAN: 'PK42INCR2512626926539831' },
      ['Search', 'Confirm and continue', 'Relationship to you', 'Parent'],
    ],
    saved: { serviceTypeCode: 'QRPK', bankName: 'Indus Crescent Bank', fullName: 'Ayesha Siddiqui' },
  },
}

for (const [where, { steps, saved }] of Object.entries(accounts))
  test(`an account is added ${where}`, async () => {
    const app = await openList()
    await tap(app, 'Add a beneficiary')
    for (const step of steps.flat()) await (typeof step === 'string' ? app.press(step) : fill(app, step))
    await fill(app, { 'Address line 1': '1 Main Street', City: 'Kochi' })
    await add(app)
    await app.see('Beneficiary added')
    const [found = {}] = savedOf(app)
    assert.deepEqual({ ...found, ...saved }, found)
    await app.close()
  })

test('a draft is activated with a one-time password', async () => {
  const app = await openList('basma')
  await tap(app, 'Dalia')
  await app.see('Pending activation')
  await tap(app, 'Activate now')
  await enterCode(app)
  await app.see('For your security')
  assert.equal(typeof savedOf(app, 'basma').find(({ nickname }) => nickname === 'Dalia')?.activeFrom, 'number')
  await app.close()
})

import assert from 'node:assert/strict'
import { test } from 'node:test'
import { type App, enterCode, signIn, useBrowser } from './app'
import { stepsIn } from './identity'

useBrowser()

/** Ticks every consent of the page. */
async function agree({ page }: App) {
  const consents = page.getByRole('checkbox').filter({ visible: true })
  await consents.first().waitFor()
  for (const consent of await consents.all()) await consent.click()
}

const payFromSavings = ['Choose an account', '10410000002']

type Opening = {
  /** The texts to press, and other input, from the product's first page to "Open account". */
  steps: (string | ((app: App) => Promise<unknown>))[]
  /** The new account's class, currency and balance. */
  opens: [code: string, currency: string, balance: number]
  /** How many cards come with it. */
  newCards?: number
}

const products: Record<string, Opening> = {
  'Vanta Multiplier': { steps: [agree], opens: ['VMPSAV', 'AED', 0] },
  'Solen Bonus Saver': { steps: [agree], opens: ['DIAPAB', 'AED', 0] },
  'Drift Current': { steps: [agree], opens: ['CURDEP', 'AED', 0] },
  'Tamsa Saver': { steps: ['Continue', 'USD', agree], opens: ['TMSSAV', 'USD', 0] },
  'Tamsa Saver Plus': { steps: ['Continue', 'GBP', agree], opens: ['TMSPER', 'GBP', 0] },
  'Foreign currency account': { steps: ['Continue', 'JPY', agree], opens: ['SAVFCY', 'JPY', 0] },
  'Basic Savings': { steps: ['Continue', 'Yes, send me a card', agree], opens: ['SAVCOB', 'AED', 0], newCards: 1 },
  'Brio Saver': {
    steps: ['Continue', ({ fill }) => fill('Amount', '1500'), ...payFromSavings, agree, 'Continue'],
    opens: ['TMSPRD', 'AED', 1500],
  },
  'Wisp Saver': {
    steps: [
      ...['Continue', 'Travel', ({ fill }: App) => fill('Goal name', 'Japan 2027')],
      ...['Continue', '5,000', 'Continue', ...payFromSavings, agree, 'Continue'],
    ],
    opens: ['VSGOAL', 'AED', 417],
  },
  'Kavo Savings': {
    steps: [
      ...['Continue', 'No, thank you', agree],
      ...['Continue', 'Continue without a card', 'Create one with my email address'],
    ],
    opens: ['VLMKVO', 'AED', 0],
  },
}

for (const [name, { steps, opens, newCards = 0 }] of Object.entries(products))
  test(`a customer opens another account: ${name}`, async () => {
    const app = await signIn('sara')
    const { tap } = stepsIn(app, 'en')
    const { accounts, cards } = app.bank.customer('sara')
    const savings = accounts[1]!
    const [before, cardsBefore] = [savings.balance, cards.length]
    await tap('See all', 'Open a new account', name)
    for (const step of steps) await (typeof step === 'string' ? tap(step) : step(app))
    await tap('Open account')
    if (name === 'Kavo Savings') await enterCode(app)
    await app.see(/account is open$/)
    const { product, currency, balance } = accounts.at(-1)!
    assert.deepEqual([product.code, currency, balance], opens)
    assert.deepEqual([Math.round(before - savings.balance), cards.length - cardsBefore], [balance, newCards])
    await app.close()
  })

test('a customer without investments opens a gold account', async () => {
  const app = await signIn('sara', { given: (bank) => void bank.customer('sara').investments.splice(0) })
  await app.press('Start investing')
  await app.press('Save in gold')
  await agree(app)
  await app.press('Open account')
  await app.see('Your Gold Crest account is open')
  await app.press('Back to home')
  await app.press('Your investments')
  await app.see(app.bank.customer('sara').investments[0]!.number)
  await app.close()
})

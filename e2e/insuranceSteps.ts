import assert from 'node:assert/strict'
import { drawing, toPng } from '../sandbox/media/drawings'
import { choosePicture, enterCode, signIn } from './app'

const papers = {
  'Emirates ID': { intro: 'Use these photos', sides: [], review: 'Check the Emirates ID' },
  'Driving licence': {
    intro: 'Take a photo of both sides of the licence',
    sides: ['Front side', 'Back side'],
    review: 'Check the driving licence',
  },
  'Vehicle registration': {
    intro: 'Take a photo of both sides of the registration card',
    sides: ['Front side', 'Back side'],
    review: 'Check the registration',
  },
}

export async function openInsurance(userName: string, entry: string) {
  const app = await signIn(userName)
  const { page } = app
  const customer = app.bank.customer(userName)
  const funds = () => customer.accounts.reduce((sum, { balance }) => sum + balance, 0)
  const before = funds()
  const choices = page
    .getByRole('button')
    .or(page.getByRole('radio'))
    .or(page.getByRole('checkbox'))
    .or(page.getByRole('tab'))
  const tap = async (...names: string[]) => {
    for (const name of names) {
      const named = page
        .getByText(name, { exact: true })
        .or(choices.filter({ hasText: name }))
        // The label of a link to key facts ends with the name of the choice.
        .or(choices.and(page.locator(`[aria-label^=${JSON.stringify(name)}]`)))
      await named.filter({ visible: true }).last().click()
    }
  }
  const on = async (heading: string, ...names: string[]) => {
    await app.see(heading)
    await tap(...names)
  }
  const tickAll = async () => {
    for (const box of await page.getByRole('checkbox').filter({ visible: true }).all()) await box.click()
  }
  const photograph = async (...sides: string[]) => {
    const taken = page.getByText('Retake', { exact: true }).filter({ visible: true })
    for (const side of sides) {
      const before = await taken.count()
      await app.press(side)
      await choosePicture(page, toPng(drawing('id.png')))
      // The picture expands, and moves the elements below it.
      await taken.nth(before).waitFor()
    }
    await tap('Continue')
  }
  const paper = async (name: keyof typeof papers) => {
    const { intro, sides, review } = papers[name]
    await on(intro)
    await photograph(...sides)
    await on(review, 'Continue')
  }
  const apply = async () => {
    await on('Apply now')
    await tickAll()
    await tap('Apply now')
  }
  const pay = async (code?: string) => {
    await on('Review and pay')
    await tickAll()
    await tap('Pay', 'Confirm')
    await enterCode({ page }, code)
  }
  const leaveJourney = async () => {
    await tap('Close')
    await page.getByRole('dialog').getByRole('button', { name: 'Leave' }).click()
  }
  /** Checks that the displayed premium was debited and belongs to the policy. */
  const paid = async (policy = () => customer.policies.at(-1)!) => {
    await on('Congratulations')
    assert.equal((before - funds()).toFixed(2), policy().premium.toFixed(2))
    await app.close()
  }
  await tap('Get insured', entry)
  return {
    ...app,
    customer,
    tap,
    on,
    tickAll,
    photograph,
    paper,
    apply,
    pay,
    paid,
    leaveJourney,
    type: (name: string, value: string) => page.getByRole('textbox', { name }).last().fill(value),
  }
}

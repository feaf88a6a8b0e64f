import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { drawing, toPng } from '../sandbox/media/drawings'
import { choosePicture, enterCode, signIn } from './app'

const language = process.env.IN_ARABIC ? 'ar' : 'en'
const folders = ['shared', 'documents', 'marketplace', 'portfolio', 'motor', 'renewal', 'claim', 'life', 'home', 'pet']
const read = (path: string) => JSON.parse(readFileSync(`src/${path}/${language}.json`, 'utf8'))
const books = [
  ...folders.map((folder) => read(`features/insuranceOnboarding/${folder}`).codes.insuranceOnboarding),
  ...['features/dashboard/widgets', 'core/i18n', 'core/documents', 'core/components', 'core/components/media'].map(
    read,
  ),
]

/** The beginning of a text, up to its first value or link. */
export function text(key: string): string {
  const found = books.map((book) => key.split('.').reduce((at, name) => at?.[name], book)).find(Boolean)
  return found ? found.split(/\{\{|</)[0].trim() : key
}

export async function openInsurance(userName: string, entry: string) {
  const app = await signIn(userName, { language })
  const { page } = app
  const customer = app.bank.customer(userName)
  const funds = () => customer.accounts.reduce((sum, { balance }) => sum + balance, 0)
  const before = funds()
  const choices = page
    .getByRole('button')
    .or(page.getByRole('radio'))
    .or(page.getByRole('checkbox'))
    .or(page.getByRole('tab'))
  const tap = async (...keys: string[]) => {
    for (const key of keys) {
      const named = page
        .getByText(text(key), { exact: true })
        .or(choices.filter({ hasText: text(key) }))
        .or(choices.and(page.getByLabel(text(key))))
      await named.filter({ visible: true }).last().click()
    }
  }
  const on = async (heading: string, ...keys: string[]) => {
    await app.see(text(heading))
    await tap(...keys)
  }
  const tickAll = async () => {
    for (const box of await page.getByRole('checkbox').filter({ visible: true }).all()) await box.click()
  }
  const photograph = async (...sides: string[]) => {
    const taken = page.getByText(text('media.retake'), { exact: true }).filter({ visible: true })
    for (const side of sides) {
      const before = await taken.count()
      await app.press(text(side))
      await choosePicture(page, toPng(drawing('id.png')))
      // The picture makes room for itself, and moves what stands below it.
      await taken.nth(before).waitFor()
    }
    await tap('next')
  }
  const paper = async (section: string) => {
    await on(`documentation.${section}.${section === 'emiratesId' ? 'eid_present' : 'subHeading'}`)
    await photograph(
      ...(section === 'emiratesId' ? [] : ['documents.capture.frontTitle', 'documents.capture.backTitle']),
    )
    await on(`documentation.${section}.review.title`, 'next')
  }
  const apply = async () => {
    await on('applyNow')
    await tickAll()
    await tap('applyNow')
  }
  const pay = async () => {
    await on('payment.heading')
    await tickAll()
    await tap('payment.pay', 'payment.confirm')
    await enterCode({ page })
  }
  const leaveJourney = async () => {
    await tap('kit.close')
    await page
      .getByRole('dialog')
      .getByRole('button', { name: language === 'ar' ? 'مغادرة' : 'Leave' })
      .click()
  }
  /** The premium that is shown is the one that was debited, and the policy's. */
  const paid = async (policy = () => customer.policies.at(-1)!) => {
    await on('confirm.congratulations')
    assert.equal((before - funds()).toFixed(2), policy().premium.toFixed(2))
    await app.close()
  }
  await tap('products.insuranceOnboarding.nfHeading', entry)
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
    type: (key: string, value: string) =>
      page
        .getByRole('textbox', { name: text(key) })
        .last()
        .fill(value),
  }
}

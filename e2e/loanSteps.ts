import { readFileSync } from 'node:fs'
import { CODE } from '../sandbox/bank/oneTimePasswords'
import { type App, choosePicture, openApp } from './app'

type Language = 'en' | 'ar'

export async function openAsStranger(language: Language) {
  const app = await openApp({
    language,
    setup: { notificationPermissionToBeDisplayed: false },
    stored: { biometry: 'none' },
  })
  // The loans are on the second welcome slide.
  await app.page.getByRole('slider').press(language === 'ar' ? 'ArrowLeft' : 'ArrowRight')
  await app.press(language === 'ar' ? 'قرض لخطتك القادمة' : 'A loan for your next plan')
  return app
}

/** The steps that the loan journeys share. Texts are given by their keys. */
export function borrowing(app: App, language: Language) {
  const { page } = app
  const texts = JSON.parse(readFileSync(`src/features/loans/${language}.json`, 'utf8')).LOANS_CONVENTIONAL
  const text = (key: string): string =>
    key
      .split('.')
      .reduce((section, name) => section[name], texts)
      .replace('{{brand}}', language === 'ar' ? 'فيلمورا' : 'Velmora')
  const exactly = (key: string) => page.getByText(text(key), { exact: true }).filter({ visible: true }).last()
  const tap = (key: string) => exactly(key).click()
  const see = (key: string) => exactly(key).waitFor()
  const fill = (key: string, value: string) =>
    page.getByLabel(text(key)).and(page.locator('input:visible')).first().fill(value)
  const code = (digits: string) => page.locator('input[autocomplete=one-time-code]').last().fill(digits)
  const openOffer = () => page.getByTestId('LoansActiveOfferTile').click()
  const pick = async (key: string, name: string) => {
    await app.press(text(key))
    await app.press(name)
  }

  async function personalDetail() {
    await tap('maritalStatus.SINGLE')
    await fill('labels.email', 'dana@example.org')
    await tap('actions.continue')
  }
  async function reference() {
    await fill('labels.fullName', 'Omar Saleh')
    await fill('labels.mobileNumber', '0521234567')
    await tap('relationship.FRIEND')
    await tap('actions.seeOffer')
  }
  async function upload(key: string) {
    await tap(key)
    await choosePicture(page)
  }

  /** Ticks the consent. A page that has just opened moves the focus to its heading, maybe before the key is pressed. */
  const agree = async () => {
    const press = () => page.getByRole('checkbox').last().press('Space')
    await press()
    await page.getByRole('checkbox', { checked: true }).last().waitFor({ timeout: 2000 }).catch(press)
  }

  /** As somebody new: proves the mobile number, and photographs the Emirates ID. */
  async function showId(mobileNumber: string, prove: () => Promise<unknown> = () => code(CODE)) {
    await tap('ntbLanding.loanOffer.pending.btnText')
    await fill('labels.mobileNumber', mobileNumber)
    await tap('actions.continue')
    await prove()
    await see('productSelection.title')
    await tap('actions.continue')
    await tap('actions.agreeAndBegin')
    await upload('ocr.front')
    await upload('ocr.back')
    await tap('actions.continue')
  }

  return {
    tap,
    see,
    fill,
    code,
    showId,
    upload,
    pick,
    openOffer,
    personalDetail,
    reference,
    async openLoan() {
      await page.getByTestId('Loans').click()
      await page.getByTestId('Loans0').click()
    },
    /** From the home to the end of the employment step, as an expatriate with the same job. */
    async begin(promoCode?: string, open = openOffer) {
      await open()
      if (promoCode) {
        await tap('welcome.promoText')
        await fill('labels.promoCode', promoCode)
        await tap('actions.apply')
        await app.see(promoCode)
      }
      await tap('actions.agreeAndBegin')
      await personalDetail()
      await tap('labels.employmentIsSame')
      await tap('actions.continue')
    },
    async strangerToOffer(prove?: () => Promise<unknown>) {
      await showId('0559876543', prove)
      await app.press(/^(Edit|تعديل)$/)
      await fill('labels.fullName', 'Dana Samir Barakat')
      await tap('actions.save')
      await app.see('Dana Samir Barakat')
      // After going back, the same photos are still there, and the correction is kept.
      await app.back()
      await tap('actions.continue')
      await app.see('Dana Samir Barakat')
      await tap('actions.confirm')
      await personalDetail()
      await pick('labels.companyName', 'Marsa Trading')
      await pick('labels.profession', 'Accountant')
      await fill('labels.salary', '18000')
      await tap('actions.continue')
      await app.press(text('labels.area'))
      await fill('labels.area', 'Al Safa')
      await tap('address.asTyped')
      await fill('address.building', 'Palm Court')
      await fill('address.flat', '12')
      await tap('actions.continue')
      await reference()
    },
    async instalment() {
      const shown = await page.getByTestId('loanSummary').innerText()
      return Number([...shown.matchAll(/AED\s([\d,]+)/g)].at(-1)![1]!.replaceAll(',', ''))
    },
    async accept() {
      await tap('actions.continue')
      await see('loanDetail.totalPayable')
      await agree()
      await tap('actions.takeLoan')
    },
    agree,
  }
}

import assert from 'node:assert/strict'
import { readFileSync } from 'node:fs'
import { describe, test } from 'node:test'
import { drawing, toPng } from '../sandbox/media/drawings'
import { enterCode, signIn, useBrowser } from './app'

useBrowser()

const language = process.env.IN_ARABIC ? 'ar' : 'en'
const folders = ['common', 'documents', 'marketplace', 'portfolio', 'motor', 'renewal', 'claim', 'life', 'home', 'pet']
const read = (path: string) => JSON.parse(readFileSync(`src/${path}/${language}.json`, 'utf8'))
const books = [
  ...folders.map((folder) => read(`features/insuranceOnboarding/${folder}`).codes.insuranceOnboarding),
  ...['features/dashboard/widgets', 'core/i18n', 'core/documents'].map(read),
]

/** The beginning of a text, up to its first value or link. */
function text(key: string): string {
  const found = books.map((book) => key.split('.').reduce((at, name) => at?.[name], book)).find(Boolean)
  return found ? found.split(/\{\{|</)[0].trim() : key
}

async function openInsurance(userName: string, entry: string) {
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
    for (const side of sides) {
      await app.press(text(side))
      const chooser = page.waitForEvent('filechooser')
      await page
        .getByRole('dialog')
        .getByText(/your photos|الصور|صورك/)
        .click()
      await (await chooser).setFiles({
        name: 'card.png',
        mimeType: 'image/png',
        buffer: Buffer.from(toPng(drawing('id.png'))),
      })
      await page.getByRole('dialog').waitFor({ state: 'detached' })
    }
    await tap('next')
  }
  const paper = async (section: string) => {
    await on(`documentation.${section}.${section === 'emiratesId' ? 'present' : 'subHeading'}`)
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
    type: (key: string, value: string) =>
      page
        .getByRole('textbox', { name: text(key) })
        .last()
        .fill(value),
  }
}

describe('insurance', { concurrency: 3 }, () => {
  test('a car is insured with a promotion code', async () => {
    const { tap, on, apply, type, paper, pay, paid } = await openInsurance('sara', 'marketPlace.carInsurance')
    await tap('proceedButton', 'journeys.buyNew', 'global.no')
    await apply()
    await on(
      'quote.motorInsurance.heading',
      'proceedButton',
      'customerDetails.salutation',
      'terms.Mrs',
      'customerDetails.licenceCountry',
      'terms.Egypt',
      'next',
    )
    const car = {
      type: 'vehicleDetails.motorInsurance.renew',
      drivingExp: 'terms.5_years_or_more',
      year: String(new Date().getFullYear() - 3),
      regPlace: 'terms.Dubai',
      make: 'Falcon',
      model: 'Breeze',
      spec: 'GLX',
      vehicleCategory: '2.0 L',
    }
    for (const [field, choice] of Object.entries(car)) await tap(`vehicleDetails.motorInsurance.${field}`, choice)
    await tap('next', 'vehicleDetails.motorInsurance.getQuote', 'quotation.motorInsurance.choose')
    await type('quotation.motorInsurance.enterCode', 'DRIVE10')
    await tap('quotation.motorInsurance.apply')
    await on('quotation.motorInsurance.youSaved', 'quotation.motorInsurance.proceedPayment')
    for (const section of ['emiratesId', 'drivingLicence', 'vehicleRegistration']) await paper(section)
    await pay()
    await paid()
  })

  test('life cover is bought for a beneficiary', async () => {
    const { tap, on, apply, type, tickAll, paid } = await openInsurance('sara', 'marketPlace.termInsurance')
    await tap('proceedButton')
    await apply()
    await on('policyDetails.frequency', 'next')
    await type('beneficiary.fullName', 'Omar Haddad')
    await type('beneficiary.age', '12')
    await tap('beneficiary.relation', 'beneficiary.relations.daughter', 'next')
    await on('healthDeclaration.heading')
    await tickAll()
    await tap('next')
    await on('viewSummary.firstPayment', 'payment.pay')
    await paid()
  })

  test('a tenant insures the contents of a flat', async () => {
    const { tap, on, apply, type, pay, paid } = await openInsurance('sara', 'marketPlace.homeInsurance')
    const key = (name: string) => `quote.homeInsurance.${name}`
    await tap('proceedButton', 'journeys.buyNew')
    await apply()
    await tap(
      key('typeOfOwner.imTenant'),
      'next',
      key('propertyType.apartment'),
      'next',
      key('covers.HomeContent.name'),
      'next',
    )
    for (const [field, value] of Object.entries({ buildingName: 'Marina Heights', villaFlat: '1204', noBedrooms: '2' }))
      await type(key(`address.${field}`), value)
    await tap(key('address.emirate'), 'terms.Dubai', 'next', '350,000', 'next')
    await on(key('perYear'), 'next')
    await on('customerDetails.description', 'next')
    await pay()
    await paid()
  })

  test('a cat is insured', async () => {
    const { tap, on, apply, type, paper, photograph, pay, paid } = await openInsurance(
      'sara',
      'marketPlace.petInsurance',
    )
    const key = (name: string) => `petInsurance.${name}`
    await tap('proceedButton', 'journeys.buyNew')
    await apply()
    await type(key('petType.inputName'), 'Luna')
    await tap(
      'terms.Cat',
      'next',
      key('petAgeBreed.mixedBreed'),
      key('petAgeBreed.age'),
      'terms.1_to_3_years',
      'next',
      key('petOwner.self'),
      'next',
      '4.5',
      'next',
    )
    await on(key('quoteOptions.annualLimit'), key('quoteOptions.choose'), 'quotation.motorInsurance.proceedPayment')
    await paper('emiratesId')
    await type(key('petMicroChip.petInputID'), '900123456789012')
    await tap('next')
    await photograph('documentation.petVaccination.frontTitle')
    await on('documentation.petImage.subHeading', 'next')
    await on(key('inConclusion.plan'), 'next')
    await pay()
    await paid()
  })

  test('a policy is renewed with its documents', async () => {
    const { customer, tap, on, paper, pay, paid } = await openInsurance('ruqayya', 'myPolicies')
    const policy = customer.policies.at(-4)!
    await tap(
      policy.number,
      'renewCtaInpolicy',
      'proceedButton',
      'quotation.motorInsurance.choose',
      'quotation.motorInsurance.proceedPayment',
    )
    await on('terms.United_Arab_Emirates', 'customerDetails.salutation', 'terms.Mrs', 'next')
    for (const section of ['emiratesId', 'drivingLicence', 'vehicleRegistration']) await paper(section)
    await pay()
    await paid(() => policy)
  })

  test('a saved claim is resumed and submitted', async () => {
    const { tap, on, type, paper, photograph, tickAll, close } = await openInsurance('ruqayya', 'myPolicies')
    const key = (name: string) => `motorClaim.${name}`
    await tap(
      key('tabValue.reportClaim'),
      key('continueClaim'),
      key('driverGarageDetails.garageName'),
      'Al Marsa Garage',
      key('driverGarageDetails.garageLocation'),
      'terms.Dubai',
      'next',
    )
    await on(key('customerDetails.heading'), 'next', key('reportView.noFault'))
    await type(key('reportView.number'), '2026-4471')
    await tap('next')
    await photograph('documentation.policeReport.frontTitle')
    for (const section of ['emiratesId', 'drivingLicence', 'vehicleRegistration']) await paper(section)
    await photograph('documentation.motorImagesUpload.frontTitle')
    await on(key('inConclusion.ownerDetail'))
    await tickAll()
    await tap(key('confirm'))
    await on(key('successScreen.claimSubmit'))
    await close()
  })
})

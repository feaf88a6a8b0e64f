/*
 * Takes the steps of an application between the proof of contact details and the opening of the
 * account, and saves their answers in it. Each request first fetches the application through
 * openApplication, which refuses once the account is open. Employment must come before the
 * product, the product before the Emirates ID, and the ID before the passport, the corrections and
 * the country of birth. Wealth and tax details can come at any point, and the opening checks that
 * they are there.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { ResponseOf } from '../../../src/core/state/requestState'
import type { salaryCheck } from '../../../src/features/casa/onboarding/employment/state'
import type { uploadImages } from '../../../src/features/casa/onboarding/identity/state'
import type { WealthInfo } from '../../../src/features/casa/onboarding/savedApplication'
import { answers, assumed, refuse } from '../../answering'
import { checkNewcomer, documentShown, readingOf } from '../../bank/specimens'
import { Fields } from '../../http/fields'
import { openApplication } from './applications'
import { firstAccounts } from './products'

/**
 * Does not return, so it can stand to the right of ?? where a value is expected.
 */
const tooEarly = (step: string) => refuse('INVALID_REQUEST', `${step} must come first.`)

answers.open('POST', Endpoints.CASA_VALIDATE_SALARY, [], (request): ResponseOf<typeof salaryCheck> => {
  request.body.assumed('salary', 'designation')
  openApplication(request)
  // Answers without saving anything: 100,000 is still valid, 100,001 is not.
  return assumed({ isValid: request.body.number('salary') <= 100_000 })
})

answers.open('POST', Endpoints.CASA_EMPLOYMENT_DETAILS_ENDPOINT, [], (request): void => {
  const { body } = request
  body.only(
    ...['businessType', 'salary', 'approxBalToMaintain', 'annualIncome', 'isSalaryTransferred'],
    ...['companyName?', 'designation?', 'businessIndustriesList?', 'otherMonthlyIncome', 'otherIncomeSource'],
  )
  const { saved } = openApplication(request)
  // The minimum applies to business type 1 alone, where 5000 passes and 4999 is refused.
  if (body.text('businessType') === '1' && body.number('salary') < 5000)
    refuse('INVALID_REQUEST', 'The salary is too low.')
  saved.employmentDetailsDto = body.all
})

answers.open('POST', Endpoints.CASA_SAVE_PRODUCT_SELECTION_ENDPOINT, [], (request): void => {
  request.body.only('selectedProdCode')
  const { saved } = openApplication(request)
  const code = request.body.text('selectedProdCode')
  const { segment } = firstAccounts.get(code) ?? refuse('E_JOURNEY_INVALID_SELECTED_PRODUCT')
  // Amounts that were left out count as zero and a missing list as empty, so the rules below need
  // no further checks.
  const {
    salary = 0,
    approxBalToMaintain = 0,
    businessIndustriesList = [],
  } = saved.employmentDetailsDto ?? tooEarly('The employment')
  const isIn = (...industries: string[]) => industries.some((one) => businessIndustriesList.includes(one))
  // Either amount is enough for gold: a salary of 20,000 with a balance of 600,000 passes.
  if (segment.endsWith('GOLD') && salary < 50_000 && approxBalToMaintain < 500_000) refuse('E_JOURNEY_GOLD_NOT_ALLOWED')
  // Comes before the general rule so that Islamic accounts answer with their own code. Alcohol is
  // refused here but passes for the other segments.
  if (segment.startsWith('ISLAMIC') && isIn('gambling', 'alcohol', 'pornographicMaterials'))
    refuse('E_CASA_ISLAMIC_BUSINESS_IND_NOT_ALLOWED')
  if (isIn('gambling', 'pornographicMaterials'))
    refuse(segment === 'OZA' ? 'E_JOURNEY_OZA_NOT_ALLOWED' : 'E_CASA_CONV_BUSINESS_IND_NOT_ALLOWED')
  // Saved last, so a refused choice leaves the earlier one in place.
  saved.selectedProdCode = code
})

answers.open('POST', Endpoints.CASA_SEND_OCR_ENDPOINT, [], (request): ResponseOf<typeof uploadImages> => {
  const { bank } = request
  request.body.only('fileContents')
  const application = openApplication(request)
  if (!application.saved.selectedProdCode) tooEarly('The product')
  const file = request.body.list('fileContents')[0] ?? refuse('E_INVALID_OCR_BLANK')
  const pictures = file
    .list('documents')
    .map((side) => ({ bytes: Buffer.from(side.text('decodedContent', ''), 'base64') }))
  // Uses the applicant of the application, who can differ from that of the request when an
  // application is resumed. The pictures are wrapped to look like a request body.
  const shown = documentShown({ bank, applicant: application.applicant, body: new Fields({ pictures }) })
  const properties = readingOf(shown)

  // A passport is just checked against the saved Emirates ID and leaves the application unchanged.
  if (file.text('type') === 'Passport') {
    if (shown.isExpired) refuse('E_INVALID_OCR_PASSPORT_EXPIRED')
    if (shown.holder.passport !== application.document?.holder.passport) refuse('E_INVALID_OCR_PASSPORT_EID_MISSMATCH')
    return { properties }
  }
  // An Emirates ID needs two pictures, its two sides.
  if (pictures.length < 2) refuse('E_INVALID_OCR_INCOMPLETE')
  checkNewcomer(bank, shown)
  application.document = shown
  // A new document may show other details, so the country of birth has to be confirmed again.
  Object.assign(application.saved, { ocrPropertiesDto: properties, countryOfBirth: undefined })
  return { properties }
})

answers.open('POST', Endpoints.CASA_SEND_MANUAL_DETAILS_ENDPOINT, [], (request): void => {
  const { bank, body } = request
  body.only(...['gender', 'birthDate', 'expiryDate', 'nationality', 'nameFront', 'nationalityCode', 'identityNumber'])
  const application = openApplication(request)
  const before = application.document ?? tooEarly('The Emirates ID')
  const [born, expires] = [body.text('birthDate'), body.text('expiryDate')]
  const gender = body.text('gender') === 'M' ? ('M' as const) : ('F' as const)
  // Keeps what the form does not ask for, such as the passport number that a later passport is
  // compared with. The age reads the time since birth as a date counted from 1970: 25 and a half
  // years land in 1995, which gives 25.
  const corrected = {
    ...before,
    holder: { ...before.holder, name: body.text('nameFront'), emiratesId: body.text('identityNumber'), born, gender },
    age: new Date(bank.clock() - Date.parse(born)).getUTCFullYear() - 1970,
    isExpired: Date.parse(expires) < bank.clock(),
    expires,
  }
  // Runs before anything is saved, so refused corrections leave the earlier document in place.
  checkNewcomer(bank, corrected)
  application.document = corrected
  // The two nationality fields from the form replace those of the reading.
  application.saved.ocrPropertiesDto = {
    ...readingOf(corrected),
    nationality_front: body.text('nationality'),
    nationality_code: body.text('nationalityCode'),
  }
})

answers.open('POST', Endpoints.CASA_CONFIRM_OCR_ENDPOINT, [], (request): void => {
  request.body.only('countryOfBirth')
  const { saved, document } = openApplication(request)
  if (!document) tooEarly('The Emirates ID')
  saved.countryOfBirth = request.body.text('countryOfBirth')
})

answers.open('POST', Endpoints.CASA_SAVE_WEALTH, [], (request): void => {
  const { body } = request
  // Wealth listed by source and year has no totals.
  body.assumed(
    ...['wealthInfo', 'totalValue?', 'totalRealEstateValue?', 'totalBusinessValue?'],
    ...['totalLiquidInvestmentValue?', 'totalOtherValue?'],
  )
  const { saved } = openApplication(request)
  const wealthInfo: WealthInfo = body.record('wealthInfo').all
  // A missing list adds up to zero.
  const listed = (wealthInfo.netWealthList ?? []).reduce((sum, { value }) => sum + value, 0)
  // Compares the larger of the two figures, so they are not counted twice. Entries of 12 and 9
  // million make 21 and are refused, while exactly 20 million passes.
  if (Math.max(listed, body.number('totalValue', 0)) > 20_000_000) refuse('E_JOURNEY_NOT_ALLOWED_SOW_LIMIT_REACHED')
  saved.wealthInfo = wealthInfo
})

answers.open('POST', Endpoints.CASA_SAVE_TAX_DETAILS_ENDPOINT, [], (request): void => {
  const { body } = request
  body.only(
    ...['fatcaDetailsDto', 'remittanceCountryList', 'crsDetailsDto'],
    ...['sourceBranchId', 'purposeOfAccountOpening?', 'sourceOfFunds?'],
  )
  const { saved } = openApplication(request)
  // Replaces earlier tax answers as a whole. The opening later reads the FATCA answers from here
  // to judge the risk.
  saved.taxDetailsDto = {
    ...body.all,
    sourceBranchId: body.text('sourceBranchId'),
    sourceOfFunds: body.text('sourceOfFunds'),
  }
})

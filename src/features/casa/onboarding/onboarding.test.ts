import i18next from 'i18next'
import {
  ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION,
  ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS,
  ROUTE_CASA_ONBOARDING_EID_VERIFICATION,
  ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE,
  ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST,
  ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION,
  ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH,
  ROUTE_LOGIN_SETUP_USERNAME,
} from '@/core/navigation/routeNames'
import { Endpoints } from '@/core/network/endpoints'
import { countryEntry } from '@/features/applicant/countries'
import { getItemName, periodError } from '@/features/applicant/wealth/wealth'
import { casaReducer } from '../state'
import { otpGeneration } from './contact/state'
import {
  setCountryOfBirth,
  setEidDetails,
  setNameOnDebitCard,
  setPassportDetails,
  setPurposeOfAccountOpening,
  setSourceOfFunds,
} from './customerRecord'
import { deliveryRule, getEmirate } from './delivery/deliveryRules'
import { employmentOf, getDataToSave, validateInputs } from './employment/employmentRules'
import { setEmploymentDetails, setEmploymentType } from './employment/state'
import { getCommonError, refusalWith } from './errors/getCommonError'
import { getBenefitList, getProductBenefitData } from './product/benefits'
import {
  AccountProductCodes,
  getProductCodeLabel,
  getProductSelectedFromProductCode,
} from './product/productSelectionHelpers'
import { resumeApplication } from './resumeApplication'
import type { SavedApplication } from './savedApplication'
import { getInitStateOfSelection, getListData, getTaxDataToSave } from './tax/taxDetails'
import { getSowDataToSave, kindTotal, verdictOn } from './wealth/sowRules'
import './texts'

const { t } = i18next
const after = (actions: { type: string }[]) => actions.reduce(casaReducer, casaReducer(undefined, { type: '' }))

test.each([
  ['1', { salary: '50,000', isSalaryTransferred: true }, false, true, false],
  ['1', { salary: '50000', isSalaryTransferred: false }, false, false, true],
  ['1', { salary: '45000', approxBalToMaintain: '500000' }, false, true, true],
  ['1', { salary: '39999', approxBalToMaintain: '500000' }, false, false, false],
  ['1', { salary: '90000', isSalaryTransferred: true }, true, false, false],
  ['4', { approxBalToMaintain: '500000' }, false, true, false],
  ['6', { approxBalToMaintain: '500000' }, false, false, false],
])('Gold for type %s with %j, skipped: %s', (type, form, skip, isGoldEligible, validateBalance) => {
  expect(validateInputs(type, form, skip)).toEqual({ isGoldEligible, validateBalance })
})

test.each(Object.values(AccountProductCodes))('the product %s leads back to its code and has all its texts', (code) => {
  const { isGold: gold, productType, accountType } = getProductSelectedFromProductCode(code)
  expect(getProductCodeLabel(gold, productType, accountType).productCode).toBe(code)
  if (productType === 'OZA') return
  const choice = { gold, productType, accountType }
  const keys = JSON.stringify(getProductBenefitData(choice)).match(/\w+(\.\w+)+/g) ?? []
  expect(keys.filter((key) => !i18next.exists(key))).toEqual([])
  expect(JSON.stringify(getBenefitList(t, choice))).not.toContain('codes.casa')
})

describe('a saved application', () => {
  const selfEmployed = { employmentDetailsDto: { businessType: '2', approxBalToMaintain: 600_000 } }
  const entry = {
    name: 'Source 1',
    description: 'Work',
    sourceOfIncome: '0',
    from: '2010',
    to: '2020',
    comments: '',
    value: 9,
  }

  test.each<[SavedApplication, string, string?]>([
    [{ selectedProdCode: 'UNKNOWN', ocrPropertiesDto: {} }, ROUTE_CASA_ONBOARDING_BUSINESS_DETAILS, undefined],
    [{ selectedProdCode: 'CURNEW' }, ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION, undefined],
    [{ selectedProdCode: 'IMGCOB', wealthInfo: {} }, ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION, 'ISLAMIC_GOLD'],
    [{ selectedProdCode: 'CURCOB', ocrPropertiesDto: {} }, ROUTE_CASA_ONBOARDING_EID_VERIFICATION, 'CONV_GOLD'],
    [
      {
        selectedProdCode: 'SAVOZA',
        ocrPropertiesDto: {},
        countryOfBirth: 'JO',
        wealthInfo: { netWealthList: [entry] },
      },
      ROUTE_CASA_ONBOARDING_NET_WEALTH_LIST,
      undefined,
    ],
    [
      { selectedProdCode: 'SAVOZA', ocrPropertiesDto: {}, countryOfBirth: 'JO', wealthInfo: {} },
      ROUTE_CASA_ONBOARDING_SOURCE_OF_WEALTH,
      undefined,
    ],
    // The Emirates ID has expired since.
    [
      {
        selectedProdCode: 'SAVOZA',
        ocrPropertiesDto: { expiry_date: '2020-01-31' },
        countryOfBirth: 'JO',
        wealthInfo: {},
      },
      ROUTE_CASA_ONBOARDING_IMAGE_CAPTURE,
      undefined,
    ],
    // The country of birth comes from the Emirates ID step. The one in the tax step may belong to an earlier ID.
    [
      {
        selectedProdCode: 'SAVOZA',
        ocrPropertiesDto: {},
        wealthInfo: {},
        taxDetailsDto: { crsDetailsDto: { countryOfBirth: 'JO' } },
      },
      ROUTE_CASA_ONBOARDING_EID_VERIFICATION,
      undefined,
    ],
  ])('%j opens at %s', (saved, route, theme) => {
    const resumed = resumeApplication(t, { ...selfEmployed, ...saved }, false)
    expect([resumed.routes.at(-1), resumed.theme]).toEqual([route, theme])
  })

  test.each([
    [{ businessType: '1', salary: 18_000 }, 'CUGCOB'],
    [{ businessType: '4', approxBalToMaintain: 20_000 }, 'ICRCOB'],
    [{ businessType: '4', approxBalToMaintain: 20_000 }, 'CURNEW'],
  ])('asks for another account if %j no longer allows %s', (employmentDetailsDto, selectedProdCode) => {
    const saved = { employmentDetailsDto, selectedProdCode, ocrPropertiesDto: {}, countryOfBirth: 'JO', wealthInfo: {} }
    expect(resumeApplication(t, saved, false).routes.at(-1)).toBe(ROUTE_CASA_ONBOARDING_PRODUCT_SELECTION)
  })

  test.each([
    ['1', 'SALARY'],
    ['4', ''],
  ])('has a salary as its source of funds only if the employment, %s, pays one', (businessType, source) => {
    const saved = {
      employmentDetailsDto: { businessType },
      selectedProdCode: 'SAVCOB',
      ocrPropertiesDto: {},
      taxDetailsDto: { sourceOfFunds: 'SALARY' },
    }
    expect(after(resumeApplication(t, saved, false).actions).onboarding.moreInfo.sourceOfFunds).toBe(source)
  })

  test.each([
    { countriesWithTaxNumber: ['IN'] },
    { countriesWithTaxNumber: [{ taxCountry: 'IN', taxNumber: 'A123' }, { taxCountry: 'GB' }] },
  ])('asks again for all tax residencies if one lacks its number: %j', (crsDetailsDto) => {
    const taxDetailsDto = { crsDetailsDto }
    const saved = { ...selfEmployed, selectedProdCode: 'SAVCOB', ocrPropertiesDto: {}, taxDetailsDto }
    const { moreInfo, fatcaTaxInfo } = after(resumeApplication(t, saved, false).actions).onboarding
    expect(moreInfo.isTaxableOutSideUae).toBe(true)
    expect(fatcaTaxInfo.taxResident.countriesWithTaxNumber).toEqual([])
  })

  test('accepts both formats of other income', () => {
    const record = { otherIncomeSource: { otherIncomeAmount: 2500, otherIncome: 'Books' } }
    for (const saved of [record, { otherIncome: 2500, otherIncomeDesc: 'Books' }])
      expect(employmentOf(saved)).toMatchObject({
        otherIncome: '2500',
        otherIncomeDesc: 'Books',
        otherMonthlyIncomeList: ['otherIncome'],
      })
  })

  test('loses nothing when its steps are saved again', () => {
    const saved = {
      employmentDetailsDto: {
        businessType: '1',
        salary: 18_000,
        otherMonthlyIncome: true,
        otherIncomeSource: { rentalIncome: true, otherIncomeAmount: 2500, otherIncome: 'Books' },
      },
      selectedProdCode: 'CURCOB',
      ocrPropertiesDto: {},
      wealthInfo: {
        REAL_ESTATE: { assetValue: 7, properties: [{ name: 'Property 1', type: '2', value: 5, locationCode: 'JO' }] },
        OTHERS: { assetType: 'Art', properties: [{ type: '1', value: 3 }] },
        netWealthList: [entry],
      },
      taxDetailsDto: {
        fatcaDetailsDto: { bornUs: true },
        remittanceCountryList: ['EG'],
        crsDetailsDto: { countriesWithTaxNumber: [{ taxCountry: 'IN', taxNumber: 'A123', noTaxReason: '' }] },
      },
    }
    const { employmentInfo, sowDetails, fatcaTaxInfo } = after(resumeApplication(t, saved, false).actions).onboarding
    expect(getDataToSave(employmentInfo, false)).toMatchObject(saved.employmentDetailsDto)
    expect(getSowDataToSave(sowDetails)).toEqual({ url: Endpoints.CASA_SAVE_WEALTH, wealthInfo: saved.wealthInfo })
    expect(getTaxDataToSave(fatcaTaxInfo, 'JO', getInitStateOfSelection(t, '1', true))).toMatchObject(
      saved.taxDetailsDto,
    )
    expect(fatcaTaxInfo.inwardRemittance.remittanceCountryList).toEqual([countryEntry('EG')])
  })
})

test.each([
  [
    { data: { errorId: 'INVALID_OTP', numberOfRemainingAttempts: 2 } },
    { isInvalidOTP: true, otpVerificationAttemptsRemaining: 2 },
  ],
  [{}, { otpVerificationAttemptsRemaining: 3, isNonOTPError: '', isLocked: false }],
  [refusalWith('E_EXPIRED_OTP'), { hasExpired: true, isNonOTPError: '' }],
  [refusalWith('E_MAX_LIMIT_OTP_ATTEMPT_EXCEEDED'), { isLocked: true }],
  [refusalWith('SYSTEM_ERROR'), { isNonOTPError: 'SYSTEM_ERROR' }],
  [
    refusalWith('E_CASA_JOURNEY_ACC_ALREADY_HOLD'),
    { isNonOTPError: 'E_CASA_JOURNEY_ACC_ALREADY_HOLD', isInvalidOTP: false },
  ],
])('a code whose check fails with %j', (failure, state) => {
  expect(after([otpGeneration.validation.failure(failure)]).otpGeneration).toMatchObject(state)
})

test.each([
  [{ isLost: true }, { goBack: true, buttonLabel: 'Try again' }],
  [refusalWith('SYSTEM_ERROR'), { goBack: false, errorMessage: 'Something went wrong' }],
  [
    { ...refusalWith('E_OCR_UNABLE_TO_PROCESS'), uploadType: 'EID' },
    { goBack: true, errorMessage: expect.stringContaining('Emirates ID') },
  ],
  [
    { ...refusalWith('E_JOURNEY_ACCOUNT_ALREADY_EXIST'), productLabel: 'islamicSavings' },
    { errorDetails: expect.stringContaining('Mudarabah'), navStack: [expect.anything(), ROUTE_LOGIN_SETUP_USERNAME] },
  ],
  [refusalWith('E_CASA_COMPLETED_STATUS_NOT_ALLOWED'), { buttonLabel: 'Create my login', register: true }],
])('the error page for %j', (failure, page) => {
  expect(getCommonError(t, failure)).toMatchObject(page)
})

test('wealth is counted once and compared with the limits', () => {
  expect(kindTotal({ assetValue: 100, properties: [{ value: 60 }] })).toBe(100)
  expect([299_999, 300_000, 20_000_000, 20_000_001].map(verdictOn)).toEqual(['toConfirm', 'usual', 'usual', 'tooMuch'])
  expect(getItemName([{ name: 'Property 2' }], 'Property')).toBe('Property 3')
  const isWrong = ([from = '', to = '']: string[]) => Boolean(periodError(t, from, { from, to }))
  expect([['1799'], ['2010', '2010'], ['2011', '2010'], ['']].map(isWrong)).toEqual([true, false, true, false])
})

test('a student is offered no salary, as a source or as a purpose', () => {
  const keys = [...getListData(t, '4', 'SOURCE_OF_FUNDS'), ...getListData(t, '4', 'PURPOSE_OF_ACCOUNT_OPENING')].map(
    ({ key }) => key,
  )
  expect([keys.length, keys.filter((key) => key.startsWith('SALARY'))]).toEqual([11, []])
})

const card = { identity_number: '784198400000011', name_front: 'Dana Sami Barakat' }
const company = {
  companyName: 'Cedar',
  designation: 'Owner',
  annualIncome: '90000',
  businessIndustriesList: ['luxury'],
}
test.each([
  [
    'another person’s card',
    setEidDetails({ identity_number: '784198500000012', name_front: 'Rana Walid Darwish' }),
    { nameOnDebitCard: '', countryOfBirth: '', passportDetails: {}, purposeOfAccountOpening: 'SAVINGS' },
    company,
  ],
  [
    'a corrected name',
    setEidDetails({ ...card, name_front: 'Dana Barakat' }),
    { nameOnDebitCard: '', countryOfBirth: 'JO' },
    company,
  ],
  ['the same card once more', setEidDetails({ ...card }), { nameOnDebitCard: 'DANA', passportDetails: card }, company],
  [
    'other work',
    setEmploymentType('4'),
    { sourceOfFunds: '', purposeOfAccountOpening: '', nameOnDebitCard: 'DANA' },
    { companyName: '', annualIncome: '', businessIndustriesList: [], approxBalToMaintain: '5000' },
  ],
  [
    'another company',
    setEmploymentDetails({ companyName: 'Dunes' }),
    { sourceOfFunds: 'BUSINESS' },
    { businessIndustriesList: [] },
  ],
])('with %s, the details of the previous one are cleared and the rest is kept', (_, action, record, employment) => {
  const { moreInfo, employmentInfo } = after([
    setEmploymentType('2'),
    setEmploymentDetails({ ...company, approxBalToMaintain: '5000' }),
    setEidDetails(card),
    setCountryOfBirth('JO'),
    setPassportDetails(card),
    setSourceOfFunds('BUSINESS'),
    setPurposeOfAccountOpening('SAVINGS'),
    setNameOnDebitCard('DANA'),
    action,
  ]).onboarding
  expect([moreInfo, employmentInfo]).toEqual([expect.objectContaining(record), expect.objectContaining(employment)])
})

test.each([
  ['address', 'Flat 12/B', false],
  ['address', 'Flat #12, 4-B', true],
  ['address', 'Flat 12 <main>', false],
  ['permanent_city', 'New Delhi', true],
  ['debitcard', 'Dana Barakat', true],
  ['debitcard', 'Dana 2', false],
] as const)('the field %s with "%s"', (field, text, isGood) => {
  expect(!deliveryRule(t, field)(text)).toBe(isGood)
})

test('the emirate is the first one that an address mentions', () => {
  expect(['Dubai Road, Sharjah', 'umm al quwain', 'Muscat'].map(getEmirate)).toEqual(['Dubai', 'Umm Al Quwain', ''])
})

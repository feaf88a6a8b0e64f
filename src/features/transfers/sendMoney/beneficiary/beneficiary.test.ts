import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../../scripts/jest/startStore'
import { getBenePayload } from '../addBeneficiary/payload'
import type { Payee } from '../types'
import { getFilteredBeneList, ServiceProviderValues } from './filters'
import { fetchBeneficiaries, missingFieldsOf } from './state'
import { isOptionalIn, personalDetailValidations } from './validations'

jest.mock('@/core/network/makeNetworkCall')

const payees = [
  ['own', 'WYVA', 'AE', 'AED'],
  ['gold', 'WYVA', 'AE', 'XAU'],
  ['local', 'LOCAL', 'AE', 'AED'],
  ['draft', 'LOCAL', 'AE', 'AED', 'DRAFT'],
  ['india', 'QRIN', 'IN', 'INR'],
  ['london', 'INFT', 'GB', 'GBP'],
].map(
  ([id, serviceTypeCode, bankCountryISO, currency, status]) =>
    ({ id, nickname: id, accountNumber: id, serviceTypeCode, bankCountryISO, currency, status }) as Payee,
)

test.each([
  [{ source: { currency: 'AED', accountNumber: 'own' } }, 'gold local india london'],
  [{ source: { currency: 'XAU', accountNumber: 'gold' } }, 'own local'],
  [{ source: { currency: 'EUR' } }, 'own local india london'],
  [{ source: { currency: 'AED', cardNo: '1' } }, 'local india'],
  [{ filter: ServiceProviderValues.INT, query: 'LON' }, 'london'],
  [{ filter: ServiceProviderValues.LOC }, 'local'],
])('the list for %j', (wanted, ids) =>
  expect(
    getFilteredBeneList(payees, wanted)
      .map(({ id }) => id)
      .join(' '),
  ).toBe(ids),
)

test('payees in the UAE have a country and those at this bank its name, also if the bank omits them', async () => {
  const data = ['WAVA', 'LOCAL', 'INFT'].map((serviceTypeCode) => ({ serviceTypeCode }))
  jest.mocked(makeNetworkCall).mockResolvedValueOnce({ data: { data } } as never)
  const { response } = await startStore(fetchBeneficiaries.reducer).after(fetchBeneficiaries.request())
  expect(response).toEqual([
    { serviceTypeCode: 'WAVA', bankCountryISO: 'AE', bankName: 'Velmora' },
    { serviceTypeCode: 'LOCAL', bankCountryISO: 'AE' },
    { serviceTypeCode: 'INFT' },
  ])
})

test('a field that is missing and incorrect counts as incorrect, and an empty result is ignored', () => {
  const missingFields = [
    { fieldName: 'city', missing: true },
    { fieldName: 'state', missing: false },
  ]
  const quickRemitEligibilityResult = { missingFields, incorrectFields: [{ fieldName: 'city', incorrect: true }] }
  expect(missingFieldsOf({ inftEligibilityResult: {}, quickRemitEligibilityResult })).toEqual({ city: 'incorrect' })
})

test.each([
  [{ bankName: 'Velmora', bankCountryISO: 'AE' }, 'WAVA'],
  [{ bankName: 'Gulf Pearl Bank', bankCountryISO: 'AE' }, 'LOCAL'],
  [{ bankName: 'Gulf Pearl Bank', bankCountryISO: 'AE', currency: 'USD' }, 'INFT'],
  [{ bankName: 'Velmora', bankCountryISO: 'EG' }, 'INFT'],
])('%j is saved as %s, without empty fields', (draft, serviceTypeCode) => {
  const record = getBenePayload({ ...draft, beneficiaryEmail: '' }, false)
  expect(record).toMatchObject({ serviceTypeCode, toBeEncrypted: { source: serviceTypeCode } })
  expect(Object.keys(record).join()).not.toMatch(/beneficiaryEmail|documentType|existingBeneficiaryId/)
})

test('a passport is sent as a document', () =>
  expect(getBenePayload({ beneficiaryPassport: 'P1' }, false)).toMatchObject({
    documentNumber: 'P1',
    documentType: 'POC',
  }))

const country = {
  code: 'IN',
  name: 'India',
  optionalAttributes: ['beneficiaryMobileNumber', 'beneficiaryCity'].map((fieldName) => ({ fieldName })),
  formattingRules: {
    beneficiaryMobileNumberMaxLength: 10,
    beneficiaryMobileNumberRegex: '^[6-9][0-9]*$',
    beneficiaryPostalCodeRegex: '^[0-9]*$',
  },
}

test.each([
  ['beneficiaryMobile', '9876543210', true, true],
  ['beneficiaryMobile', '1876543210', false, true],
  ['beneficiaryMobile', '987654', false, true],
  ['beneficiaryPostalCode', 'AB1', false, false],
  ['beneficiaryCity', 'Kochi', true, false],
])('the country’s rules apply to %s %s, whether or not it lists the field', (name, value, passes, isOptional) => {
  const rules = personalDetailValidations(country, (key: string) => key)[name]!
  expect(rules.every((rule) => !rule(value, {}))).toBe(passes)
  expect(isOptionalIn(country, name)).toBe(isOptional)
})

test.each([
  ['fullName', true],
  ['finalName', false],
])('for a company’s account, a %s of one word passes: %s', (name, passes) => {
  const rules = personalDetailValidations(country, (key: string) => key)[name]!
  expect(rules.every((rule) => !rule('Ravi', { beneficiaryAccountType: 'COMPANY' }))).toBe(passes)
})

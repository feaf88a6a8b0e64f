import '@/core/i18n/coreTexts'
import { translate as t } from '@/core/i18n/texts'
import { noteBankTime } from '@/core/utils/dates'
import { beneficiaryOf } from './add/details'
import type { DetailFormParams } from './add/kinds'
import { getAllBankDataFields } from './bankSearch/bankData'
import { addFieldOnExchangeAccountType } from './older/intlBeneFormBuilders'
import { BeneficiaryFilterTypes } from './shared/beneficiaryEnums'
import {
  getAddressFieldsValidation,
  getBeneFullNameValidation,
  getOptionalAttributes,
  nameChanger,
  routingCodeRules,
  type TextRules,
} from './shared/beneficiaryFieldRules'
import { coolingText, createdTexts, durationText, payableFrom } from './shared/cooling'
import { filterBeneficiaries, offeredKinds } from './shared/listRules'
import { type Beneficiary, BeneficiaryStatus, type CountryRules, TransferType } from './shared/vocabulary'
import { inOneList } from './state'

const passes = (rules: TextRules | undefined, value: string) => !rules!.some((rule) => rule(value, undefined))
const attribute = (fieldName: string, required = false) => ({ fieldName, required })

describe('a country’s rules', () => {
  const mobile = (required: boolean) =>
    getOptionalAttributes({ optionalAttributes: [attribute('beneficiaryMobile', required)] }, t).validations
      .beneficiaryMobile
  const name = (formattingRules: CountryRules['formattingRules']) =>
    getBeneFullNameValidation({ formattingRules }, t).validations.fullName
  const company = { beneficiaryAccountType: 'COMPANY' }
  const address = getAddressFieldsValidation({ addressRegex: '^[a-z]+$', addressLine1Required: true }, t).validations
  const routing = (code: string) =>
    routingCodeRules({ routingCode: { code, length: 5, required: true, routingCodeRegex: '' } }, t)

  test.each<[string, TextRules | undefined, string[], string[]]>([
    ['a mobile number', mobile(false), ['', '1234567', '1'.repeat(15)], ['123456', '1'.repeat(16), '123456a']],
    ['a required one', mobile(true), ['1234567'], ['']],
    ['a full name', name({}), ['Anna Vogel'], ['', 'Anna', ' Anna ']],
    ['a single name', name({ beneficiarySingleNameAllowed: true, beneficiaryNameMinLength: 9 }), ['Ravi'], [' ']],
    ['a company’s name', name({}).map((rule) => (value) => rule(value, company)), ['Emaar'], ['']],
    [
      'a name’s length',
      name({ beneficiaryNameMinLength: 4, beneficiaryNameMaxLength: 5 }),
      ['Al Bo'],
      ['A B', 'Al Bob'],
    ],
    ['a required address line', address.addressLine1, ['street'], ['', 'street!']],
    ['an optional one', address.addressLine2, [''], ['!']],
    ['a transit number', routing('TRNO'), ['123', '12345'], ['', '123456']],
    ['any other routing code', routing('BSB'), ['12345'], ['123']],
  ])('for %s', (_, rules, good, bad) => {
    expect([...good, ...bad].filter((value) => passes(rules, value))).toEqual(good)
  })

  test('may have their lengths as text', () => {
    const country = { addressMinLength: '3', iban: { length: '22' } } as unknown as CountryRules
    const short = getAddressFieldsValidation(country, t).validations.addressLine1?.map((rule) => rule('ab', undefined))
    expect(short).toEqual(['Please enter at least 3 characters'])
    const account = addFieldOnExchangeAccountType('', country, t).find(({ id }) => id === 'accountNumber')
    expect(passes(account?.validation, 'DE89370400440532013000')).toBe(true)
  })

  test('put the fields into their groups, whatever their order', () => {
    const names = ['beneficiaryState', 'beneficiaryCity', 'beneficiaryPassport', 'beneficiaryMobile']
    const { addressSchema, detailSchema, ...rest } = getOptionalAttributes(
      {
        optionalAttributes: names.map((one) => attribute(one)),
        mandatoryAttributes: [attribute('beneficiaryRelationship', true)],
      },
      t,
    )
    expect(addressSchema.map((one) => one.name)).toEqual(['beneficiaryCity', 'beneficiaryState'])
    expect(detailSchema.map((one) => one.name)).toEqual([
      'beneficiaryMobile',
      'beneficiaryRelationship',
      'beneficiaryPassport',
    ])
    expect(rest).toMatchObject({ isBeneficiaryRelationShipRequired: true, accountNumberMaxLength: 34 })
  })
})

test.each([
  [TransferType.LOCAL, 'AE', 'LOCAL'],
  [TransferType.NON_AED_LOCAL, 'AE', 'INFT'],
  [TransferType.INTERNATIONAL, 'IN', 'INFT'],
  [TransferType.QUICK_REMIT, 'IN', 'QRIN'],
  [TransferType.QUICK_REMIT, 'PK', 'QRPK'],
  [TransferType.QUICK_REMIT, 'PH', 'INFT'],
])('a beneficiary for %s in %s is sent as %s, without empty fields', (kind, code, serviceTypeCode) => {
  const step = { kind, selectedCountry: { code, name: '' }, searchResponse: { bankName: 'B', ibanNumber: 'X1' } }
  expect(beneficiaryOf(step as DetailFormParams, { nickname: ' Al ', addressLine2: '' })).toEqual({
    serviceTypeCode,
    bankCountryISO: code,
    bankName: 'B',
    accountNumber: 'X1',
    nickname: 'Al',
  })
})

test('a service with sub-types offers those, and quick remit only if it isn’t restricted', () => {
  const services = [
    { serviceTypeCode: 'QRT' },
    { serviceTypeCode: 'LOCAL', subTypes: ['LOCAL-NON-AED'] },
    { serviceTypeCode: 'M2M' },
  ]
  expect(offeredKinds(services, false)).toEqual(['LOCAL-NON-AED', 'QRT'])
  expect(offeredKinds(services, true)).toEqual(['LOCAL-NON-AED'])
})

test.each([
  [BeneficiaryFilterTypes.LOCAL, ['LOCAL AE']],
  [BeneficiaryFilterTypes.LOCAL_NON_AED, ['INFT AE']],
  [BeneficiaryFilterTypes.INTERNATIONAL, ['INFT DE', 'INFT PH']],
  [BeneficiaryFilterTypes.QUICK_REMIT, ['INFT PH', 'QRIN IN']],
])('filter %s shows %j', (key, shown) => {
  const all = ['WAVA AE', 'LOCAL AE', 'INFT AE', 'INFT DE', 'INFT PH', 'QRIN IN'].map(
    (id) => ({ id, serviceTypeCode: id.slice(0, -3), bankCountryISO: id.slice(-2) }) as Beneficiary,
  )
  expect(filterBeneficiaries(all, all.slice(-2), key).map(({ id }) => id)).toEqual(shown)
})

test('a new beneficiary’s page shows the waiting time, or what can be sent meanwhile', () => {
  const cooling = { status: BeneficiaryStatus.IN_COOLING_PERIOD, activeAfterDuration: '03:59' }
  const limited = { ...cooling, coolingLimitAmount: 5000, coolingLimitCount: 2 }
  for (const one of [cooling, { ...limited, serviceTypeCode: TransferType.LOCAL }]) {
    expect(createdTexts(one, false, t)).toEqual({ headerSubTitle: expect.stringContaining('**4 hours**') })
    expect(coolingText(one, t)).toContain('4 hours')
  }
  expect(createdTexts(limited, false, t).headerSubTitle).toMatch(/5,000.* 2 transfers/)
  expect(createdTexts(limited, true, t).subTitleBottom).toMatch('7,000')
  expect(createdTexts({ ...limited, status: BeneficiaryStatus.ACTIVE }, false, t)).toEqual({})
})

test.each([
  ['00:20', '20 minutes'],
  ['00:01', '1 minute'],
  ['12:00', '12 hours'],
  ['03:59', '4 hours'],
  [24, '24 hours'],
  ['1', '1 hour'],
  ['', ''],
  [undefined, ''],
  ['soon', ''],
])('a cooling period of %j reads "%s"', (duration, text) => expect(durationText(duration, t)).toBe(text))

test.each([
  ['2026-06-15T06:00:00Z', '03:59', '1:59 PM today, UAE time'],
  ['2026-06-15T18:00:00Z', '03:59', '1:59 AM tomorrow, UAE time'],
  ['2026-06-15T06:00:00Z', 72, '18/06/2026 10:00 AM, UAE time'],
  ['2026-06-15T06:00:00Z', undefined, ''],
])('at %s a cooling period of %j ends at "%s", even if it is read later', (now, activeAfterDuration, text) => {
  jest.useFakeTimers({ now: Date.parse(now) })
  const record = { activeAfterDuration }
  const shown = () => payableFrom(record, t).replace('\u00a0', ' ')
  expect(shown()).toBe(text)
  jest.setSystemTime(Date.now() + 300_000)
  expect(shown()).toBe(text)
  jest.useRealTimers()
})

test('a cooling period ends at the bank’s time, even if the phone’s clock is a day ahead', () => {
  jest.useFakeTimers({ now: Date.parse('2026-06-16T06:00:00Z') })
  noteBankTime('Mon, 15 Jun 2026 06:00:00 GMT')
  expect(payableFrom({ activeAfterDuration: '03:59' }, t)).toBe('1:59\u00a0PM today, UAE time')
  noteBankTime('Tue, 16 Jun 2026 06:00:00 GMT')
  jest.useRealTimers()
})

test('a phone in the UAE doesn’t name the time zone', () => {
  jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValueOnce(-240)
  expect(payableFrom({ activeAfterDuration: 24 }, t)).toMatch(/[AP]M tomorrow$/)
})

test.each([
  ['', '', 'Omar Khalid', 'Omar'],
  ['Omar K', 'Omar', 'Ali Khalid', 'Ali'],
  ['Omar K', 'Brother', 'Omar Khalid', 'Brother'],
  ['', '', 'O’Neil', ''],
])(
  'after "%s" with the nickname "%s" is renamed to "%s", the nickname is "%s"',
  (before, nickname, fullName, after) => {
    const values = { fullName: before, nickname }
    nameChanger({ values, set: (name, value) => void (values[name] = value) })(fullName)
    expect(values).toEqual({ fullName, nickname: after })
  },
)

test('a list of beneficiaries may be flat or in sections, of which one may be empty', () => {
  const [one, other] = [{ id: '1' }, { id: '2' }] as [Beneficiary, Beneficiary]
  expect(inOneList({ data: [one, other] })).toEqual([one, other])
  const sections = [{ sectionLabel: 'A', data: [one] }, { sectionLabel: 'B' }, { sectionLabel: 'C', data: [other] }]
  expect(inOneList({ data: sections })).toEqual([one, other])
  expect(inOneList({})).toEqual([])
})

test('choosing another state clears the city and the branch, the same one keeps them', () => {
  const choices = { bankNames: 'B', state: 'Goa', city: 'Panaji', bankBranches: { bankName: 'B' } }
  expect(getAllBankDataFields('Kerala', choices, 'state')).toEqual({ bankNames: 'B', state: 'Kerala' })
  expect(getAllBankDataFields('Goa', choices, 'state')).toEqual(choices)
})

test('an exchange house has a field for the final beneficiary after its own name, which may contain blanks', () => {
  const fieldsOf = (type: string) => addFieldOnExchangeAccountType(type, { code: 'PH', name: '' }, t)
  expect(
    fieldsOf('exAccount')
      .map(({ id }) => id)
      .join(),
  ).toContain('fullName,finalName')
  expect(fieldsOf('COMPANY').map(({ id }) => id)).not.toContain('finalName')
  expect(passes(fieldsOf('').find(({ id }) => id === 'fullName')?.validation, 'Jose Reyes')).toBe(true)
})

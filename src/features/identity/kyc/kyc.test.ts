import { EMPLOYMENT_STATUS } from './constants'
import { type BankProfile, employmentFacts, type Profile, transformData } from './profile'
import { setActiveProfile } from './state'
import { noteAnswered, openStepOf, stepAfter, stepsOf, withoutStaleAnswers } from './steps'
import { buildKycSubmitPayload, buildSponsorDetailsPayload, needsUndertaking } from './submission'
import { toExplain } from './wealth/sowRules'
import { declarationIn, setSowDetails, uiViewReducer } from './wealth/state'

const { EMPLOYED, SELF_EMPLOYED, NOT_EMPLOYED, UNKNOWN } = EMPLOYMENT_STATUS
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString()
const employee: BankProfile = {
  id: '1',
  name: 'Sara',
  customerIdentifier: 'IND_SAL_NORM',
  employerName: 'Marsa',
  salary: 9000,
  uaeResident: 'Y',
  nationalIdExpiry: inHours(2400),
}
const profile = (record: Partial<BankProfile> = {}, answers: Partial<Profile> = {}) => ({
  ...transformData({ ...employee, ...record })[0]!,
  ...answers,
})

/** Marks all steps of the profile as answered. */
const answered = (who: Profile) => stepsOf(who).reduce((before, name) => noteAnswered(name, before), who)

test.each([
  [{ employerName: '' }, 1, UNKNOWN],
  [{ customerIdentifier: 'IND_OTH_HWFE' }, 2, EMPLOYED],
  [{ customerIdentifier: 'IND_OTH_HWFE', employerName: '' }, 2, NOT_EMPLOYED],
  [{ customerIdentifier: 'IND_OTH_PEPX', company: 'Cedar' }, 3, SELF_EMPLOYED],
  [{ customerIdentifier: 'IND_UMP_LVL3' }, 3, NOT_EMPLOYED],
  [{ customerIdentifier: undefined }, 1, UNKNOWN],
])('the record %j starts at level %i with status %i', (record, defaultRiskLevel, currentStatus) => {
  expect(profile(record)).toMatchObject({ defaultRiskLevel, currentStatus })
})

test('a passport is required from 14 days before its end, and without a date', () => {
  const dates = [inHours(15 * 24), inHours(14 * 24), undefined]
  expect(dates.map((passportExpiryDate) => profile({ passportExpiryDate }).passportRequired)).toEqual([
    false,
    true,
    true,
  ])
})

test.each([
  ['IN_PROGRESS', 'IN_PROGRESS'],
  [{ id: 'DECLINED' }, 'DECLINED'],
  [{ status: 'UPDATED' }, 'UPDATED'],
  [{}, undefined],
  ['ARCHIVED', undefined],
  [undefined, undefined],
])('an update with the bank’s status %j has the status %s', (statusTracker, step) => {
  expect(profile({ statusTracker }).statusTracker).toBe(step)
})

const ended = { nationalIdExpiry: inHours(-36) }
test.each<[string, Profile, string]>([
  ['an employee', profile(), 'tax residence'],
  [
    'an owner in a listed industry',
    profile({}, { newStatus: SELF_EMPLOYED, listOfHighRiskCompanies: ['luxury'] }),
    'business wealth tax residence',
  ],
  ['a gold customer', profile({ customerSegment: 'CUSTGOLD' }), 'wealth tax residence'],
  ['an older card', profile(ended, { eidDetails: { nationality: 'IN' } }), 'tax residence EIDA VISA'],
  ['a newer card', profile(ended, { eidDetails: { issue_date: '2024-01-01' } }), 'tax residence EIDA'],
  ['a declared non-resident', profile({ ...ended, declaredNR: true }), 'tax PASSPORT'],
  [
    'a customer sponsored by an owner',
    profile({}, { newStatus: NOT_EMPLOYED, sponsorEmploymentType: SELF_EMPLOYED }),
    'tax residence SPONSOREID SPONSORVISA sponsorEmployment sponsorBusiness',
  ],
  ['a Gulf national without work', profile({ gcc: true }, { newStatus: NOT_EMPLOYED }), 'tax residence'],
])('the steps of %s', (_, who, between) => {
  expect(stepsOf(who).join(' ')).toBe(`employment income ${between} address summary`)
})

test.each([
  ['another salary', {}, 'income', 'summary'],
  ['another employer', { newemployerName: 'Marsa' }, 'employment', 'income'],
  ['an own business in place of a salary', { newStatus: SELF_EMPLOYED }, 'employment', 'income'],
  ['a home abroad', { uaeResident: 'N' }, 'residence', 'PASSPORT'],
] as const)('from the summary, %s opens only the steps that it affects', (_, correction, corrected, next) => {
  const whole = answered(profile())
  expect(stepAfter(corrected, noteAnswered(corrected, { ...whole, ...correction }))).toBe(next)
})

test('answers of steps that are no longer needed are not sent', () => {
  const owner = answered(
    profile({}, { newStatus: SELF_EMPLOYED, listOfHighRiskCompanies: ['luxury'], sow: { OTHERS: { assetValue: 1 } } }),
  )
  const sponsored = answered({ ...owner, newStatus: NOT_EMPLOYED, sponsorEid: { nationality: 'IR' } })
  const left = answered({ ...sponsored, newStatus: EMPLOYED })
  expect(buildKycSubmitPayload(withoutStaleAnswers(left), false)).toMatchObject({
    riskLevel: 'Level1',
    salary: 9000,
    annualIncome: '0',
    companyCode: '18',
    sourceOfWealth: null,
    listOfHighRiskCompanies: null,
    sponsorDetails: undefined,
  })
})

const sponsorVisa = { identity_number: '201' }
test.each<[string, Partial<Profile>, Partial<Profile>, Partial<Profile>, string]>([
  [
    'another sponsor',
    { newStatus: NOT_EMPLOYED, sponsorEid: { identity_number: '784' }, sponsorVisa, sponsorEmploymentType: EMPLOYED },
    { sponsorEid: { identity_number: '785' } },
    { sponsorVisa: undefined, sponsorEmploymentType: undefined },
    'SPONSORVISA',
  ],
  [
    'another own company',
    { newStatus: SELF_EMPLOYED, newCompany: 'Cedar', newAnnualIncome: 90_000, listOfHighRiskCompanies: [] },
    { newCompany: 'Dunes' },
    { newAnnualIncome: undefined, listOfHighRiskCompanies: undefined },
    'income',
  ],
  [
    'another employer',
    { newStatus: EMPLOYED, newemployerName: 'Marsa', newSalary: 9000 },
    { newemployerName: 'Sahel' },
    { newSalary: undefined },
    'income',
  ],
])('%s doesn’t take over the answers about the first, and its steps are open', (_, first, second, forgotten, open) => {
  const before = answered(profile({}, first))
  expect([withoutStaleAnswers(before), openStepOf(before)]).toEqual([expect.objectContaining(first), undefined])
  const after = { ...before, ...second }
  expect([withoutStaleAnswers(after), openStepOf(after)]).toEqual([expect.objectContaining(forgotten), open])
  // Choosing the first option again restores its answers.
  expect(withoutStaleAnswers({ ...after, ...first })).toMatchObject(first)
})

test('a corrected address is sent while the customer works there', () => {
  const organizationAddress = { organization: 'Marsa', city: 'Dubai' }
  const sent = (answers: Partial<Profile>) =>
    buildKycSubmitPayload(profile({}, { organizationAddress, ...answers }), false).organizationAddress
  expect([{}, { newemployerName: 'Sahel' }, { newStatus: NOT_EMPLOYED }].map(sent)).toEqual([
    organizationAddress,
    undefined,
    undefined,
  ])
})

test('a declared non-resident sends the passport, a Gulf sponsor no papers, and a citizen no visa', () => {
  const abroad = profile({ declaredNR: true }, { passportDetails: { identity_number: 'N1', nationality: 'NO' } })
  expect(buildKycSubmitPayload(abroad, false)).toMatchObject({
    uaeResident: 'N',
    passportId: 'N1',
    passportIssueCountry: 'NO',
  })
  const sponsored = profile(
    {},
    {
      newStatus: NOT_EMPLOYED,
      sponsorEid: { nationality: 'OM', identity_number: '784' },
      sponsorEmploymentType: EMPLOYED,
    },
  )
  expect(buildSponsorDetailsPayload(sponsored)).toEqual({
    employmentType: EMPLOYED,
    highRiskBusinesses: null,
    nationality: 'OM',
  })
  const citizen = profile({}, { eidDetails: { nationality: 'AE', expiry_date: '2030-01-01' } })
  expect(buildKycSubmitPayload(citizen, false)).toMatchObject({ visaNumber: null, visaExpiryDate: undefined })
})

test.each([
  ['IR', 'CA', true],
  ['IR', 'AE', false],
  ['IR', 'US', false],
  ['IR', 'SY', false],
  ['RU', 'CA', false],
])('born in %s, a national of %s gives an undertaking: %s', (countryOfBirth, nationality, isAsked) => {
  expect(
    needsUndertaking(profile({ nationality }, { crsDetailsFinal: { taxResidency: 'N', countryOfBirth, crsList: [] } })),
  ).toBe(isAsked)
})

test('only an exact level-2 profession means self-employed, and a sponsor’s name is compared without case', () => {
  const known = profile({ visaSponsorName: 'Marsa' })
  expect(employmentFacts(known, { efrDesignation: 'PARTNER', efrVisaSponsor: 'MARSA' })).toEqual({
    l2VisaProfession: true,
    isSelfEmployed: true,
    isSponsorMismatch: false,
  })
  expect(employmentFacts(known, { efrDesignation: 'Managing Partner', efrVisaSponsor: 'Cedar' })).toEqual({
    l2VisaProfession: false,
    isSelfEmployed: false,
    isSponsorMismatch: true,
  })
})

test('only the parts of an earlier declaration that have the current format are reused', () => {
  const sow = { OTHERS: { assetValue: 5, assetType: 'Art' }, properties: [] }
  expect(declarationIn({ ...sow, REAL_ESTATE: 5, netWealth: { total: 5 } })).toEqual(sow)
  expect(declarationIn([{ type: 'OTHERS', value: 5 }])).toEqual({})
})

test('wealth is explained by the limits of the segment, and another holder starts without it', () => {
  const sow = { REAL_ESTATE: { assetValue: 4_000_000 } }
  const limits = { goldNetWealth: 3_000_000, pvtNetWealth: 10_000_000, realEstate: 0 }
  expect(toExplain(sow, limits, 'CUSTGOLD')).toEqual({ properties: true, otherAsset: false, netWealth: true })
  expect(toExplain(sow, limits, 'CUSTPVT').netWealth).toBe(false)
  const declared = uiViewReducer(undefined, setSowDetails(sow))
  expect(uiViewReducer(declared, setActiveProfile(profile())).sow.sowDetails).toEqual({})
})

import * as routes from '@/core/navigation/routeNames'
import { earlierAnswers, needsDeclaration, payloadOf, withAnswers, withTick } from './answers'
import { convertStoredDocuments } from './documentFiles'
import { firstStep } from './firstStep'
import { CustomerDetailsInitialState, getBannerMsgs, reviewDetailsOf, validateFields } from './localEquitiesFormHelpers'
import { eligibilityOf } from './state'
import type { City, StoredDocument } from './types'

jest.mock('@/core/files/files', () => ({
  keepFile: async ({ name, fileType }: { name: string; fileType: string }) => `${name}.${fileType}`,
}))

test.each([
  [{ eligible: true }, false, routes.ROUTE_LOCAL_EQUITIES_DESCRIPTION],
  [{ eligible: true }, true, routes.ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN],
  [{ eligible: true, journeyStatus: 'JOURNEY_COMPLETED' }, false, routes.ROUTE_LOCAL_EQUITIES_DESCRIPTION],
  [{ journeyStatus: 'JOURNEY_COMPLETED' }, true, routes.ROUTE_LOCAL_EQUITIES_START_TRADING],
  [{ journeyStatus: 'DFM_REQUEST_COMPLETED' }, false, routes.ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN],
  [{ eligible: false }, false, routes.ROUTE_LOCALEQUITIES_ELIGIBILITY_ERROR_SCREEN],
  [{}, false, routes.ROUTE_LOCAL_EQUITIES_DESCRIPTION],
])('a visit with %j (for an IPO: %s) begins at %s', (eligibility, isForIpo, route) => {
  expect(firstStep(eligibility, isForIpo)).toBe(route)
})

test.each([
  [['WLEOS_5010', 'WELOS_5012'], 'WELOS_5012'],
  [['WLEOS_5010', 'WLEOS_5011'], 'WLEOS_5010'],
])('of the reasons %j, %s is shown, whatever else the response contains', async (codes, errorCode) => {
  const data = { eligible: true, errorDetails: codes.map((code) => ({ errorCode: code })) }
  await expect(async () => eligibilityOf({ data })).rejects.toEqual({ errorCode, isIneligible: true })
})

test.each([
  ['2999-01-01', { fileFront: 'EIDA_FRONT.jpg', fileBack: 'EIDA_BACK.jpg' }],
  ['2001-01-01', { fileBack: 'EIDA_BACK.jpg' }],
  ['soon', { fileBack: 'EIDA_BACK.jpg' }],
])('a stored ID that ends %s is offered as %j', async (expiryDate, files) => {
  const side = (customerDocumentType: StoredDocument['customerDocumentType']) => ({
    customerDocumentType,
    fileType: 'JPEG',
    base64: 'AA==',
    expiryDate,
  })
  expect(await convertStoredDocuments('EIDA', { eidFront: side('EIDA_FRONT'), eidBack: side('EIDA_BACK') })).toEqual(
    files,
  )
})

test('an unknown refusal is shown as an unreadable document of its kind', () => {
  expect(getBannerMsgs('OTHER', 'PASSPORT')).toMatch(/\.inValidPassport$/)
  expect(getBannerMsgs('WELOS_5022', 'EIDA')).toMatch(/\.eidMisMatch$/)
})

describe('answers', () => {
  test.each(['Yes', 'نعم'])('an earlier "%s" comes back, and leads to the declaration again', (text) => {
    const answers = [
      { answerId: 1, text, textValue: 'Director', selected: true },
      { answerId: 2, text: 'No' },
    ]
    const entries = earlierAnswers([
      { questionId: 1, question: '', type: 'BOOLEAN', answers },
      { questionId: 2, question: '', type: 'BOOLEAN', answers: [{ answerId: 3, text: 'Yes' }] },
    ])
    expect(entries).toEqual([{ questionId: 1, answersList: [{ answerId: 1, text, textValue: 'Director' }] }])
    expect(needsDeclaration(payloadOf(entries, 'INSIDER'))).toBe(true)
  })

  test('a typed "Yes" needs no declaration, and an answer is sent once', () => {
    const first = { answerId: 5, textValue: 'Yes' }
    const payload = payloadOf([{ questionId: 1, answersList: [first, { answerId: 5, textValue: 'again' }] }], 'INSIDER')
    expect(payload.questionsList[0]?.answersList).toEqual([first])
    expect(needsDeclaration(payload)).toBe(false)
  })

  test('a question is open again when its last tick is taken away', () => {
    const ticked = withTick([], 7)
    expect(withAnswers([{ questionId: 1, answersList: ticked }], 1, withTick(ticked, 7))).toEqual([])
  })
})

describe('details', () => {
  const values = { ...CustomerDetailsInitialState, addressCity: 'Al Ain', addressLine: 'Villa_4', arabicName: 'دلال' }
  const t = (key: string) => (key.endsWith('length') ? '2 to 50' : key.replace('validation.', ''))

  test.each([
    [{}, false, {}],
    [{}, true, { addressPOBox: 'cannotBeEmpty' }],
    [{ addressPOBox: '12A' }, true, { addressPOBox: 'invalid_format' }],
    [{ addressPOBox: '12A' }, false, {}],
    [{ addressCity: 'A' }, false, { addressCity: '2 to 40' }],
    [{ addressCity: 'Al_Ain' }, false, { addressCity: 'invalid_format' }],
    [{ arabicName: 'Dalal' }, false, { arabicName: 'invalid_format' }],
  ])('%j with a numeric PO box %s has the problems %j', (change, isNumeric, problems) => {
    const found = Object.entries(validateFields({ ...values, ...change }, t, isNumeric, true))
    expect(Object.fromEntries(found.filter(([, problem]) => problem))).toEqual(problems)
  })

  const city = (cityName: string): City => ({ cityId: `id ${cityName}`, cityName, regionId: 'R', regionName: 'Region' })
  test.each([
    [[], undefined],
    [[city('Manama')], 'id Manama'],
    [[city('Dubai'), city('Al Ain')], 'id Al Ain'],
  ])('a country with the cities %j sends the id %s', (cities, id) => {
    const details = reviewDetailsOf(values, { code: 'AE', name: '', cities }, false)
    expect([details.city, details.tradeNetCityId, details.arabicName]).toEqual(['Al Ain', id, ''])
  })
})

import { type ReadCard, readingOf } from './eidReading'
import { offerVariantOf, primaryActionOf } from './progress'
import { daysOf } from './slotDays'

it.each<[ReadCard, object]>([
  [
    { name_front: 'Dana', identity_number: '784', nationality_code: 'ARE', nationality: 'Emirates', gender: 'Female' },
    { name: 'Dana', emiratesId: '784', nationality: 'AE', gender: 'F' },
  ],
  [
    { properties: { name: 'Dana', nationality: 'JO', birth_date: '1994-01-02' } },
    { name: 'Dana', nationality: 'JO', dateOfBirth: '1994-01-02' },
  ],
  [{ nationality: 'Jordan' }, {}],
])('reads of the card %j', (card, reading) => expect(JSON.parse(JSON.stringify(readingOf(card)))).toEqual(reading))

it.each([
  ['PENDING', 'pending', 'ntbLanding.loanOffer.pending.btnText'],
  ['ERROR', 'pending', 'ntbLanding.loanOffer.pending.btnText'],
  ['COMPLETED', 'completed', 'ntbLanding.salaryTransferAccount.openAccount'],
  ['IN_PROGRESS', 'resume', 'actions.close'],
])('an offer that is %s is shown as %s', (status, variant, title) => {
  expect(offerVariantOf(status)).toBe(variant)
  expect(primaryActionOf({ loanOffer: { status }, casaAccount: { status: 'PENDING' } }).title).toBe(title)
})

it.each([
  ['PENDING', 'ntbLanding.uploadDocuments.btnText'],
  ['COMPLETED', 'actions.createCredentials'],
])('with documents that are %s the next step is "%s"', (documentsStatus, title) =>
  expect(primaryActionOf({ loanOffer: { status: 'COMPLETED' }, documentsStatus }).title).toBe(title),
)

it('groups free times by their day, however the bank lists them', () => {
  const slot = (timeslotId: string) => ({ timeslotId, timeslotStart: '10:00', timeslotEnd: '11:00' })
  const days = [
    { date: '2027-01-04', slots: [slot('a'), slot('b')] },
    { date: '2027-01-05', slots: [slot('c')] },
  ]
  expect(daysOf(days)).toEqual(days)
  expect(daysOf(days.flatMap(({ date, slots }) => slots.map((one) => ({ ...one, date }))))).toMatchObject(days)
  expect(daysOf([slot('a'), slot('b')])).toEqual([{ date: '', slots: [slot('a'), slot('b')] }])
})

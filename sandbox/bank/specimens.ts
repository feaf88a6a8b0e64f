import type { Fields } from '../http/fields'
import type { Applicant, Bank } from './Bank'
import { controls } from './controls'
import { countryName, threeLettersOf } from './countries'
import type { Facts } from './model'
import { DAY, emiratesIdOf, randomFrom } from './numbers'
import { refuse } from './refusal'
import { dayOf } from './statement'

/** The sandbox doesn't read pictures: every upload counts as the specimen chosen on the bank's page. */
const specimen = controls.choice('Identity document', [
  'Good',
  'Expired',
  'A minor’s',
  'A small child’s',
  'A pensioner’s',
  'Unreadable',
  'An existing customer’s',
  'Somebody else’s',
])

type Holder = Pick<Facts, 'name' | 'born' | 'gender' | 'nationality' | 'emiratesId' | 'passport' | 'employer'>
type Showing = { bank: Bank; applicant: Applicant; body: Fields }

const YEAR = 365.25 * DAY
const AGES: Partial<Record<ReturnType<typeof specimen>, number>> = {
  // Not 14, the age on the documents of customers' children: another age makes it another person.
  'A minor’s': 15,
  'A small child’s': 8,
  'A pensioner’s': 70,
}

/** A person who isn't a customer; the same one in all steps of an application. */
function newPerson(seed: string, name: string, age: number, now: number): Holder {
  const random = randomFrom(seed)
  const born = `${new Date(now).getUTCFullYear() - age - 1}-12-31`
  return {
    name,
    born,
    gender: 'F',
    nationality: 'JO',
    emiratesId: emiratesIdOf(Number(born.slice(0, 4)), random),
    passport: `N${random.digits(8)}`,
    employer: age < 18 ? '' : 'Marsa Trading',
  }
}

/**
 * The document in an upload. A good one belongs to the customer, or to a newcomer aged 32. With `ofAge` it belongs to
 * another person of that age: a child, a sponsor.
 */
export function documentShown({ bank, applicant, body }: Showing, ofAge?: number) {
  const chosen = specimen(bank)
  if (!body.uploads().some(({ bytes }) => bytes.length)) refuse('E_INVALID_OCR_BLANK', 'No picture was uploaded.')
  if (chosen === 'Unreadable') refuse('E_OCR_UNABLE_TO_PROCESS', 'The document cannot be read.')
  const now = bank.clock()

  function holderOf(): Holder {
    if (chosen === 'An existing customer’s') return bank.customers[0]!.facts
    if (chosen === 'Somebody else’s') return newPerson(`${applicant.token} other`, 'Rana Walid Darwish', 41, now)
    const age = AGES[chosen] ?? ofAge
    if (age === undefined && applicant.customer) return applicant.customer.facts
    return newPerson(`${applicant.token} ${age}`, 'Dana Sami Barakat', age ?? 32, now)
  }

  const { name, born, gender, nationality, emiratesId, passport, employer } = holderOf()
  const expires = now + (chosen === 'Expired' ? -40 * DAY : 2 * YEAR)
  return {
    /** with the fields that `admit` takes */
    holder: { name, born, gender, nationality, emiratesId, passport, employer },
    age: Math.floor((now - Date.parse(born)) / YEAR),
    isExpired: expires < now,
    issued: dayOf(expires - 3 * YEAR),
    expires: dayOf(expires),
  }
}

export type ShownDocument = ReturnType<typeof documentShown>

/** Refuses a document that can't be used to open a first account. */
export function checkNewcomer(bank: Bank, { holder, age, isExpired }: ShownDocument) {
  if (isExpired) refuse('E_INVALID_OCR_EID_EXPIRED', 'The document has expired.')
  if (age < 18) refuse('E_INVALID_OCR_EID_MINOR', 'The holder is under age.')
  if (bank.customers.some(({ facts }) => facts.emiratesId === holder.emiratesId))
    refuse('E_JOURNEY_ACCOUNT_ALREADY_EXIST', 'The holder is a customer already.')
}

/** The fields that text recognition returns for an Emirates ID, a passport or a visa. */
export function readingOf({ holder, issued, expires }: ShownDocument) {
  const { name, born, gender, nationality, emiratesId, passport, employer } = holder
  const names = name.split(' ')
  return {
    name_front: name,
    first_name: names[0]!,
    middle_name: names.slice(1, -1).join(' '),
    last_name: names.at(-1)!,
    gender,
    birth_date: born,
    birth_place: nationality === 'JO' ? 'Amman' : countryName(nationality),
    nationality: countryName(nationality),
    nationality_front: countryName(nationality),
    nationality_code: threeLettersOf(nationality),
    identity_number: emiratesId,
    identity_number_front: emiratesId,
    card_number: emiratesId.slice(-9),
    passport_number: passport,
    passport_number_front: passport,
    visa_number: `201/${issued.slice(0, 4)}/${emiratesId.slice(-7)}`,
    profession: employer ? 'Accountant' : 'Student',
    sponsor: employer,
    place_of_issue: 'Dubai',
    issue_date: issued,
    expiry_date: expires,
  }
}

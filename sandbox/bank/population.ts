import type { Bank } from './Bank'
import { despiteFaults } from './faults'
import { makeCustomer } from './makeCustomer'
import type { Customer } from './model'
import { randomFrom } from './numbers'
import { type Person, people } from './people'

type Prepare = (customer: Customer, bank: Bank) => unknown

const anybody = {
  segment: 'CONV',
  born: '1988-03-14',
  gender: 'F',
  nationality: 'AE',
  city: 'Dubai',
  employer: 'Marsa Trading',
  salary: 15_000,
  wealth: 0,
} satisfies Partial<Person>

const added: Person[] = []
const forAll: Prepare[] = []
const gifts: { userName: string; note: string; prepare?: Prepare }[] = []

/** The customers and the data that a feature brings along. Every bank opens with them. */
export const customers = {
  /** A customer of the feature's own; `note` says on the bank's page what can be tried with them. */
  add(person: Pick<Person, 'userName' | 'name' | 'note'> & Partial<Person>, prepare?: Prepare) {
    if ([...people, ...added].some(({ userName }) => userName === person.userName))
      throw new Error(`There is a customer "${person.userName}" already.`)
    added.push({ ...anybody, arabicName: person.name, ...person })
    gifts.push({ userName: person.userName, note: '', prepare })
  },
  /** More for a customer who is there, with a line for the bank's page. */
  give: (userName: string, note: string, prepare?: Prepare) => void gifts.push({ userName, note, prepare }),
  /** What everybody has from the start; it comes before what is given to one. */
  each: (prepare: Prepare) => void forAll.push(prepare),
}

/** There are mobile numbers for so many. */
const PLACES = 800

/** A customer's numbers follow from a place, and the place from a name: they stay when other customers are added. */
export function freePlace(bank: Bank, name: string) {
  const taken = new Set(bank.customers.map(({ place }) => place))
  if (taken.size >= PLACES) throw new Error('The sandbox bank is full.')
  let place = randomFrom(name).whole(100, PLACES - 1)
  while (taken.has(place)) place = (place + 1) % PLACES
  return place
}

export function populate(bank: Bank) {
  bank.customers.splice(0, Infinity, ...people.map((person, place) => makeCustomer(person, place, bank.clock)))
  for (const person of added) bank.customers.push(makeCustomer(person, freePlace(bank, person.userName), bank.clock))
  for (const { userName, parent } of [...people, ...added])
    if (parent) bank.customer(userName).facts.parent = bank.customer(parent).facts.cif

  for (const prepare of forAll)
    despiteFaults('What every customer has', () => {
      for (const customer of bank.customers) prepare(customer, bank)
    })
  for (const { userName, note, prepare } of gifts)
    despiteFaults(`What ${userName} has`, () => {
      const customer = bank.customer(userName)
      prepare?.(customer, bank)
      if (note) customer.notes.push(note)
    })
}

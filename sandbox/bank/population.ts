import type { Bank } from './Bank'
import { despiteFaults } from './faults'
import { makeCustomer } from './makeCustomer'
import type { Customer } from './model'
import { randomFrom } from './numbers'
import { type Person, people } from './people'

type Prepare = (customer: Customer, bank: Bank) => unknown

const defaults = {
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
const preparations: Prepare[] = []
const additions: { userName: string; note: string; prepare?: Prepare }[] = []

/** The customers and data that a feature adds to every new bank. */
export const customers = {
  /** Adds a customer; `note` tells developers on the bank's page what to try with them. */
  add(person: Pick<Person, 'userName' | 'name' | 'note'> & Partial<Person>, prepare?: Prepare) {
    if ([...people, ...added].some(({ userName }) => userName === person.userName))
      throw new Error(`There is a customer "${person.userName}" already.`)
    added.push({ ...defaults, arabicName: person.name, ...person })
    additions.push({ userName: person.userName, note: '', prepare })
  },
  /** Adds data to an existing customer, with a line for the bank's page. */
  give: (userName: string, note: string, prepare?: Prepare) => void additions.push({ userName, note, prepare }),
  /** Adds data to every customer, before `give` and the second argument of `add` run. */
  each: (prepare: Prepare) => void preparations.push(prepare),
}

/** The number of distinct mobile numbers. */
const PLACES = 800

/**
 * A customer's numbers are derived from the place, and the place from the name, so they don't change when other
 * customers are added.
 */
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

  for (const prepare of preparations)
    despiteFaults('What every customer has', () => {
      for (const customer of bank.customers) prepare(customer, bank)
    })
  for (const { userName, note, prepare } of additions)
    despiteFaults(`What ${userName} has`, () => {
      const customer = bank.customer(userName)
      prepare?.(customer, bank)
      if (note) customer.notes.push(note)
    })
}

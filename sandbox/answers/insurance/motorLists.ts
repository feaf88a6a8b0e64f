/*
 * Answers the look-ups a customer goes through to describe a car for motor insurance, from fixed
 * tables and the bank's clock. Make, model, specification and value form a chain: the id of an
 * entry in one list is sent back to ask for the next. An id holds the whole path so far, so no
 * handler keeps state between calls.
 */
import { Endpoints } from '../../../src/core/network/endpoints'
import type { VehicleCategory } from '../../../src/features/insuranceOnboarding/motor/state'
import type { Code } from '../../../src/features/insuranceOnboarding/shared/state'
import { answers, assumed, refuse, whole, Whole } from '../../answering'
import type { Bank } from '../../bank/Bank'

/** The insurer's lists of codes and cars. */

export const coded = (names: string[]): Code[] => names.map((description, at) => ({ id: String(at + 1), description }))

export const financingBanks = coded(['Velmora Bank', 'Dune Commercial Bank', 'Pearl Islamic Bank'])

/**
 * Built anew for each request because the years count back from the bank's clock: in 2026, id 1 is
 * 2026 and id 12 is 2015. A year's id therefore shifts when the year changes.
 */
const codeLists = (bank: Bank): Record<string, Code[] | undefined> => ({
  OIC_DRIVING_EXP: coded(['Less than 1 year', '1 to 4 years', '5 years or more']),
  OIC_YEAR: coded(Array.from({ length: 12 }, (_, back) => String(new Date(bank.clock()).getFullYear() - back))),
  OIC_PLACES_OF_REGISTRATION: coded([
    'Dubai',
    'Abu Dhabi',
    'Sharjah',
    'Ajman',
    'Ras Al Khaimah',
    'Umm Al Quwain',
    'Fujairah',
  ]),
  OIC_MORTGAGE_BANK: financingBanks,
  OIC_COUNTRY: coded([
    'United Arab Emirates',
    'Egypt',
    'India',
    'Jordan',
    'Lebanon',
    'Oman',
    'Pakistan',
    'Philippines',
    'Qatar',
    'United Kingdom',
  ]),
  OIC_CAUSE_OF_LOSS: coded(['Collision', 'Damaged while parked', 'Flood', 'Fire', 'Theft']),
})

/** The value of each model, by make. */
const cars: Record<string, Record<string, number> | undefined> = {
  Sahel: { 'Rover S': 85_000, City: 48_000 },
  Falcon: { Breeze: 62_000, Summit: 190_000 },
  Oryx: { Dune: 140_000, Volt: 165_000 },
}
/**
 * Puts the parent's id in front of each name, so Sahel gives Sahel/City and that gives
 * Sahel/City/GL. Names of makes and models must hold no slash, because the value handler splits on
 * it.
 */
const under = (id: string, names: string[]): Code[] =>
  names.map((description) => ({ id: `${id}/${description}`, description }))

answers.on(
  'GET',
  Endpoints.MOTOR_INSURANCE_MASTER,
  [],
  ({ bank, query }): Whole<{ oicGenericCodeList: Code[] }> =>
    whole({
      oicGenericCodeList: codeLists(bank)[query.list ?? ''] ?? refuse('INVALID_REQUEST', 'There is no such list.'),
    }),
)
answers.on(
  'GET',
  Endpoints.MOTOR_INSURANCE_MANUFACTURER,
  [],
  (): Whole<{ manufacturerList: Code[] }> =>
    whole({ manufacturerList: Object.keys(cars).map((id) => ({ id, description: id })) }),
)
// An unknown make gets an empty list, not a refusal.
answers.on(
  'GET',
  Endpoints.MOTOR_INSURANCE_MODEL,
  [],
  ({ query: { id = '' } }): Whole<{ modelByManufacturerList: Code[] }> =>
    whole({ modelByManufacturerList: under(id, Object.keys(cars[id] ?? {})) }),
)
answers.on(
  'GET',
  Endpoints.MOTOR_INSURANCE_SPECIFICATION,
  [],
  ({ query: { id = '' } }): Whole<{ specificationsByModelList: Code[] }> =>
    whole({ specificationsByModelList: under(id, ['GL', 'GLX']) }),
)
answers.on(
  'GET',
  Endpoints.MOTOR_INSURANCE_CAR_VALUE,
  [],
  ({ query: { id = '' } }): Whole<{ oicVehicleSpecificationList: VehicleCategory[] }> => {
    // Only the first two parts choose the value; a specification in the id does not change it.
    // Sahel/City is worth 48,000, so both engines get a range of 36,000 to 60,000.
    const [make = '', model = ''] = id.split('/')
    const value = cars[make]?.[model] ?? refuse('INVALID_REQUEST', 'There is no such car.')
    const engines = under(id, ['2.0 L', '3.5 L V6']).map((engine, at) => ({
      ...engine,
      bodyType: 'SUV',
      noOfSeats: 5,
      noOfCylinders: at ? 6 : 4,
      ...assumed({ minValue: value * 0.75, maxValue: value * 1.25 }),
    }))
    return whole({ oicVehicleSpecificationList: engines })
  },
)

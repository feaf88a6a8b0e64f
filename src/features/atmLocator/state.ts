import { CMSApi } from '@/core/network/cms/cmsApi'
import { answered, defineRead } from '@/core/state/defineRequest'

type Field<Value = string> = { name?: string; value?: Value }

/** An ATM or a branch in the content system, which misspells the longitude. */
export type LocationRecord<Degrees = number> = {
  id: string
  name?: string
  title?: Field
  addresstext?: Field
  type?: Field
  latitude?: Field<Degrees>
  logitude?: Field<Degrees>
  /** In kilometres with one decimal. Missing until the phone's position is known. */
  distance?: string
}

export type Locations = { ATMs: LocationRecord[]; branches: LocationRecord[] }

const fields = ['title', 'addresstext', 'type', 'latitude', 'logitude'].map(
  (name) => `${name}: field(name: "${name}") { name value }`,
)

export const getATMBranchTemplate = (language: string) =>
  `{ search(rootItem: "/places", language: ${JSON.stringify(language)}) { results { items { item { id name ${fields.join(' ')} } } } } }`

const asNumber = (field?: Field) => field && { ...field, value: Number.parseFloat(field.value ?? '') }

export function splitLocations(items: LocationRecord<string>[]): Locations {
  const all = items.map((item) => ({ ...item, latitude: asNumber(item.latitude), logitude: asNumber(item.logitude) }))
  const ofType = (wanted: string) => all.filter(({ type }) => type?.value === wanted)
  return { ATMs: ofType('ATM'), branches: ofType('Branch') }
}

export const requestATMBranchLocationsList = defineRead<string, Locations>(
  'ATM_BRANCH_LOCATIONS',
  async (language) => {
    const results = await CMSApi.get<{ item?: LocationRecord<string> }>(getATMBranchTemplate(language))
    return answered(splitLocations(results.flatMap(({ item }) => item ?? [])))
  },
  { lasts: true },
)

export const atmBranchReducer = requestATMBranchLocationsList.reducer

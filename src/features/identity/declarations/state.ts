import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

/** A country code where the customer pays tax, with the tax number or the reason for having none. */
export type CrsEntry = { country: string; tin: string; reason?: string; details?: string }
export type CrsDeclaration = { taxResidency: 'Y' | 'N'; countryOfBirth: string; crsList: CrsEntry[] }

export type Declarations = {
  crs?: Partial<CrsDeclaration>
  /** The customer's details are out of date, and the declaration is part of their update. */
  kycUpdateRequired?: boolean
}

export const getDeclarations = defineRead<void, Declarations>('GET_DECLARATIONS', () => get(Endpoints.DECLARATIONS), {
  // Without data there is no declaration yet.
  needsData: false,
})
export const saveCrsDeclaration = defineOrder<CrsDeclaration>(
  'SAVE_CRS',
  (declaration) => post(Endpoints.SAVE_CRS_DECLARATIONS, declaration),
  { needsBody: true, refreshes: [getDeclarations] },
)

export const crsReducer = combineReducers({
  declarations: getDeclarations.reducer,
  saveCrsDeclaration: saveCrsDeclaration.reducer,
})

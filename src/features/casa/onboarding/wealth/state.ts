import type { UnknownAction } from 'redux'
import { defineAction } from '@/core/state/requestState'
import type { Choice, NetWealth, Property, WealthInfoType } from '@/features/applicant/wealth/wealth'

/** A property, a source with its `selectedType`, or a business or an investment with its `name`. */
export type WealthItem = Partial<Property> & { name?: string; selectedType?: Choice; value: number }
/** `assetValue` is the declared total of this kind. */
export type WealthKind = { assetValue?: number; assetType?: string; properties?: WealthItem[] }
export type SowDetails = Partial<Record<WealthInfoType, WealthKind>> & {
  netWealthList?: (NetWealth & { name: string })[]
}

export const setSowDetails = defineAction<SowDetails>('SET_SOW_DETAILS')
export const clearSowDetails = defineAction('CLEAR_SOW_DETAILS')

const initial: SowDetails = {}

export function sowDetails(state = initial, action: UnknownAction): SowDetails {
  if (setSowDetails.match(action)) return { ...state, ...action.payload }
  return clearSowDetails.match(action) ? initial : state
}

import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'

export type RelationshipManager = { name?: string; mobileNumber?: string; email?: string }

export const rmInfoRequest = defineRead<void, RelationshipManager>('RM_INFO', () => get(Endpoints.RM_INFO_DETAIL))
export const rmInfoReducer = rmInfoRequest.reducer

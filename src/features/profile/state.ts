import { combineReducers } from '@/core/state/combineReducers'
import { getCustomerProfile } from './details/state'
import { docVaultReducer } from './docVault/state'

export const profileReducer = combineReducers({ details: getCustomerProfile.reducer, docVault: docVaultReducer })

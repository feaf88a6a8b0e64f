import { combineReducers } from 'redux'
import { customerProfile } from './details/state'
import { docVaultReducer } from './docVault/state'

export const profileReducer = combineReducers({ details: customerProfile.reducer, docVault: docVaultReducer })

import { combineReducers } from '@/core/state/combineReducers'
import { avatarReducer } from './child/avatars/state'
import { pimChildReducer } from './child/state'
import { ozaPimParentReducer } from './parent/state'
import { pimFetchTransferInfo } from './shared/state'

/** Teen banking, for the child and for the parent. */
export const ozaPimReducer = combineReducers({
  child: pimChildReducer,
  parent: ozaPimParentReducer,
  avatar: avatarReducer,
  common: combineReducers({ transferInfo: pimFetchTransferInfo.reducer }),
})

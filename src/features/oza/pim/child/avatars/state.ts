import { combineReducers } from '@/core/state/combineReducers'
import { Endpoints } from '@/core/network/endpoints'
import { fetchContent } from '@/core/network/fetchContent'
import { fillPath, post } from '@/core/network/requests'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import { pimChildFetchAccountDetails } from '../state'

/** Each `image` is a path on the content server. */
export type Avatars = { female?: { image: string }[]; male?: { image: string }[] }

const getAvatarsList = async () => answered(await fetchContent(fillPath(Endpoints.AVATARS_LIST, { time: Date.now() })))

export const avatarsList = defineRead<void, Avatars>('AVATAR', getAvatarsList, {
  types: { failure: 'AVATAR_ERROR', clear: 'AVATAR_PROFILE_CLEAR' },
  handleInlineError: true,
})

export const avatarSave = defineOrder<{ avatarLink: string }>(
  'AVATAR_SAVE',
  (avatar) => post(Endpoints.OZA_PIM_AVATAR_UPDATE, avatar),
  { types: { failure: 'AVATAR_SAVE_ERROR' }, whole: true, needsStatus: true, refreshes: [pimChildFetchAccountDetails] },
)

export const avatarReducer = combineReducers({ avatar: avatarSave.reducer, avatars: avatarsList.reducer })

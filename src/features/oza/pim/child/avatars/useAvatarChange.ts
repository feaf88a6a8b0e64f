import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { successFloatingMessage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { useSession } from '@/core/session/useSession'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { AvatarKey, savedAvatarOf } from '../../shared/constants'
import { showChildError } from '../errors'
import { usePimChildAccountDetails } from '../usePimChildAccountDetails'
import { type Avatars, avatarSave } from './state'

export function useGreeting() {
  const { fullName = '' } = useSession().sessionInfo
  const text = useTexts('codes.oza.pim.child.dashboard.acountDetails')
  return `${text('hello')} ${fullName.trim().split(/\s+/)[0]}`
}

/** The pictures of both lists, alternating. */
export const inTurns = ({ male = [], female = [] }: Avatars) =>
  (male.length < female.length ? female : male)
    .flatMap((_, at) => [male[at], female[at]])
    .flatMap((one) => one?.image ?? [])

/** The saved avatar, and the one that the child has chosen to replace it. */
export function useAvatarChange() {
  const text = useTexts('codes.oza.pim.child.avatars')
  const dispatch = useDispatch()
  const { avatarLink } = usePimChildAccountDetails()
  const [choice, setChoice] = useState<string>()
  const { send, waiting } = useOrder(avatarSave, {
    onSuccess: () => successFloatingMessage(dispatch, text('saved')),
    onError: () => showChildError('GENERIC_ERROR'),
    onLost: showRepeatable,
  })
  return {
    saved: savedAvatarOf(avatarLink),
    avatar: savedAvatarOf(choice ?? avatarLink),
    onSelectAvatar: setChoice,
    onRemove: () => setChoice(AvatarKey.Deleted),
    /** Undefined if there is nothing to save. */
    onILoveIt: choice === undefined ? undefined : () => send({ avatarLink: choice }),
    isSaveAvatarloading: waiting,
  }
}

import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOutcome } from '@/core/state/useOutcome'
import { addUpdateNicknameClear, addUpdateNicknameRequest } from '../state'
import type { NicknameUpdate } from '../types'

/** Gives a product the customer's own name for it. */
export function useNickname(onError: () => void = () => {}, onSuccess: () => void = () => {}) {
  const dispatch = useDispatch()
  const nicknameInfo = useAppSelector((state) => state.products.nickname)

  useOutcome(nicknameInfo, { onSuccess: () => onSuccess(), onError: () => onError() })

  return {
    nicknameInfo,
    updateNickname: (update: NicknameUpdate) => void dispatch(addUpdateNicknameRequest(update)),
    clearNickNameInfo: () => void dispatch(addUpdateNicknameClear()),
  }
}

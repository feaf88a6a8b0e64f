import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
import { addUpdateNicknameClear, addUpdateNicknameRequest } from '../state'
import type { NicknameUpdate } from '../types'

/** Gives a product the customer's own name for it. */
export function useNickname(onError: () => void = () => {}, onSuccess: () => void = () => {}) {
  const dispatch = useDispatch()
  const nicknameInfo = useAppSelector((state) => state.products.nickname)

  const report = useEffectEvent(() => {
    if (nicknameInfo.response) onSuccess()
    else if (nicknameInfo.error) onError()
  })
  useEffect(() => report(), [nicknameInfo])

  return {
    nicknameInfo,
    updateNickname: (update: NicknameUpdate) => void dispatch(addUpdateNicknameRequest(update)),
    clearNickNameInfo: () => void dispatch(addUpdateNicknameClear()),
  }
}

import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { BannerVariant, InlineBanner } from '@/core/components'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { resetNickNameUpdated } from '../state'

/** For a page that opens the nickname editor: says that the name has changed, until it is closed or the page is left. */
export function NicknameUpdatedBanner() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { nicknameUpdated } = useAppSelector((state) => state.beneficiaries.moneyTransferBene.nickNameReducer)
  const reset = useCallback(() => void dispatch(resetNickNameUpdated()), [dispatch])
  useOnOpen(reset)
  useFocusEffect(useCallback(() => reset, [reset]))
  if (!nicknameUpdated) return null
  return <InlineBanner variant={BannerVariant.SUCCESS} message={t('global.nicknameUpdated')} onClose={reset} />
}

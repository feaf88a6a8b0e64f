import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Banner, BannerVariant } from '@/core/components'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { resetNickNameUpdated } from '../state'

/** Confirms a new nickname, on pages that open the nickname editor. */
export function NicknameUpdatedBanner() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { nicknameUpdated } = useAppSelector((state) => state.beneficiaries.moneyTransferBene.nickNameReducer)
  const reset = useCallback(() => void dispatch(resetNickNameUpdated()), [dispatch])
  useOnMount(reset)
  useFocusEffect(useCallback(() => reset, [reset]))
  return <Banner visible={nicknameUpdated} variant={BannerVariant.SUCCESS} leftText={t('global.nicknameUpdated')} />
}

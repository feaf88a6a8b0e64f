import { useEffect, useEffectEvent } from 'react'
import { useTranslation } from 'react-i18next'
import { EfrAdjustEventNames } from '@/core/analytics/attribution'
import { useEfrAnalytics } from '@/core/analytics/useEfrAnalytics'
import { ResultPage } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ROUTE_LIVENESS_CHECK_RESULT, ROUTE_ONBOARDING_SELECT_EMPLOYMENT_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isPostLoginEfr } from '../state'

const RESULT_SHOWN = 5000

export default function LivenessCheckResultScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_LIVENESS_CHECK_RESULT>) {
  const { successRoute = ROUTE_ONBOARDING_SELECT_EMPLOYMENT_DETAILS, successScreenTexts } = route.params
  const { t } = useTranslation()
  const { fireEfrAdjustEvent } = useEfrAnalytics()
  const goOn = () => {
    if (!isPostLoginEfr()) fireEfrAdjustEvent(EfrAdjustEventNames.WEFC_completed)
    navigation.replace(successRoute, undefined)
  }
  const leave = useEffectEvent(goOn)
  useEffect(() => {
    const timer = setTimeout(() => leave(), RESULT_SHOWN)
    return () => clearTimeout(timer)
  }, [])
  useBackKey(goOn)
  return (
    <ResultPage
      title={t(
        isPostLoginEfr() ? 'faceCheck.child.confirmed' : 'codes.oza.efrOnboarding.livenessCheck.success.heading',
      )}
      text={successScreenTexts?.message ?? t('codes.oza.efrOnboarding.livenessCheck.success.message')}
    />
  )
}

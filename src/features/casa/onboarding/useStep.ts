import type { Translate } from '@/core/i18n/textKeys'
import { useTranslation } from 'react-i18next'
import { useCasaJourneyAnalytics } from '@/core/analytics/useCasaJourneyAnalytics'
import type { MessageScreenInfo } from '@/core/components'
import { ROUTE_CASA_ONBOARDING_ERROR } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { customerMoreInfoSelector } from './customerRecord'
import { getCommonError } from './errors/getCommonError'
import { commonSave } from './state'

type StepEvents = Parameters<ReturnType<typeof useCasaJourneyAnalytics>['logAnalyticEvents']>[0]

/** What every step shares: analytics, with `onOpen` logged on mount, and the error page for refusals. */
export function useStep(JourneySection: string, ScreenName: string, onOpen?: StepEvents) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { logAnalyticEvents } = useCasaJourneyAnalytics(JourneySection, ScreenName)
  const { productLabel } = useAppSelector(customerMoreInfoSelector).selectedProductDetails
  useOnMount(() => onOpen && logAnalyticEvents(onOpen))

  const fail = (failure: ApiFailure) =>
    navigation.navigate(
      ROUTE_CASA_ONBOARDING_ERROR,
      getCommonError(t, { productLabel, ...failure }, { JourneySection, ScreenName }),
    )
  // Saving a step twice is harmless, so a lost order also leads back to the step.
  return { logAnalyticEvents, fail, failures: { onError: fail, onLost: fail } }
}

export type Step = ReturnType<typeof useStep>

export function useCasaCommonSave({ failures }: Step, onSaved: () => void) {
  const { send, waiting } = useOrder(commonSave, { onSuccess: onSaved, ...failures })
  return { saveInfo: send, waiting }
}

/** The message for a lost order that must not be sent twice. Resuming the application shows whether it succeeded. */
export const resumeLater = (t: Translate): MessageScreenInfo => ({
  subHeading: t('codes.casa.onboarding.errors.lostDetails'),
  btnText: t('codes.casa.onboarding.errors.genericButtonText'),
})

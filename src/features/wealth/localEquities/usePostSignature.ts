import { useTranslation } from 'react-i18next'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT } from '@/core/navigation/routeNames'
import type { Navigation, RouteName } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrder } from '@/core/state/useOrder'
import { postSignature } from './state'

/** Sends a signature and opens the next step. After a failure the customer returns to `from`. */
export function usePostSignature(navigation: Navigation, from: RouteName) {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.signatureCapture')
  const fail = () =>
    showMessage(navigation, {
      variant: 'error',
      heading: t('errors.somethingSeemsWrong'),
      subHeading: t('errors.thisCouldBeBecause'),
      navTo: from,
      btnText: text('backToSignature'),
    })
  return useOrder(postSignature, {
    onSuccess: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT),
    onError: fail,
    onLost: fail,
  })
}

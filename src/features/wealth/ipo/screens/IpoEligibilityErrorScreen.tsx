import { useTranslation } from 'react-i18next'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard, finishJourney } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_KYC,
  ROUTE_CASA_CREATE_NEW_ACCOUNT,
  ROUTE_IPO_SUBSCRIPTION_ELIGIBILITY_ERROR_SCREEN,
} from '@/core/navigation/routeNames'
import type { FreeRoute, ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { WealthErrorView } from '../../shared/WealthErrorView'
import { ELIGIBILITY_ERROR_CODE } from '../ipoConstants'

/** Where the customer can resolve the reason for the refusal. */
const remedies = new Map<string | undefined, { label: 'updateDetails' | 'openAccount'; route: FreeRoute }>([
  [ELIGIBILITY_ERROR_CODE.KYC_INVALID, { label: 'updateDetails', route: NAVIGATOR_KYC }],
  [ELIGIBILITY_ERROR_CODE.NO_CASA, { label: 'openAccount', route: ROUTE_CASA_CREATE_NEW_ACCOUNT }],
])

export default function IpoEligibilityErrorScreen({
  route,
}: ScreenProps<typeof ROUTE_IPO_SUBSCRIPTION_ELIGIBILITY_ERROR_SCREEN>) {
  const { t } = useTranslation()
  const w = useTexts('codes.wealthOnboarding.ipoSubscription')
  const code = Object.values(ELIGIBILITY_ERROR_CODE).find((known) => known === route.params.errorCode)
  const mayOpen = !useEntitlement().isActionRestricted(ActionKeys.ACCOUNTS_APPLY)
  const remedy = code === ELIGIBILITY_ERROR_CODE.NO_CASA && !mayOpen ? undefined : remedies.get(code)
  return (
    <WealthErrorView
      variant={code && 'info'}
      errorMessage={code && w(`eligibilityError.${code}.header`)}
      errorDetails={code && w(`eligibilityError.${code}.desc`)}
      {...(remedy
        ? {
            label: w(`eligibilityError.${remedy.label}`),
            onPress: () => finishJourney(remedy.route),
            secondary: true,
            labelSecondary: t('global.backToDashBoard'),
            onPressSecondary: backToDashboard,
          }
        : { label: t('lable.gotIt'), onPress: backToDashboard })}
      onBack={backToDashboard}
    />
  )
}

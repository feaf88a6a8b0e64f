import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Loaded, successFloatingMessage } from '@/core/components'
import { TabbedPage } from '@/core/components/layouts/TabbedPage'
import { ROUTE_AUTHORIZATION_ERROR_SCREEN, type ROUTE_DIGITAL_AUTHORIZATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useRead } from '@/core/state/useRead'
import { AuthorizationRequestSection, type RequestType } from '../components/AuthorizationRequestSection'
import { type AuthorizationRequest, authorizationRequests, getActiveHistoryData } from '../state'

export default function DigitalAuthorizationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_DIGITAL_AUTHORIZATION>) {
  const { activeTab, bannerInfo } = route.params
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const requests = useRead(authorizationRequests, undefined, {
    hidesStale: true,
    onError: () => navigation.replace(ROUTE_AUTHORIZATION_ERROR_SCREEN),
  })
  const { activeRequestSorted, historyRequestSorted } = getActiveHistoryData(requests.response)
  /** Part of the `key`, so that each decision opens the history tab again. */
  const [decisions, setDecisions] = useState(0)

  useOnFocus(() => {
    if (!bannerInfo) return
    const show = bannerInfo.variant === 'success' ? successFloatingMessage : errorFloatingMessage
    show(dispatch, bannerInfo.message, true)
    setDecisions(decisions + 1)
    navigation.setParams({ bannerInfo: undefined })
  })

  const section = (type: RequestType, list: AuthorizationRequest[]) => (
    <Loaded state={requests} isEmpty={() => false}>
      {() => <AuthorizationRequestSection type={type} requests={list} />}
    </Loaded>
  )
  return (
    <TabbedPage
      key={decisions}
      title={t('digitalAuthorization.authorizationScreen.title')}
      openTab={activeTab}
      tabs={[
        {
          label: t('digitalAuthorization.authorizationScreen.tabLabel1'),
          badge: activeRequestSorted.length,
          content: section('active', activeRequestSorted),
        },
        {
          label: t('digitalAuthorization.authorizationScreen.tabLabel2'),
          content: section('history', historyRequestSorted),
        },
      ]}
    />
  )
}

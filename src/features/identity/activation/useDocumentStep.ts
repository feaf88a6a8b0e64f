import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { reportClick } from '@/core/analytics/reportClick'
import { AnalyticsClickAction } from '@/core/analytics/types'
import { useUserSegment } from '@/core/components/logos/useUserSegment'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_POST_LOGIN_UPLOAD_SUCCESS } from '@/core/navigation/routeNames'
import type { FreeRoute } from '@/core/navigation/screenProps'
import type { Order } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { THEMES } from '@/themes/segments'
import { setCustomerInfo } from '../onboarding/state'
import { repeatable } from '../shared/handleEFRError'
import { reportScreen } from '../shared/report'
import { NavigateToRequiredDocuments } from './requiredDocuments'

const getEfrAccountActivationGaPayload = (document: string, step: string) => ({
  productName: 'EFRAccountActivation',
  screenName: `EFRAccountActivation_${step}_${document}`,
  pageCategory: step,
  pageSubCategory: document,
})

/** Shared by the passport and visa screens. */
export function useDocumentStep(document: 'Passport' | 'Visa', route: FreeRoute, order: Order<object, unknown>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const status = useAppSelector((state) => state.dashboard.requiredDocumentReducer.response)
  const { send, waiting } = useOrder(order, {
    onError: repeatable.onError,
    onSuccess: (_, details) => {
      const next = NavigateToRequiredDocuments(status, route)
      if (next) dispatch(setCustomerInfo({ [`customer${document}Details`]: details }))
      finishJourney(next ?? ROUTE_POST_LOGIN_UPLOAD_SUCCESS)
    },
  })
  const isTeen = useUserSegment().userSegments === THEMES.OZA_PIM
  const name = document.toLowerCase()
  const verifying = getEfrAccountActivationGaPayload(document, 'VerifyDocs')
  return {
    appRefId: status?.appRefId ?? '',
    confirm: (details: object) => {
      reportClick(AnalyticsClickAction.NEXT, verifying)
      send(details)
    },
    panel: {
      title: t('codes.oza.efrOnboarding.documents.capture_eid.account_activate'),
      texts: {
        title: 'codes.oza.efrOnboarding.documents.capture_eid.account_activate',
        heading: `codes.oza.efrOnboarding.documents.capture_eid.header_info_${name}`,
        subHeading: `codes.oza.efrOnboarding.documents.capture_eid.sub_header_info_${name}`,
      },
      imageBgProps: { showImageBackground: isTeen, headerOnly: true },
      confirming: waiting,
      onUpload: () => reportClick(AnalyticsClickAction.NEXT, getEfrAccountActivationGaPayload(document, 'UploadDocs')),
      onSuccessfulOcr: () => reportScreen(verifying.screenName, verifying),
    },
  }
}

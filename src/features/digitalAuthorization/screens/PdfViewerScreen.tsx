import { useTranslation } from 'react-i18next'
import { ErrorState, Loaded, Loader, Page } from '@/core/components'
import { type ROUTE_PDF_VIEWER_SCREEN, ROUTE_SUITABILITY_MATRIX_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { SavablePdfPage } from '@/features/profile/docVault/components/SavablePdfPage'
import { useDecision } from '../components/useDecision'
import { formType, readMetadata, requestName } from '../decisions'
import { requestFetchDocument } from '../state'

export default function PdfViewerScreen({ navigation, route }: ScreenProps<typeof ROUTE_PDF_VIEWER_SCREEN>) {
  const { request } = route.params
  const { t } = useTranslation()
  const review = useRead(requestFetchDocument, { trxRefNumber: request.transactionReferenceNumber ?? '' })
  const { buttons, sheet } = useDecision(request)
  const document = review.response?.documents?.[0]
  const { displayName = requestName(request), suitability } = readMetadata(review.response?.metadata)

  // The customer can't decide without the document.
  if (!document?.base64)
    return (
      <Page title={requestName(request)}>
        <Loaded state={review} skeleton={<Loader />}>
          {() => <ErrorState onRetry={review.retry} />}
        </Loaded>
      </Page>
    )
  const toSuitability = {
    action: {
      label: t('common.continue'),
      onPress: () => navigation.navigate(ROUTE_SUITABILITY_MATRIX_SCREEN, { request, suitability }),
    },
  }
  return (
    <>
      <SavablePdfPage
        title={requestName(request)}
        name={`${displayName}_${document.type ?? ''}`}
        pdf={{ data: document.base64 }}
        {...(request.requestType === formType.SUBSCRIPTION_FORM ? toSuitability : buttons)}
      />
      {sheet}
    </>
  )
}

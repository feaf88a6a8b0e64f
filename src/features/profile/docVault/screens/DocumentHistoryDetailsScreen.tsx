import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { dayText, withFallbackText } from '../kinds'

type Props = ScreenProps<typeof ROUTE_DOCUMENT_HISTORICAL_UPLOAD_DETAILS>

export default function DocumentHistoryDetailsScreen({ route }: Props) {
  const { docName, uploadedOn, expiryDate } = route.params.document
  const { t } = useTranslation()
  const row = (label: string, day?: string) => ({ label, value: withFallbackText(dayText(day), t) })
  return (
    <Page title={docName}>
      <ReviewList
        rows={[
          row(t('docVault.documentDetails.uploadHistoryDetails.uploadedOn'), uploadedOn),
          row(t('docVault.documentDetails.labels.expiryDate'), expiryDate),
        ]}
      />
    </Page>
  )
}

import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { PdfView } from '@/core/documents/PdfView'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_MOTOR_KFS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'

export default function InsurancePdfScreen({ route }: ScreenProps<typeof ROUTE_INSURANCE_MOTOR_KFS>) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <Layout.Base header={<PageHeader title={w('document')} />}>
      <PdfView url={pictureUrl(route.params.uri)} />
    </Layout.Base>
  )
}

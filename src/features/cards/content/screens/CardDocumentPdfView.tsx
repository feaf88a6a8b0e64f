import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { PdfView } from '@/core/documents/PdfView'
import type { ROUTE_CARD_ONBOARDING_RENDER_PDF } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

export default function CardDocumentPdfView({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_RENDER_PDF>) {
  return (
    <Layout.Base header={<PageHeader title={route.params.title} />}>
      <PdfView {...route.params} />
    </Layout.Base>
  )
}

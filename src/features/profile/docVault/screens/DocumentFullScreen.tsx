import { Layout } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import type { ROUTE_DOCUMENT_FULL_SCREEN_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { FileView } from '../components/DocumentPreview'

export default function DocumentFullScreen({ route }: ScreenProps<typeof ROUTE_DOCUMENT_FULL_SCREEN_REVIEW>) {
  const { file } = route.params
  return (
    <Layout.Base appbody={false} header={<PageHeader title={file.name} />}>
      <FileView file={file} />
    </Layout.Base>
  )
}

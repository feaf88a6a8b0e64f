import { type FooterProps, footerOf } from '@/core/components/buttons/Footer'
import { Base } from '@/core/components/layouts/Base'
import { PageHeader } from '@/core/components/layouts/Page'
import { PdfView } from './PdfView'

export const PdfPage = ({ title, url, ...footer }: FooterProps & { title?: string; url?: string }) => (
  <Base header={<PageHeader title={title} />} footer={footerOf(footer)}>
    <PdfView url={url} title={title} />
  </Base>
)

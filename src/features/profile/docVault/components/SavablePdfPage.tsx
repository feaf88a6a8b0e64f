import { useTranslation } from 'react-i18next'
import { Layout } from '@/core/components'
import { footerOf, type FooterProps } from '@/core/components/buttons/Footer'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { DownloadIcon } from '@/core/components/icons/drawings'
import { PageHeader } from '@/core/components/layouts/Page'
import { PdfView } from '@/core/documents/PdfView'
import '../texts'
import { useHandOver } from '../useHandOver'

type Props = FooterProps & {
  title?: string
  /** The name of the saved file, without its extension. */
  name: string
  pdf: { url: string } | { data: string }
}

/** A page with a PDF, and a button in the header that saves it. */
export function SavablePdfPage({ title, name, pdf, ...footer }: Props) {
  const { t } = useTranslation()
  const { save, isBusy } = useHandOver()
  const download = (
    <HeaderButton
      label={t('docVault.documentDetails.quickActions.download')}
      loading={isBusy}
      onPress={() => save({ ...pdf, name, fileType: 'pdf', customFormat: true })}
    >
      <DownloadIcon />
    </HeaderButton>
  )
  return (
    <Layout.Base appbody={false} header={<PageHeader title={title} headerRight={download} />} footer={footerOf(footer)}>
      <PdfView {...pdf} title={title} />
    </Layout.Base>
  )
}

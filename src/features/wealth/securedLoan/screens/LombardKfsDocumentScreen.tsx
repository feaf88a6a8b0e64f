import { PdfPage } from '@/core/documents/PdfPage'
import { useTexts } from '@/core/i18n/useTexts'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { useIsPrivate } from '../useLoanStep'

export default function LombardKfsDocumentScreen() {
  const w = useTexts('codes.wealthOnboarding.bundlePreposition.keyFact')
  const url = pictureUrl(`wealth/common/lombard/KFS-${useIsPrivate() ? 'Private' : 'Gold'}.pdf`)
  return <PdfPage title={w('keyStatement')} url={url} />
}

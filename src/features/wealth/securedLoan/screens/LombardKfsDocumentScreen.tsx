import { PdfPage } from '@/core/documents/PdfPage'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { useWealthTexts } from '../../shared/useWealthTexts'
import '../texts'
import { useIsPrivate } from '../useLoanStep'

export default function LombardKfsDocumentScreen() {
  const w = useWealthTexts('bundlePreposition.keyFact')
  const url = pictureUrl(`wealth/common/lombard/KFS-${useIsPrivate() ? 'Private' : 'Gold'}.pdf`)
  return <PdfPage title={w('keyStatement')} url={url} />
}

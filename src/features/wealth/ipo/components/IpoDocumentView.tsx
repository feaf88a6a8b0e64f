import { useRead } from '@/core/state/useRead'
import { DocumentToAccept } from '../../shared/DocumentToAccept'
import { CURRENT_IPO } from '../ipoConstants'
import { ipoImaDetails, ipoLeveragePdfDetails } from '../state'
import { useIpoStep } from '../useIpoStep'

export const offer = { issuer: CURRENT_IPO }

type DocumentProps = { isIma?: boolean; handleNext: () => void; waiting?: boolean }

export function IpoDocumentView({ isIma, handleNext, waiting }: DocumentProps) {
  const { t, w, page, giveUp } = useIpoStep('documents')
  const name = isIma ? 'imaDocuments' : 'leveragePdf'
  const state = useRead(isIma ? ipoImaDetails : ipoLeveragePdfDetails, offer, { onError: () => giveUp() })
  return (
    <DocumentToAccept
      {...page}
      title={w(`appHeader.${name}`)}
      heading={w(`${name}.title`)}
      intro={w(`${name}.subtitle`)}
      state={state}
      sectionsOf={({ sections }) => sections?.flatMap((section) => ('items' in section ? section.items : section))}
      confirmText={w(`${name}.onConfirm`)}
      action={{ label: t('common.continue'), onPress: handleNext, loading: waiting }}
    />
  )
}

import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { backToDashboard } from '@/core/navigation/navigationService'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { useSection } from '../shared/useSection'
import { DOCUMENT_UPLOAD_TYPE } from './localEquitiesConstants'
import { UploadImageType } from './localEquitiesFormHelpers'
import { clearAllVelmSecurityDataRequest, convertedFiles, documentFetch } from './state'
import type { DocumentKind } from './types'
import './texts'

/** The journey's texts of one section, by the ends of their keys. */
export const useEquitiesTexts = (section: string) => useSection(`localEquities.${section}`)

export const useLocalEquities = () => useAppSelector((state) => state.wealthInvestments.localEquities)

export const useEligibility = () =>
  useAppSelector((state) => state.wealthInvestments.localEquities.velmoraSecuritiesOnboardingEligibility.response)

export const useDocumentKind = () => (useEligibility()?.resident ? UploadImageType.EIDA : UploadImageType.PASSPORT)

/** The close control of every step. */
export function useExit() {
  const dispatch = useDispatch()
  const text = useEquitiesTexts('appHeader')
  const onExit = () => {
    dispatch(clearAllVelmSecurityDataRequest())
    backToDashboard()
  }
  return { onExit, exitText: text('exit') }
}

/** For a step whose answer was lost. Sending it again only replaces it, so the customer stays where they are. */
export function useAskToRepeat() {
  const dispatch = useDispatch()
  const text = useEquitiesTexts('error')
  return () => errorFloatingMessage(dispatch, text('notSaved'))
}

/** The identity document that the bank holds, as files. When that fails, the customer photographs it. */
export function useStoredIdDocuments(type: DocumentKind) {
  const stored = useRead(documentFetch)
  const find = (wanted: string) =>
    stored.response?.customerDocumentList?.find(({ customerDocumentType }) => customerDocumentType === wanted)
  const docs = {
    eidFront: find(DOCUMENT_UPLOAD_TYPE.EIDFRONT),
    eidBack: find(DOCUMENT_UPLOAD_TYPE.EIDBACK),
    passport: find(DOCUMENT_UPLOAD_TYPE.PASSPORT),
  }
  const files = useRead(convertedFiles, { type, docs }, { skip: !stored.response })
  return { ...files.response, loading: stored.loading || files.loading }
}

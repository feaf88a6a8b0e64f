import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { NAVIGATOR_LOCAL_EQUITIES } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { UploadImageType } from '@/core/utils/documents'
import { DOCUMENT_UPLOAD_TYPE } from './localEquitiesConstants'
import { clearAllVelmSecurityDataRequest, convertedFiles, documentFetch } from './state'
import type { DocumentKind } from './types'

export const useLocalEquities = () => useAppSelector((state) => state.wealthInvestments.localEquities)

export const useEligibility = () =>
  useAppSelector((state) => state.wealthInvestments.localEquities.velmoraSecuritiesOnboardingEligibility.response)

export const useDocumentKind = () => (useEligibility()?.resident ? UploadImageType.EIDA : UploadImageType.PASSPORT)

/** What a page stands on. One that was opened by a link doesn't have it, and has the landing ask the bank. */
export function useKnownOrLanding<Fact>(fact: Fact) {
  const navigation = useNavigation()
  // Kept, so that the page stays as it is while it is left and the journey is cleared.
  const [known] = useState(fact)
  useOnMount(() => known || navigation.replace(NAVIGATOR_LOCAL_EQUITIES))
  return known
}

/** Leaves the journey for the home. */
export function useEquitiesExit() {
  const dispatch = useDispatch()
  const text = useTexts('codes.wealthOnboarding.localEquities.appHeader')
  const onExit = () => {
    dispatch(clearAllVelmSecurityDataRequest())
    backToDashboard()
  }
  return { onExit, exitText: text('exit') }
}

/** The close control of a step that only somebody who may apply can take. */
export function useApplicationStep() {
  useKnownOrLanding(useEligibility()?.eligible)
  return useEquitiesExit()
}

/** For a step whose answer was lost. Sending it again only replaces it, so the customer stays where they are. */
export function useAskToRepeat() {
  const dispatch = useDispatch()
  const text = useTexts('codes.wealthOnboarding.localEquities.error')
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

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

/**
 * Returns the data that a page needs. A page opened by a link lacks it, and is replaced by the landing screen, which
 * fetches it.
 */
export function useKnownOrLanding<Fact>(fact: Fact) {
  const navigation = useNavigation()
  // Stored on mount, so that the page doesn't change when leaving clears the journey.
  const [known] = useState(fact)
  useOnMount(() => known || navigation.replace(NAVIGATOR_LOCAL_EQUITIES))
  return known
}

/** Leaves the journey for the home page. */
export function useEquitiesExit() {
  const dispatch = useDispatch()
  const text = useTexts('codes.wealthOnboarding.localEquities.appHeader')
  const onExit = () => {
    dispatch(clearAllVelmSecurityDataRequest())
    backToDashboard()
  }
  return { onExit, exitText: text('exit') }
}

/** The close control of an application step. Customers who aren't eligible can't open such a step. */
export function useApplicationStep() {
  const eligibility = useEligibility()
  useKnownOrLanding(eligibility && eligibility.eligible !== false)
  return useEquitiesExit()
}

/**
 * Returns the handler for a step's lost response. Sending the step again only overwrites it, so the customer stays on
 * the page.
 */
export function useAskToRepeat() {
  const dispatch = useDispatch()
  const text = useTexts('codes.wealthOnboarding.localEquities.error')
  return () => errorFloatingMessage(dispatch, text('notSaved'))
}

/** The identity document stored at the bank, as files. Without them, e.g. after a failure, the customer takes photos. */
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

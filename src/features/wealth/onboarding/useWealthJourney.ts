import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { Dispatch } from 'redux'
import { backToDashboard, finishJourney, isSignInComplete } from '@/core/navigation/navigationService'
import { useOnMount, useOnFocus } from '@/core/navigation/useOnMount'
import { useRead } from '@/core/state/useRead'
import { useNewAccountNumber } from '../bundle/useBundleStep'
import { useClearOnLeaving } from '../shared/useClearOnLeaving'
import {
  API_FLAGS,
  type Asker,
  type Client,
  journeyRequests,
  noClient,
  session,
  setAccountCurrencies,
  setClient,
} from './state'
import type { WealthJourney } from './types'

const marks: Record<WealthJourney, Partial<Client> & Pick<Client, 'apiMode'>> = {
  opening: { apiMode: API_FLAGS.ON_BOARDING, onboarding: true },
  renewal: { apiMode: API_FLAGS.CPRA_RENEWAL, isCpraRenewal: true },
  addCurrency: { apiMode: API_FLAGS.ADD_ACCOUNT, isAddNewAccount: true },
  newToBank: { apiMode: API_FLAGS.BUNDLE },
}

function useAsker(mode: string): Asker {
  const casaAccNo = useNewAccountNumber()
  return mode === API_FLAGS.BUNDLE ? { mode, isNTB: true, data: { casaAccNo } } : { mode }
}

function clearJourney(dispatch: Dispatch) {
  for (const { clear } of journeyRequests) dispatch(clear())
  dispatch(setAccountCurrencies([]))
  dispatch(setClient(noClient))
}

const useClearStateOnUnmount = () => useClearOnLeaving(clearJourney)

/**
 * For a journey's first screen. Stores which journey is running, starts its session at the bank, and clears the state
 * after it.
 */
export function useJourneyEntry(journey: WealthJourney, { skip = false } = {}) {
  const dispatch = useDispatch()
  useClearStateOnUnmount()
  // The previous journey may still be mounted, and would leave its choices in the store.
  useOnMount(() => clearJourney(dispatch))
  // Another of these journeys may have run on top of this one.
  useOnFocus(() => void dispatch(setClient({ ...noClient, ...marks[journey] })))
  return useRead(session, useAsker(marks[journey].apiMode), { skip })
}

/**
 * For the steps that the journeys share: the payload that identifies the journey, and the function that leaves it. Only
 * a renewal has to pass `isRenewal`.
 */
export function useWealthJourney(isRenewal = false) {
  const [opening] = useState<WealthJourney>(isSignInComplete() ? 'opening' : 'newToBank')
  const asker = useAsker(marks[isRenewal ? 'renewal' : opening].apiMode)
  // A new customer returns to the list of products to set up.
  return { asker, leave: asker.isNTB ? () => finishJourney() : backToDashboard }
}

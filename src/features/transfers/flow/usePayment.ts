import { createElement } from 'react'
import { useDispatch } from 'react-redux'
import type { Summary } from '@/core/journey/summary'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { ROUTE_MT_RESULT } from '@/core/navigation/routeNames'
import { getFeedbackSettings } from '@/core/state/commonState'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { TransferType } from '@/features/beneficiaries/vocabulary'
import type { TransferRequest } from '../vocabulary'
import { StepTitle } from './components/StepHeader'
import { getFeedbackIdSuccess, outcomeOf, refusalOf } from './result'
import { paymentRequest } from './state'
import { getProgress } from './transferStepHelpers'
import { MT_STATUS } from './types'
import { useTransferSelections } from './useTransferSelections'

/** Sends the transfer, by a one-time password unless it stays in the customer's accounts, and opens its result. */
export function usePayment(summary: Summary) {
  const dispatch = useDispatch()
  const { type, backToTransfers } = useTransferSelections()
  const { send, sendWithCode, waiting } = useOrderWithCode(paymentRequest, {
    onSuccess: (response) => {
      const data = outcomeOf(type, response)
      const feedbackId = getFeedbackIdSuccess(type)
      finishJourney(ROUTE_MT_RESULT, { data: { ...data, summary } })
      if (feedbackId && data.status !== MT_STATUS.ERROR) dispatch(getFeedbackSettings(type, feedbackId))
    },
    onError: refusalOf((data) => navigate(ROUTE_MT_RESULT, { data })),
  })
  const header = { headerText: createElement(StepTitle), progress: getProgress(4, type), onExit: backToTransfers }
  const makePayment = (body: TransferRequest) =>
    type === TransferType.WITHIN_CIF ? send(body) : sendWithCode(body, { header })
  return { makePayment, loading: waiting }
}

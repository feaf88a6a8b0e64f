import { createElement } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import type { Summary } from '@/core/journey/summary'
import { finishJourney, navigate } from '@/core/navigation/navigationService'
import { NAVIGATOR_SWIFT_TRACKER, ROUTE_MT_RESULT, ROUTE_QR_DASHBOARD } from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import { getFeedbackSettings } from '@/core/state/commonState'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { codeForTransfer } from '../shared/transferRequest'
import type { TransferRequest } from '../shared/vocabulary'
import { StepTitle } from './components/StepHeader'
import { getFeedbackIdSuccess, openEndOf, outcomeOf, refusalOf } from './result'
import { paymentRequest } from './state'
import { getProgress } from './transferStepHelpers'
import { MT_STATUS, type TransferResultParams } from './types'
import { useTransferSelections } from './useTransferSelections'

/** The trackers for transfers abroad. Other transfers can be checked on the home. */
const trackers: Partial<Record<string, [typeof TransferType.QRDASHBOARD | typeof TransferType.SWIFTGPI, RouteName]>> = {
  [TransferType.QUICK_REMIT]: [TransferType.QRDASHBOARD, ROUTE_QR_DASHBOARD],
  [TransferType.INTERNATIONAL]: [TransferType.SWIFTGPI, NAVIGATOR_SWIFT_TRACKER],
  [TransferType.NON_AED_LOCAL]: [TransferType.SWIFTGPI, NAVIGATOR_SWIFT_TRACKER],
}

/**
 * Sends the transfer and opens its result. Transfers between own accounts need no one-time password. `noticeOf` returns
 * the notice above the receipt's rows.
 */
export function usePayment(summary: Summary, noticeOf: () => Summary['notice']) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { type, accInfo, backToTransfers } = useTransferSelections()
  const isOwn = type === TransferType.WITHIN_CIF
  const ways: Omit<TransferResultParams, 'data'> = {
    landing: accInfo.landing,
    returnTo: accInfo.emptying?.returnTo,
    isOwn,
  }
  const tracker = trackers[type]
  const { send, sendWithCode, waiting } = useOrderWithCode(paymentRequest, {
    onSuccess: (response) => {
      const data = outcomeOf(type, response)
      const feedbackId = getFeedbackIdSuccess(type)
      finishJourney(ROUTE_MT_RESULT, { data: { ...data, summary: { ...summary, notice: noticeOf() } }, ...ways })
      if (feedbackId && data.status !== MT_STATUS.ERROR) dispatch(getFeedbackSettings(type, feedbackId))
    },
    onError: refusalOf((data) => navigate(ROUTE_MT_RESULT, { data, ...ways })),
    onLost: openEndOf((data) => finishJourney(ROUTE_MT_RESULT, { data, ...ways })),
    lost: tracker && { navTo: tracker[1], btnText: t(`moneyTransfers.${tracker[0]}`) },
  })
  const header = { headerText: createElement(StepTitle), progress: getProgress(4, type), onExit: backToTransfers }
  const { amount, currency = '', to } = summary
  const code = codeForTransfer({ source: accInfo.source, amount: amount ?? 0, currency, payee: to?.name })
  const makePayment = (body: TransferRequest) => (isOwn ? send(body) : sendWithCode(body, { header, ...code }))
  return { makePayment, loading: waiting }
}

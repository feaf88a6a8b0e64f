import type { Rejection } from '../results/routes'
import { API_STATUS_SUCCESS, VELMORA_PROVIDER_NO } from '../shared/loansConstants'
import {
  APPLICATION_TYPE,
  IRIS_APP_STATUS,
  IRIS_PRODUCT_TYPE,
  isAssessed,
  isShortTerm,
  OMDM_DEVIATIONS_DROP_OFF_TYPE,
} from '../shared/loansEnums'
import type { LoansBody } from '../shared/requests'
import type { LoanKey, LoanText } from '../shared/useLoanTranslation'
import type { OfferDecision } from './types'

const rejections = {
  exit: ['exitJourneyScreen', 'processFlowContent'],
  deviation: ['OMDMDeviationsDropOFF.nonWorkable', 'infoContent'],
  inProgress: ['IRISDropOffScreen.loanApplication', 'infoContent'],
} as const

export function rejectionTexts(lt: LoanText, kind: keyof typeof rejections): Rejection {
  const [section, last] = rejections[kind]
  return {
    heading: lt('common.apologies'),
    p1: lt(`${section}.title`),
    p2: lt(`${section}.description`),
    p3: lt(`${section}.${last}` as LoanKey),
    variant: 'error',
  }
}

/** Maps the bank's decision to the next step. */
export function decide({ status, data = {} }: LoansBody<OfferDecision>) {
  const { journeyType, deviation } = data
  const { WORKABLE, NON_WORKABLE, SWITCH } = OMDM_DEVIATIONS_DROP_OFF_TYPE
  if (status !== API_STATUS_SUCCESS || data.exitJourney) return 'exit'
  if (isShortTerm(journeyType) && !data.ozaApprovedFlag) return 'exit'
  if (isAssessed(journeyType) && (deviation === NON_WORKABLE || deviation === SWITCH)) return 'deviation'
  if (deviation === WORKABLE) return 'consolidation'
  if (data.irisAppStatus === IRIS_APP_STATUS.IN_PROGRESS)
    return data.irisProductType === IRIS_PRODUCT_TYPE.LOANS ? 'inProgress' : 'deviation'
  if (data.applicationType !== APPLICATION_TYPE.BUY_OUT) return 'calculator'
  const elsewhere = data.liabilitiesInformation?.debts?.filter(({ providerNo }) => providerNo !== VELMORA_PROVIDER_NO)
  return elsewhere && elsewhere.length > 1 ? 'chooseSettlement' : 'settlement'
}

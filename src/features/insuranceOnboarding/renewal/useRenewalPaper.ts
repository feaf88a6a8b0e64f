import {
  ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL,
  ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_PAYMENT,
} from '@/core/navigation/routeNames'
import type { PaperKind } from '../documents/state'
import { useQuotePaper } from '../motor/useMotorJourney'
import { leaveToPortfolio } from '../shared/components/Step'

const afterPaper = {
  eidData: ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL,
  dlData: ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR,
  vrData: ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_PAYMENT,
} as const

export const useRenewalPaper = (kind: PaperKind) => useQuotePaper(kind, afterPaper[kind], leaveToPortfolio)

import {
  ROUTE_INSURANCE_ONBOARDING_DL,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT,
  ROUTE_INSURANCE_ONBOARDING_RECEIPT_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_VR,
} from '@/core/navigation/routeNames'
import type { PaperStep } from '../documents/paperScreens'
import type { PaperKind } from '../documents/state'
import { isFromDealer } from './quoting'
import { useMotorJourney, useQuotePaper } from './useMotorJourney'

export function usePurchasePaper(kind: PaperKind): PaperStep {
  const { quote } = useMotorJourney()
  const vehicle =
    quote && isFromDealer(quote) ? ROUTE_INSURANCE_ONBOARDING_RECEIPT_UPLOAD : ROUTE_INSURANCE_ONBOARDING_VR
  const next = (
    {
      eidData: ROUTE_INSURANCE_ONBOARDING_DL,
      dlData: vehicle,
      vrData: ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT,
    } as const
  )[kind]
  return { ...useQuotePaper(kind, next), registeredIn: quote?.placeOfRegistrationDesc }
}

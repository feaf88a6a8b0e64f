import {
  ROUTE_INSURANCE_ONBOARDING_CI_BENEFICIARY,
  ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_CI_POLICY,
  ROUTE_INSURANCE_ONBOARDING_CI_POLICY_SUMMARY,
  ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY,
  ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_TI_POLICY,
  ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY,
  ROUTE_IO_CI_HEALTH_DECLARATION,
  ROUTE_IO_TI_HEALTH_DECLARATION,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { LifeKey } from '../common/state'
import type { PolicyBeneficiary, PolicyData } from './state'

type Application = { policyData: PolicyData; beneficiaries?: PolicyBeneficiary[] }

export const lifeInsuranceRoutes = journey('signedIn', () => import('./LifeInsuranceStack'), {
  [ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN]: screen({ entry: true }),
  [ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN]: screen({ entry: true }),
  [ROUTE_INSURANCE_ONBOARDING_TI_POLICY]: screen<{ productKey: LifeKey }>(),
  [ROUTE_INSURANCE_ONBOARDING_CI_POLICY]: screen<{ productKey: LifeKey }>(),
  [ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY]: screen<Application>(),
  [ROUTE_INSURANCE_ONBOARDING_CI_BENEFICIARY]: screen<Application>(),
  [ROUTE_IO_TI_HEALTH_DECLARATION]: screen<Application>(),
  [ROUTE_IO_CI_HEALTH_DECLARATION]: screen<Application>(),
  [ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY]: screen<Application>(),
  [ROUTE_INSURANCE_ONBOARDING_CI_POLICY_SUMMARY]: screen<Application>(),
})

import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { LifeKey } from '../shared/state'
import type { PolicyBeneficiary, PolicyData } from './state'

type Application = { policyData: PolicyData; beneficiaries?: PolicyBeneficiary[] }

export const lifeInsuranceRoutes = journey('signedIn', () => import('./LifeInsuranceStack'), {
  [names.ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN]: screen({
    entry: true,
    needs: ActionKeys.INSURANCE_ONBOARDING_TI,
  }),
  [names.ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN]: screen({
    entry: true,
    needs: ActionKeys.INSURANCE_ONBOARDING_CI,
  }),
  [names.ROUTE_INSURANCE_ONBOARDING_TI_POLICY]: screen<{ productKey: LifeKey }>(),
  [names.ROUTE_INSURANCE_ONBOARDING_CI_POLICY]: screen<{ productKey: LifeKey }>(),
  [names.ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY]: screen<Application>(),
  [names.ROUTE_INSURANCE_ONBOARDING_CI_BENEFICIARY]: screen<Application>(),
  [names.ROUTE_IO_TI_HEALTH_DECLARATION]: screen<Application>(),
  [names.ROUTE_IO_CI_HEALTH_DECLARATION]: screen<Application>(),
  [names.ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY]: screen<Application>(),
  [names.ROUTE_INSURANCE_ONBOARDING_CI_POLICY_SUMMARY]: screen<Application>(),
})

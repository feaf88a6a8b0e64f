import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { asList, insurer } from '../shared/state'

export type PolicyRecord = Record<string, string | number | undefined>

export const insuranceLife = defineRead<void, PolicyRecord[]>(
  'LIFE_INSURANCE',
  () => get(Endpoints.LIFE_INSURANCE_ENDPOINT()),
  { ...insurer('LIFE_INSURANCE'), ...asList },
)
export const insuranceMotor = defineRead<void, PolicyRecord[]>(
  'MOTOR_INSURANCE',
  () => get(Endpoints.MOTOR_INSURANCE_ENDPOINT()),
  { ...insurer('MOTOR_INSURANCE'), ...asList },
)

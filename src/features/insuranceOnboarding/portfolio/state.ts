import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { insurer } from '../shared/state'

export type PolicyRecord = Record<string, string | number | undefined>

export const insuranceLife = defineRead<void, PolicyRecord[]>(
  'LIFE_INSURANCE',
  () => get(Endpoints.LIFE_INSURANCE_ENDPOINT()),
  { ...insurer('LIFE_INSURANCE'), response: (policies?: PolicyRecord[]) => policies ?? [] },
)
export const insuranceMotor = defineRead<void, PolicyRecord[]>(
  'MOTOR_INSURANCE',
  () => get(Endpoints.MOTOR_INSURANCE_ENDPOINT()),
  { ...insurer('MOTOR_INSURANCE'), response: (policies?: PolicyRecord[]) => policies ?? [] },
)

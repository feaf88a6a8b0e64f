import { useTexts } from '@/core/i18n/useTexts'
import type { Frame } from '../shared/components/Step'
import type { LifeKey } from '../shared/state'
import { useInsuranceExitHandler } from '../shared/useInsuranceExitHandler'
import { lifeProducts } from './application'
import { triggerLeadLifeInsurance } from './state'

export function useLifeFrame(key: LifeKey, progress: number): Frame {
  const w = useTexts('codes.insuranceOnboarding')
  const exit = useInsuranceExitHandler(triggerLeadLifeInsurance)
  return { title: w(lifeProducts[key].title), progress, onExit: () => exit({ key }) }
}

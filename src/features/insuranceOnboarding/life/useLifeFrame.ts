import type { Frame } from '../common/components/Step'
import type { LifeKey } from '../common/state'
import { useInsuranceExitHandler } from '../common/useInsuranceExitHandler'
import { useWords } from '../common/useWords'
import { lifeProducts } from './application'
import { triggerLeadLifeInsurance } from './state'
import './texts'

export function useLifeFrame(key: LifeKey, progress: number): Frame {
  const w = useWords()
  const exit = useInsuranceExitHandler(triggerLeadLifeInsurance)
  return { title: w(lifeProducts[key].title), progress, onExit: () => exit({ key }) }
}

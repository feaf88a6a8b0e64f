import { type Frame, leaveToInsuranceHome } from '../common/components/Step'
import type { LifeKey } from '../common/state'
import { useInBackground } from '../common/useInBackground'
import { useWords } from '../common/useWords'
import { lifeProducts } from './application'
import { lifeLead } from './state'
import './texts'

export function useLifeFrame(key: LifeKey, progress: number): Frame {
  const w = useWords()
  const tellTeam = useInBackground(lifeLead)
  const onExit = () => {
    tellTeam({ key })
    leaveToInsuranceHome()
  }
  return { title: w(lifeProducts[key].title), progress, onExit }
}

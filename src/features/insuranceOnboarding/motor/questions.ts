import type { Frame } from '../shared/components/Step'
import { useWords } from '../shared/useWords'
import './texts'

export function useFrame(progress: number): Frame {
  const w = useWords()
  return { title: w('motor_insurance_heading'), progress }
}

export const questions = ['isGcc', 'isModified', 'isInsured', 'isThirdParty', 'isMortgaged'] as const

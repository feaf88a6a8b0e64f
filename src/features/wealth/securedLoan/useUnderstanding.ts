import { rules, useForm } from '@/core/components'
import { useWealthTexts } from '../shared/useWealthTexts'
import './texts'

export const useRiskWords = () => useWealthTexts('bundlePreposition.learnTheRisks')

/** The box that a page of risks ends on, and its button. */
export function useUnderstanding(next: () => void) {
  const w = useWealthTexts('investment.securedLoan')
  const form = useForm({ understood: false }, { understood: rules.required() })
  return { box: form.choice('understood'), action: { label: w('proceed'), onPress: form.submit(next) } }
}

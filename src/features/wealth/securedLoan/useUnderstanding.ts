import { rules, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'

/** The checkbox and the button at the end of a page about risks. */
export function useUnderstanding(next: () => void) {
  const w = useTexts('codes.wealthOnboarding.investment.securedLoan')
  const form = useForm({ understood: false }, { understood: rules.required() }, { keeps: false })
  return { box: form.choice('understood'), action: { label: w('proceed'), onPress: form.submit(next) } }
}

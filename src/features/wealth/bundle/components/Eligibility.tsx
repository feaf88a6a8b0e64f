import { Section } from '@/core/components'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { useTexts } from '@/core/i18n/useTexts'

/** The two ways to qualify. One is enough. */
export function Eligibility() {
  const w = useTexts('codes.wealthOnboarding.investment.startInvesting')
  return (
    <Section title={w('eligibility')} gap="sm">
      <BenefitRow text={w('transferOfAed')} />
      <BenefitRow text={w('averageBalanceAed')} />
    </Section>
  )
}

import { Section } from '@/core/components'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { useSection } from '../../shared/useSection'
import '../texts'

/** The two ways to qualify; either is enough. */
export function Eligibility() {
  const w = useSection('investment.startInvesting')
  return (
    <Section title={w('eligibility')} gap="sm">
      <BenefitRow text={w('transferOfAed')} />
      <BenefitRow text={w('averageBalanceAed')} />
    </Section>
  )
}

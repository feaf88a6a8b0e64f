import { Section } from '@/core/components'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { useWealthTexts } from '../../shared/useWealthTexts'
import '../texts'

/** The two ways to qualify; either is enough. */
export function Eligibility() {
  const w = useWealthTexts('investment.startInvesting')
  return (
    <Section title={w('eligibility')} gap="sm">
      <BenefitRow text={w('transferOfAed')} />
      <BenefitRow text={w('averageBalanceAed')} />
    </Section>
  )
}

import { Section, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { InsuranceInfoSheet, Points } from '../../shared/components/pieces'
import { keyFacts } from '../covers'

/** A link to what a cover pays for, and what it doesn't. */
export function KeyFactsSheet({ cover, title }: { cover: keyof typeof keyFacts; title: string }) {
  const w = useTexts('codes.insuranceOnboarding.quote.homeInsurance.keyFacts')
  const { inclusionDamage, keyDamage } = keyFacts[cover]
  return (
    <InsuranceInfoSheet label={w('title')} title={title}>
      <Section title={w('inclusionDamage')}>
        <Points points={inclusionDamage.map((fact) => ({ title: w(fact) }))} />
      </Section>
      <Section title={w('keyDamage')}>
        {keyDamage.map((fact) => (
          <Text key={fact} grey>
            {w(fact)}
          </Text>
        ))}
      </Section>
    </InsuranceInfoSheet>
  )
}

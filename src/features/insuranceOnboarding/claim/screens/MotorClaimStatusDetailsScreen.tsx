import { Page, Section, Text } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { trackerDetails } from '../tracker'

export default function MotorClaimStatusDetailsScreen() {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.status')
  return (
    <Page isTextOnly title={w('title')} heading={w('explain')}>
      {Object.entries(trackerDetails).map(([label, message]) => (
        <Section key={label} title={w(label, { defaultValue: label })} gap="xs">
          <Text grey>{w(message)}</Text>
        </Section>
      ))}
    </Page>
  )
}

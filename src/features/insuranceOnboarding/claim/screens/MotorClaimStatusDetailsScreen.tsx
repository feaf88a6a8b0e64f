import { Page, Section, Text } from '@/core/components'
import { useWords } from '../../shared/useWords'
import '../texts'
import { trackerDetails } from '../tracker'

export default function MotorClaimStatusDetailsScreen() {
  const w = useWords('motorClaim.status')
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

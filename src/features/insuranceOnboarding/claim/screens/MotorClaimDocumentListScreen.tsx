import { Section } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DOCUMENT_LIST } from '@/core/navigation/routeNames'
import { Step } from '../../shared/components/Step'
import { Points } from '../../shared/components/pieces'
import { useClaimStep } from '../useClaimStep'

export default function MotorClaimDocumentListScreen() {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.documentList')
  const common = useTexts('codes.insuranceOnboarding')
  const { frame, save, waiting } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DOCUMENT_LIST)
  return (
    <Step
      frame={frame}
      heading={w('heading')}
      intro={w('description')}
      label={common('proceedButton')}
      onNext={() => save()}
      loading={waiting}
    >
      <Section title={w('documentsHeading')}>
        <Points
          points={[1, 2, 3, 4, 5].map((at) => ({
            icon: <DocumentIcon />,
            title: w(`doc${at}`),
            text: at < 5 ? w(`info${at}`) : undefined,
          }))}
        />
      </Section>
    </Step>
  )
}

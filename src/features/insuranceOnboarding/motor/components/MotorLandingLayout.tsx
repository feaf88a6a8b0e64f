import { InfoMessageRow, Section, StepsProgress } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { Step } from '../../shared/components/Step'
import { InsuranceInfoSheet, Points } from '../../shared/components/pieces'
import '../../shared/texts'

type Props = {
  description: string
  stepsTitle: string
  progressSteps: { heading: string; description: string }[]
  documentsList: string[]
  renderTnc?: boolean
  warning?: string
  loading?: boolean
  handleProceed: () => void
  handleRight?: () => void
}

/** Explains the steps of a purchase or a renewal. */
export function MotorLandingLayout({
  description,
  stepsTitle,
  progressSteps,
  documentsList,
  renderTnc,
  warning,
  loading,
  handleProceed,
  handleRight,
}: Props) {
  const w = useTexts('codes.insuranceOnboarding.quote.motorInsurance')
  const common = useTexts('codes.insuranceOnboarding')
  return (
    <Step
      frame={{ title: common('motor_insurance_heading'), progress: 0.2, onExit: handleRight }}
      heading={w('heading')}
      intro={description}
      label={common('proceedButton')}
      onNext={handleProceed}
      loading={loading}
    >
      {!!warning && <InfoMessageRow infoMessage={warning} />}
      <Section title={stepsTitle}>
        <StepsProgress
          progressSteps={progressSteps.map((step, at) => ({
            ...step,
            label: 'notdone',
            id: at + 1,
            islast: at === progressSteps.length - 1,
          }))}
        />
      </Section>
      {documentsList.length > 0 && (
        <Section title={w('docHeading')}>
          <Points points={documentsList.map((title) => ({ title, icon: <DocumentIcon /> }))} />
        </Section>
      )}
      {renderTnc && <MotorTncLink />}
    </Step>
  )
}

export function MotorTncLink() {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <InsuranceInfoSheet label={w('tnc')}>
      <TNCViewer tncType="insurance-motor-oic-op" />
    </InsuranceInfoSheet>
  )
}

import { useState } from 'react'
import { Loaded, Section } from '@/core/components'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION,
  ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN,
} from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { formatMobile } from '@/core/utils/masks'
import { documentNumber } from '@/core/utils/texts'
import { lookInPortfolio } from '../../shared/components/PaymentStep'
import { Step } from '../../shared/components/Step'
import { INSURANCE_NAME } from '../../shared/constants'
import { formatMobileNum } from '../../shared/formats'
import { termOf } from '../../shared/terms'
import { HOLDER_TYPE_IN } from '../options'
import { motorClaimConclusion, type MotorClaimProgress, motorClaimSave } from '../state'
import { useClaimStep } from '../useClaimStep'

export default function MotorClaimConclusionScreen() {
  const w = useTexts('codes.insuranceOnboarding.motorClaim')
  const { claim, frame } = useClaimStep(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION)
  const { claimId } = claim
  const summary = useRead(motorClaimConclusion, { claimId })
  const [isAgreed, setIsAgreed] = useState(false)
  const [showsDisclaimer, setShowsDisclaimer] = useState(false)
  const { send, waiting } = useOrder(motorClaimSave, {
    onSuccess: ({ claimReferenceNumber }) =>
      finishJourney(ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN, {
        policyData: { product: INSURANCE_NAME.MOTOR_INSURANCE.toLowerCase() },
        congratulation: w('successScreen.claimSubmit'),
        description: w('successScreen.successClaim'),
        message: w('successScreen.insuranceClaim'),
        transactionReference: claimReferenceNumber,
        transactionReferenceText: w('status.reference'),
      }),
    lost: lookInPortfolio(),
  })
  return (
    <Step
      frame={frame}
      heading={w('inConclusion.conclusion')}
      intro={w('inConclusion.yourPolicy')}
      label={w('confirm')}
      onNext={() => send({ claimId })}
      loading={waiting}
      disabled={!isAgreed || !summary.response}
      footer={
        <ConsentLine
          value={isAgreed}
          onChange={setIsAgreed}
          text={w('inConclusion.reviewedAgree')}
          links={{ disclaimer: () => setShowsDisclaimer(true) }}
        />
      }
    >
      <Loaded state={summary}>
        {(saved) => <MotorClaimConclusionSummary claim={{ policyNumber: claim.policyNumber, ...saved }} />}
      </Loaded>
      <GotItInfoSheet
        showModel={showsDisclaimer}
        title={w('inConclusion.disclaimer')}
        content={w('inConclusion.disclaimerValue')}
        onDismiss={() => setShowsDisclaimer(false)}
      />
    </Step>
  )
}

function MotorClaimConclusionSummary({ claim }: { claim: MotorClaimProgress }) {
  const w = useTexts('codes.insuranceOnboarding.motorClaim.inConclusion')
  const { ownerDetailsResponse: owner, driverDetailsResponseDto: driver, vehicleDetailsResponseDto: car } = claim
  const sections = {
    ownerDetail: {
      fullName: owner?.fullName,
      policyNumber: claim.policyNumber,
      mobile: owner?.mobileNo && formatMobile(formatMobileNum(owner.mobileNo)),
      carRegistartion: termOf(claim.dependent ? HOLDER_TYPE_IN.DEPENDANT : HOLDER_TYPE_IN.SELF),
      email: owner?.emailAddress,
    },
    garageDetail: { garageName: claim.garageName, garageLocation: termOf(claim.garageLocation) },
    document: {
      emirateId: documentNumber(driver?.emiratesId),
      drivingLicense: driver?.licenseNumber,
      carCard: car?.plateCode && `${car.plateCode} ${car.plateNumber}`,
    },
  }
  return Object.entries(sections).map(([title, rows]) => (
    <Section key={title} title={w(title, { defaultValue: '' })} gap="none">
      <ReviewList
        rows={Object.entries(rows).map(([label, value]) => ({ label: w(label, { defaultValue: '' }), value }))}
      />
    </Section>
  ))
}

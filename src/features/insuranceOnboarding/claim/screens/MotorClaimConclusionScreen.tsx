import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Loaded, Section } from '@/core/components'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS,
  ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_UPLOAD,
  ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN,
} from '@/core/navigation/routeNames'
import { type FreeRoute, useNavigation } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { formatMobile } from '@/core/utils/masks'
import { documentNumber } from '@/core/utils/texts'
import { lookInPortfolio } from '../../shared/components/PaymentStep'
import { Step } from '../../shared/components/Step'
import { INSURANCE_NAME } from '../../shared/constants'
import { formatMobileNum } from '../../shared/formats'
import { causeOfExp } from '../../shared/state'
import { termOf } from '../../shared/terms'
import { FAULT_KEY, HOLDER_TYPE } from '../options'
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
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.motorClaim')
  const navigation = useNavigation()
  const open = (step: FreeRoute) => () => navigation.navigate(step)
  const causes = useRead(causeOfExp).response
  const { ownerDetailsResponse: owner, driverDetailsResponseDto: driver, vehicleDetailsResponseDto: car } = claim
  const sections = [
    {
      title: w('registration.heading'),
      step: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS,
      rows: [
        { label: w('registration.date'), value: getFormattedDate(claim.accidentDate) },
        {
          label: w('registration.cause'),
          value: termOf(causes?.find(({ id }) => id === claim.causeOfLoss)?.description),
        },
        { label: w('registration.country'), value: termOf(claim.countryOfAccident) },
        { label: w('registration.emirate'), value: termOf(claim.emirateOfAccident) },
        {
          label: w('driverGarageDetails.driver'),
          value:
            claim.driver &&
            w(claim.driver === HOLDER_TYPE.OTHERS ? 'driverGarageDetails.others' : 'driverGarageDetails.self'),
          onEdit: open(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS),
        },
      ],
    },
    {
      title: w('reportView.heading'),
      step: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT,
      rows: [
        { label: w('reportView.number'), value: claim.policeReportNumber },
        {
          label: w('reportView.fault'),
          value: claim.fault && w(claim.fault === FAULT_KEY.MY_FAULT ? 'reportView.myFault' : 'reportView.noFault'),
        },
      ],
    },
    {
      title: w('inConclusion.ownerDetail'),
      step: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS,
      rows: [
        { label: w('inConclusion.fullName'), value: owner?.fullName },
        { label: w('inConclusion.policyNumber'), value: claim.policyNumber },
        {
          label: w('inConclusion.mobile'),
          value: owner?.mobileNo && formatMobile(formatMobileNum(owner.mobileNo)),
        },
        {
          label: w('inConclusion.carRegistartion'),
          value: w(claim.dependent ? 'registration.dependant' : 'registration.self'),
          onEdit: open(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS),
        },
        { label: w('inConclusion.email'), value: owner?.emailAddress },
      ],
    },
    {
      title: w('inConclusion.garageDetail'),
      step: ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS,
      rows: [
        { label: w('inConclusion.garageLocation'), value: termOf(claim.garageLocation) },
        { label: w('inConclusion.garageName'), value: claim.garageName },
      ],
    },
    {
      title: w('inConclusion.document'),
      step: undefined,
      rows: [
        {
          label: w('inConclusion.emirateId'),
          value: documentNumber(driver?.emiratesId),
          onEdit: open(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD),
        },
        {
          label: w('inConclusion.drivingLicense'),
          value: driver?.licenseNumber,
          onEdit: open(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD),
        },
        {
          label: w('inConclusion.carCard'),
          value: car?.plateCode && `${car.plateCode} ${car.plateNumber}`,
          onEdit: open(ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_UPLOAD),
        },
      ],
    },
  ] as const
  return sections.map(({ title, step, rows }) => (
    <Section key={title} title={title} gap="none" link={step && { label: t('lable.edit'), onPress: open(step) }}>
      <ReviewList rows={[...rows]} />
    </Section>
  ))
}

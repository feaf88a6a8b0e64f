import { FailedState, Icon, ICON_SIZE, TextField, useForm } from '@/core/components'
import { PawIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INSURANCE_PET_IMAGE_UPLOAD,
  ROUTE_INSURANCE_PET_INCONCLUSION,
  ROUTE_INSURANCE_PET_MICROCHIP,
  ROUTE_INSURANCE_PET_PAYMENT_SUMMARY,
  ROUTE_INSURANCE_PET_PDF,
  ROUTE_INSURANCE_PET_SUCCESS,
  ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { UploadImageType } from '@/core/utils/documents'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { payerOf, type Payment, PaymentStep, paymentTelling } from '../../common/components/PaymentStep'
import { InsuranceInfoSheet, Picture } from '../../common/components/pieces'
import { Step } from '../../common/components/Step'
import { Product } from '../../common/constants'
import { filled, fits } from '../../common/fieldRules'
import { formatPolicyEndDate, oicFormatDate } from '../../common/formats'
import { Capture } from '../../documents/components/Capture'
import type { Sides } from '../../documents/state'
import { petContent, petInConclusion, petInsuranceKey, petMicroChipKey, petSuccessKey } from '../petInsuranceConstants'
import { describePlan } from '../plans'
import { petIssuePolicy } from '../state'
import { usePetRows, usePetStep } from '../usePetStep'
import '../texts'
import '../../common/texts'

export function PetMicrochipScreen() {
  const w = useTexts(petMicroChipKey)
  const { pet, frame, save, waiting } = usePetStep(ROUTE_INSURANCE_PET_MICROCHIP, 0.8)
  const form = useForm(
    { microChipID: pet.microChipID ?? '' },
    { microChipID: [filled, fits(/^\d{15}$/, 'validation.microChipID')] },
  )
  return (
    <Step
      frame={frame}
      heading={w('heading', { petName: pet.name })}
      intro={w('subDesc')}
      onNext={form.submit((values) => save(values, ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD))}
      loading={waiting}
      disabled={!form.isValid}
    >
      <TextField label={w('petInputID')} keyboardType="number-pad" maxLength={15} {...form.text('microChipID')} />
      <InsuranceInfoSheet label={w('findID')} title={w('modalTitle')} text={w('modalDesc')}>
        <Picture path={petContent.microChipID} height={200} />
      </InsuranceInfoSheet>
    </Step>
  )
}

export function PetVaccinationCardUploadScreen() {
  const { pet, frame, upload, waiting } = usePetStep(ROUTE_INSURANCE_PET_VACCINATION_CARD_UPLOAD, 0.85)
  const type = UploadImageType.PET_VACCINE
  return (
    <Capture
      frame={frame}
      section="petVaccination"
      type={type}
      petName={pet.name}
      loading={waiting}
      onNext={(sides) => upload(type, sides, ROUTE_INSURANCE_PET_IMAGE_UPLOAD)}
    />
  )
}

export function PetDocumentUploadScreen({ navigation }: ScreenProps) {
  const { pet, frame, upload, waiting } = usePetStep(ROUTE_INSURANCE_PET_IMAGE_UPLOAD, 0.9)
  const type = UploadImageType.PET_IMAGE
  const next = (sides: Sides) =>
    sides.frontDocument
      ? upload(type, sides, ROUTE_INSURANCE_PET_INCONCLUSION)
      : navigation.navigate(ROUTE_INSURANCE_PET_INCONCLUSION)
  return (
    <Capture
      isOptional
      frame={frame}
      section="petImage"
      emptyIcon={
        <Icon chip size={ICON_SIZE.L}>
          <PawIcon />
        </Icon>
      }
      type={type}
      petName={pet.name}
      loading={waiting}
      onNext={next}
    />
  )
}

export function PetInConclusionScreen({ navigation }: ScreenProps) {
  const w = useTexts(petInsuranceKey)
  const { pet, chosen, frame } = usePetStep(ROUTE_INSURANCE_PET_INCONCLUSION, 0.92)
  const rows = usePetRows(pet)
  const own = useTexts(petInConclusion)
  return (
    <Step
      frame={frame}
      heading={own('heading', { petName: pet.name })}
      onNext={() => navigation.navigate(ROUTE_INSURANCE_PET_PAYMENT_SUMMARY)}
    >
      <ReviewList
        rows={[
          ...rows,
          { label: w('petMicroChip.petInputID'), value: pet.microChipID },
          { label: own('plan'), value: chosen.plan && describePlan(w, chosen.plan).planName },
        ]}
      />
    </Step>
  )
}

export function PetPaymentSummaryScreen({ navigation }: ScreenProps) {
  const w = useTexts(petInsuranceKey)
  const { pet, chosen, frame } = usePetStep(ROUTE_INSURANCE_PET_PAYMENT_SUMMARY, 0.95)
  const success = useTexts(petSuccessKey)
  const { plan, quoteId } = chosen
  const { sendWithCode } = useOrderWithCode(petIssuePolicy, {
    onSuccess: ({ policyNumber, transactionRefNo }) =>
      finishJourney(ROUTE_INSURANCE_PET_SUCCESS, {
        policyData: { product: Product.PET_INSURANCE, premium: plan?.premiumIncVAT },
        policyNumber,
        transactionReference: transactionRefNo,
        description1: success('description1', { petName: pet.name }),
        description2: success('description2'),
        animation: petContent.successScreen,
      }),
    ...paymentTelling(),
  })
  if (!plan)
    return (
      <Step frame={frame}>
        <FailedState />
      </Step>
    )
  const pay = ({ source, startDate }: Payment) =>
    sendWithCode(
      {
        ...payerOf(source),
        quoteId,
        planId: plan.id,
        policyStartDate: oicFormatDate(startDate),
        isDisclaimerAgreed: true,
        isPaymentConfirmed: true,
      },
      { header: { progress: 0.95, headerText: frame.title } },
    )
  return (
    <PaymentStep
      frame={frame}
      price={{ ...plan, total: plan.premiumIncVAT }}
      rows={[{ label: w('inConclusion.plan'), value: describePlan(w, plan).planName, note: pet.name }]}
      period={{ endOf: formatPolicyEndDate }}
      disclaimer={() => navigation.navigate(ROUTE_INSURANCE_PET_PDF, { uri: petContent.tncUrl })}
      onPay={pay}
    />
  )
}

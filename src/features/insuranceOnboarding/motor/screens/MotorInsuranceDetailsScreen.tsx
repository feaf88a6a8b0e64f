import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { useForm, YesNoField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CoverAmountSlider, isWithin } from '../../shared/components/CoverAmountSlider'
import { CodeField } from '../../shared/components/pieces'
import { Step } from '../../shared/components/Step'
import { filled } from '../../shared/fieldRules'
import { motorMortgageBanks } from '../../shared/state'
import { questions } from '../questions'
import { type CoverAnswers, purchaseType } from '../quoting'
import { useFrame, useMotorJourney } from '../useMotorJourney'

export default function MotorInsuranceDetailsScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.vehicleDetails.motorInsurance')
  const { addEventParam } = useJourneyAnalytics()
  const { values, car } = useMotorJourney()
  const { minValue: minVal, maxValue: maxVal } = values.vehicleCategory ?? {}
  const [sumInsured, setSumInsured] = useKept(
    car,
    'sumInsured',
    minVal && maxVal ? Math.round((minVal + maxVal) / 2) : 0,
  )
  const form = useForm<Omit<CoverAnswers, 'sumInsured'>>(
    {
      isGcc: true,
      isModified: false,
      isInsured: values.type?.id === purchaseType.RENEW,
      isThirdParty: false,
      isMortgaged: false,
      bank: undefined,
    },
    { bank: (bank, { isMortgaged }) => isMortgaged && filled(bank, undefined) },
    { keeps: car },
  )
  const { isMortgaged } = form.values
  const banks = useRead(motorMortgageBanks, undefined, { skip: !isMortgaged })
  const next = form.submit((answers) => {
    addEventParam('CarValue', sumInsured)
    navigation.navigate(ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION, { answers: { ...answers, sumInsured } })
  })

  return (
    <Step
      frame={useFrame(0.45)}
      heading={w('coverHeading')}
      onNext={next}
      disabled={!isWithin(sumInsured, { minVal, maxVal })}
    >
      <CoverAmountSlider
        label={w('sumInsured')}
        minVal={minVal}
        maxVal={maxVal}
        stepValue={500}
        value={sumInsured}
        setValue={setSumInsured}
      />
      {questions.map((name) => (
        <YesNoField key={name} label={w(name)} value={form.values[name]} onChange={(yes) => form.set(name, yes)} />
      ))}
      {isMortgaged && <CodeField label={w('bank')} list={banks} {...form.choice('bank')} />}
    </Step>
  )
}

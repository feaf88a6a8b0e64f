import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Button, Section, SelectField, TextField } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Step } from '../../shared/components/Step'
import { beneficiaryNameRules, filled, fits, nameProblem } from '../../shared/fieldRules'
import { beneficiaryRelations, lifeProducts, shareProblem } from '../application'
import type { PolicyBeneficiary } from '../state'
import { useLifeFrame } from '../useLifeFrame'

const MOST = 5
const blank: PolicyBeneficiary = { name: '', relation: '', age: '', share: '' }

export default function BeneficiaryDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY>) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.beneficiary')
  const { addEventParam } = useJourneyAnalytics()
  const { policyData } = route.params
  const frame = useLifeFrame(policyData.productKey, 0.3)
  const [people, setPeople] = useKept(policyData.productKey, 'people', [blank])
  const [isTried, setIsTried] = useState(false)
  const [left, setLeft] = useState<string[]>([])
  const [edited, setEdited] = useState(0)
  const showPercentage = people.length > 1

  const problems = people.map(({ name, relation, age }, at) => {
    const share =
      showPercentage &&
      shareProblem(
        people.map((one) => one.share),
        at,
        Math.min(edited, people.length - 1),
      )
    return {
      name: nameProblem(name, beneficiaryNameRules),
      relation: filled(relation, undefined) || false,
      age: filled(age, undefined) || fits(/^\d{1,2}$/, 'validation.invalid_number')(age, undefined) || false,
      share: share ? t(share) : false,
    } as const
  })

  const change = (at: number, changed: PolicyBeneficiary) => {
    if (changed.share !== people[at]?.share) setEdited(at)
    setPeople(people.map((one, place) => (place === at ? changed : one)))
  }
  const remove = (at: number) => {
    setLeft([])
    setPeople(people.filter((_, place) => place !== at))
  }
  const next = () => {
    setIsTried(true)
    if (problems.flatMap(Object.values).some(Boolean)) return
    addEventParam('NoOfBeneficiary', people.length)
    const beneficiaries = showPercentage ? people : people.map((only) => ({ ...only, share: '100' }))
    navigation.navigate(lifeProducts[policyData.productKey].routes.declaration, { policyData, beneficiaries })
  }

  return (
    <Step frame={frame} heading={w('heading')} intro={w('description')} onNext={next}>
      {people.map((beneficiary, index) => (
        <BeneficiaryFormBlock
          key={index}
          index={index}
          beneficiary={beneficiary}
          setBeneficiary={(changed) => change(index, changed)}
          errorOf={(name) => ((isTried || left.includes(`${index}.${name}`)) && problems[index]?.[name]) || false}
          onLeave={(name) => setLeft([...left, `${index}.${name}`])}
          showPercentage={showPercentage}
          handleRemove={() => remove(index)}
        />
      ))}
      {people.length < MOST && (
        <Button link icon={<PlusIcon />} onPress={() => setPeople([...people, blank])}>
          {w('add')}
        </Button>
      )}
    </Step>
  )
}

type BlockProps = {
  index: number
  beneficiary: PolicyBeneficiary
  setBeneficiary: (beneficiary: PolicyBeneficiary) => void
  errorOf: (name: keyof PolicyBeneficiary) => string | false
  onLeave: (name: keyof PolicyBeneficiary) => void
  showPercentage: boolean
  handleRemove: () => void
}

function BeneficiaryFormBlock({
  index,
  beneficiary,
  setBeneficiary,
  errorOf,
  onLeave,
  showPercentage,
  handleRemove,
}: BlockProps) {
  const w = useTexts('codes.insuranceOnboarding.beneficiary')
  const remove = useTexts('codes.insuranceOnboarding.policyDetails')('critical_insurance_cover_remove')
  const change = (name: keyof PolicyBeneficiary) => (value: string) => setBeneficiary({ ...beneficiary, [name]: value })
  const text = (name: keyof PolicyBeneficiary) => ({
    value: beneficiary[name],
    error: errorOf(name),
    onChangeText: change(name),
    onBlur: () => {
      if (beneficiary[name]) onLeave(name)
    },
  })
  return (
    <Section
      title={`${w('beneficiary')} ${index + 1}`}
      link={index > 0 ? { label: remove, onPress: handleRemove } : undefined}
    >
      <TextField label={w('fullName')} maxLength={50} {...text('name')} />
      <SelectField
        label={w('relation')}
        options={beneficiaryRelations.map((value) => ({ value, label: w(`relations.${value}`) }))}
        value={beneficiary.relation}
        error={errorOf('relation') || undefined}
        onChange={change('relation')}
      />
      <TextField label={w('age')} tip={w('ageTip')} keyboardType="number-pad" maxLength={2} {...text('age')} />
      {showPercentage && (
        <TextField label={w('sharePercentage')} keyboardType="number-pad" maxLength={3} {...text('share')} />
      )}
    </Section>
  )
}

import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Button, Section, SelectField, TextField } from '@/core/components'
import { PlusIcon } from '@/core/components/icons/drawings'
import { ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Step } from '../../common/components/Step'
import { filled, fits, nameRules } from '../../common/fieldRules'
import { useWords } from '../../common/useWords'
import { beneficiaryRelations, lifeProducts, shareProblem } from '../application'
import type { PolicyBeneficiary } from '../state'
import { useLifeFrame } from '../useLifeFrame'
import '../../common/texts'
import '../texts'

const MOST = 5
const nobody: PolicyBeneficiary = { name: '', relation: '', age: '', share: '' }

export function BeneficiaryDetailsScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY>) {
  const { t } = useTranslation()
  const w = useWords('beneficiary')
  const { addEventParam } = useJourneyAnalytics()
  const { policyData } = route.params
  const frame = useLifeFrame(policyData.productKey, 0.3)
  const [people, setPeople] = useState([nobody])
  const [isTried, setIsTried] = useState(false)
  const showPercentage = people.length > 1

  const problems = people.map(({ name, relation, age }, at) => {
    const share =
      showPercentage &&
      shareProblem(
        people.map((one) => one.share),
        at,
      )
    return {
      name: nameRules.map((rule) => rule(name, undefined)).find(Boolean) || false,
      relation: filled(relation, undefined) || false,
      age: filled(age, undefined) || fits(/^\d{1,2}$/, 'validation.invalid_number')(age, undefined) || false,
      share: share ? t(share) : false,
    } as const
  })
  const field = (at: number, name: keyof PolicyBeneficiary) => ({
    value: people[at]![name],
    error: (isTried && problems[at]![name]) || undefined,
  })
  const change = (at: number, name: keyof PolicyBeneficiary) => (value: string) =>
    setPeople(people.map((one, place) => (place === at ? { ...one, [name]: value } : one)))

  const next = () => {
    setIsTried(true)
    if (problems.flatMap(Object.values).some(Boolean)) return
    addEventParam('NoOfBeneficiary', people.length)
    const beneficiaries = showPercentage ? people : people.map((only) => ({ ...only, share: '100' }))
    navigation.navigate(lifeProducts[policyData.productKey].routes.declaration, { policyData, beneficiaries })
  }

  return (
    <Step frame={frame} heading={w('heading')} intro={w('description')} onNext={next}>
      {people.map((_, at) => (
        <Section
          key={at}
          title={`${w('beneficiary')} ${at + 1}`}
          link={
            at > 0
              ? {
                  label: t('codes.insuranceOnboarding.remove'),
                  onPress: () => setPeople(people.filter((_one, place) => place !== at)),
                }
              : undefined
          }
        >
          <TextField label={w('fullName')} maxLength={50} {...field(at, 'name')} onChangeText={change(at, 'name')} />
          <SelectField
            label={w('relation')}
            options={beneficiaryRelations.map((value) => ({ value, label: w(`relations.${value}`) }))}
            {...field(at, 'relation')}
            onChange={change(at, 'relation')}
          />
          <TextField
            label={w('age')}
            tip={w('ageTip')}
            keyboardType="number-pad"
            maxLength={2}
            {...field(at, 'age')}
            onChangeText={change(at, 'age')}
          />
          {showPercentage && (
            <TextField
              label={w('sharePercentage')}
              keyboardType="number-pad"
              maxLength={3}
              {...field(at, 'share')}
              onChangeText={change(at, 'share')}
            />
          )}
        </Section>
      ))}
      {people.length < MOST && (
        <Button link icon={<PlusIcon />} onPress={() => setPeople([...people, nobody])}>
          {w('add')}
        </Button>
      )}
    </Step>
  )
}

import { useTranslation } from 'react-i18next'
import { RadioField } from '@/core/components'
import { BriefcaseIcon, GraduationIcon, HomeIcon, UserIcon } from '@/core/components/icons/drawings'
import { ChoiceIcon } from '../ChoiceIcon'
import { EmploymentTypeValues } from './employmentTypes'
import '../texts'

/** The bank has more types than applicants may choose. */
const offered = [
  {
    value: EmploymentTypeValues.SALARIED,
    key: 'codes.casa.onboarding.employmentInfo.employmentType.salaried',
    Drawing: BriefcaseIcon,
  },
  {
    value: EmploymentTypeValues.SELF_EMPLOYED,
    key: 'codes.casa.onboarding.employmentInfo.employmentType.selfEmployed',
    Drawing: UserIcon,
  },
  {
    value: EmploymentTypeValues.STUDENT,
    key: 'codes.casa.onboarding.employmentInfo.employmentType.student',
    Drawing: GraduationIcon,
  },
  {
    value: EmploymentTypeValues.HOMEMAKER,
    key: 'codes.casa.onboarding.employmentInfo.employmentType.homemaker',
    Drawing: HomeIcon,
  },
] as const

type Props = { employmentType?: string; onSelected: (type: string) => void }

export function EmploymentTypeList({ employmentType, onSelected }: Props) {
  const { t } = useTranslation()
  const options = offered.map(({ value, key, Drawing }) => ({
    value,
    label: t(key),
    icon: <ChoiceIcon drawing={Drawing} />,
  }))
  return <RadioField<string> options={options} value={employmentType} onChange={onSelected} />
}

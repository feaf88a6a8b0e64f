import { useTranslation } from 'react-i18next'
import { Section, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { inLatinLetters } from '../../shared/fields'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { useEfrIdentityDetails, useKycStep } from '../useKycStep'

export default function EditEmployment({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.kyc.employment.employer.editEmployer')
  const { profile, update } = useKycStep('employment')
  const designation = useEfrIdentityDetails().efrDesignation || profile.designation
  const organization = profile.company || profile.employerName
  const { department = '', poBox = '', city = '' } = profile.organizationAddress ?? {}
  const form = useForm({ department, poBox, city }, { city: inLatinLetters() }, { keeps: false })
  const save = form.submit((address) => {
    update({ designation, organizationAddress: { organization, ...address } })
    navigation.goBack()
  })
  return (
    <KycQuestionLayout
      step="employment"
      title={text('headingTitle')}
      heading={text('title')}
      action={{ label: text('save'), onPress: save }}
    >
      <ReviewList
        rows={[
          { label: t('codes.kyc.employment.labels.companyName'), value: organization },
          { label: text('designationLabel'), value: designation },
        ]}
      />
      <Section title={text('organizationAddressLabel')}>
        <TextField label={text('departmentLabel')} maxLength={70} {...form.text('department')} />
        <TextField label={text('poBoxNumberLabel')} maxLength={70} {...form.text('poBox')} />
        <TextField label={text('cityLabel')} maxLength={70} {...form.text('city')} />
      </Section>
    </KycQuestionLayout>
  )
}

import { useTranslation } from 'react-i18next'
import { PageHeading, rules, TextField, useForm } from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { PickField } from '@/core/lists/PickList'
import { ROUTE_KYC_INPUT_COMPANY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { SelectedAnswerCard } from '../components/SelectedAnswerCard'
import { EMPLOYMENT_STATUS } from '../constants'
import { companies, type Company } from '../state'
import { useKycStep } from '../useKycStep'

function CompanySearchSelect(
  field: FieldBoxProps & { label: string; value?: Company; onChange: (company: Company) => void },
) {
  const { t } = useTranslation()
  const list = useRead(companies)
  return (
    <PickField<Company>
      {...field}
      state={list}
      items={list.response?.companyList}
      searchLabel={t('codes.kyc.employment.labels.searchCompany')}
      titleOf={({ companyName }) => companyName}
      fromText={(companyName) => ({ companyName })}
    />
  )
}

export default function AskCompany({ route }: ScreenProps<typeof ROUTE_KYC_INPUT_COMPANY>) {
  const { status: newStatus, label } = route.params
  const { t } = useTranslation()
  const { profile, about, next } = useKycStep('employment')
  const isOwn = newStatus === EMPLOYMENT_STATUS.SELF_EMPLOYED
  const { newCompany: company = '', newemployerName: companyName, newCompanyCode: companyCode } = profile
  const isGiven = profile.newStatus === newStatus
  const form = useForm(
    {
      newCompany: isGiven ? company : '',
      employer: isGiven && companyName ? ({ companyName, companyCode } as Company) : undefined,
    },
    isOwn ? { newCompany: rules.required() } : { employer: rules.required() },
    { keeps: `${about} ${newStatus}` },
  )
  const submit = form.submit(({ newCompany, employer }) =>
    next({
      newStatus,
      newCompany: newCompany.trim(),
      newemployerName: employer?.companyName ?? '',
      newCompanyCode: employer?.companyCode,
    }),
  )
  return (
    <KycQuestionLayout step="employment" title={t('codes.kyc.employment.title')} onContinue={submit}>
      <SelectedAnswerCard text={label} />
      <PageHeading heading={t('codes.kyc.employment.labels.companyNameTitle')} />
      {isOwn ? (
        <TextField label={t('codes.kyc.employment.labels.companyName')} maxLength={100} {...form.text('newCompany')} />
      ) : (
        <CompanySearchSelect label={t('codes.kyc.employment.labels.companyName')} {...form.choice('employer')} />
      )}
    </KycQuestionLayout>
  )
}

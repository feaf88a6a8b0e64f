import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import {
  BannerVariant,
  PageHeading,
  InfoMessageRow,
  InlineBanner,
  ListRow,
  rules,
  Section,
  TextField,
  useForm,
} from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { BankIcon, BriefcaseIcon, HomeIcon } from '@/core/components/icons/drawings'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { PickField } from '@/core/lists/PickList'
import {
  ROUTE_KYC_EDIT_EMPLOYMENT,
  ROUTE_KYC_INPUT_COMPANY,
  ROUTE_KYC_UNKNOWN_EMPLOYMENT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { inLatinLetters } from '../../shared/fields'
import { KycQuestionLayout } from '../KycQuestionLayout'
import { SelectedAnswerCard } from '../SelectedAnswerCard'
import { EMPLOYMENT_STATUS } from '../constants'
import { employmentFacts, isNonResident } from '../profile'
import { companies, type Company } from '../state'
import { useEfrIdentityDetails, useKycStep } from '../useKycStep'
import '../texts'

const { EMPLOYED, SELF_EMPLOYED, NOT_EMPLOYED, UNKNOWN } = EMPLOYMENT_STATUS

/** The employer or the own company that the bank has on record. */
export function ConfirmEmployment({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { profile, update, next } = useKycStep('employment')
  const identity = useEfrIdentityDetails()
  const { isSelfEmployed, isSponsorMismatch, l2VisaProfession } = employmentFacts(profile, identity)
  const company = profile.company || profile.employerName
  const change = () => navigation.navigate(ROUTE_KYC_UNKNOWN_EMPLOYMENT)
  const confirm = () => {
    const answers = {
      newStatus: isSelfEmployed ? SELF_EMPLOYED : EMPLOYED,
      newCompany: isSelfEmployed ? company : '',
      newemployerName: isSelfEmployed ? '' : profile.employerName || company,
      newCompanyCode: undefined,
      l2VisaProfession,
      addressProofRequired: identity.efrAddressProofRequired,
    }
    if (!isSponsorMismatch) return next(answers)
    update(answers)
    change()
  }
  const sponsor = !isNonResident(profile) && (identity.efrVisaSponsor || profile.visaSponsorName)
  return (
    <KycQuestionLayout
      step="employment"
      title={t('codes.kyc.employment.title')}
      heading={t(
        isSponsorMismatch
          ? 'codes.kyc.employment.employer.employmentDetails'
          : 'codes.kyc.employment.employer.updateEmployment',
      )}
      intro={t(
        isSponsorMismatch
          ? 'codes.kyc.employment.employer.employmentDetailsDesc'
          : 'codes.kyc.employment.employer.helperText',
      )}
      action={{
        label: t(isSponsorMismatch ? 'codes.kyc.buttonText.continue' : 'codes.kyc.employment.employer.buttonYes'),
        onPress: confirm,
      }}
      secondary={isNonResident(profile) && { label: t('codes.kyc.employment.employer.buttonNo'), onPress: change }}
    >
      {isSponsorMismatch && (
        <InlineBanner variant={BannerVariant.WARNING} message={t('codes.kyc.employment.employer.mismatchError')} />
      )}
      <OcrDataReviewCard
        flat
        hidePictureSlot
        name={profile.name}
        otherData={[
          { label: t('codes.kyc.employment.employer.companyName'), value: company },
          ...(sponsor ? [{ label: t('codes.kyc.employment.employer.sponsorName'), value: sponsor }] : []),
        ]}
        onEdit={() => navigation.navigate(ROUTE_KYC_EDIT_EMPLOYMENT)}
      />
    </KycQuestionLayout>
  )
}

export function NoEmployment({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { next } = useKycStep('employment')
  return (
    <KycQuestionLayout
      step="employment"
      title={t('codes.kyc.employment.title')}
      heading={t('codes.kyc.employment.employer.unemployedQuestion')}
      intro={t('codes.kyc.banners.whyAskingAnswer')}
      action={{ label: t('codes.kyc.employment.employer.buttonYes'), onPress: () => next({ newStatus: undefined }) }}
      secondary={{
        label: t('codes.kyc.employment.employer.buttonNo'),
        onPress: () => navigation.navigate(ROUTE_KYC_UNKNOWN_EMPLOYMENT),
      }}
    />
  )
}

export function UnknownEmployment({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { profile, next } = useKycStep('employment')
  const { currentStatus } = profile
  const withCompany = [
    {
      status: SELF_EMPLOYED,
      Drawing: BankIcon,
      label: t(
        currentStatus === SELF_EMPLOYED
          ? 'codes.kyc.employment.unknown.unknownNewCompany'
          : 'codes.kyc.employment.unknown.unknownCompany',
      ),
    },
    {
      status: EMPLOYED,
      Drawing: BriefcaseIcon,
      label: t(
        currentStatus === UNKNOWN
          ? 'codes.kyc.employment.unknown.unknownEmployer'
          : 'codes.kyc.employment.unknown.unknownNewEmployer',
      ),
    },
  ]
  return (
    <KycQuestionLayout
      step="employment"
      title={t('codes.kyc.employment.title')}
      heading={t(
        currentStatus === UNKNOWN
          ? 'codes.kyc.employment.unknown.unknownTitle'
          : 'codes.kyc.employment.unknown.whatChanged',
      )}
    >
      <View>
        {withCompany.map(({ Drawing, ...choice }) => (
          <ListRow
            key={choice.status}
            icon={<Drawing />}
            title={choice.label}
            onPress={() => navigation.navigate(ROUTE_KYC_INPUT_COMPANY, choice)}
          />
        ))}
        {currentStatus !== NOT_EMPLOYED && (
          <ListRow
            icon={<HomeIcon />}
            title={t('codes.kyc.employment.unknown.unknownNotWorking')}
            onPress={() => next({ newStatus: NOT_EMPLOYED, organizationAddress: undefined })}
          />
        )}
      </View>
      <InfoMessageRow
        infoMessage={`${t('codes.kyc.banners.whyAskTheseQuestions')} ${t('codes.kyc.banners.whyAskingAnswer')}`}
      />
    </KycQuestionLayout>
  )
}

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

export function AskCompany({ route }: ScreenProps<typeof ROUTE_KYC_INPUT_COMPANY>) {
  const { status: newStatus, label } = route.params
  const { t } = useTranslation()
  const { next } = useKycStep('employment')
  const isOwn = newStatus === SELF_EMPLOYED
  const form = useForm(
    { newCompany: '', employer: undefined as Company | undefined },
    isOwn ? { newCompany: rules.required() } : { employer: rules.required() },
  )
  const submit = form.submit(({ newCompany, employer }) =>
    next({
      newStatus,
      newCompany: newCompany.trim(),
      newemployerName: employer?.companyName ?? '',
      newCompanyCode: employer?.companyCode,
      // It was the former employer's.
      organizationAddress: undefined,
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

export function EditEmployment({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.kyc.employment.employer.editEmployer')
  const { profile, update } = useKycStep('employment')
  const designation = useEfrIdentityDetails().efrDesignation || profile.designation
  const organization = profile.company || profile.employerName
  const { department = '', poBox = '', city = '' } = profile.organizationAddress ?? {}
  const form = useForm({ department, poBox, city }, { city: inLatinLetters() })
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

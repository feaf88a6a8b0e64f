import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { ErrorState, ListRow, Loaded, Page, PageFooter, PageHeading, RadioField, Section } from '@/core/components'
import {
  BriefcaseIcon,
  CheckIcon,
  ClockIcon,
  DocumentIcon,
  FaceIdIcon,
  HomeIcon,
  IdCardIcon,
  WarningIcon,
} from '@/core/components/icons/drawings'
import type { TextKey } from '@/core/i18n/textKeys'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { ROUTE_EFR_CHECK_KYC } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { getFormattedDate } from '@/core/utils/dates'
import { EfrCheckLivenessCheckCodes } from '../../efrCheck/errors'
import { EMPLOYMENT_STATUS, KYC_PROFILE_ERRORS, KYCEfrStatus, RISK_LEVEL, STATUS_TRACKER_STEPS } from '../constants'
import { isNonResidentOnRecord, type Profile } from '../profile'
import { kycProfile, setActiveProfile } from '../state'
import { targetOf } from '../steps'

/** The number of days before the due date from which an update is offered. */
const DUE_WITHIN = 90

function kycStatusOf({ statusTracker, kycExpiredDays }: Profile) {
  if (statusTracker && statusTracker !== 'UPDATED') return statusTracker
  if (kycExpiredDays > DUE_WITHIN) return 'UPDATED'
  return kycExpiredDays < 0 ? 'OVERDUE' : 'DUE'
}
const buttonLabels: Record<string, TextKey> = {
  UPDATED: 'codes.kyc.kycHome.change',
  AWAITING_INFORMATION: 'codes.kyc.statusTracker.step2.btnLabel',
}

const isWithBank = (profile: Profile) => ['SUBMITTED', 'IN_PROGRESS'].includes(kycStatusOf(profile))
const isWithCustomer = (profile: Profile) => kycStatusOf(profile) !== 'UPDATED' && !isWithBank(profile)
const awaitsFaceCheck = ({ efrStatus, declaredNR }: Profile) => efrStatus === KYCEfrStatus.PENDING && !declaredNR

function KycToBeUpdatedList({ profile }: { profile: Profile }) {
  const { t } = useTranslation()
  const isAbroad = isNonResidentOnRecord(profile)
  const rows = [
    ['codes.kyc.kycHome.toBeUpdated.efrStatus.Success', CheckIcon, profile.efrStatus === KYCEfrStatus.SUCCESS],
    ['codes.kyc.kycHome.toBeUpdated.efrStatus.DeclaredNR', CheckIcon, profile.declaredNR],
    ['codes.kyc.kycHome.toBeUpdated.efrStatus.Pending', FaceIdIcon, awaitsFaceCheck(profile)],
    ['codes.kyc.kycHome.toBeUpdated.employmentDetails', BriefcaseIcon, true],
    ['codes.kyc.kycHome.toBeUpdated.emiratesId', IdCardIcon, profile.nationalIdExpiryDays <= 0 && !isAbroad],
    ['codes.kyc.kycHome.toBeUpdated.passport', DocumentIcon, isAbroad],
    ['codes.kyc.kycHome.toBeUpdated.address', HomeIcon, isAbroad || profile.defaultRiskLevel === RISK_LEVEL.L3],
  ] as const
  return (
    <Section title={t('codes.kyc.kycHome.toBeUpdated.title')}>
      <View>
        {rows.map(
          ([name, Drawing, isShown]) =>
            isShown && <ListRow key={name} icon={<Drawing />} title={t(`${name}.title`)} text={t(`${name}.sub`)} />,
        )}
      </View>
    </Section>
  )
}

const illustrations: Record<string, string | undefined> = {
  IN_PROGRESS: 'status_inprogress.svg',
  AWAITING_INFORMATION: 'status_awaiting_documents.svg',
  UPDATED: 'status_updated.svg',
  DECLINED: 'status_declined.svg',
}

/** The progress of a submitted update. */
function StatusTracker({ status }: { status: NonNullable<Profile['statusTracker']> }) {
  const { t } = useTranslation()
  const reached = STATUS_TRACKER_STEPS.indexOf(status)
  const shown =
    status === 'DECLINED'
      ? ([4] as const)
      : status === 'AWAITING_INFORMATION'
        ? ([0, 1, 2, 3] as const)
        : ([0, 1, 3] as const)
  const text = (step: (typeof shown)[number], name: 'title' | 'description') =>
    t(`codes.kyc.statusTracker.step${step}.${name}`)
  const iconOf = (step: number) =>
    step < reached || status === 'UPDATED' ? (
      <CheckIcon />
    ) : step === reached && step > 1 ? (
      <WarningIcon />
    ) : (
      <ClockIcon />
    )
  return (
    <View>
      {illustrations[status] && (
        <SegmentPicture path={`kyc/illustrations/{segment}/${illustrations[status]}`} height={140} />
      )}
      {shown.map((step) => (
        <ListRow
          key={step}
          icon={iconOf(step)}
          title={text(step, 'title')}
          text={step === reached ? text(step, 'description') : undefined}
        />
      ))}
    </View>
  )
}

function Holders({ profiles }: { profiles: Profile[] }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { addEventParams } = useJourneyAnalytics()
  const [chosenId, setChosenId] = useState<string>()
  const [startedId, setStartedId] = useState<string>()
  const { response: identity, error } = useAppSelector((state) => state.efrJourney.livenessCheck.confirmIdentity)
  const hasPassedCheck = identity || error?.errorCode === EfrCheckLivenessCheckCodes.EFR_CHECK_CONFIRM_IDENTITY_FAILED
  const selected =
    profiles.find(({ id }) => id === chosenId) ??
    profiles.find(isWithCustomer) ??
    profiles.find(isWithBank) ??
    profiles[0]!
  // After the check, the bank's record may still call it pending.
  const isRecordStale = selected.primaryProfile && hasPassedCheck && awaitsFaceCheck(selected)
  const profile = isRecordStale ? { ...selected, efrStatus: KYCEfrStatus.SUCCESS } : selected
  const kycStatus = kycStatusOf(profile)

  const selectKycProfile = () => {
    if (profile.primaryProfile && awaitsFaceCheck(profile)) return navigation.navigate(ROUTE_EFR_CHECK_KYC)
    // A customer who comes back to this page continues with the answers for the same holder.
    if (profile.id !== startedId) dispatch(setActiveProfile(profile))
    setStartedId(profile.id)
    const [occupation = ''] = Object.entries(EMPLOYMENT_STATUS).find(([, code]) => code === profile.currentStatus) ?? []
    const params = {
      accountType: profile.primaryProfile ? 'Primary' : 'Secondary',
      customerType: profile.riskLevel ?? '',
      occupation,
      occupationType: '',
      crsDetails: '',
      user: 'Internal',
      assets: '',
      sourceOfWealth: '',
      assetAmount: '',
      salary: '',
    }
    addEventParams(Object.entries(params).map(([key, value]) => ({ key, value })))
    const first = targetOf('employment', profile)
    navigation.navigate(first.route, first.params)
  }
  const optionOf = ({ id, name, ...one }: Profile) => {
    const holder = t(one.primaryProfile ? 'codes.kyc.kycHome.primary' : 'codes.kyc.kycHome.joint')
    const status = t(`codes.kyc.kycHome.status.${kycStatusOf({ id, ...one })}`)
    return { value: id, label: name ?? holder, text: name ? `${holder} · ${status}` : status }
  }
  return (
    <>
      {kycStatus === 'UPDATED' ? (
        <PageHeading
          heading={t('codes.kyc.kycHome.upToDate.title')}
          intro={t('codes.kyc.kycHome.upToDate.text', { date: getFormattedDate(profile.kycNextReviewDate) })}
        />
      ) : (
        <PageHeading
          heading={t(`codes.kyc.kycHome.status.${kycStatus}`)}
          intro={isWithBank(profile) ? undefined : t('codes.kyc.kycHome.intro')}
        />
      )}
      {profiles.length > 1 && (
        <RadioField
          label={t('codes.kyc.kycHome.whose')}
          options={profiles.map(optionOf)}
          value={profile.id}
          onChange={setChosenId}
        />
      )}
      {profile.statusTracker && kycStatus === profile.statusTracker && <StatusTracker status={profile.statusTracker} />}
      {(kycStatus === 'DUE' || kycStatus === 'OVERDUE') && <KycToBeUpdatedList profile={profile} />}
      {!isWithBank(profile) && (
        <PageFooter
          action={{
            label: t(buttonLabels[kycStatus] ?? 'codes.kyc.kycHome.start'),
            onPress: selectKycProfile,
          }}
        />
      )}
    </>
  )
}

export default function KycProfile() {
  const { t } = useTranslation()
  const profiles = useRead(kycProfile)
  return (
    <Page title={t('codes.kyc.title')}>
      {profiles.error?.errorCode === KYC_PROFILE_ERRORS.CUSTOMER_DETAILS_NOT_FOUND ? (
        <ErrorState title={t('codes.kyc.kycHome.notFound')} text={t('codes.kyc.kycHome.notFoundText')} />
      ) : (
        <Loaded state={profiles}>{(all) => <Holders profiles={all} />}</Loaded>
      )}
    </Page>
  )
}

import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { InfoMessageRow, Sheet, Text } from '@/core/components'
import type { KeyIn } from '@/core/i18n/textKeys'
import { ReviewList } from '@/core/journey/ReviewList'
import { finishJourney } from '@/core/navigation/navigationService'
import { NAVIGATOR_KYC, ROUTE_KYC_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useOrder } from '@/core/state/useOrder'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { aed } from '@/core/utils/amounts'
import { getCountryName } from '@/core/utils/countries'
import { entriesOf } from '@/core/utils/records'
import { formatEidNo } from '@/core/utils/texts'
import { efrCheckConfirmIdentity } from '../../efrCheck/state'
import { reportEvent, reportScreen } from '../../shared/report'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { KYCEventCodes } from '../constants'
import { documentKinds } from '../documentKinds'
import { isNonResident } from '../profile'
import { submitKyc } from '../state'
import { openStepOf, type StepName, targetOf } from '../steps'
import { buildKycSubmitPayload, needsUndertaking } from '../submission'
import { useHolderName, useKycProfile } from '../useKycStep'
import { totalWealth } from '../wealth/sowRules'

type SheetProps = { visible: boolean; onDismiss: () => void; onConfirm: () => void }

function SanctionsUndertakingSheet({ onConfirm, ...sheet }: SheetProps) {
  const { t } = useTranslation()
  const [isShown, setIsShown] = useState(false)
  return (
    <Sheet
      {...sheet}
      title={t('codes.kyc.summary.sanctions.title')}
      action={{
        label: t('codes.kyc.summary.sanctions.agree'),
        onPress: onConfirm,
        disabled: !isShown,
        testID: 'agreeSanctionsUnderTakingButton',
      }}
    >
      <TNCViewer tncType="kyc_sanctions_undertaking" isLoaderRequired onSuccess={() => setIsShown(true)} />
      <Text grey testID="iAgreeFooterText">
        {t('codes.kyc.summary.sanctions.termsFooter')}
      </Text>
    </Sheet>
  )
}

export default function KycSummary({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const profile = useKycProfile()
  const holder = useHolderName()
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  useOnMount(() => reportScreen(KYCEventCodes.SUMMARY))
  const { send, waiting } = useOrder(submitKyc, {
    onSuccess: (receipt) => {
      // The next update may need a new face check.
      if (profile.primaryProfile) dispatch(efrCheckConfirmIdentity.clear())
      finishJourney(ROUTE_KYC_SUCCESS, receipt)
    },
    onError: (_, { tell }) => {
      reportEvent(KYCEventCodes.ERROR)
      tell()
    },
    lost: { navTo: NAVIGATOR_KYC, btnText: t('codes.kyc.summary.seeStatus') },
  })
  const submit = (isSanctionsProvided: boolean) => {
    setIsSheetOpen(false)
    send({ profileId: profile.id, record: buildKycSubmitPayload(profile, isSanctionsProvided) })
  }

  const record = buildKycSubmitPayload(profile, false)
  const { crsDetailsFinal: crs, addressFormDetails: address, listOfHighRiskCompanies: industries, sow } = profile
  const edit = (step: StepName) => {
    const { route, params } = targetOf(step, profile)
    navigation.navigate(route, params)
  }
  const open = openStepOf(profile)
  const row = (name: KeyIn<'codes.kyc.summary'>, value: string | false | undefined, step?: StepName) => ({
    label: t(`codes.kyc.summary.${name}`),
    value: value || undefined,
    onEdit: step && (() => edit(step)),
  })
  const amount = (value: unknown) => Number(value) > 0 && aed(Number(value))
  const listed = (words: (string | undefined)[]) => words.join(t('common.comma')) || t('codes.kyc.summary.none')
  const rows = [
    row('holder', holder),
    row('employment', t(`codes.kyc.summary.status.${record.employmentStatusCode}`), 'employment'),
    row('company', record.companyName),
    row('salary', amount(record.salary), 'income'),
    row('annualIncome', amount(record.annualIncome), 'income'),
    row(
      'industries',
      industries &&
        listed(
          industries.map((id) =>
            t(`codes.casa.onboarding.employmentInfo.highRiskIndustriesList.${id}`, { defaultValue: id }),
          ),
        ),
    ),
    row('wealth', sow && (amount(totalWealth(sow)) || t('codes.kyc.summary.none')), 'wealth'),
    row('tax', crs && listed(crs.crsList.map(({ country }) => getCountryName(country))), 'tax'),
    row('residence', t(isNonResident(profile) ? 'codes.kyc.summary.nonResident' : 'codes.kyc.summary.resident')),
    ...entriesOf(documentKinds).map(([kind, { answer, uploadType }]) => {
      const number = profile[answer]?.identity_number
      return {
        label: t(`codes.kyc.documents.${kind}`),
        value: number && uploadType === 'EIDA' ? formatEidNo(number) : number,
      }
    }),
    row(
      'address',
      [address?.addressLine1, address?.addressLine2, address?.addressLine3, getCountryName(address?.country)]
        .filter(Boolean)
        .join('\n'),
      'address',
    ),
  ]
  return (
    <KycQuestionLayout
      step="summary"
      heading={t('codes.kyc.summary.heading')}
      action={
        open
          ? { label: t('common.continue'), onPress: () => edit(open) }
          : {
              label: t('common.submit'),
              loading: waiting,
              onPress: () => (needsUndertaking(profile) ? setIsSheetOpen(true) : submit(profile.isSanctionsProvided)),
            }
      }
    >
      <ReviewList rows={rows} />
      {record.pendingRequiredDocs && <InfoMessageRow infoMessage={t('codes.kyc.summary.passportPending')} />}
      <SanctionsUndertakingSheet
        visible={isSheetOpen}
        onDismiss={() => setIsSheetOpen(false)}
        onConfirm={() => submit(true)}
      />
    </KycQuestionLayout>
  )
}

import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { InfoMessageRow, ListRow } from '@/core/components'
import { BriefcaseIcon, HomeIcon, StoreIcon } from '@/core/components/icons/drawings'
import { ROUTE_KYC_INPUT_COMPANY } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { EMPLOYMENT_STATUS } from '../constants'
import { useKycStep } from '../useKycStep'

export default function UnknownEmployment({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { profile, next } = useKycStep('employment')
  const { currentStatus } = profile
  const withCompany = [
    {
      status: EMPLOYMENT_STATUS.SELF_EMPLOYED,
      Drawing: StoreIcon,
      label: t(
        currentStatus === EMPLOYMENT_STATUS.SELF_EMPLOYED
          ? 'codes.kyc.employment.unknown.unknownNewCompany'
          : 'codes.kyc.employment.unknown.unknownCompany',
      ),
    },
    {
      status: EMPLOYMENT_STATUS.EMPLOYED,
      Drawing: BriefcaseIcon,
      label: t(
        currentStatus === EMPLOYMENT_STATUS.UNKNOWN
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
        currentStatus === EMPLOYMENT_STATUS.UNKNOWN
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
        {currentStatus !== EMPLOYMENT_STATUS.NOT_EMPLOYED && (
          <ListRow
            icon={<HomeIcon />}
            title={t('codes.kyc.employment.unknown.unknownNotWorking')}
            onPress={() => next({ newStatus: EMPLOYMENT_STATUS.NOT_EMPLOYED })}
          />
        )}
      </View>
      <InfoMessageRow
        infoMessage={`${t('codes.kyc.banners.whyAskTheseQuestions')} ${t('codes.kyc.banners.whyAskingAnswer')}`}
      />
    </KycQuestionLayout>
  )
}

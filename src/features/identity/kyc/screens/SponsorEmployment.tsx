import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ListRow } from '@/core/components'
import { BriefcaseIcon, StoreIcon } from '@/core/components/icons/drawings'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { EMPLOYMENT_STATUS } from '../constants'
import { useKycStep } from '../useKycStep'

export default function SponsorEmployment() {
  const { t } = useTranslation()
  const { next } = useKycStep('sponsorEmployment')
  return (
    <KycQuestionLayout
      step="sponsorEmployment"
      testID="sponsorEmployment"
      title={t('codes.kyc.sponsor.employmentTitle')}
      heading={t('codes.kyc.sponsor.employmentStatusQuestion')}
    >
      <View>
        <ListRow
          icon={<StoreIcon />}
          title={t('codes.kyc.sponsor.selfEmployed')}
          onPress={() => next({ sponsorEmploymentType: EMPLOYMENT_STATUS.SELF_EMPLOYED })}
        />
        <ListRow
          icon={<BriefcaseIcon />}
          title={t('codes.kyc.sponsor.salaried')}
          onPress={() => next({ sponsorEmploymentType: EMPLOYMENT_STATUS.EMPLOYED })}
        />
      </View>
    </KycQuestionLayout>
  )
}

import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { reportClick } from '@/core/analytics/reportClick'
import { ListRow } from '@/core/components'
import { GlobeIcon, HomeIcon } from '@/core/components/icons/drawings'
import { KycQuestionLayout } from '../components/KycQuestionLayout'
import { KYCEventCodes, RESIDENT_TYPE } from '../constants'
import { useKycStep } from '../useKycStep'

export default function ResidencyStatus() {
  const { t } = useTranslation()
  const { next } = useKycStep('residence')
  const answer = (uaeResident: string, event: string) => () => {
    reportClick(event)
    next({ uaeResident })
  }
  return (
    <KycQuestionLayout
      step="residence"
      title={t('codes.kyc.residency.title')}
      heading={t('codes.kyc.residency.question')}
    >
      <View testID="residencyStatus">
        <ListRow
          icon={<HomeIcon />}
          title={t('codes.kyc.residency.labels.uaeResidentTitle')}
          text={t('codes.kyc.residency.labels.uaeResidentSubTitle')}
          onPress={answer(RESIDENT_TYPE.RESIDENT, KYCEventCodes.UAE_RESIDENT)}
        />
        <ListRow
          icon={<GlobeIcon />}
          title={t('codes.kyc.residency.labels.notUaeResidentTitle')}
          text={t('codes.kyc.residency.labels.notUaeResidentSubTitle')}
          onPress={answer(RESIDENT_TYPE.NON_RESIDENT, KYCEventCodes.UAE_NON_RESIDENT)}
        />
      </View>
    </KycQuestionLayout>
  )
}

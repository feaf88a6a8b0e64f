import { useTranslation } from 'react-i18next'
import { ExtraEventParams } from '@/core/analytics/eventParams'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { Link, Loaded } from '@/core/components'
import { ROUTE_SOW_DECLARE_NET_INFO } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { wealthInfoItems, WealthItemsList } from '@/features/applicant/wealth/WealthItemsList'
import type { WealthInfoType } from '@/features/applicant/wealth/wealth'
import { KycQuestionLayout } from '../../components/KycQuestionLayout'
import { totalWealth } from '../sowRules'
import { fetchSowDetails, fetchSowThreshold } from '../state'
import { useSow } from '../useSow'

export default function SowSourceOfWealthScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { addEventParam } = useJourneyAnalytics()
  const { profileId, sow, change, afterOverview, declareNothing } = useSow()
  const thresholds = useRead(fetchSowThreshold)
  // The last declaration only prefills the step, which also works without it.
  const last = useRead(fetchSowDetails, { id: profileId }, { onSuccess: (stored) => change({ ...stored, ...sow }) })
  const ownsNothing = totalWealth(sow) <= 0
  const open = (kind: WealthInfoType) => {
    addEventParam(ExtraEventParams.SOURCE_OF_WEALTH, wealthInfoItems.find(({ key }) => key === kind)?.keyLabel ?? '')
    navigation.navigate(ROUTE_SOW_DECLARE_NET_INFO, { kind })
  }
  return (
    <KycQuestionLayout
      step="wealth"
      title={t('codes.kyc.sow.title')}
      heading={t('codes.kyc.sow.sourceOfWealth.heading')}
      intro={t('codes.kyc.sow.sourceOfWealth.intro')}
      action={{
        label: t('codes.kyc.buttonText.continue'),
        onPress: afterOverview,
        disabled: !thresholds.response || ownsNothing,
      }}
    >
      <Loaded state={thresholds}>
        {() => (
          <>
            <WealthItemsList totalOf={(kind) => sow[kind]?.assetValue ?? 0} onSelect={open} />
            {ownsNothing && !last.loading && (
              <Link center text={t('codes.casa.onboarding.sourceOfWealth.nothing')} onPress={declareNothing} />
            )}
          </>
        )}
      </Loaded>
    </KycQuestionLayout>
  )
}

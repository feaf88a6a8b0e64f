import { useTranslation } from 'react-i18next'
import { CheckField, InfoMessageRow, Page } from '@/core/components'
import { BellIcon, WarningIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { useTexts } from '@/core/i18n/useTexts'
import { Agreement } from '@/core/journey/Agreement'
import { ROUTE_UNDERSTAND_PENAL_INTEREST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLoanStep } from '../useLoanStep'
import { useUnderstanding } from '../useUnderstanding'

export default function UnderstandTheRisksScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.wealthOnboarding.bundlePreposition.learnTheRisks')
  const { box, action } = useUnderstanding(() => navigation.navigate(ROUTE_UNDERSTAND_PENAL_INTEREST))
  const kinds = [
    'codes.wealthOnboarding.bundlePreposition.learnTheRisks.kinds.market',
    'codes.wealthOnboarding.bundlePreposition.learnTheRisks.kinds.liquidity',
    'codes.wealthOnboarding.bundlePreposition.learnTheRisks.kinds.credit',
  ].map((kind, at) => ({
    id: at + 1,
    title: t(`${kind}.title`),
    content: t(`${kind}.content`),
  }))
  return (
    <Page {...useLoanStep('risks')} heading={w('understandTheRisk')} intro={w('liquidationRisks')} action={action}>
      <InfoMessageRow infoMessage={w('stdMarginRatio')} />
      <BenefitRow icon={<BellIcon />} title={w('marginCall')} text={w('marginCallContent')} />
      <BenefitRow icon={<WarningIcon />} title={w('liquidationEvent')} text={w('liquidationEventContent')} />
      <Agreement sections={kinds} />
      <CheckField label={w('understandRiskCheckbox')} {...box} />
    </Page>
  )
}

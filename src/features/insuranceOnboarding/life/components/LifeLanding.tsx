import { useTranslation } from 'react-i18next'
import { useTexts } from '@/core/i18n/useTexts'
import { useNavigation } from '@/core/navigation/screenProps'
import { buildGeneralBenefits, InsuranceBenefitsLayout } from '../../shared/components/InsuranceBenefitsLayout'
import type { LifeKey } from '../../shared/state'
import { useInBackground } from '../../shared/useInBackground'
import { lifeProducts } from '../application'
import { triggerInitialLeadLifeInsurance } from '../state'

export function LifeLanding({ productKey }: { productKey: LifeKey }) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding')
  const navigation = useNavigation()
  const notifyTeam = useInBackground(triggerInitialLeadLifeInsurance)
  const { title, landing, folder, routes } = lifeProducts[productKey]
  const apply = () => {
    notifyTeam({ key: productKey })
    navigation.navigate(routes.policy, { productKey })
  }
  return (
    <InsuranceBenefitsLayout
      title={w(title)}
      heading={t(`${landing}.heading`)}
      description={t(`${landing}.description`)}
      highLightedFeatures={buildGeneralBenefits(landing)}
      kfsUrl={`insurance/mobile/${folder}/KFS.pdf`}
      kfsRoute={routes.kfs}
      onClickCta={apply}
    />
  )
}

import { useTexts } from '@/core/i18n/useTexts'
import { useNavigation } from '@/core/navigation/screenProps'
import { buildGeneralBenefits, InsuranceBenefitsLayout } from '../../shared/components/InsuranceBenefitsLayout'
import type { LifeKey } from '../../shared/state'
import { useInBackground } from '../../shared/useInBackground'
import { lifeProducts } from '../application'
import { triggerInitialLeadLifeInsurance } from '../state'

export function LifeLanding({ productKey }: { productKey: LifeKey }) {
  const w = useTexts('codes.insuranceOnboarding')
  const navigation = useNavigation()
  const tellTeam = useInBackground(triggerInitialLeadLifeInsurance)
  const { title, landing, routes } = lifeProducts[productKey]
  const apply = () => {
    tellTeam({ key: productKey })
    navigation.navigate(routes.policy, { productKey })
  }
  return (
    <InsuranceBenefitsLayout
      title={w(title)}
      heading={w(`landingPage.${landing}.heading`)}
      description={w(`landingPage.${landing}.description`)}
      highLightedFeatures={buildGeneralBenefits(w, landing)}
      kfsUrl={`insurance/mobile/${landing}/KFS.pdf`}
      kfsRoute={routes.kfs}
      onClickCta={apply}
    />
  )
}

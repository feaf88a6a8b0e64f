import { useDispatch } from 'react-redux'
import { BasketIcon, BriefcaseIcon, HomeIcon, UsersIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_HOME_OWNERSHIP_DETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { InsuranceBenefitsLayout } from '../../shared/components/InsuranceBenefitsLayout'
import { InsuranceInfoSheet, Points } from '../../shared/components/pieces'
import { clearAllData } from '../state'

export default function HomeBenefitsScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding.benefits.home')
  const common = useTexts('codes.insuranceOnboarding')
  const dispatch = useDispatch()
  const features = [<HomeIcon key="1" />, <BasketIcon key="2" />, <BriefcaseIcon key="3" />, <UsersIcon key="4" />]
  const apply = () => {
    dispatch(clearAllData())
    navigation.navigate(ROUTE_INSURANCE_HOME_OWNERSHIP_DETAIL)
  }
  return (
    <InsuranceBenefitsLayout
      title={common('home_insurance')}
      heading={w('heading')}
      description={w('description')}
      highLightedFeatures={features.map((icon, at) => ({
        icon,
        title: w(`benefit_${at + 1}`),
        text: w(`benefit_${at + 1}_sub`),
      }))}
      kfsUrl="/insurance/common/home/KFS.pdf"
      onClickCta={apply}
    >
      <InsuranceInfoSheet label={w('benefits_cta')} title={common('key_benefits')}>
        <Points points={[5, 6, 7, 8].map((at) => ({ title: w(`benefit_${at}`) }))} />
      </InsuranceInfoSheet>
    </InsuranceBenefitsLayout>
  )
}

import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { buildGeneralBenefits, InsuranceBenefitsLayout } from '../../shared/components/InsuranceBenefitsLayout'

export default function MotorQuoteLandingScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <InsuranceBenefitsLayout
      title={w('motor_insurance_heading')}
      heading={w('landingPage.motorInsurance.heading')}
      description={w('landingPage.motorInsurance.description')}
      highLightedFeatures={buildGeneralBenefits('codes.insuranceOnboarding.landingPage.motorInsurance')}
      kfsUrl="insurance/mobile/motor/KFS.pdf"
      onClickCta={() => navigation.push(ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN, { hasAgreed: true })}
    />
  )
}

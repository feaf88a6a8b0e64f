import { Section } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INSURANCE_PET_PDF, ROUTE_INSURANCE_PET_TYPE } from '@/core/navigation/routeNames'
import { InsuranceBenefitsLayout } from '../../shared/components/InsuranceBenefitsLayout'
import { Points } from '../../shared/components/pieces'
import { petContent } from '../petInsuranceConstants'
import { useBeginPet } from '../usePetStep'

export default function PetDocumentListScreen() {
  const w = useTexts('codes.insuranceOnboarding.petInsurance.benefits')
  const documents = useTexts('codes.insuranceOnboarding.petInsurance.documentList')
  const common = useTexts('codes.insuranceOnboarding')
  const begin = useBeginPet()
  return (
    <InsuranceBenefitsLayout
      title={common('pet_insurance_heading')}
      heading={w('heading')}
      description={w('description')}
      highLightedFeatures={[1, 2, 3].map((at) => ({ title: w(`coverage${at}`) }))}
      kfsUrl={petContent.kfsUrl}
      kfsRoute={ROUTE_INSURANCE_PET_PDF}
      onClickCta={() => begin({}, ROUTE_INSURANCE_PET_TYPE)}
    >
      <Section title={documents('heading')}>
        <Points points={[1, 2, 3].map((at) => ({ icon: <DocumentIcon />, title: documents(`doc${at}`) }))} />
      </Section>
    </InsuranceBenefitsLayout>
  )
}

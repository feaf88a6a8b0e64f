import { Page, RadioField } from '@/core/components'
import { SmartphoneIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_CARD_ONBOARDING_DIGITAL_CARD_CONSENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardIllustration } from '../../shared/pictures'
import { progressOf } from '../application'
import { useCardApplication } from '../useCardApplication'

export default function DigitalCardConsentScreen({
  route,
}: ScreenProps<typeof ROUTE_CARD_ONBOARDING_DIGITAL_CARD_CONSENT>) {
  const text = useSegmentTexts('productCreditCard.cardOnboarding')
  const submitCardApplication = useCardApplication(route.params)
  const [isDigital, setIsDigital] = useKept(route.params.productItem.variantId, 'isDigital', true)
  return (
    <Page
      title={text('digitalCardConsent.pageTitle')}
      progress={progressOf(route.params, 4)}
      picture={<CardIllustration sign={<SmartphoneIcon />} />}
      heading={text('digitalCardConsent.heading')}
      action={{
        label: text('moreConsent.submit'),
        onPress: () => submitCardApplication(route.params.consents, isDigital),
      }}
    >
      <RadioField
        options={[
          { value: true, label: text('digitalCardConsent.digital'), text: text('digitalCardConsent.digitalDesc') },
          { value: false, label: text('digitalCardConsent.physical'), text: text('digitalCardConsent.physicalDesc') },
        ]}
        value={isDigital}
        onChange={setIsDigital}
      />
    </Page>
  )
}

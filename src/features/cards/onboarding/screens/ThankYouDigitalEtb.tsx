import type { ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { DigitalCardArt } from '../components/DigitalCardArt'
import { BeingChecked } from '../components/outcomes'

const ThankYouDigitalEtb = ({ route }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_THANK_YOU_DIGITAL_ETB>) => (
  <BeingChecked {...route.params} picture={<DigitalCardArt />} notice="notifyDigital" />
)

export default ThankYouDigitalEtb

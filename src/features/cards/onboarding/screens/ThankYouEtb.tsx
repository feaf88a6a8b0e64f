import type { ROUTE_CARD_ONBOARDING_THANK_YOU_ETB } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { CardHero } from '../../content/components/CardProductView'
import { BeingChecked } from '../components/outcomes'

const ThankYouEtb = ({ route: { params } }: ScreenProps<typeof ROUTE_CARD_ONBOARDING_THANK_YOU_ETB>) => (
  <BeingChecked {...params} picture={<CardHero {...params.cardData} />} notice="notifyDesc" />
)

export default ThankYouEtb

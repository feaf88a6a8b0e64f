import { Text } from '@/core/components'
import { PictureCard } from '../components/PictureCard'
import { type Offer, OzaOffers } from '../offers'
import { handleOfferDetailsNavigation } from '../openOffer'
import { fetchWhatsNewOffers } from '../state'
import { useOzaOffers } from '../useOffers'
import { OfferSection } from './OfferSection'
import type { SectionProps } from './types'
import { useCatalogueSection } from './useCatalogueSection'

const offerType = OzaOffers.WHATS_NEW_OFFERS

/** The brand's current announcement. */
export function WhatsNewOffersSection({ navigation }: SectionProps) {
  const {
    offers: [offer],
    open,
    section,
  } = useCatalogueSection({
    navigation,
    kind: offerType,
    title: 'codes.oza.dashboard.whatsNewOffers.title',
    own: useOzaOffers(({ whatsNewOffers }) => whatsNewOffers),
    requestOf: (whatsNewOffersData) => fetchWhatsNewOffers({ offerType, whatsNewOffersData }),
    openPlain: (plain) => handleOfferDetailsNavigation(plain, navigation),
  })
  return (
    <OfferSection {...section} onViewAll={undefined} waitingHeight={264}>
      {offer && <WhatsNewOfferCard offer={offer} onPress={() => open(offer)} />}
    </OfferSection>
  )
}

const WhatsNewOfferCard = ({ offer, onPress }: { offer: Offer; onPress: () => void }) => (
  <PictureCard picture={offer.logo} onPress={onPress}>
    <Text variant="subtitle2">{offer.offerTitle}</Text>
  </PictureCard>
)

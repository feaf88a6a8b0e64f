import { Image, StyleSheet } from 'react-native'
import { Card, Spacer, Text } from '@/core/components'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { OfferCarousel } from '../components/OfferCarousel'
import { type Offer, OzaOffers } from '../offers'
import { fetchOffersForYou } from '../state'
import { useOzaOffers } from '../useOffers'
import { OfferSection } from './OfferSection'
import type { SectionProps } from './types'
import { useCatalogueSection } from './useCatalogueSection'

const offerType = OzaOffers.YOUR_OFFERS
const WIDTH = 264

/** The bank's own offers for this customer. */
export function OffersForYouSection({ navigation }: SectionProps) {
  const { offers, open, section } = useCatalogueSection({
    navigation,
    kind: offerType,
    title: 'codes.oza.dashboard.specialForYouOffers.title',
    own: useOzaOffers(({ offersForYou }) => offersForYou),
    requestOf: (offersForYouData) => fetchOffersForYou({ offerType, offersForYouData }),
  })
  return (
    <OfferSection {...section} waitingHeight={228}>
      <OfferCarousel
        data={offers}
        separatorSpacerSize="lg"
        length={WIDTH}
        offset={WIDTH + spacing.lg}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => <OffersForYouCard offer={item} onPress={() => open(item)} />}
      />
    </OfferSection>
  )
}

const OffersForYouCard = ({ offer, onPress }: { offer: Offer; onPress: () => void }) => (
  <Card.Base flat hidePadding onPress={onPress} style={styles.card}>
    <Image source={{ uri: offer.logo }} style={styles.picture} />
    <Spacer size="sm" />
    <Text variant="subtitle2">{offer.offerTitle}</Text>
    <Text variant="paragraph4" grey>
      {offer.offerDescription}
    </Text>
  </Card.Base>
)

const styles = StyleSheet.create({
  row: { paddingHorizontal: GUTTER },
  card: { width: WIDTH },
  picture: { width: '100%', aspectRatio: 16 / 10, borderRadius: radius.lg, backgroundColor: '#eeeeee' },
})

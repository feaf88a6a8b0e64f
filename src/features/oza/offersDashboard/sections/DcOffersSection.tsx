import { Image, StyleSheet } from 'react-native'
import { Card, Text } from '@/core/components'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { OfferCarousel } from '../components/OfferCarousel'
import { type Offer, OzaOffers } from '../offers'
import { fetchDcOffers } from '../state'
import { useOzaOffers } from '../useOffers'
import { OfferSection } from './OfferSection'
import type { SectionProps } from './types'
import { useCatalogueSection } from './useCatalogueSection'

const offerType = OzaOffers.DC_OFFERS
const WIDTH = 136

/** Offers from shops for payments with the debit card. */
export function DcOffersSection({ navigation, titleTextColor }: SectionProps & { titleTextColor?: string }) {
  const { offers, open, section } = useCatalogueSection({
    navigation,
    kind: offerType,
    title: 'codes.oza.dashboard.exclusiveDcOffers.title',
    own: useOzaOffers(({ dcOffers }) => dcOffers),
    requestOf: (dcOffersData) => fetchDcOffers({ offerType, dcOffersData }),
    detailsParams: { arrowColor: '#FFFFFF' },
  })
  return (
    <OfferSection {...section} titleColor={titleTextColor} waitingHeight={152}>
      <OfferCarousel
        data={offers}
        separatorSpacerSize="sm"
        length={WIDTH}
        offset={WIDTH + spacing.sm}
        contentContainerStyle={styles.row}
        renderItem={({ item }) => <DcOfferCard offer={item} onPress={() => open(item)} />}
      />
    </OfferSection>
  )
}

const DcOfferCard = ({ offer, onPress }: { offer: Offer; onPress: () => void }) => (
  <Card.Base flat border onPress={onPress} style={styles.card}>
    <Image source={{ uri: offer.logo }} style={styles.logo} />
    <Text variant="caption2" align="center" numberOfLines={3}>
      {offer.offerTitle}
    </Text>
  </Card.Base>
)

const styles = StyleSheet.create({
  row: { paddingHorizontal: GUTTER },
  card: { width: WIDTH, alignItems: 'center', gap: 12 },
  logo: { width: WIDTH / 2, height: WIDTH / 2, borderRadius: radius.lg },
})

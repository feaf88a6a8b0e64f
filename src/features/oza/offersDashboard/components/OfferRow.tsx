import { Image, StyleSheet } from 'react-native'
import { ActionItem, LineSeparator, Spacer } from '@/core/components'
import { radius } from '@/core/components/scales'
import type { SpacerSize } from '@/core/components/spacing/Spacer'
import type { Offer } from '../offers'

/** An offer in a list: picture, title and description. */
export const OfferRow = ({ offer, onSelect }: { offer: Offer; onSelect: () => void }) => (
  <ActionItem
    size="md"
    left={<Image source={{ uri: offer.logo }} style={styles.logo} />}
    middleText={offer.offerTitle}
    descText={offer.offerDescription}
    onSelect={onSelect}
  />
)

/** A divider between two rows. */
export const RowGap = ({ size }: { size: SpacerSize }) => (
  <>
    <Spacer size={size} />
    <LineSeparator />
    <Spacer size={size} />
  </>
)

const styles = StyleSheet.create({ logo: { width: 56, height: 56, borderRadius: radius.md } })

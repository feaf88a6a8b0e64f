import { Image, StyleSheet } from 'react-native'
import { useTexts } from '@/core/i18n/useTexts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_CARD_ACTIVATION_STEPS } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useCards } from '@/features/products/holdings/useProductSummary'
import { useSummaryState } from '@/features/products/holdings/useSummaryState'
import { RectangularCard } from '../../components/cards'
import { PIM_CARD_ACTIVATION_IMAGE_URI } from '../../pictures'

/** Shown on the home page while a card waits for its activation by the parent. */
export function PimChildCardActivationTile() {
  const text = useTexts('codes.oza.pim.child.dashboard.cardActivationTile')
  const { pendingActivationCards, fetchProductInfo } = useCards()
  const isKnown = useSummaryState((all) => !!all.card.response)
  const isPending = pendingActivationCards.length > 0
  // The parent activates the card on another phone, so the cards are refetched while one is pending.
  useOnFocus(() => (!isKnown || isPending) && fetchProductInfo(), useResumeCount())
  if (!isPending) return null
  return (
    <RectangularCard
      tint="action"
      title={text('heading')}
      message={text('subHeading')}
      extraInfo={text('button')}
      image={<Image source={{ uri: PIM_CARD_ACTIVATION_IMAGE_URI }} resizeMode="contain" style={styles.card} />}
      onPress={() => navigate(ROUTE_CARD_ACTIVATION_STEPS)}
    />
  )
}

const styles = StyleSheet.create({ card: { width: 96, height: 96 } })

import { useRef } from 'react'
import { Image, StyleSheet } from 'react-native'
import { Awaited } from '@/core/components/loaders/InTurn'
import { useTexts } from '@/core/i18n/useTexts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_CARD_ACTIVATION_STEPS } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useCards } from '@/features/products/holdings/useProductSummary'
import { useSummaryState } from '@/features/products/holdings/useSummaryState'
import { RectangularCard } from '../../components/cards'
import { PIM_CARD_ACTIVATION_IMAGE_URI } from '../../pictures'

/**
 * Shown on the home page while a card waits for its activation by the parent. It fetches the cards while the account is
 * still loading, so that the content below hardly waits for them.
 */
export function PimChildCardActivationTile({ isAccountActivated }: { isAccountActivated: boolean }) {
  const text = useTexts('codes.oza.pim.child.dashboard.cardActivationTile')
  const { pendingActivationCards, fetchProductInfo } = useCards()
  const cards = useSummaryState((all) => all.card)
  const isKnown = Boolean(cards.response)
  const isAwaited = useIsLoading(cards)
  const isPending = pendingActivationCards.length > 0
  /** The account was activated since the home has opened, or the child has pulled the page down. */
  const isOutdated = useRef(isAccountActivated)
  // The parent activates the card on another phone, so the cards are refetched while one is pending.
  useOnFocus(() => {
    if (!isKnown || isPending || isOutdated.current) fetchProductInfo()
    isOutdated.current = false
  }, useResumeCount())
  if (!isPending) return isAwaited && <Awaited patience={3000} />
  if (!isAccountActivated) return null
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

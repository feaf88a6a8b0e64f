import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Button, Permission, Text } from '@/core/components'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_CARD_ACTIVATION, ROUTE_CARD_ACTIVATION_LIST } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useLastResponse } from '@/core/state/useLastResponse'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { isOzaApp } from '@/core/utils/segments'
import type { CardProduct } from '@/features/products/holdings/types'
import { mayAwaitCard } from '../activationSteps'
import '../texts'

type Props = {
  numberOfCards?: number
  pendingActivationCards?: readonly CardProduct[]
  heading?: string
  subHeading?: string
  imageUri?: string
}

/** A reminder of cards that have to be activated. A new customer's card may not have been delivered yet. */
export function CardActivationTile({
  numberOfCards = 0,
  pendingActivationCards = [],
  heading,
  subHeading,
  imageUri = pictureUrl('cards/mobile/card-activation/dashboard-tile@3x.png'),
}: Props) {
  const { t } = useTranslation()
  const text = useTexts('products.cards.cardActivation')
  const navigation = useNavigation()
  const width = useWindowDimensions().width / 2
  const [card, ...others] = pendingActivationCards
  const opening = useLastResponse((state) => state.dashboard.accountActivationStatus)
  const usual = mayAwaitCard(opening?.state, isOzaApp())
    ? text('hasArrived')
    : t('products.cards.cardActivation.readyToActivate', { count: Number(numberOfCards) })
  const open = () =>
    card && !others.length
      ? navigation.navigate(ROUTE_CARD_ACTIVATION, { cardDetails: card })
      : navigation.navigate(ROUTE_CARD_ACTIVATION_LIST)

  return (
    <Permission restrictKeys={[ActionKeys.CARDS_ACTIVATION_VIEW]}>
      <View style={styles.tile}>
        <View style={styles.words}>
          <Text variant="subtitle3">{heading ?? usual}</Text>
          <Text variant="paragraph5" grey>
            {subHeading ?? text('keepPhysicalCardHandy')}
          </Text>
          <Button small size="xs" style={styles.button} onPress={open}>
            {text('activateNow')}
          </Button>
        </View>
        <Image source={{ uri: imageUri }} resizeMode="contain" style={{ width, height: width * 0.7 }} />
      </View>
    </Permission>
  )
}

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginEnd: -GUTTER, marginBottom: spacing.md },
  words: { flex: 1, gap: spacing.xs },
  button: { alignSelf: 'flex-start', marginTop: spacing.sm },
})

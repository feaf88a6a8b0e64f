import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { LottieUrlView, Permission, SkeletonBlock, Text, Touchable } from '@/core/components'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { NAVIGATOR_CARD_ONBOARDING_STACK } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { isRestricted } from '@/core/session/entitlements'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { useCards } from '@/features/products/holdings/useProductSummary'
import { CardActivationTile } from '@/features/dashboard/widgets/components/CardActivationTile'
import { OzaOffers } from '../offers'
import { useFetchAllOfferDetails } from '../useOffers'
import { CREDIT_ISSUER } from '@/features/products/shared/productActions'
import '@/features/cards/cashback/texts'

export const isCashBackCreditOfferAvailable = (offers: readonly { offerCategory?: string }[] = []) =>
  offers.some(({ offerCategory }) => offerCategory === OzaOffers.OZA_CASHBACK_CREDIT_CARD)

export const isEntryPointAndActivationRestricted = (restrictedActions: readonly string[] = []) =>
  [ActionKeys.OZA_CREDIT_CARD_CASHBACK_ENTRY, ActionKeys.OZA_CARD_ACTIVATION].every((key) =>
    isRestricted([key], restrictedActions),
  )

/**
 * Makes the URLs unique per start of the app, because the content system replaces these pictures under the same name.
 */
const loadedAt = Date.now()
const picture = (path: string) => pictureUrl(`oza/AE/mobile/ozaCreditCardCashback/${path}?t=${loadedAt}`)

/** Offers the cashback card to customers without a credit card, and shows cards that are waiting for activation. */
export function CardOfferEntrySection() {
  const navigation = useNavigation()
  const { restrictedActions } = useEntitlement()
  const { isKnown, cardProducts, pendingActivationCards, loading, error, fetchProductInfo } = useCards(
    !isEntryPointAndActivationRestricted(restrictedActions) && 'ifMissing',
  )
  useOnFocus(() => error && fetchProductInfo(), useResumeCount())
  // A retry shows no placeholder, which would move the sections below.
  const hasFailed = Boolean(useLast(error))
  const { allOfferDetails } = useFetchAllOfferDetails()
  const offers = useLast(allOfferDetails.response)
  const areOffersAwaited = useIsLoading(allOfferDetails)
  if ((loading && !isKnown && !hasFailed) || (!offers && areOffersAwaited))
    return (
      <View style={styles.section}>
        <SkeletonBlock />
      </View>
    )
  const hasCreditCard =
    cardProducts.length > 0 || pendingActivationCards.some((card) => card.cardIssuer === CREDIT_ISSUER)
  return (
    <View style={styles.section}>
      {isKnown && !hasCreditCard && isCashBackCreditOfferAvailable(offers ?? []) && (
        <Permission restrictKeys={[ActionKeys.OZA_CREDIT_CARD_CASHBACK_ENTRY, ActionKeys.CARDS_APPLY]}>
          <CashbackCardEntryTile onClickEntryPoint={() => navigation.navigate(NAVIGATOR_CARD_ONBOARDING_STACK)} />
        </Permission>
      )}
      {pendingActivationCards.length > 0 && (
        <Permission restrictKeys={[ActionKeys.OZA_CARD_ACTIVATION]}>
          <View style={styles.activation}>
            <CardActivationTile
              numberOfCards={pendingActivationCards.length}
              pendingActivationCards={pendingActivationCards}
              imageUri={picture('activation/oza-credit-card.png')}
            />
          </View>
        </Permission>
      )}
    </View>
  )
}

function CashbackCardEntryTile({ onClickEntryPoint }: { onClickEntryPoint: () => void }) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <Touchable
      role="button"
      onPress={onClickEntryPoint}
      style={[styles.tile, { borderColor: theme.get('neutral.300') }]}
    >
      <View style={styles.words}>
        <Text variant="subtitle2Bold">{t('codes.oza.dashboard.creditCardEntry.title')}</Text>
        <Text variant="paragraph5" grey>
          {t('codes.oza.dashboard.creditCardEntry.desc')}
        </Text>
        <Text variant="buttonLink2" color={inkOf(theme, 'action')}>
          {t('codes.oza.dashboard.creditCardEntry.apply')}
        </Text>
      </View>
      <View style={styles.picture}>
        <LottieUrlView
          url={picture('entryPoint/oza-credi-card-activation-animation.json')}
          autoPlay
          style={styles.picture}
        />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: GUTTER },
  activation: { marginBottom: spacing.sm },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.md,
    marginBottom: spacing.lg,
    borderWidth: 1,
    borderRadius: radius.lg,
  },
  words: { flex: 1, gap: spacing.xs },
  picture: { width: 88, height: 88 },
})

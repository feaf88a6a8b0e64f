import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Card, Text } from '@/core/components'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { navigate } from '@/core/navigation/navigationService'
import { NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK } from '@/core/navigation/routeNames'
import { useOnVisit } from '@/core/navigation/useOnOpen'
import { useAppSelector } from '@/core/state/useAppSelector'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { Film } from '@/features/campaigns/shared/pictures'
import { OzaOffers } from '@/features/oza/offersDashboard/offers'
import { useFetchAllOfferDetails } from '@/features/oza/offersDashboard/useOffers'
import { usePimOnboardingAnalytics } from '../analytics'
import { pimFetchNotInterestedRequest } from './state'
import './texts'

const ANIMATION = 'oza/AE/mobile/pim/onboarding/entryPoint/card.json'

/** Offers a child's account on the home, until the customer declines it. */
export function PimOnboardingEntryTile() {
  const { t } = useTranslation()
  const theme = useTheme()
  const dispatch = useDispatch()
  const { ozaPimBannerClicked } = usePimOnboardingAnalytics()
  const offers = useFetchAllOfferDetails().allOfferDetails.response
  const { response, loading } = useAppSelector((state) => state.offersDashboard.notInterested.fetch)

  useOnVisit(() => {
    const isOffered = offers?.some(({ offerCategory }) => offerCategory === OzaOffers.PIM_ETBONBOARDING_OFFERS)
    if (isOffered && !response && !loading) dispatch(pimFetchNotInterestedRequest())
  }, offers)

  const open = () => {
    ozaPimBannerClicked()
    navigate(NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK)
  }

  if (!response || response.data) return null
  return (
    <Card.Base flat border onPress={open} style={styles.card}>
      <View style={styles.texts}>
        <Text variant="subtitle1">{t('codes.oza.pim.etbChildOnboarding.entryPoint.title')}</Text>
        <Text variant="paragraph4">{t('codes.oza.pim.etbChildOnboarding.entryPoint.desc')}</Text>
        <Text variant="caption1" color={inkOf(theme, 'action')}>
          {t('codes.oza.pim.etbChildOnboarding.entryPoint.knowMore')}
        </Text>
      </View>
      <Film url={pictureUrl(ANIMATION)} loop={false} width={88} height={88} />
    </Card.Base>
  )
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    marginHorizontal: GUTTER,
    marginBottom: spacing.xl,
    borderRadius: radius.lg,
  },
  texts: { flex: 1, gap: spacing.sm },
})

import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Awaited } from '@/core/components/loaders/InTurn'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { navigate } from '@/core/navigation/navigationService'
import { NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK } from '@/core/navigation/routeNames'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { pictureUrl, STAMP } from '@/core/utils/pictureUrl'
import { Film } from '@/features/campaigns/shared/pictures'
import { OzaOffers } from '@/features/oza/offersDashboard/offers'
import { useFetchAllOfferDetails } from '@/features/oza/offersDashboard/useOffers'
import { EntryCard } from '@/features/oza/shared/EntryCard'
import { usePimOnboardingAnalytics } from '../../analytics'
import { pimFetchNotInterestedRequest } from '../state'
import '../texts'

const ANIMATION = `oza/AE/mobile/pim/onboarding/entryPoint/card.json${STAMP}`

/** Offers a child's account on the home page, until the customer declines it. */
export function PimOnboardingEntryTile() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { ozaPimBannerClicked } = usePimOnboardingAnalytics()
  const { allOfferDetails } = useFetchAllOfferDetails()
  const offers = allOfferDetails.response
  const isWithheld = useEntitlement().isActionRestricted(ActionKeys.OZA_PIM_ACCOUNTS_APPLY)
  const status = useAppSelector((state) => state.offersDashboard.notInterested.fetch)
  const { response, loading } = status

  const isOffered =
    !isWithheld && offers?.some(({ offerCategory }) => offerCategory === OzaOffers.PIM_ETBONBOARDING_OFFERS)
  const isAwaited = useIsLoading(allOfferDetails, Boolean(isOffered) && status)
  useOnFocus(() => {
    if (isOffered && !response && !loading) dispatch(pimFetchNotInterestedRequest())
  }, offers)

  const open = () => {
    ozaPimBannerClicked()
    navigate(NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK)
  }

  if (isWithheld) return null
  if (!response) return isAwaited ? <Awaited /> : null
  if (response.data) return null
  return (
    <View style={styles.place}>
      <EntryCard
        title={t('codes.oza.pim.etbChildOnboarding.entryPoint.title')}
        text={t('codes.oza.pim.etbChildOnboarding.entryPoint.desc')}
        link={t('codes.oza.pim.etbChildOnboarding.entryPoint.knowMore')}
        picture={<Film url={pictureUrl(ANIMATION)} loop={false} width={88} height={88} />}
        onPress={open}
      />
    </View>
  )
}

const styles = StyleSheet.create({ place: { marginHorizontal: GUTTER, marginBottom: spacing.xl } })

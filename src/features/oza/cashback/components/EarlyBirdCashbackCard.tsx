import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Card, Icon, ICON_SIZE, ProgressBar, Skeleton, Spacer, Text } from '@/core/components'
import { ChevronForwardIcon, GiftIcon } from '@/core/components/icons/drawings'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_EARLY_BIRD_CASHBACK_INFO } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useOnResume } from '@/core/session/useResumeCount'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { useTheme } from '@/core/theme/theme'
import { dayInWords } from '@/core/utils/dates'
import { useFetchAllOfferDetails } from '@/features/oza/offersDashboard/useOffers'
import { getCashbackActionKeys, isFullyEarned, type ProductCashback } from '../campaign'
import { getEarlyBirdCashbackDetails, getEarlyBirdCashbackEligibility } from '../state'

const sum = (products: ProductCashback[]) => products.reduce((total, { cashbackAmount }) => total + cashbackAmount, 0)

/** The campaign on the home page: the possible cashback, and how much of it the customer has earned. */
export function EarlyBirdCashbackCard({ navigation }: { navigation: Navigation }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const dispatch = useDispatch()
  const { isRestrictedKeys } = useEntitlement()
  const { eligibility, cashbackDetails } = useAppSelector((state) => state.offersDashboard.earlyBirdCashback)
  const { isEligible = true, offerEndDate } = eligibility.response ?? { isEligible: false }
  const details = useLast(cashbackDetails.response)

  useOnFocus(() => {
    if (!eligibility.response && !eligibility.loading) dispatch(getEarlyBirdCashbackEligibility())
  })
  // Any payment may earn cashback, also one by card in a shop. So the details are refetched on focus, on resume, and
  // with each new list of offers, which pull-to-refresh fetches.
  const { allOfferDetails: offers } = useFetchAllOfferDetails()
  const isDue = isEligible && Boolean(offers.response || offers.error)
  const fetchDetails = () => {
    if (isDue && !cashbackDetails.loading) dispatch(getEarlyBirdCashbackDetails())
  }
  useOnFocus(fetchDetails, isDue && offers)
  useOnResume(fetchDetails)

  const isUnknown = isEligible && !details
  const isAwaited = useIsLoading(eligibility, isUnknown && offers, isUnknown && cashbackDetails)
  if (isAwaited && !details)
    return <Skeleton containerStyle={styles.loading} layout={[{ height: 144, borderRadius: radius.lg }]} />
  const products = (details ?? []).filter(
    ({ cashbackType, eligibilityAmount }) =>
      eligibilityAmount > 0 && !isRestrictedKeys(getCashbackActionKeys(cashbackType)),
  )
  const total = sum(products)
  if (!isEligible || !total) return null
  const earned = sum(products.filter(isFullyEarned))
  const texts = 'codes.oza.earlyBirdCashback.card'
  return (
    <>
      <Card.Base
        flat
        onPress={() => navigation.navigate(ROUTE_EARLY_BIRD_CASHBACK_INFO)}
        style={[styles.card, { backgroundColor: theme.get('action.50') }]}
      >
        <View style={styles.top}>
          <Icon chip themeVariant="primary" bgcolour="#ffffff">
            <GiftIcon />
          </Icon>
          <View style={styles.texts}>
            <Text variant="subtitle2">{t(`${texts}.title`, { total })}</Text>
            {!!offerEndDate && (
              <Text variant="paragraph5">{t(`${texts}.until`, { date: dayInWords(offerEndDate) })}</Text>
            )}
          </View>
          <Icon size={ICON_SIZE.M} colour={theme.get('neutral.800')}>
            <ChevronForwardIcon />
          </Icon>
        </View>
        <ProgressBar
          progress={earned / total}
          height={8}
          color={theme.get('primary')}
          backgroundColor="#ffffff"
          aria-label={t(`${texts}.earned`, { earned, total })}
        />
        <Text variant="paragraph5">{t(`${texts}.earned`, { earned, total })}</Text>
      </Card.Base>
      <Spacer size="xl" />
    </>
  )
}

const styles = StyleSheet.create({
  card: { gap: 12, marginHorizontal: GUTTER },
  loading: { marginHorizontal: GUTTER, marginBottom: spacing.xl },
  top: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: spacing.xxs },
})

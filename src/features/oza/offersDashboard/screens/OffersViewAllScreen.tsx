import { AnalyticEventType, AnalyticsProvider } from '@/core/analytics/types'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { AppTitledHeader, Layout } from '@/core/components'
import { ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS, ROUTE_OZA_VIEW_OFFER_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { OfferCarousel } from '../components/OfferCarousel'
import { OfferRow, RowGap } from '../components/OfferRow'
import type { Offer } from '../offers'
import { reportOfferPress } from '../reportOfferPress'

const SCREEN = 'OffersDashboard_Offers_ViewAll'
const providers = [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA]

type Props = ScreenProps<typeof ROUTE_OFFERS_DASHBOARD_VIEW_ALL_OFFERS>

/** All offers of a kind. */
export default function OffersViewAllScreen({ navigation, route }: Props) {
  const { data, offersType = '', title } = route.params ?? {}
  const { fireEvents } = useAnalytics()

  useOnMount(() => {
    const eventData = {
      productName: offersType,
      productVariant: offersType,
      pageCategory: 'Offers',
      pageSubCategory: 'ViewAll',
      screenName: SCREEN,
    }
    fireEvents([{ eventName: SCREEN, eventData, providers }], AnalyticEventType.SCREEN_NAVIGATION)
  })

  const open = (offer: Offer) => {
    reportOfferPress(offer.ozaOfferType ?? '', offer, providers)
    navigation.navigate(ROUTE_OZA_VIEW_OFFER_DETAILS, { data: offer })
  }

  return (
    <Layout.Scrollable header={<AppTitledHeader title={title} hideRight />}>
      <OfferCarousel
        data={data ?? []}
        horizontal={false}
        scrollEnabled={false}
        renderSeparator={() => <RowGap size="sm" />}
        renderItem={({ item }) => <OfferRow offer={item} onSelect={() => open(item)} />}
      />
    </Layout.Scrollable>
  )
}

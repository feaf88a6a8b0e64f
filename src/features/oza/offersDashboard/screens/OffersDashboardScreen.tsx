import { type ComponentType, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Permission, PullToRefresh, SkeletonList } from '@/core/components'
import { WidgetBoundary } from '@/core/components/errors/boundaries'
import { Awaited, InTurn } from '@/core/components/loaders/InTurn'
import { GUTTER } from '@/core/components/scales'
import { SuspendedUserTile } from '@/core/gates/SuspendedUserTile'
import {
  ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY,
  ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useRefetchStored } from '@/core/state/useRefetchWhenStale'
import { BirthdayEntry } from '@/features/campaigns/birthday/components/BirthdayEntry'
import { HomeBannerChooser } from '@/features/dashboard/home/components/HomeBannerChooser'
import { useHome } from '@/features/dashboard/home/useHome'
import { EarlyBirdCashbackCard } from '@/features/oza/cashback/components/EarlyBirdCashbackCard'
import { NriSection } from '@/features/oza/nri/components/entries'
import { cards, requestLoanActiveOffer } from '@/features/products/holdings/state'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { PimOnboardingEntryTile } from '../../pim/onboarding/offer/components/PimOnboardingEntryTile'
import { BalanceCard } from '../components/BalanceCard'
import { BannerPage } from '../components/BannerPage'
import { Greeting } from '../components/Greeting'
import { OffersFooterWave } from '../components/OffersFooterWave'
import { CardOfferEntrySection } from '../sections/CardOfferEntrySection'
import { CustomerStoriesSection } from '../sections/CustomerStoriesSection'
import { DcOffersSection } from '../sections/DcOffersSection'
import { InsuranceOffersSection } from '../sections/InsuranceOffersSection'
import { OffersForYouSection } from '../sections/OffersForYouSection'
import { OffersLoansBanner } from '../sections/OffersLoansBanner'
import { VtcOffersSection } from '../sections/VtcOffersSection'
import { WhatsNewOffersSection } from '../sections/WhatsNewOffersSection'
import type { SectionProps } from '../sections/types'
import {
  AccountStatusForOffers,
  allOfferDetails as allOffers,
  insuranceStatus,
  setDashboardImageHeaderHeight,
  vtcStatus,
} from '../state'
import { useAccountStatus } from '../useAccountStatus'
import { useHeaderHeight } from '../useHeaderHeight'
import { useFetchAllOfferDetails, useInquireInsuranceStatus, useInquireVtcStatus, useOzaOffers } from '../useOffers'
import { useRefresh } from '../useRefresh'

/** The sections between the balance and the stories, in order. Each one hides itself if it has nothing to show. */
const sections: ComponentType<SectionProps>[] = [
  BirthdayEntry,
  CardOfferEntrySection,
  WhatsNewOffersSection,
  EarlyBirdCashbackCard,
  PimOnboardingEntryTile,
  NriSection,
  DcOffersSection,
  OffersForYouSection,
  OffersLoansBanner,
  VtcOffersSection,
  InsuranceOffersSection,
]

/** The home page of the digital brand: first the customer's money, then the offers. */
export default function OffersDashboardScreen({ navigation }: ScreenProps) {
  const { sessionInfo } = useSession()
  const { notActive, fullName = '' } = sessionInfo
  const { openProfile } = useHome(navigation)
  const accounts = useAccLoanDep()
  const headerHeight = useHeaderHeight('dashboardImageBgHeight', setDashboardImageHeaderHeight)
  const { accountStatus } = useOzaOffers(({ init }) => init)
  const { accountActivationStatus, widgets } = useAppSelector((state) => state.dashboard)
  const isBalanceAwaited = useIsLoading(
    accounts.accountSummary.count === undefined && widgets.productSummary.accountLoanDeposit,
    accountStatus === AccountStatusForOffers.NOT_SET && accountActivationStatus,
  )
  const refetchData = useHomeRequests(accounts.fetchProductInfo)
  const fetchAccountStatus = useAccountStatus()
  const [pulls, setPulls] = useState(0)
  const { refreshing, refresh } = useRefresh(() => {
    refetchData()
    fetchAccountStatus()
    setPulls(pulls + 1)
  }, accounts.loading)

  return (
    <BannerPage
      {...headerHeight}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
      top={<Greeting fullName={fullName} openProfile={openProfile} />}
    >
      <WidgetBoundary>
        <BalanceCard
          accounts={accounts}
          openProducts={() => navigation.navigate(ROUTE_OFFERSDASHBOARD_VIEW_ALL_PRODUCTS)}
        />
      </WidgetBoundary>
      <InTurn meanwhile={<SkeletonList count={3} />}>
        <View style={styles.notices}>
          {isBalanceAwaited && <Awaited />}
          {notActive && <SuspendedUserTile extraPadding={false} />}
          <Permission restrictKeys={[ActionKeys.KYC_EXPIRESTATUS_VIEW]}>
            <WidgetBoundary>
              <HomeBannerChooser key={pulls} />
            </WidgetBoundary>
          </Permission>
        </View>
        {sections.map((Section, index) => (
          <WidgetBoundary key={index}>
            <Section navigation={navigation} />
          </WidgetBoundary>
        ))}
        <WidgetBoundary>
          <CustomerStoriesSection
            navigation={navigation}
            toAddNewStory={() => navigation.navigate(ROUTE_OFFERSDASHBOARD_ADD_NEW_CUSTOMER_STORY)}
          />
        </WidgetBoundary>
      </InTurn>
      <View style={styles.end}>
        <OffersFooterWave />
      </View>
    </BannerPage>
  )
}

/**
 * Fetches the balance on each focus, and the sections' data if it is missing. Returns a function that refetches
 * everything except the list of offers.
 */
function useHomeRequests(fetchBalance: () => void) {
  const dispatch = useDispatch()
  const { card, loanActiveOffer } = useAppSelector((state) => state.dashboard.widgets.productSummary)
  const { getAllOfferDetails, allOfferDetails } = useFetchAllOfferDetails()
  const { inquireInsuranceStatus, insuranceOffers } = useInquireInsuranceStatus(true)
  const { inquireVtcStatus, vtcOffers } = useInquireVtcStatus(true)

  useOnFocus(() => {
    fetchBalance()
    if (!allOfferDetails.response) getAllOfferDetails()
    if (!insuranceOffers) inquireInsuranceStatus()
    if (!vtcOffers) inquireVtcStatus()
  }, useResumeCount())
  useRefetchStored(allOffers)
  useRefetchStored(insuranceStatus)
  useRefetchStored(vtcStatus)

  return () => {
    fetchBalance()
    inquireInsuranceStatus()
    inquireVtcStatus()
    // Without a response or a failure, the bank withholds them from this customer.
    if (card.response || card.error) dispatch(cards.request())
    if (loanActiveOffer.response || loanActiveOffer.error) dispatch(requestLoanActiveOffer())
  }
}

const styles = StyleSheet.create({
  notices: { paddingHorizontal: GUTTER },
  end: { flexGrow: 1, justifyContent: 'flex-end' },
})

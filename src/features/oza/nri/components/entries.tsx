import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { setEventParamValue, setJourneyTypeValue } from '@/core/analytics/analyticsActions'
import { nriAnalyticsConstants, nriAnalyticsParams } from '@/core/analytics/journeys'
import { JourneyType } from '@/core/analytics/types'
import type { RootState } from '@/core/app/rootReducer'
import { SkeletonBlock } from '@/core/components'
import { Awaited } from '@/core/components/loaders/InTurn'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ROUTE_NRI_BANK_BENEFIT_SCREEN, ROUTE_NRI_LANDING_SCREEN } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import type { Read } from '@/core/state/defineRequest'
import type { RequestState } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useIsLoading } from '@/core/state/useIsLoading'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import { OzaOffers } from '../../offersDashboard/offers'
import { useFetchAllOfferDetails } from '../../offersDashboard/useOffers'
import { EntryCard } from '../../shared/EntryCard'
import { phase1EntryOf, phase2EntryOf } from '../progress'
import { fetchNriEligibility, fetchNriEligibilityPhase2 } from '../state'
import { IndianFlag } from './IndianFlag'
import { NRIActivationTracker, NRIPhase2ActivationTracker } from './trackers'
import '../texts'

/** Opens an account in India from the home page. The bank's offers determine which of the two journeys is shown. */
export function NriSection() {
  const { allOfferDetails } = useFetchAllOfferDetails()
  const offers = useLast(allOfferDetails.response)
  const isAwaited = useIsLoading(allOfferDetails)
  if (!offers) return isAwaited && <Awaited />
  return offers.some(({ offerCategory }) => offerCategory === OzaOffers.NRI_OFFERS) ? (
    <NRIDashboardEntry />
  ) : (
    <NRIPhase2DashboardEntry />
  )
}

type EntryProps<Data> = {
  read: Read<void, Data>
  select: (state: RootState) => RequestState<Data>
  children: (data: Data) => ReactNode
}

/** Refetches on focus and with each new list of offers. The last response stays visible meanwhile. */
function Entry<Data>({ read, select, children }: EntryProps<Data>) {
  const { loading, error, retry } = useRead(read)
  // From the store, which already has the response that was fetched at the end of a video call.
  const response = useLast(useAppSelector(select).response)
  useOnFocus(() => loading || retry(), useFetchAllOfferDetails().allOfferDetails.response)
  const content = response && !error ? children(response) : loading && <SkeletonBlock />
  return content ? <View style={styles.room}>{content}</View> : null
}

function NRIDashboardEntry() {
  const { navigate } = useNavigation()
  return (
    <Entry read={fetchNriEligibility} select={({ ozaNri }) => ozaNri.nriEligibility}>
      {(data) => {
        const entry = phase1EntryOf(data)
        if (entry === 'tile') return <NRIDashboardTile onPress={() => navigate(ROUTE_NRI_LANDING_SCREEN)} />
        return entry && <NRIActivationTracker account={data.account ?? {}} />
      }}
    </Entry>
  )
}

function NRIPhase2DashboardTile() {
  const { navigate } = useNavigation()
  const dispatch = useDispatch()
  const start = () => {
    const journeyKey = JourneyType.NRI_ONBARDING
    dispatch(setJourneyTypeValue(journeyKey))
    dispatch(
      setEventParamValue({
        journeyKey,
        key: nriAnalyticsParams.OPTION_SELECTED,
        value: nriAnalyticsConstants.BANK_SELECTED,
      }),
    )
    dispatch(
      setEventParamValue({ journeyKey, key: nriAnalyticsParams.ENTRY_POINT, value: nriAnalyticsConstants.BANNER }),
    )
    navigate(ROUTE_NRI_BANK_BENEFIT_SCREEN)
  }
  return <NRIDashboardTile onPress={start} />
}

function NRIPhase2DashboardEntry() {
  return (
    <Entry read={fetchNriEligibilityPhase2} select={({ ozaNri }) => ozaNri.nriEligibilityPhase2}>
      {(data) => {
        const entry = phase2EntryOf(data)
        if (entry === 'tile') return <NRIPhase2DashboardTile />
        return entry && <NRIPhase2ActivationTracker account={data.account?.[0] ?? {}} />
      }}
    </Entry>
  )
}

function NRIDashboardTile({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation()
  return (
    <EntryCard
      title={t('codes.oza.dariruzBankNRI.dashboardEntryPoint.title')}
      text={t('codes.oza.dariruzBankNRI.dashboardEntryPoint.desc')}
      link={t('codes.oza.dariruzBankNRI.dashboardEntryPoint.knowMore')}
      picture={<IndianFlag />}
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({ room: { marginHorizontal: GUTTER, marginBottom: spacing.lg } })

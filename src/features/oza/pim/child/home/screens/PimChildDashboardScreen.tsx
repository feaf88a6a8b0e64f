import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Loaded, Permission, PullToRefresh, SkeletonBlock } from '@/core/components'
import { useRefreshing } from '@/core/components/loaders/useRefreshing'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useResumeCount } from '@/core/session/useResumeCount'
import { useHome } from '@/features/dashboard/home/useHome'
import { BannerPage, BelowBanner } from '@/features/oza/offersDashboard/components/BannerPage'
import { PimChildCardActivationTile } from '../../cardActivation/components/PimChildCardActivationTile'
import { Tile } from '../../components/cards'
import { usePimChildAccountDetails } from '../../usePimChildAccountDetails'
import { ActivationTracker } from '../components/ActivationTracker'
import { Balances, PimChildAccountHeader } from '../components/PimChildAccountHeader'
import { PimFootballFeverEntryTile } from '../components/PimFootballFeverEntryTile'
import {
  PimChildGoalsCard,
  PimChildKnowYourSpendingCard,
  PimChildMoneyCards,
  PimChildTasksCard,
} from '../components/widgets'

/**
 * The child's home page. Until the account is activated, it shows the activation's progress and no actions that need
 * money.
 */
export default function PimChildDashboardScreen({ navigation }: ScreenProps) {
  const { openProfile } = useHome(navigation)
  const { childAccountsData, loading, error, fetchAccountDetails, isAccountActivated } = usePimChildAccountDetails()
  useOnFocus(fetchAccountDetails, useResumeCount())
  const [height, setHeight] = useState(0)
  const [pulls, setPulls] = useState(0)
  const { refreshing, start } = useRefreshing(loading)
  const refresh = () => {
    start()
    fetchAccountDetails()
    setPulls(pulls + 1)
  }

  return (
    <BannerPage
      height={height}
      onHeight={setHeight}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
      top={<PimChildAccountHeader openProfile={openProfile} />}
    >
      <View style={styles.widgets}>
        {!childAccountsData ? (
          <Tile>
            <Loaded state={{ loading, error }} onRetry={fetchAccountDetails} skeleton={<SkeletonBlock />}>
              {() => null}
            </Loaded>
          </Tile>
        ) : isAccountActivated ? (
          <>
            <Permission restrictKeys={[ActionKeys.ACCOUNTS_VIEW]} emptyChildren={<BelowBanner />}>
              <Balances />
            </Permission>
            <PimChildCardActivationTile key={pulls} />
            <PimChildMoneyCards />
            <Permission restrictKeys={[ActionKeys.PIMCHILD_GOALS_VIEW]}>
              <PimChildGoalsCard />
            </Permission>
            <Permission restrictKeys={[ActionKeys.PIMCHILD_TASKS_VIEW]}>
              <PimChildTasksCard key={pulls} />
            </Permission>
          </>
        ) : (
          <ActivationTracker />
        )}
        <PimFootballFeverEntryTile isAccountActivated={isAccountActivated} />
        <Permission restrictKeys={[ActionKeys.PIMCHILD_KNOW_YOUR_SPENDING_VIEW]}>
          <PimChildKnowYourSpendingCard />
        </Permission>
      </View>
    </BannerPage>
  )
}

const styles = StyleSheet.create({ widgets: { gap: spacing.md, paddingHorizontal: GUTTER, paddingBottom: spacing.lg } })

import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Loaded, Permission, PullToRefresh, SkeletonBlock } from '@/core/components'
import { InTurn } from '@/core/components/loaders/InTurn'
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
import { AccountStatusForPimChildDashboard } from '../../state'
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
  const { childAccountsData, accountStatus, isAccountActivated, loading, error, fetchAccountDetails } =
    usePimChildAccountDetails()
  const isActive = isAccountActivated && Boolean(childAccountsData)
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
        <InTurn meanwhile={<Pending loading />}>
          {!childAccountsData ? (
            <Pending loading={loading} error={error} onRetry={fetchAccountDetails} />
          ) : isActive ? (
            <Permission restrictKeys={[ActionKeys.ACCOUNTS_VIEW]} emptyChildren={<BelowBanner />}>
              <Balances />
            </Permission>
          ) : (
            <ActivationTracker />
          )}
          {accountStatus !== AccountStatusForPimChildDashboard.NOT_YET_ACTIVATED && (
            <View style={styles.group}>
              <PimChildCardActivationTile key={pulls} isAccountActivated={isActive} />
              {isActive && (
                <>
                  <PimChildMoneyCards />
                  <Permission restrictKeys={[ActionKeys.PIMCHILD_GOALS_VIEW]}>
                    <PimChildGoalsCard />
                  </Permission>
                </>
              )}
            </View>
          )}
          <View style={styles.group}>
            {isActive && (
              <Permission restrictKeys={[ActionKeys.PIMCHILD_TASKS_VIEW]}>
                <PimChildTasksCard key={pulls} />
              </Permission>
            )}
            <PimFootballFeverEntryTile isAccountActivated={isAccountActivated} />
            <Permission restrictKeys={[ActionKeys.PIMCHILD_KNOW_YOUR_SPENDING_VIEW]}>
              <PimChildKnowYourSpendingCard />
            </Permission>
          </View>
        </InTurn>
      </View>
    </BannerPage>
  )
}

/** Shown until the account is known, or if it couldn't be loaded. */
const Pending = ({ onRetry, ...state }: { loading: boolean; error?: unknown; onRetry?: () => void }) => (
  <Tile>
    <Loaded state={state} onRetry={onRetry} skeleton={<SkeletonBlock />}>
      {() => null}
    </Loaded>
  </Tile>
)

const styles = StyleSheet.create({
  widgets: { gap: spacing.md, paddingHorizontal: GUTTER, paddingBottom: spacing.lg },
  group: { gap: spacing.md },
})

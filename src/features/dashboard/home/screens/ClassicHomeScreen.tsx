import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Header, Layout, Permission, PullToRefresh, Spacer } from '@/core/components'
import { WidgetBoundary } from '@/core/components/errors/boundaries'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { SuspendedUserTile } from '@/core/gates/SuspendedUserTile'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnMount } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useSession } from '@/core/session/useSession'
import { clearCC } from '@/features/products/state'
import { requestCustDashPersonalized } from '../../customise/state'
import { HomeWidgets } from '../../widgets/components/HomeWidgets'
import { AuthorizationRequests } from '../components/AuthorizationRequests'
import { useCardPicker } from '../components/CardPicker'
import { HomeBannerChooser } from '../components/HomeBannerChooser'
import { HomeFoot } from '../components/HomeFoot'
import { WelcomePanel } from '../components/WelcomePanel'
import { WhileInView } from '../components/WhileInView'
import { useHome } from '../useHome'
import { useRefresh } from '../useRefresh'

/** The first screen after the sign-in: greeting, what is due, and the customer's products. */
export default function ClassicHomeScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  const { fullName = '', notActive = false } = useSession().sessionInfo
  const { openProfile } = useHome(navigation)
  const { chooseCard, picker } = useCardPicker(navigation)
  const { round, refreshing, refresh } = useRefresh()

  useOnMount(() => {
    dispatch(clearCC())
    dispatch(requestCustDashPersonalized())
  })

  return (
    <Layout.Scrollable
      noAppBody
      header={<Header.Auth fullName={fullName} navigateToProfile={openProfile} />}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
    >
      <View style={styles.greeting}>
        <WidgetBoundary>
          <WelcomePanel />
        </WidgetBoundary>
      </View>
      <View style={styles.content}>
        <WhileInView round={round}>
          <HomeWidgets
            navigation={navigation}
            onShowCardsDialog={chooseCard}
            above={
              <WidgetBoundary>
                <AuthorizationRequests />
                {notActive && (
                  <>
                    <SuspendedUserTile extraPadding={false} />
                    <Spacer size="md" />
                  </>
                )}
                <Permission restrictKeys={[ActionKeys.KYC_EXPIRESTATUS_VIEW]}>
                  <HomeBannerChooser key={round} />
                </Permission>
              </WidgetBoundary>
            }
          >
            <WidgetBoundary>
              <HomeFoot navigation={navigation} />
            </WidgetBoundary>
          </HomeWidgets>
        </WhileInView>
      </View>
      {picker}
    </Layout.Scrollable>
  )
}

const styles = StyleSheet.create({
  greeting: { paddingHorizontal: GUTTER, paddingBottom: spacing.md },
  content: {
    flexGrow: 1,
    paddingHorizontal: GUTTER,
    paddingTop: spacing.md,
    paddingBottom: spacing.lg,
    backgroundColor: '#F7F7F8',
  },
})

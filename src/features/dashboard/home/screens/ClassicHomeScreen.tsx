import '../texts'
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffectEvent, useLayoutEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { AnalyticEventType, AnalyticsProvider } from '@/core/analytics/types'
import { useAnalytics } from '@/core/analytics/useAnalytics'
import { Header, Layout, LogoLoader, Permission, PullToRefresh, Spacer } from '@/core/components'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { SuspendedUserTile } from '@/core/gates/SuspendedUserTile'
import { NAVIGATOR_PROFILE_SECTION } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { isRouteDeclared } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { useSession } from '@/core/session/useSession'
import { withTheme } from '@/core/theme/theme'
import { getCreditCardDealAmountClear } from '@/features/cards/deals/state'
import { clearCC } from '@/features/products/state'
import type { AppTheme } from '@/themes/individual/shared/getTheme'
import { useAppTheme } from '@/themes/useAppTheme'
import type { CardProduct } from '../../summary/types'
import { HomeWidgets } from '../../widgets/components/HomeWidgets'
import { getNextDrawDateSelector, getVMSelector } from '../casaSelectors'
import { CardPicker } from '../components/CardPicker'
import { HomeBannerChooser } from '../components/HomeBannerChooser'
import { WelcomePanel } from '../components/WelcomePanel'
import { WhileInView } from '../components/WhileInView'
import { useRefresh } from '../useRefresh'

type Props = { navigation: Navigation; theme: AppTheme }

/** The screen that customers land on: who they are to the bank, what is due, and what they hold. */
function ClassicHomeScreen(props: Props) {
  const { navigation } = props
  const dispatch = useDispatch()
  const { fireEvents } = useAnalytics()
  const { sessionInfo } = useSession()
  const { userSegments = '', userType = '', countryCode = '', fullName = '', notActive = false } = sessionInfo
  const { select } = useAppTheme()
  const { vmLoading } = getVMSelector()
  const { nextDrawDateLoading } = getNextDrawDateSelector()
  const { round, refreshing, refresh } = useRefresh()
  const [cardList, setCardList] = useState<CardProduct[]>([])
  const [pickerVisible, setPickerVisible] = useState(false)

  const open = useEffectEvent(() => {
    select({ userSegments, userType, countryCode })
    dispatch(clearCC())
  })
  // Before the first picture, or the customer would see another segment's colours for a moment.
  useLayoutEffect(() => open(), [])

  useFocusEffect(
    useCallback(() => {
      dispatch(getCreditCardDealAmountClear())
    }, [dispatch]),
  )

  const openProfile = () => {
    const providers = [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA]
    fireEvents([{ eventName: ClickEventCodes.DASHBOARD_PROFILE, providers }], AnalyticEventType.CLICK_ACTION)
    navigation.navigate(NAVIGATOR_PROFILE_SECTION)
  }

  const chooseCard = (cards: CardProduct[]) => {
    setCardList(cards)
    setPickerVisible(true)
  }

  if (vmLoading || nextDrawDateLoading) return <LogoLoader />
  return (
    <Layout.Scrollable
      noAppBody
      header={
        <Header.Auth
          fullName={fullName}
          navigateToProfile={isRouteDeclared(NAVIGATOR_PROFILE_SECTION) ? openProfile : undefined}
        />
      }
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
    >
      <View style={styles.greeting}>
        <WelcomePanel />
      </View>
      <View style={styles.content}>
        {notActive && (
          <>
            <SuspendedUserTile extraPadding={false} />
            <Spacer size="md" />
          </>
        )}
        <WhileInView round={round}>
          <Permission restrictKeys={[ActionKeys.KYC_EXPIRESTATUS_VIEW]}>
            <HomeBannerChooser />
          </Permission>
          <HomeWidgets {...props} onShowCardsDialog={chooseCard} />
        </WhileInView>
      </View>
      <CardPicker
        visible={pickerVisible}
        cards={cardList}
        navigation={navigation}
        onDismiss={() => setPickerVisible(false)}
      />
    </Layout.Scrollable>
  )
}

export default withTheme(ClassicHomeScreen)

const styles = StyleSheet.create({
  greeting: { paddingHorizontal: GUTTER, paddingTop: spacing.sm, paddingBottom: spacing.lg },
  content: {
    flexGrow: 1,
    paddingHorizontal: GUTTER,
    paddingTop: spacing.lg,
    paddingBottom: spacing.lg,
    backgroundColor: '#F7F7F8',
  },
})

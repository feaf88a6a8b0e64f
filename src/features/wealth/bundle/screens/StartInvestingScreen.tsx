import { Image, StyleSheet, View } from 'react-native'
import type { Dispatch } from 'redux'
import { Page, Text } from '@/core/components'
import { Carousel } from '@/core/components/carousels/Carousel'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_INVESTMENT_PORTFOLIO } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { clearAllDataRequest } from '@/features/casa/onboarding/wealthBundle/state'
import { useClearOnLeaving } from '../../shared/useClearOnLeaving'
import { Eligibility } from '../components/Eligibility'
import { JourneySetupPagination } from '../wealthBundleJourneyData'

const clearJourney = (dispatch: Dispatch) => dispatch(clearAllDataRequest())

export default function StartInvestingScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.investment')
  const colour = useTheme().get('primary')
  useClearOnLeaving(clearJourney)

  return (
    <Page
      title={w('startInvesting.startInvestHeader').trim()}
      heading={w('startInvesting.wealthJourneyUs')}
      intro={w('startInvesting.smarterSavings')}
      action={{ label: w('getStated'), onPress: () => navigation.navigate(ROUTE_INVESTMENT_PORTFOLIO) }}
    >
      <Carousel
        autoplay
        data={JourneySetupPagination}
        dotsStyle={styles.dots}
        dotColor={colour}
        renderItem={({ item }) => (
          <View style={styles.slide}>
            <Image source={{ uri: pictureUrl(`wealth/wealthbundleP/${item.image}`) }} style={styles.image} />
            <Text variant="subtitle2Bold">{w(item.title)}</Text>
            <Text grey heighted>
              {w(item.text)}
            </Text>
          </View>
        )}
      />
      <Eligibility />
    </Page>
  )
}

const styles = StyleSheet.create({
  slide: { gap: spacing.sm },
  dots: { justifyContent: 'center', marginTop: spacing.sm },
  image: { width: '100%', height: 140, borderRadius: radius.md },
})

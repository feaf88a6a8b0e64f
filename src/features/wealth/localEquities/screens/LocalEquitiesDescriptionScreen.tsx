import { StyleSheet, View } from 'react-native'
import { Text } from '@/core/components'
import { Carousel } from '@/core/components/carousels/Carousel'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { Step } from '../components/Step'
import { FinancialMarket, Stocks, Trading } from '../components/illustrations'

const slides = [FinancialMarket, Trading, Stocks]

export default function LocalEquitiesDescriptionScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.wealthOnboarding.localEquities.initialDescription')
  const colour = onPage(useTheme().get('primary'))
  return (
    <Step
      title={text('title')}
      action={{
        label: text('setupTradingAccount'),
        onPress: () => navigation.navigate(ROUTE_LOCALEQUITIES_PROGRESS_SCREEEN),
      }}
    >
      <Carousel
        data={slides}
        style={styles.carousel}
        dotsStyle={styles.dots}
        dotColor={colour}
        renderItem={({ item: Picture, index }) => (
          <View style={styles.slide}>
            <Picture width={260} />
            <Text bold variant="heading5" align="center" color={colour}>
              {text(`screen${index + 1}.title`)}
            </Text>
            <Text grey heighted align="center">
              {text(`screen${index + 1}.description`)}
            </Text>
          </View>
        )}
      />
    </Step>
  )
}

const styles = StyleSheet.create({
  carousel: { marginVertical: 'auto' },
  slide: { alignItems: 'center', gap: spacing.md },
  dots: { alignSelf: 'center', marginTop: spacing.lg },
})

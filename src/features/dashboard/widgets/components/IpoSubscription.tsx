import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Permission, Text } from '@/core/components'
import { NAVIGATOR_IPO_SUBSCRIPTION } from '@/core/navigation/routeNames'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ActionKeys } from '@/core/session/actionKeys'
import { useAppSelector } from '@/core/state/useAppSelector'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { isIslamic, isOzaApp } from '@/core/utils/segments'
import { CURRENT_IPO } from '@/features/wealth/ipo/ipoConstants'
import { PictureBanner } from './PictureBanner'
import type { HomeWidgetProps } from '../types'

const ipoBanner = (segment: string) =>
  pictureUrl(
    `wealth/mobile/ipo/${CURRENT_IPO}/ipo-banner${isOzaApp() ? '-oza' : isIslamic(segment) ? '-sufra' : ''}.png`,
  )

export function IpoSubscription({ navigation, themeColor }: HomeWidgetProps) {
  const { t } = useTranslation()
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  const label = t('products.ipoSubscription.ctaTitle')
  return (
    <Permission restrictKeys={[ActionKeys.IPO_SUBSCRIPTION_VIEW]}>
      <Text variant="subtitle3" role="heading" style={styles.title}>
        {t('products.ipoSubscription.title')}
      </Text>
      <PictureBanner
        testID="IpoSubscriptionTile"
        uri={ipoBanner(segment)}
        label={label}
        onPress={() => navigation.navigate(NAVIGATOR_IPO_SUBSCRIPTION)}
      >
        <View style={[styles.label, { backgroundColor: themeColor }]}>
          <Text variant="buttonLink2" color="#ffffff" maxFontSizeMultiplier={2}>
            {label}
          </Text>
        </View>
      </PictureBanner>
    </Permission>
  )
}

const styles = StyleSheet.create({
  title: { marginBottom: spacing.sm },
  // Looks like a button, but the whole banner is pressable.
  label: { paddingHorizontal: spacing.md, paddingVertical: spacing.sm, borderRadius: radius.md },
})

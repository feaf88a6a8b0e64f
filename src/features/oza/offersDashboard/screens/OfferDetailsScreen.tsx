import { useTranslation } from 'react-i18next'
import { Image, ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Icon, ICON_SIZE, StickyFooterButtons, Text } from '@/core/components'
import { useBackArrow } from '@/core/components/headers/backArrow'
import { ArrowBackIcon, CheckIcon } from '@/core/components/icons/drawings'
import { LightStatusBar } from '@/core/components/layouts/LightStatusBar'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Heading } from '@/core/components/titles/Heading'
import { ROUTE_OZA_VIEW_OFFER_DETAILS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { handleOfferDetailsNavigation, leadsOn } from '../openOffer'

type Props = ScreenProps<typeof ROUTE_OZA_VIEW_OFFER_DETAILS>

/** One offer: its picture, its benefits, and a button that opens it. */
export default function OfferDetailsScreen({ navigation, route }: Props) {
  const { t } = useTranslation()
  const { top, bottom } = useSafeAreaInsets()
  useBackArrow(true)
  const { data: offer = {}, arrowColor = '#1b1818' } = route.params ?? {}
  // The back arrow is on top of the picture and needs contrast with it.
  const isDark = arrowColor.toLowerCase() === '#ffffff'
  const bgcolour = isDark ? 'rgba(0, 0, 0, 0.4)' : 'rgba(255, 255, 255, 0.85)'
  return (
    <View style={[styles.page, { paddingBottom: bottom }]}>
      {isDark && <LightStatusBar />}
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={{ uri: offer.logo }} style={styles.picture} />
        <View style={styles.texts}>
          <Heading variant="heading4">{offer.offerTitle}</Heading>
          <Text variant="paragraph3" grey heighted>
            {offer.offerDescription}
          </Text>
          <View role="list" style={styles.benefits}>
            {offer.benefits?.filter(Boolean).map((benefit, index) => (
              <View key={index} role="listitem" style={styles.benefit}>
                <Icon chip chipSize={28} size={ICON_SIZE.S}>
                  <CheckIcon />
                </Icon>
                <Text variant="paragraph3" heighted style={styles.words}>
                  {benefit}
                </Text>
              </View>
            ))}
          </View>
        </View>
      </ScrollView>
      <View style={[styles.back, { top: top + spacing.sm }]}>
        <Icon
          touchable
          chip
          colour={arrowColor}
          bgcolour={bgcolour}
          size={ICON_SIZE.L}
          isRepeatable
          aria-label={t('common.back')}
          onPress={() => navigation.goBack()}
        >
          <ArrowBackIcon />
        </Icon>
      </View>
      {leadsOn(offer) && (
        <StickyFooterButtons
          buttonLabel={t('codes.oza.dashboard.openOffer')}
          onClick={() => handleOfferDetailsNavigation(offer, navigation)}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#ffffff' },
  content: { flexGrow: 1, paddingBottom: spacing.xl },
  picture: { width: '100%', aspectRatio: 4 / 3 },
  texts: { padding: GUTTER, gap: spacing.sm },
  benefits: { marginTop: spacing.md, gap: spacing.md },
  benefit: { flexDirection: 'row', gap: 12 },
  words: { flex: 1 },
  back: { position: 'absolute', start: GUTTER - spacing.sm },
})

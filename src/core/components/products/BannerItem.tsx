import { Image, StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { MarkupText } from '@/core/components/info/MarkupText'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

export type Banner = {
  title?: string
  /** with mark-up, see `OfferText` */
  desc?: string
  ctaLabel?: string
  ctaClickHandler?: () => void
  /** the URL of the picture */
  image?: string
}

export const BANNER_HEIGHT = 175

/** An offer's text with mark-up: `t1` is a strong line, `t` a plain one. */
export const OfferText = ({ offerText = '' }: { offerText?: string }) => (
  <MarkupText html={offerText} variant="paragraph5" variants={{ t: 'paragraph5', t1: 'subtitle3' }} />
)

/** An offer. The whole banner can be pressed. */
export function BannerItem({ item }: { item: Banner }) {
  const ink = onPage(useTheme().get('action'))
  return (
    <Touchable pressedOpacity={1} onPress={item.ctaClickHandler} style={styles.banner}>
      <View style={styles.texts}>
        <Text variant="subtitle1">{item.title}</Text>
        <OfferText offerText={item.desc} />
        {!!item.ctaLabel && (
          // Only looks like a link, because the whole banner handles the press.
          <Text variant="buttonLink2" color={ink} style={styles.link}>
            {item.ctaLabel}
          </Text>
        )}
      </View>
      {!!item.image && <Image source={{ uri: item.image }} resizeMode="contain" style={styles.picture} />}
    </Touchable>
  )
}

const styles = StyleSheet.create({
  banner: { minHeight: BANNER_HEIGHT, flexDirection: 'row', paddingStart: spacing.md, backgroundColor: '#ffffff' },
  texts: { flex: 1, justifyContent: 'center', gap: spacing.sm, paddingVertical: spacing.sm },
  link: { marginTop: spacing.sm },
  picture: { flex: 1, aspectRatio: 1, alignSelf: 'center', maxHeight: BANNER_HEIGHT },
})

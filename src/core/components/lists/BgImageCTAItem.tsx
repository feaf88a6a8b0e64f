import { Image, StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ArrowForwardIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'

type Props = {
  title?: string
  subTitle?: string
  /** the URL of the picture behind the texts */
  imageInfo?: string
  color?: string
  onPress?: () => void
  marginVertical?: number
  marginHorizontal?: number
}

/** A banner row on a picture. */
export function BgImageCTAItem({
  title = '',
  subTitle = '',
  imageInfo,
  color,
  onPress,
  marginVertical = 0,
  marginHorizontal = 0,
}: Props) {
  const theme = useTheme()
  // Without a picture the text is on a white page.
  const ink = color ?? theme.get(imageInfo ? 'neutral.100' : 'text')
  return (
    <Touchable onPress={onPress} style={[styles.banner, { marginVertical }]}>
      {!!imageInfo && (
        <Image source={{ uri: imageInfo }} style={[styles.picture, isRightToLeft() && styles.mirrored]} />
      )}
      <View style={[styles.content, { marginHorizontal }]}>
        <View style={styles.texts}>
          {!!title && (
            <Text variant="caption2" color={ink}>
              {title}
            </Text>
          )}
          <Text variant="subtitle2Bold" color={ink}>
            {subTitle}
          </Text>
        </View>
        <ArrowForwardIcon width={20} height={20} fill={ink} />
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  banner: { minHeight: 72, marginBottom: spacing.md, justifyContent: 'center' },
  picture: {
    ...StyleSheet.absoluteFill,
    width: '100%',
    height: '100%',
    borderRadius: radius.sm,
    // Behind the white texts until the picture has loaded.
    backgroundColor: '#313131',
  },
  mirrored: { transform: [{ scaleX: -1 }] },
  content: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: spacing.md,
    paddingHorizontal: spacing.md,
    paddingVertical: spacing.sm,
  },
  texts: { flexShrink: 1, gap: spacing.xs },
})

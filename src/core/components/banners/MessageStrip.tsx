import type { ReactElement, ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native'
import { useTranslation } from 'react-i18next'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { CloseIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Announcement } from '@/core/components/typography/Announcement'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'
import { type BannerKind, bannerLooks } from './looks'

export type MessageStripProps = ViewProps & {
  variant?: BannerKind
  title?: ReactNode
  message?: ReactNode
  /** Replaces the variant's drawing. */
  icon?: ReactElement<DrawingProps>
  iconColor?: string
  /** Adds a round background behind the drawing. */
  chipColor?: string
  bgColor?: string
  textVariant?: string
  titleVariant?: string
  /** A second, stronger text at the end of the line. */
  endText?: string
  /** Replaces the close control. */
  end?: ReactNode
  onClose?: () => void
  style?: StyleProp<ViewStyle>
}

/** A short message on a tinted background: a drawing, the texts and a close control. */
export function MessageStrip({
  variant = 'success',
  title,
  message,
  icon,
  iconColor,
  chipColor,
  bgColor,
  textVariant = 'paragraph4',
  titleVariant = 'subtitle3',
  endText,
  end,
  onClose,
  style,
  ...rest
}: MessageStripProps) {
  const theme = useTheme()
  const { t } = useTranslation()
  const { Drawing, ground, colour } = bannerLooks[variant]
  return (
    <View {...rest} style={[styles.strip, { backgroundColor: bgColor || theme.get(ground) }, style]}>
      <View style={styles.icon}>
        <Icon
          size={ICON_SIZE.M}
          colour={iconColor || theme.get(colour)}
          chip={Boolean(chipColor)}
          chipSize={36}
          bgcolour={chipColor}
        >
          {icon ?? <Drawing />}
        </Icon>
      </View>
      <View style={styles.words}>
        {!!title && <Text variant={titleVariant}>{title}</Text>}
        {!!message && <Text variant={textVariant}>{message}</Text>}
        {rest.role === 'alert' && <Announcement isNews>{[title, message, endText]}</Announcement>}
      </View>
      {!!endText && <Text variant="caption1">{endText}</Text>}
      {end ??
        (onClose && (
          <View style={styles.icon}>
            <Icon
              touchable
              size={ICON_SIZE.M}
              colour={theme.get('neutral.800')}
              onPress={onClose}
              aria-label={t('common.close')}
            >
              <CloseIcon />
            </Icon>
          </View>
        ))}
    </View>
  )
}

const styles = StyleSheet.create({
  strip: {
    minHeight: spacing.xxxl,
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 12,
    paddingHorizontal: spacing.md,
    paddingVertical: 12,
    borderRadius: radius.md,
  },
  // As high as the first line of the text beside it.
  icon: { minHeight: 22, justifyContent: 'center' },
  words: { flex: 1, gap: spacing.xxs, alignSelf: 'center' },
})

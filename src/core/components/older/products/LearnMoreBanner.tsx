/*
 * Sets an icon, a remark, a link and a chevron side by side on a light band. Only the link
 * receives `onPress` here; the remark and the chevron get no handler of their own. The icon can be
 * replaced, while the link's text comes from the translations.
 */
import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { ChevronForwardIcon, InfoIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { Link } from '@/core/components/links/Link'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = {
  text?: string
  icon?: ReactElement<DrawingProps>
  onPress?: () => void
  /** Ignored: the link always has the same text. */
  ctaLabel?: string
}

/** A remark in one line, with a link to more information. */
export function LearnMoreBanner({ text, icon = <InfoIcon />, onPress }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  return (
    <View style={styles.banner}>
      <Icon colour={theme.get('neutral.900')}>{icon}</Icon>
      <Text heighted variant="caption1" style={styles.text}>
        {text}
      </Text>
      <Link text={t('common.learnMore')} themeVariant="primary" variant="caption1" onPress={onPress} />
      <Icon size={ICON_SIZE.XS} colour={onPage(theme.get('primary'))}>
        <ChevronForwardIcon />
      </Icon>
    </View>
  )
}

/**
 * `flex: 1` gives the remark all the width that the icons and the link leave over, so these two
 * stay at the end of the row however short the remark is.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    paddingHorizontal: 10,
    paddingVertical: spacing.md,
    backgroundColor: '#fbfbfb',
  },
  text: { flex: 1 },
})

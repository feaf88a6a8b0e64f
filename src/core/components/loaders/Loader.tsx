import { useTranslation } from 'react-i18next'
import { ActivityIndicator, type ActivityIndicatorProps, StyleSheet } from 'react-native'
import { MotionView } from '@/core/components/motion/MotionView'
import { appearLate } from '@/core/components/motion/FadeInView'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = Pick<ActivityIndicatorProps, 'size' | 'color'> & { caption?: string; text?: string }

/** A spinner within a block or a page, optionally with a caption and a text. */
export function Loader({ size = 'large', color, caption, text }: Props) {
  const theme = useTheme()
  const { t } = useTranslation()
  return (
    <MotionView
      style={[styles.box, appearLate]}
      // As one element, it would be read without its text.
      accessible={!caption}
      aria-busy
      role="progressbar"
      aria-label={caption ?? text ?? t('kit.loading')}
    >
      <ActivityIndicator aria-hidden size={size} color={color ?? theme.get(theme.dark ? 'onPrimary' : 'primary')} />
      <Spacer size="md" />
      {!!caption && (
        <Text variant="subtitle2Bold" align="center">
          {caption}
        </Text>
      )}
      <Spacer size="md" />
      {!!text && (
        <Text variant="paragraph4" align="center">
          {text}
        </Text>
      )}
    </MotionView>
  )
}
Loader.displayName = 'LocalLoader'

const styles = StyleSheet.create({ box: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' } })

import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { MotionView } from '@/core/components/motion/MotionView'
import { motion } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'

type Props = {
  /** From 0 to 1. */
  progress?: number
  color?: string
  /** The default of `color`. It is a colour, not a theme path. */
  themeVariant?: string
  height?: number
  borderRadius?: number
  backgroundColor?: string
  'aria-label'?: string
}

/** A thin bar filled to a fraction. */
export function ProgressBar({
  progress = 0,
  themeVariant,
  color = themeVariant,
  height = 4,
  borderRadius = 5,
  backgroundColor = '#E3E7EA',
  ...rest
}: Props) {
  const theme = useTheme()
  const { t } = useTranslation()
  const share = Math.min(1, Math.max(0, progress || 0))
  return (
    <View
      aria-label={t('kit.progress')}
      {...rest}
      accessible
      role="progressbar"
      accessibilityValue={{ min: 0, max: 100, now: Math.round(share * 100) }}
      style={{ height, borderRadius, backgroundColor, overflow: 'hidden' }}
    >
      <MotionView
        style={{
          width: `${share * 100}%`,
          height,
          borderRadius,
          backgroundColor: color ?? theme.get('accent'),
          transitionProperty: 'width',
          transitionDuration: motion.slow,
        }}
      />
    </View>
  )
}

import { StyleSheet, type SwitchProps, View } from 'react-native'
import { MotionView } from '@/core/components/motion/MotionView'
import { Touchable } from '@/core/components/buttons/Touchable'
import { motion, radius, TOUCH_TARGET } from '@/core/components/scales'
import { isRightToLeft } from '@/core/i18n/texts'
import { useTheme } from '@/core/theme/theme'

type Props = SwitchProps & { color?: string }

/** Browsers have no switch control. This one looks like the one on phones. */
export function Switch({ value = false, color, onValueChange, style, ...rest }: Props) {
  const theme = useTheme()
  const ink = color ?? theme.get('neutral.900')
  const ground = theme.get('onPrimary')
  const distance = value ? (isRightToLeft() ? -TRAVEL : TRAVEL) : 0
  return (
    <Touchable
      {...(rest as object)}
      role="switch"
      aria-checked={value}
      pressedOpacity={1}
      onPress={() => onValueChange?.(!value)}
      style={[styles.target, style]}
    >
      <View style={[styles.track, { borderColor: ink, backgroundColor: value ? ink : ground }]}>
        <MotionView
          style={[
            styles.thumb,
            slide,
            { backgroundColor: value ? ground : ink, transform: [{ translateX: distance }] },
          ]}
        />
      </View>
    </Touchable>
  )
}

const TRAVEL = 18

const styles = StyleSheet.create({
  target: { minHeight: TOUCH_TARGET, justifyContent: 'center' },
  track: { width: 44, height: 26, padding: 3, borderWidth: 2, borderRadius: 14 },
  thumb: {
    width: 16,
    height: 16,
    borderRadius: radius.round,
  },
})
const slide = { transitionProperty: 'transform', transitionDuration: motion.quick } as const

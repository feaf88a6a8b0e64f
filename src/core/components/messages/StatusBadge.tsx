import Svg, { Circle, Path } from 'react-native-svg'
import { IconChip } from '@/core/components/icons/IconChip'
import { type SpacerSize, spacing } from '@/core/components/spacing/Spacer'
import { type Variant, Variants } from './variants'

type Mark = { ground: string; path: string; dot?: number; ink?: string }

const alert = { path: 'M12 5.5v8.5', dot: 18.2 }
const marks: Record<Variant, Mark> = {
  success: { ground: '#0DA931', path: 'M5.5 12.5l4.3 4.3L18.5 8' },
  error: { ground: '#d10000', ...alert },
  warning: { ground: '#b00020', ...alert },
  inProgress: { ground: '#d6d6d6', path: 'M12 5v7.4l4.6 2.8', ink: '#545454' },
  info: { ground: '#F7971C', ...alert },
}

type StatusBadgeProps = {
  variant?: Variant
  /** A step of the spacing scale: the badge's radius. */
  size?: SpacerSize
  warningBg?: string
  opacity?: number
  /** Without margins, for use in a picture. */
  bare?: boolean
}

/** The app's symbol for the result of an operation. */
export function StatusBadge({
  variant = Variants.Success,
  size = 'lg',
  warningBg,
  opacity = 1,
  bare,
}: StatusBadgeProps) {
  const { ground, path, dot, ink = '#fff' } = marks[variant] ?? marks.success
  const radius = spacing[size] ?? 30
  return (
    <IconChip
      size={radius * 2}
      color={(variant === Variants.Warning && warningBg) || ground}
      opacity={opacity}
      style={{ marginVertical: bare ? 0 : 10 }}
    >
      <Svg width={radius * 1.2} height={radius * 1.2} viewBox="0 0 24 24" fill="none">
        <Path d={path} stroke={ink} strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" />
        {dot && <Circle cx={12} cy={dot} r={1.6} fill={ink} />}
      </Svg>
    </IconChip>
  )
}

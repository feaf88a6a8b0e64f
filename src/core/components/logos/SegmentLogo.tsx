import type { ComponentType } from 'react'
import { type Segment, THEMES } from '@/themes/segments'
import type { LogoProps } from './Logo'
import { Conventional, Gold, Islamic, OzaSimple, Private, VelmoraOza } from './logos'
import { useUserSegment } from './useUserSegment'

type Size = { width: number; height: number }
type Choice = { Logo: ComponentType<LogoProps>; large: Size; small: Size }

const sizes = { large: { width: 208, height: 100 }, small: { width: 60, height: 100 } }
const conventional: Choice = { Logo: Conventional, ...sizes }
const islamic: Choice = { Logo: Islamic, ...sizes }
const oza: Choice = { Logo: VelmoraOza, large: { width: 112, height: 138 }, small: { width: 50, height: 100 } }

/** All Islamic tiers show the Islamic logo. */
const choices: Partial<Record<Segment, Choice>> = {
  [THEMES.ISLAMIC]: islamic,
  [THEMES.ISLAMICGOLD]: islamic,
  [THEMES.ISLAMICPRIVATE]: islamic,
  [THEMES.CONVENTIONALGOLD]: { Logo: Gold, ...sizes },
  [THEMES.CONVENTIONALPRIVATE]: { Logo: Private, ...sizes },
  [THEMES.OZA]: oza,
  [THEMES.OZA_BUDGET]: oza,
  [THEMES.OZA_PIM]: oza,
  [THEMES.OZA_SIMPLE]: {
    Logo: OzaSimple,
    large: { width: 93, height: 138 },
    small: { width: 60, height: 70 },
  },
}

type Props = { logoStyle?: LogoProps; isLargelogo?: boolean }

export function SegmentLogo({ logoStyle, isLargelogo = false }: Props) {
  const { userSegments = '' } = useUserSegment()
  const { Logo, large, small } = choices[userSegments as Segment] ?? conventional
  return <Logo {...(logoStyle ?? (isLargelogo ? large : small))} />
}

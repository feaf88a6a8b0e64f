import type { ComponentType, ReactElement } from 'react'
import { Dimensions, StyleSheet, View } from 'react-native'
import { Circle, Path, Svg } from 'react-native-svg'
import type { DrawingProps } from '@/core/components/icons/drawing'
import {
  BasketIcon,
  CardIcon,
  DocumentIcon,
  GiftIcon,
  LocationIcon,
  PlaneIcon,
  SparklesIcon,
  StarIcon,
} from '@/core/components/icons/drawings'
import { bySegment } from '@/core/utils/bySegment'
import type { AppTheme } from '@/themes/individual/shared/getTheme'
import { THEMES } from '@/themes/segments'

const palettes = {
  Conventional: { ground: '#FFE9DC', disc: '#FF9E66', ink: '#5C2300' },
  Gold: { ground: '#F6F2E9', disc: '#DCD2BB', ink: '#5E4B22' },
  Private: { ground: '#F1F1F2', disc: '#CBCCCD', ink: '#26282B' },
  Islamic: { ground: '#E5F0EF', disc: '#98C2BF', ink: '#0F4744' },
  OzaSimple: { ground: '#F3EDF4', disc: '#CDB4D4', ink: '#4B2456' },
}

export type IllustrationProps = { width: number; height: number }

type Props = IllustrationProps & { segment: string; Motif: ComponentType<DrawingProps> }

const SPARKLE = 'M0-9C1-3 3-1 9 0 3 1 1 3 0 9-1 3-3 1-9 0-3-1-1-3 0-9Z'

/** A motif on a coin, in the colours of the segment. */
function Illustration({ segment, Motif, width, height }: Props) {
  const { ground, disc, ink } = bySegment(segment, palettes)
  const size = 0.38 * Math.min(width, height)
  return (
    <View aria-hidden style={[styles.room, { width, height }]}>
      <Svg viewBox="0 0 134 134" width={width} height={height} style={StyleSheet.absoluteFill}>
        <Circle cx={67} cy={67} r={62} fill={ground} />
        <Circle cx={67} cy={67} r={43} fill={disc} />
        <Path d={SPARKLE} transform="translate(114 24) scale(1.3)" fill={ink} />
        <Path d={SPARKLE} transform="translate(18 104)" fill={disc} />
      </Svg>
      <View>
        <Motif width={size} height={size} fill={ink} />
      </View>
    </View>
  )
}

const drawn =
  (Motif: Props['Motif'], width: number) =>
  (segment: string): ReactElement<IllustrationProps> => (
    <Illustration segment={segment} Motif={Motif} width={width} height={134} />
  )

export const getAeroplaneIllustration = drawn(PlaneIcon, 160)
export const getGiftMilesIllustration = drawn(GiftIcon, 160)
export const getCashbackIllustration = drawn(CardIcon, 160)
export const getPhysicalStoreIllustration = drawn(LocationIcon, 160)
export const getShoppingOnlineIllustration = drawn(BasketIcon, 160)
export const getOrvanaBoxIllustration = drawn(SparklesIcon, 134)
export const getCashbackRewardsIllustration = drawn(DocumentIcon, 134)

const WIDEST_PHONE = 430

export function zeroPointsIllustration(segment: string) {
  const side = 0.6 * Math.min(WIDEST_PHONE, Dimensions.get('window').width)
  return <Illustration segment={segment} Motif={StarIcon} width={side} height={side} />
}

export const getOrvanaHeaderBGColor = (segment: string) =>
  bySegment(segment, {
    Conventional: '#FF9E66',
    Gold: '#EEE9DD',
    Private: '#E6E6E7',
    Islamic: '#CCE1E0',
    OzaSimple: '#E6DBE9',
  })

export const getOrvanaHeaderTextColor = (segment: string, theme: AppTheme) =>
  segment !== THEMES.CONVENTIONAL && Object.values<string>(THEMES).includes(segment) ? theme.get('primary') : '#FFFFFF'

const styles = StyleSheet.create({ room: { alignItems: 'center', justifyContent: 'center' } })

import { cloneElement, type ReactElement, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { CHIP_SIZE, FromToConnector, Icon, ICON_SIZE, Text, Touchable } from '@/core/components'
import { ChevronForwardIcon, StarIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { readableOn } from '@/core/theme/readableOn'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { formatNumber } from '@/core/utils/amounts'
import type { IllustrationProps } from './illustrations'

type TileProps = { left?: ReactNode; title: string; desc?: string; right?: ReactNode }

/** A bordered card. */
export function Framed({ children }: { children: ReactNode }) {
  const styles = useStyles()
  return <View style={[styles.frame, styles.padded]}>{children}</View>
}

export function TileLine({ left, title, desc, right }: TileProps) {
  const styles = useStyles()
  return (
    <View style={styles.line}>
      {left}
      <View style={styles.words}>
        <Text variant="subtitle2">{title}</Text>
        {!!desc && <Text grey>{desc}</Text>}
      </View>
      {right}
    </View>
  )
}

/** One side of a conversion, or its receiver. */
export const ConversionTile = (tile: TileProps) => (
  <Framed>
    <TileLine {...tile} />
  </Framed>
)

export const ChevronIcon = () => (
  <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
    <ChevronForwardIcon />
  </Icon>
)

type FeatureProps = { image?: ReactNode; title: string; desc?: string; promotion?: string; onSelect: () => void }

/** A card that opens one way of spending points. */
export function RewardsFeatureTile({ image, title, desc, promotion, onSelect }: FeatureProps) {
  const styles = useStyles()
  const ground = useTheme().get('action')
  return (
    <Touchable onPress={onSelect} style={styles.frame}>
      <View style={styles.padded}>
        <TileLine left={image} title={title} desc={desc} right={<ChevronIcon />} />
      </View>
      {!!promotion && (
        <View style={[styles.promotion, { backgroundColor: ground }]}>
          <Text variant="caption2" color={readableOn(ground)}>
            {promotion}
          </Text>
        </View>
      )}
    </Touchable>
  )
}

export const tilePicture = (illustration: ReactElement<IllustrationProps>) =>
  cloneElement(illustration, { width: CHIP_SIZE.L, height: CHIP_SIZE.L })

export const Logo = ({ uri }: { uri: string }) => (
  <Image source={uri ? { uri } : undefined} resizeMode="contain" style={useStyles().logo} />
)

/** The wide picture at the top of a partner's page. */
export const Cover = ({ uri }: { uri: string }) => (
  <Image source={uri ? { uri } : undefined} style={useStyles().cover} />
)

/** The points, and what they are converted to. */
export const Conversion = ({ points, label, to }: { points: number; label: string; to: TileProps }) => (
  <FromToConnector
    arrowLeftMargin={36}
    lineHeight={spacing.md}
    from={
      <ConversionTile
        left={
          <Icon chip size={ICON_SIZE.L}>
            <StarIcon />
          </Icon>
        }
        title={formatNumber(points)}
        desc={label}
      />
    }
    to={<ConversionTile {...to} />}
  />
)

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    frame: { borderWidth: 1, borderColor: theme.get('neutral.300'), borderRadius: radius.lg, overflow: 'hidden' },
    padded: { padding: spacing.md, gap: spacing.sm },
    line: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
    words: { flex: 1, gap: spacing.xxs },
    promotion: { paddingHorizontal: spacing.md, paddingVertical: spacing.sm },
    logo: { width: CHIP_SIZE.L, height: CHIP_SIZE.L },
    cover: { width: '100%', aspectRatio: 1.8, borderRadius: radius.lg, backgroundColor: theme.get('neutral.100') },
  }),
)

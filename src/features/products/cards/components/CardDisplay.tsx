import { LinearGradient } from 'expo-linear-gradient'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { SvgXml } from 'react-native-svg'
import { Icon, ICON_SIZE, Text, useUserSegment } from '@/core/components'
import { LeftToRight } from '@/core/components/forms/LeftToRight'
import { Bone } from '@/core/components/loaders/Skeleton'
import { ProductStatus } from '@/core/components/products/productTypes'
import { GUTTER, radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { testProps } from '@/core/utils/testProps'
import { cardArt } from '../cardArt'
import { getCardLockInfo } from '../cardTexts'
import '../texts'

/** The ratio of a card's height to its width. */
const SHAPE = 0.633

/** The card has a fixed size, so its texts scale only a little. */
const onCard = { maxFontSizeMultiplier: 1.2 }

/** A browser's window may be wider than any phone. */
const WIDEST = 400

/** Cards in these states can't be used, and show a lock. */
export const showsLock = (status?: string) =>
  status === ProductStatus.TEMPORARY_LOCKED || status === ProductStatus.BLOCKED

type Props = {
  /** The side with the chip; the other one has the signature. */
  front?: boolean
  /** The key of the card's picture on the content server. */
  shortCode?: string
  cardStatus?: string
  /** Printed on the card: the masked number and the holder's name. */
  cardNo?: string
  holder?: string
  /** For a small card beside its figures. */
  width?: number
}

export function CardDisplay({ front = false, shortCode = '', cardStatus, cardNo, holder, width: small }: Props) {
  const { userSegments } = useUserSegment()
  const [loading, setLoading] = useState(true)
  const [failed, setFailed] = useState(false)
  const room = useWindowDimensions().width - 2 * GUTTER
  const width = small ?? Math.min(room, WIDEST)
  const rests = showsLock(cardStatus)

  const fail = () => {
    setFailed(true)
    setLoading(false)
  }
  return (
    <View style={[styles.card, !!small && styles.small, { width, height: SHAPE * width }]}>
      {failed ? (
        <View {...testProps('cardImageNotAvailable')} style={StyleSheet.absoluteFill}>
          <SvgXml xml={cardArt({ segment: userSegments, back: !front })} width="100%" height="100%" />
        </View>
      ) : (
        <Image
          {...testProps('cardImage')}
          source={{ uri: pictureUrl(`cards/${front ? 'front' : 'back'}/${shortCode}.png`) }}
          resizeMode="cover"
          style={StyleSheet.absoluteFill}
          onLoadStart={() => setLoading(true)}
          onLoadEnd={() => setLoading(false)}
          onError={fail}
        />
      )}
      {loading && <Bone style={StyleSheet.absoluteFill} />}
      {rests && <LockOverlay status={cardStatus} isSmall={!!small} />}
      {!loading && cardNo && <Imprint cardNo={cardNo} holder={holder} isDark={rests} />}
    </View>
  )
}

/** Cards are printed from left to right in every language. */
function Imprint({ cardNo, holder, isDark }: Pick<Props, 'cardNo' | 'holder'> & { isDark: boolean }) {
  const ink = isDark ? undefined : '#ffffff'
  const words = (
    <LeftToRight style={styles.imprint}>
      <Text {...onCard} variant="subtitle1" color={ink} style={styles.number}>
        {cardNo}
      </Text>
      <Text {...onCard} variant="caption2" color={ink} numberOfLines={1}>
        {holder}
      </Text>
    </LeftToRight>
  )
  if (isDark) return <View style={styles.edge}>{words}</View>
  return (
    // Keeps white text readable on any picture.
    <LinearGradient colors={['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.35)']} style={styles.edge}>
      {words}
    </LinearGradient>
  )
}

function LockOverlay({ status, isSmall }: { status?: string; isSmall: boolean }) {
  const { t } = useTranslation()
  const ink = inkOf(useTheme(), 'action')
  const { status: text, icon: LockDrawing } = getCardLockInfo(t, status)
  return (
    <View style={[styles.overlay, !isSmall && styles.aboveNumber]}>
      <Icon size={isSmall ? ICON_SIZE.M : ICON_SIZE.XXL} colour={ink}>
        <LockDrawing />
      </Icon>
      {!isSmall && (
        <Text {...onCard} variant="subtitle2" color={ink}>
          {text}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    overflow: 'hidden',
    borderRadius: radius.lg,
    backgroundColor: '#eeeeee',
    boxShadow: '0 10px 24px rgba(27, 24, 24, 0.22)',
  },
  small: { borderRadius: radius.sm, boxShadow: shadow.mid },
  aboveNumber: { paddingBottom: spacing.xxxl },
  // Aligned with the print on the card's picture.
  edge: { position: 'absolute', bottom: 0, width: '100%', padding: '6.8%' },
  imprint: { flexDirection: 'column', alignItems: 'flex-start' },
  number: { letterSpacing: 2, fontVariant: ['tabular-nums'] },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    backgroundColor: 'rgba(246, 246, 246, 0.88)',
  },
})

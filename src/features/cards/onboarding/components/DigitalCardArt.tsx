import { StyleSheet, View } from 'react-native'
import { SvgUri } from 'react-native-svg'
import { useUserSegment } from '@/core/components'
import { radius } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'
import { bySegment } from '@/core/utils/bySegment'
import { pictureUrl } from '@/core/utils/pictureUrl'

const getCardArtAssets = (segment: string) => ({
  ...bySegment(segment, {
    Conventional: { chip: 'OrangeChipDebitCard.svg', halfCircle: 'HalfCircle.svg' },
    Gold: { chip: 'ChipDebitCardGold.svg', halfCircle: 'HalfCircleGold.svg' },
    Private: { chip: 'ChipDebitCardPrivate.svg', halfCircle: 'HalfCirclePrivate.svg' },
  }),
  dots: 'digitaldots.svg',
})

/** The positions on the card. They are the same in both languages. */
const places = {
  halfCircle: { left: 150, top: 0, width: 70, height: 140 },
  chip: { left: 20, top: 40, width: 36, height: 28 },
  dots: { left: 20, top: 96, width: 120, height: 8 },
}

/** A card that has no number yet. */
export function DigitalCardArt() {
  const assets = getCardArtAssets(useUserSegment().userSegments)
  const backgroundColor = useTheme().get('neutral.900')
  return (
    <View aria-hidden style={[styles.card, { backgroundColor }]}>
      {(['halfCircle', 'chip', 'dots'] as const).map((piece) => (
        <View key={piece} style={[styles.piece, places[piece]]}>
          <SvgUri uri={pictureUrl(`cards/onboarding/digitalCard/${assets[piece]}`)} width="100%" height="100%" />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { width: 220, height: 140, alignSelf: 'center', direction: 'ltr', borderRadius: radius.lg, overflow: 'hidden' },
  piece: { position: 'absolute' },
})

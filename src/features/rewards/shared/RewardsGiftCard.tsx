import { StyleSheet, View } from 'react-native'
import { LottieUrlView, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useLargeText } from '@/core/components/typography/useLargeText'
import { isRightToLeft } from '@/core/i18n/texts'
import { contrast } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { pictureUrl } from '@/core/utils/pictureUrl'
import type { Partner } from './types'

type Props = {
  voucher: Partner
  title: string
  /** The large figure: the voucher's value, or the customer's points. */
  figure: string
  orvanaCostText?: string
}

/** A voucher in its issuer's design. The design leaves space for the texts on the left, in Arabic as well. */
export function RewardsGiftCard({ voucher, title, figure, orvanaCostText }: Props) {
  const theme = useTheme()
  const isLarge = useLargeText()
  const color = voucher.orvvGiftCardMainTextColor || '#000000'
  const lottieUrl = pictureUrl(`rewards/common/voucher-card/${voucher.orvvGiftCardbackgroundImageLink}.json`)
  // A background for the texts while the design is loading, or if it can't be loaded.
  const backgroundColor = theme.get(contrast(color, '#ffffff') < 3 ? 'neutral.900' : 'neutral.200')
  return (
    <View
      accessible
      style={[
        styles.card,
        !isLarge && styles.asDesigned,
        { backgroundColor, alignItems: isRightToLeft() ? 'flex-end' : 'flex-start' },
      ]}
    >
      <LottieUrlView
        url={lottieUrl}
        loader={null}
        resizeMode="cover"
        style={styles.design}
        // Phones would subtract the card's padding from a height of 100%.
        containerProps={{ height: 'auto', style: StyleSheet.absoluteFill }}
      />
      <Text variant="subtitle2" color={color}>
        {title}
      </Text>
      <Text variant="heading2" color={color}>
        {figure}
      </Text>
      {!!orvanaCostText && (
        <View style={styles.cost}>
          <Text variant="caption1" color="#FFFFFF">
            {orvanaCostText}
          </Text>
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    justifyContent: 'center',
    gap: spacing.sm,
    padding: spacing.lg,
    borderRadius: radius.lg,
    overflow: 'hidden',
  },
  asDesigned: { aspectRatio: 1.9 },
  design: { height: '100%' },
  cost: {
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
    borderRadius: radius.sm,
    backgroundColor: '#000000',
  },
})

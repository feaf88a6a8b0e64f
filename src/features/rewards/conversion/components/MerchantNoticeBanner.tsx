import { StyleSheet, View } from 'react-native'
import { ICON_SIZE, Icon, Text } from '@/core/components'
import { SparklesIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

type Props = { isPromoApplicable: string; promoTitle: string; promoDescription: string }

/** The merchant's current promotion, if there is one. */
export function MerchantNoticeBanner({ isPromoApplicable, promoTitle, promoDescription }: Props) {
  const theme = useTheme()
  const green = (tone: number) => theme.get(`category.lightGreen.${tone}`)
  if (isPromoApplicable !== '1') return null
  return (
    <View accessible style={[styles.box, { backgroundColor: green(50) }]}>
      <Icon chip size={ICON_SIZE.L} bgcolour={green(700)} colour="#FFFFFF">
        <SparklesIcon />
      </Icon>
      <View style={styles.words}>
        <Text variant="caption1" color={green(900)}>
          {promoTitle}
        </Text>
        <Text color={green(900)}>{promoDescription}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, padding: spacing.md, borderRadius: radius.lg },
  words: { flex: 1 },
})

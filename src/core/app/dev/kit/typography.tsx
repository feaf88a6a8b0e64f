import { View } from 'react-native'
import { Text } from '@/core/components/typography/Text'
import { TextBold } from '@/core/components/typography/TextBold'
import { TypographyTypes } from '@/core/components/typography/types'
import { isRightToLeft } from '@/core/i18n/texts'

export default function TypographySection() {
  const sample = isRightToLeft() ? 'رصيدك المتاح ١٢٫٥٠ AED' : 'Your available balance'
  return (
    <View style={{ gap: 12 }}>
      <TextBold text="Send **AED 50** to **Sara** now" />
      <Text currency variant="heading3">
        AED -12345.6
      </Text>
      {Object.values(TypographyTypes).map((variant) => (
        <View key={variant}>
          <Text variant="paragraph6" grey>
            {variant}
          </Text>
          <Text variant={variant}>{sample}</Text>
        </View>
      ))}
    </View>
  )
}

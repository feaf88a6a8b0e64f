import { View } from 'react-native'
import { say } from '@/core/app/dev/Group'
import { MarkupText } from '@/core/components/info/MarkupText'
import { TextFlag, Typography } from '@/core/components/older'
import { Text } from '@/core/components/typography/Text'
import { TextBold } from '@/core/components/typography/TextBold'
import { TypographyTypes } from '@/core/components/typography/types'

export default function TypographySection() {
  const sample = say('Your available balance', 'رصيدك المتاح 12.50 AED')
  return (
    <View style={{ gap: 12 }}>
      <TextBold text={say('Send **AED 50** to **Sara** now', 'أرسل **AED 50** إلى **سارة** الآن')} />
      <TextFlag text={say('To the Emirates', 'إلى الإمارات')} code="AE" />
      <Typography.SubHeading>{sample}</Typography.SubHeading>
      <MarkupText
        html={say(
          '<h4>Fees</h4><p>The first <b>two</b> are free.</p>',
          '<h4>الرسوم</h4><p>أول <b>اثنين</b> مجاناً.</p>',
        )}
      />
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

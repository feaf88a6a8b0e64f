import { Text } from '@/core/components/typography/Text'

/** A small grey heading above a list. */
export const Heading = ({ text = '' }: { text?: string }) => (
  <Text
    testID="HeadingID"
    role="heading"
    variant="buttonLink3"
    bold
    grey
    align="left"
    style={{ marginTop: 10, marginBottom: 5 }}
  >
    {text}
  </Text>
)

import { Text } from '@/core/components/typography/Text'

/** The code of a currency as a label of its own. */
export const CurrencyCode = ({ text = '' }: { text?: string }) => (
  <Text grey variant="caption2">
    {text}
  </Text>
)

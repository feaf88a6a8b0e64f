import { Text } from '@/core/components/typography/Text'

export const CurrencyCode = ({ text = '' }: { text?: string }) => (
  <Text grey variant="caption2">
    {text}
  </Text>
)

import { View } from 'react-native'
import { Spacer, Text } from '@/core/components'

export type EppSummary = { key: string; info: string; detail: string }

/** One figure of a plan under its name. */
export const EppSummaryRow = ({ info, detail }: Omit<EppSummary, 'key'>) => (
  <View>
    <Text grey variant="paragraph5">
      {info}
    </Text>
    <Spacer size="xs" />
    <Text variant="paragraph4" style={{ fontVariant: ['tabular-nums'] }}>
      {detail}
    </Text>
  </View>
)

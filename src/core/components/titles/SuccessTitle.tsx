import { type DimensionValue, View } from 'react-native'
import { StatusBadge } from '@/core/components/messages/StatusBadge'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

type Props = { titleText?: string; msgWidth?: DimensionValue }

/** What a journey that went well ends with. */
export const SuccessTitle = ({ titleText, msgWidth = '100%' }: Props) => (
  <View>
    <StatusBadge />
    <Spacer />
    <View style={{ width: msgWidth }}>
      <Text variant="heading4" role="heading">
        {titleText}
      </Text>
    </View>
  </View>
)

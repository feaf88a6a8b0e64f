import { type DimensionValue, View } from 'react-native'
import { MessageBlock } from '@/core/components/messages/MessageBlock'
import { StatusPicture } from '@/core/components/messages/StatusPicture'

type Props = { titleText?: string; msgWidth?: DimensionValue }

/** The end of a successful journey. */
export const SuccessTitle = ({ titleText, msgWidth = '100%' }: Props) => (
  <View style={{ width: msgWidth, alignSelf: 'center' }}>
    <MessageBlock centered mark={<StatusPicture variant="success" />} title={titleText} />
  </View>
)

/*
 * Shows an info icon and a text in one row, with a button below it if `actionText` isn't empty.
 * The two handlers are separate: `onSelect` belongs to the row and `onPress` to the button, so
 * neither press triggers the other here.
 */
import { View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { InfoIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { Text } from '@/core/components/typography/Text'

type Props = { text?: string; actionText?: string; onPress?: () => void; onSelect?: () => void }

/** A remark with a chip before it, and optionally a button below it. */
export const ChipMessageRow = ({ text = '', actionText = '', onPress, onSelect }: Props) => (
  <View>
    <ActionItem
      left={
        <Icon chip size={25}>
          <InfoIcon />
        </Icon>
      }
      middle={<Text variant="caption1">{text}</Text>}
      onSelect={onSelect}
    />
    {!!actionText && (
      <Button transparent onPress={onPress}>
        {actionText}
      </Button>
    )}
  </View>
)

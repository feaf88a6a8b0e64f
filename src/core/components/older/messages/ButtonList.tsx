/*
 * Draws one button per record, primary unless the record says otherwise, because its own
 * properties are spread last. An empty list gives null, not an empty view.
 */
import { View } from 'react-native'
import { Button, type ButtonProps } from '@/core/components/buttons/Button'
import { spacing } from '@/core/components/spacing/Spacer'

type Props = { buttons?: (ButtonProps & { btnText?: string })[] }

/** A column of buttons, defined by records. */
export const ButtonList = ({ buttons = [] }: Props) =>
  buttons.length ? (
    <View style={{ gap: spacing.sm }}>
      {buttons.map(({ btnText = '', ...button }, at) => (
        <Button key={at} primary {...button}>
          {btnText}
        </Button>
      ))}
    </View>
  ) : null

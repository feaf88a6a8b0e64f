import type { ReactNode } from 'react'
import { type StyleProp, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ChevronDownIcon, ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { Text } from '@/core/components/typography/Text'
import { FieldFrame, useLabelRoom } from './FieldFrame'

type Props = {
  label?: string
  value?: string
  /** Shown while nothing is chosen. */
  placeholder?: string
  /** A second line under the value. */
  desc?: string
  state?: 'error' | 'entered'
  greyValue?: boolean
  left?: ReactNode
  right?: ReactNode
  disabled?: boolean
  onPress?: () => void
  testID?: string
  style?: StyleProp<ViewStyle>
}

const chevronDown = (
  <Icon themeVariant="neutral.BlueishGray">
    <ChevronDownIcon />
  </Icon>
)

/** The icon of a field that opens another page. */
export const chevronForward = (
  <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
    <ChevronForwardIcon />
  </Icon>
)

/** A field whose value is chosen elsewhere: a press opens a list, a calendar or a page. */
export function ChoiceField({
  label = '',
  value = '',
  placeholder = '',
  desc = '',
  state,
  greyValue = false,
  left,
  right = chevronDown,
  disabled,
  onPress,
  testID,
  style,
}: Props) {
  const { inset, onLabelHeight } = useLabelRoom(Boolean(label))
  return (
    <Touchable
      aria-label={[label, value || placeholder, desc].filter(Boolean).join(', ')}
      aria-haspopup
      testID={testID}
      disabled={disabled}
      onPress={onPress}
    >
      <FieldFrame
        label={label}
        onLabelHeight={onLabelHeight}
        raised={Boolean(value || placeholder)}
        state={state}
        disabled={disabled}
        left={left}
        right={right}
        style={style}
      >
        <View style={inset}>
          {!!(value || placeholder) && (
            <Text grey={!value || greyValue} style={{ fontSize: 16, lineHeight: 24 }}>
              {value || placeholder}
            </Text>
          )}
          {!!desc && (
            <Text variant="paragraph5" grey>
              {desc}
            </Text>
          )}
        </View>
      </FieldFrame>
    </Touchable>
  )
}

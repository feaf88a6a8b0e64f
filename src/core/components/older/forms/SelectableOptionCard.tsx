import { Text } from '@/core/components/typography/Text'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { OptionRow } from '@/core/components/forms/OptionRow'

type Props = {
  checked?: boolean
  onSelect?: () => void
  title?: string
  boldMiddle?: boolean
  descText?: string
  /** Hides the mark at the end, so that only the outline shows the choice. */
  noRight?: boolean
  testID?: string
}

/** An option on a white card. */
export const SelectableOptionCard = ({
  checked = false,
  onSelect,
  title,
  boldMiddle = false,
  descText,
  noRight = false,
  testID,
}: Props) => (
  <OptionRow
    testID={testID}
    chosen={checked}
    onPress={onSelect}
    style={{ minHeight: 56, paddingHorizontal: 15, paddingVertical: 12 }}
    right={!noRight && <CheckMark round checked={checked} />}
  >
    <Text variant={boldMiddle ? 'subtitle3' : 'paragraph4'}>{title}</Text>
    {!!descText && (
      <Text variant="paragraph5" grey>
        {descText}
      </Text>
    )}
  </OptionRow>
)

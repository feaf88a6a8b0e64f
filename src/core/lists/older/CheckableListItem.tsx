import { CheckMark } from '@/core/components/forms/CheckMark'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

type Props = {
  checked?: boolean
  title: string
  desc?: string
  onSelect?: () => void
  fullBorder?: boolean
  testID?: string
}

/** A row of a checklist, such as the declarations that a customer agrees to. */
export const CheckableListItem = ({ checked = false, title, desc, onSelect, fullBorder = false, testID }: Props) => (
  <>
    <OptionRow
      testID={testID}
      role="checkbox"
      chosen={checked}
      outline={fullBorder ? undefined : 'transparent'}
      borderRadius={6}
      right={<CheckMark checked={checked} />}
      onPress={onSelect}
      style={{ paddingVertical: 12 }}
    >
      <Text variant={desc ? 'subtitle2' : 'subtitle3'}>{title}</Text>
      {!!desc && (
        <Text grey variant="paragraph5">
          {desc}
        </Text>
      )}
    </OptionRow>
    <Spacer size="md" />
  </>
)

import { View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { OptionList } from './OptionList'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { Radio } from '@/core/components/forms/Radio'

type Props<Item> = {
  options?: Item[]
  onSelect?: (option: Item) => void
  themeVariant?: string
  /** The text variant of the options. */
  variant?: string
  scrolleEnabled?: boolean
  /** Ignored: all rows have the same size. */
  size?: string
}

/** Framed radio options, with the mark after the text. */
export function RadioActionItem<Item extends { description?: string }>({
  options,
  onSelect,
  themeVariant = 'neutral',
  variant = 'subtitle3',
  scrolleEnabled,
}: Props<Item>) {
  return (
    <OptionList
      options={options}
      onSelect={onSelect}
      scrolls={scrolleEnabled}
      textOf={({ description }) => description}
      renderOption={({ description }, chosen, choose) => (
        <View style={{ paddingBottom: spacing.md }}>
          <OptionRow
            chosen={chosen}
            thickens={false}
            borderRadius={10}
            style={{ paddingHorizontal: 20 }}
            right={<Radio selected={chosen} themeVariant={themeVariant} />}
            onPress={choose}
          >
            <Text variant={variant}>{description}</Text>
          </OptionRow>
        </View>
      )}
    />
  )
}

import type { ReactNode } from 'react'
import { View } from 'react-native'
import { itemSizes } from '@/core/components/lists/ActionItem'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { OptionList } from './OptionList'
import { OptionRow } from '@/core/components/forms/OptionRow'

type Option = { description?: string; leftIcon?: ReactNode; rightIcon?: ReactNode }

type Props<Item> = {
  options?: Item[]
  onSelect?: (option: Item) => void
  scrolleEnabled?: boolean
  size?: string
}

/** Framed options to choose one from. The chosen one has a thicker outline and a stronger text. */
export function SelectActionItem<Item extends Option>({ options, onSelect, scrolleEnabled, size = 'lg' }: Props<Item>) {
  return (
    <OptionList
      options={options}
      onSelect={onSelect}
      scrolls={scrolleEnabled}
      textOf={({ description }) => description}
      renderOption={({ description, leftIcon, rightIcon }, chosen, choose) => (
        <View style={{ paddingBottom: spacing.md }}>
          <OptionRow
            chosen={chosen}
            borderRadius={6}
            style={{ paddingVertical: itemSizes[size] ?? spacing.md }}
            left={leftIcon}
            right={rightIcon}
            onPress={choose}
          >
            <Text variant={chosen ? 'subtitle3' : 'paragraph4'}>{description}</Text>
          </OptionRow>
        </View>
      )}
    />
  )
}

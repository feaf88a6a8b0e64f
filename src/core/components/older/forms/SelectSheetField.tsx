import { cloneElement, type ReactElement, type ReactNode, useState } from 'react'
import { type DimensionValue, StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { SelectableOptionCard } from './SelectableOptionCard'
import { SlideUpListModal } from '@/core/components/forms/SlideUpListModal'

type Option = { value: string; title?: string; icon?: ReactElement<DrawingProps> }

type Props<Item extends Option> = {
  /** Shown while nothing is chosen, and above the value afterwards. */
  labelText?: string
  value?: string
  list?: readonly Item[]
  /**
   * Called with the value and the icon of the choice. With cards, it is called with the whole entry if that has a
   * title.
   */
  onValueUpdate?(choice: string | Item, icon?: Item['icon']): void
  modalHeadingText?: string
  leftIcon?: ReactNode
  /** Lists the entries by their title, and shows `noTaxReasonTitle` as the choice. */
  showTitle?: boolean
  noTaxReasonTitle?: string
  listItemVariant?: string
  separatorWidth?: DimensionValue
  /** Shows the entries as cards. */
  withSelectContainerWithCheckboxHook?: boolean
}

/** A field that opens a sheet with a few values. */
export function SelectSheetField<Item extends Option>({
  labelText,
  value = '',
  list = [],
  onValueUpdate,
  modalHeadingText,
  leftIcon,
  showTitle = false,
  noTaxReasonTitle = '',
  listItemVariant = 'paragraph5',
  separatorWidth = '100%',
  withSelectContainerWithCheckboxHook: asCards = false,
}: Props<Item>) {
  const theme = useTheme()
  const [isOpen, setIsOpen] = useState(false)
  const choose = (item: Item) => {
    setIsOpen(false)
    if (!asCards) onValueUpdate?.(item.value, item.icon)
    else onValueUpdate?.(item.title ? item : item.value)
  }
  return (
    <View style={styles.field}>
      <ChoiceField
        label={asCards && value ? '' : labelText}
        value={value && showTitle ? noTaxReasonTitle : value}
        left={leftIcon}
        onPress={() => setIsOpen(true)}
        style={asCards && { backgroundColor: theme.get('surface') }}
      />
      <SlideUpListModal
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        title={modalHeadingText}
        aria-label={modalHeadingText || labelText}
        listData={list}
        maxListHeight={300}
        renderSeparator={() => (asCards ? <Spacer size="sm" /> : <LineSeparator width={separatorWidth} />)}
        renderFooter={() => <Spacer size="xl" />}
        renderItem={({ item }) =>
          asCards ? (
            <SelectableOptionCard
              noRight
              checked={item.value === value}
              title={item.title ?? item.value}
              onSelect={() => choose(item)}
            />
          ) : (
            <Touchable role="radio" aria-checked={item.value === value} onPress={() => choose(item)} style={styles.row}>
              {item.icon && cloneElement(item.icon, { fill: theme.get('neutral.BlueishGray') })}
              <View style={styles.text}>
                <Text variant={listItemVariant}>{showTitle ? item.title : item.value}</Text>
              </View>
            </Touchable>
          )
        }
      />
    </View>
  )
}

const styles = StyleSheet.create({
  field: { paddingTop: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, gap: 10 },
  text: { flex: 1 },
})

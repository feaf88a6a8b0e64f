import { type ReactNode, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { CheckIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { SlideUpListModal } from '@/core/components/forms/SlideUpListModal'

type Props<Item extends object> = {
  name?: string
  /** The entries to choose from, by default records with `code` and `value`. */
  list?: readonly Item[] | null
  /** The field shown instead of `value`, and the one shown below it. */
  valueProp?: string
  descValueProp?: string
  /** The chosen entry, or its code or text. */
  selected?: unknown
  onSelect?: (item: Item) => void
  label?: string
  /** Shown while nothing is chosen. */
  defaultLabel?: string
  /** Shows the label in the field instead of above it. */
  showLabelInternally?: boolean
  /** The title of the list. Defaults to the label. */
  title?: string
  left?: ReactNode
  appSurfaceStyle?: StyleProp<ViewStyle>
  inputActionProps?: { disabled?: boolean; testID?: string }
}

const member = (item: unknown, name: string): unknown => (item as Record<string, unknown> | null)?.[name]
const textOf = (item: unknown, name: string) => String(member(item, name) ?? '')

/** Finds the entry for `selected`, which may be a record, a code or a text. */
function findChosen<Item>(list: readonly Item[], selected: unknown, valueProp: string) {
  if (selected === null || selected === undefined || selected === '') return undefined
  const isSame = (item: Item) =>
    typeof selected === 'object'
      ? textOf(item, valueProp) === textOf(selected, valueProp) && member(item, 'code') === member(selected, 'code')
      : member(item, 'code') === selected || member(item, valueProp) === selected
  return list.find((item) => item === selected) ?? list.find(isSame)
}

/** A field that opens a list to choose one entry from. */
export function Select<Item extends object>({
  name,
  list,
  valueProp = 'value',
  descValueProp = '',
  selected,
  onSelect,
  label,
  defaultLabel,
  showLabelInternally = false,
  title = label,
  left,
  appSurfaceStyle,
  inputActionProps,
}: Props<Item>) {
  const [isOpen, setIsOpen] = useState(false)
  const entries = list ?? []
  const chosen = findChosen(entries, selected, valueProp)
  const close = () => setIsOpen(false)
  return (
    <View>
      {!!label && !showLabelInternally && (
        <>
          <Text variant="caption1">{label}</Text>
          <Spacer size="sm" />
        </>
      )}
      <ChoiceField
        testID={name}
        {...inputActionProps}
        label={showLabelInternally ? label : ''}
        value={textOf(chosen, valueProp)}
        placeholder={defaultLabel}
        left={left}
        onPress={() => setIsOpen(true)}
        style={appSurfaceStyle}
      />
      <SlideUpListModal
        visible={isOpen}
        onDismiss={close}
        title={title}
        listData={entries}
        renderItem={({ item }) => (
          <Touchable
            role="radio"
            aria-checked={item === chosen}
            onPress={() => {
              close()
              onSelect?.(item)
            }}
            style={styles.row}
          >
            <View style={styles.texts}>
              <Text variant={item === chosen ? 'subtitle2' : 'paragraph3'}>{textOf(item, valueProp)}</Text>
              {!!textOf(item, descValueProp) && (
                <Text variant="paragraph5" grey>
                  {textOf(item, descValueProp)}
                </Text>
              )}
            </View>
            {item === chosen && (
              <Icon>
                <CheckIcon />
              </Icon>
            )}
          </Touchable>
        )}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 56, paddingVertical: spacing.sm, gap: 12 },
  texts: { flex: 1 },
})

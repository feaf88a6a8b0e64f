import { type ComponentProps, type ReactElement, type ReactNode, useDeferredValue, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, StyleSheet, useWindowDimensions, View } from 'react-native'
import { SearchField } from './SearchField'
import { Touchable } from '@/core/components/buttons/Touchable'
import { SafeRow } from '@/core/components/errors/Boundary'
import { ChoiceField } from '@/core/components/forms/ChoiceField'
import { FieldBox, type FieldBoxProps } from '@/core/components/forms/FieldBox'
import { CheckIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ListCell } from '@/core/components/lists/ListCell'
import { EmptyState, Loaded } from '@/core/components/lists/Loaded'
import { smallSteps } from '@/core/components/lists/smallSteps'
import { Sheet, type SheetProps } from '@/core/components/sheets/Sheet'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import '@/core/journey/texts'
import { isSameText, searchItems } from './search'

export type PickListProps<Item> = {
  items: readonly Item[] | null | undefined
  titleOf: (item: Item) => string
  /** What the empty search field says. With it, a short list has its search too. */
  searchLabel?: string
  /** A second line; it is searched too. */
  textOf?: (item: Item) => string | undefined
  /** Searched, and not shown: a code, a name in the other language. */
  keywordsOf?: (item: Item) => string[]
  iconOf?: (item: Item) => ReactNode
  /** Draws an item in its own way; a press on it calls `choose`. */
  rowOf?: (item: Item, choose: () => void) => ReactElement
  /** An item with a reason stays in sight and can't be chosen. */
  whyNot?: (item: Item) => string | false | undefined
  /** Makes an item of the typed text, which is offered beneath what it finds, unless an item is called just so. */
  fromText?: (text: string) => Item
  /** The request that brings the items, as `useRead` gives it. */
  state?: { loading?: boolean; error?: unknown; retry: () => void }
  /** What is said when the request brings none. */
  empty?: ComponentProps<typeof Loaded>['empty']
  value?: Item | null
  onChange: (item: Item) => void
}

/** From this length on a list has a search. */
const LONG = 9

const isSearched = ({
  items,
  fromText,
  searchLabel,
}: Pick<PickListProps<unknown>, 'items' | 'fromText' | 'searchLabel'>) =>
  !items || items.length >= LONG || Boolean(fromText ?? searchLabel)

/** A list to choose one from, of any length. It scrolls by itself. */
export function PickList<Item>(props: PickListProps<Item>) {
  const { items, titleOf, textOf, keywordsOf, iconOf, rowOf, whyNot, fromText, state, value, onChange } = props
  const { t } = useTranslation()
  const [text, setText] = useState('')
  // The letter shows first, and then the rows that it leaves.
  const typed = useDeferredValue(text)
  const found = searchItems(items ?? [], typed, (item) => [
    titleOf(item),
    textOf?.(item),
    ...(keywordsOf?.(item) ?? []),
  ])
  const isKnown = !typed.trim() || found.some((item) => isSameText(titleOf(item), typed))
  const own = isKnown ? undefined : fromText?.(typed.trim())

  const row = (item: Item) => {
    if (rowOf) return rowOf(item, () => onChange(item))
    const reason = whyNot?.(item)
    const note = reason || textOf?.(item)
    const isChosen = value != null && titleOf(value) === titleOf(item) && textOf?.(value) === textOf?.(item)
    return (
      <Touchable
        role="radio"
        aria-checked={isChosen}
        disabled={Boolean(reason)}
        onPress={() => onChange(item)}
        style={styles.row}
      >
        {iconOf?.(item)}
        <View style={styles.words}>
          <Text variant={isChosen ? 'subtitle2' : 'paragraph3'} grey={Boolean(reason)}>
            {item === own ? t('journey.pick.useTyped', { text: typed.trim() }) : titleOf(item)}
          </Text>
          {!!note && (
            <Text grey variant="paragraph5">
              {note}
            </Text>
          )}
        </View>
        {isChosen && (
          <Icon>
            <CheckIcon />
          </Icon>
        )}
      </Touchable>
    )
  }

  const draw = ({ item }: { item: Item }) => <SafeRow draw={() => row(item)} />
  const list = () => (
    <View role={rowOf ? undefined : 'radiogroup'} style={styles.choices}>
      <FlatList
        // Whoever had scrolled down sees the best ones, which stand at the top.
        key={typed}
        {...smallSteps}
        style={own !== undefined && styles.found}
        data={found.length || own === undefined ? found : [own]}
        renderItem={(info) => <ListCell {...info} render={draw} />}
        keyExtractor={(_, at) => String(at)}
        ItemSeparatorComponent={LineSeparator}
        ListEmptyComponent={<EmptyState title={t('common.noResults')} />}
        initialNumToRender={15}
        keyboardShouldPersistTaps="handled"
      />
      {found.length > 0 && own !== undefined && (
        <>
          <LineSeparator />
          {row(own)}
        </>
      )}
    </View>
  )

  return (
    <View style={styles.list}>
      {isSearched(props) && (
        <SearchField placeholder={props.searchLabel ?? t('common.search')} value={text} onChangeText={setText} />
      )}
      {state && own === undefined ? (
        <Loaded state={{ ...state, response: items }} onRetry={state.retry} empty={props.empty}>
          {list}
        </Loaded>
      ) : (
        list()
      )}
    </View>
  )
}

type PickSheetProps<Item> = PickListProps<Item> & Pick<SheetProps, 'visible' | 'title' | 'onDismiss' | 'action'>

/** The list in a sheet. */
export function PickSheet<Item>({ visible, title, onDismiss, action, ...list }: PickSheetProps<Item>) {
  const { height } = useWindowDimensions()
  return (
    <Sheet visible={visible} scrolls={false} onDismiss={onDismiss} title={title} action={action}>
      {/* At its full height, so that the search stays in its place while the list gets shorter. */}
      <View style={[styles.list, isSearched(list) && { height }]}>
        <PickList {...list} />
      </View>
    </Sheet>
  )
}

export type PickFieldProps<Item> = PickListProps<Item> & FieldBoxProps & { label: string; disabled?: boolean }

/** A form's field that opens its list in a sheet. */
export function PickField<Item>({ ref, label, error, tip, testID, disabled, ...list }: PickFieldProps<Item>) {
  const [isOpen, setIsOpen] = useState(false)
  const { value, titleOf, iconOf, onChange } = list
  const choose = (item: Item) => {
    setIsOpen(false)
    onChange(item)
  }
  return (
    <FieldBox ref={ref} error={error} tip={tip} testID={testID}>
      <ChoiceField
        label={label}
        value={value == null ? '' : titleOf(value)}
        left={value == null ? undefined : iconOf?.(value)}
        state={error ? 'error' : undefined}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
      />
      <PickSheet {...list} visible={isOpen} title={label} onDismiss={() => setIsOpen(false)} onChange={choose} />
    </FieldBox>
  )
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, flexShrink: 1, gap: spacing.sm },
  choices: { flexGrow: 1, flexShrink: 1 },
  // What was typed follows at once, and stays in sight under a long list.
  found: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 56, paddingVertical: spacing.sm },
  words: { flex: 1 },
})

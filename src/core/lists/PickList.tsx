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
import { useLast } from '@/core/state/useLast'
import { isSameText, searchItems } from './search'

export type PickListProps<Item> = {
  items: readonly Item[] | null | undefined
  titleOf: (item: Item) => string
  /** The placeholder of the search field. If it is set, even a short list has a search. */
  searchLabel?: string
  /** A second line. It is searched, too. */
  textOf?: (item: Item) => string | undefined
  /** Further texts to search that aren't shown: a code, a name in the other language. */
  keywordsOf?: (item: Item) => string[]
  iconOf?: (item: Item) => ReactNode
  /** Renders an item. A press on it has to call `choose`. */
  rowOf?: (item: Item, choose: () => void) => ReactElement
  /** An item with a reason is shown, but can't be chosen. */
  whyNot?: (item: Item) => string | false | undefined
  /** Creates an item from the input. It is offered below the results, unless one of them has exactly that title. */
  fromText?: (text: string) => Item
  /** The request for the items, as returned by `useRead`. */
  state?: { loading?: boolean; error?: unknown; retry: () => void }
  /** Shown if the response contains no items. */
  empty?: ComponentProps<typeof Loaded>['empty']
  value?: Item | null
  onChange: (item: Item) => void
}

/** Lists with at least this many items have a search. */
const SEARCH_FROM = 9

const isSearched = ({
  items,
  fromText,
  searchLabel,
}: Pick<PickListProps<unknown>, 'items' | 'fromText' | 'searchLabel'>) =>
  !items || items.length >= SEARCH_FROM || Boolean(fromText ?? searchLabel)

/** A list of any length to choose one item from. It does its own scrolling. */
export function PickList<Item>(props: PickListProps<Item>) {
  const { items, titleOf, textOf, keywordsOf, iconOf, rowOf, whyNot, fromText, state, value, onChange } = props
  const { t } = useTranslation()
  // Stays if the loaded list turns out to be short, so that nothing moves. An empty one has nothing to search.
  const hasSearch = useLast(isSearched(props)) && (items?.length !== 0 || fromText)
  const [text, setText] = useState('')
  // Deferred, so that the field shows the typed letter before the rows are filtered.
  const typed = useDeferredValue(text)
  const found = searchItems(items ?? [], typed, (item) => [
    titleOf(item),
    textOf?.(item),
    ...(keywordsOf?.(item) ?? []),
  ])
  const isKnown = !typed.trim() || found.some((item) => isSameText(titleOf(item), typed))
  // The input is offered once the list has loaded, because the list may contain it.
  const own = isKnown || (state?.loading && !items) ? undefined : fromText?.(typed.trim())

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

  const renderRow = ({ item }: { item: Item }) => <SafeRow draw={() => row(item)} />
  const list = () => (
    <View role={rowOf ? undefined : 'radiogroup'} style={styles.choices}>
      <FlatList
        // A new list starts at the top, where the best results are.
        key={typed}
        {...smallSteps}
        style={own !== undefined && styles.found}
        data={found.length || own === undefined ? found : [own]}
        renderItem={(info) => <ListCell {...info} render={renderRow} />}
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
      {hasSearch && (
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

/** At full height if it has a search, so that nothing moves when the items arrive or the list gets shorter. */
function SheetList<Item>(list: PickListProps<Item>) {
  const { height } = useWindowDimensions()
  const hasSearch = useLast(isSearched(list))
  return (
    <View style={[styles.list, hasSearch && { height }]}>
      <PickList {...list} />
    </View>
  )
}

/** The list in a sheet. */
export const PickSheet = <Item,>({ visible, title, onDismiss, action, ...list }: PickSheetProps<Item>) => (
  <Sheet visible={visible} scrolls={false} onDismiss={onDismiss} title={title} action={action}>
    <SheetList {...list} />
  </Sheet>
)

export type PickFieldProps<Item> = PickListProps<Item> & FieldBoxProps & { label: string; disabled?: boolean }

/** A form field that opens its list in a sheet. */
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
  // Keeps the item for the input right below the results, and visible below a long list.
  found: { flexGrow: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, minHeight: 56, paddingVertical: spacing.sm },
  words: { flex: 1 },
})

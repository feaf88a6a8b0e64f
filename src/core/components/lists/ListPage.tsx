import { type ReactElement, type ReactNode, useDeferredValue } from 'react'
import { FlatList, type FlatListProps, Platform, StyleSheet, View } from 'react-native'
import { type FooterProps, footerOf } from '@/core/components/buttons/Footer'
import { SafeRow } from '@/core/components/errors/Boundary'
import { Base } from '@/core/components/layouts/Base'
import { Edges, useScrollEdges } from '@/core/components/layouts/EdgedScroll'
import { PageHeader, type PageHeaderProps } from '@/core/components/layouts/Page'
import { GUTTER } from '@/core/components/scales'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { PageHeading, type PageHeadingProps } from '@/core/components/titles/PageHeading'
import { ListCell } from './ListCell'
import { Loaded, type LoadedProps } from './Loaded'
import { smallSteps } from './smallSteps'

type Props<Item> = PageHeaderProps &
  PageHeadingProps &
  FooterProps &
  Omit<LoadedProps<unknown>, 'children' | 'isEmpty'> &
  Rows<Item> & {
    row: (item: Item, index: number) => ReactElement
    /** The rows are cards, with a gap between them in place of a line. */
    cards?: boolean
    onEndReached?: () => void
    /** See `OnceSeen`. */
    onViewableItemsChanged?: FlatListProps<Item>['onViewableItemsChanged']
    /** No row can be pressed: whoever scrolls by keyboard has to reach the list itself. */
    isTextOnly?: boolean
    /** Stands above the rows: a search field, filters, a total. */
    children?: ReactNode
  }

type Rows<Item> =
  | { state: { response?: readonly Item[] | null }; items?: undefined }
  /** The rows, when they are not the whole answer: a part of it, or what a search has left. */
  | { items: readonly Item[] | undefined }

const noItems: never[] = []
const Gap = () => <Spacer size="md" />
const Line = () => <LineSeparator />

/** A page that is one list, of any length, with its loading, empty and failed states. */
export function ListPage<Item>(props: Props<Item>) {
  const { state, onRetry, failed, empty, skeleton, row, cards, onEndReached, heading, intro, children } = props
  const { listeners, edges } = useScrollEdges()
  const newest = props.items ?? (Array.isArray(state.response) ? (state.response as Item[]) : noItems)
  // A search shows the typed letter first, and then the rows that it leaves. The first rows, or their end, show at once.
  const before = useDeferredValue(newest)
  const items = newest.length && before.length ? before : newest
  const footer = footerOf(props)
  const draw = ({ item, index }: { item: Item; index: number }) => <SafeRow draw={() => row(item, index)} />
  return (
    <Base appbody={false} header={<PageHeader {...props} />} footer={footer}>
      <Edges ref={edges} below={Boolean(footer)}>
        <FlatList
          {...listeners}
          {...smallSteps}
          data={items}
          renderItem={(info) => <ListCell {...info} render={draw} />}
          ItemSeparatorComponent={cards ? Gap : Line}
          ListHeaderComponent={
            heading || intro || children ? (
              <View style={styles.above}>
                <PageHeading heading={heading} intro={intro} />
                {children}
              </View>
            ) : undefined
          }
          ListEmptyComponent={
            <Loaded {...{ state, onRetry, failed, empty, skeleton }} isEmpty={() => true}>
              {() => null}
            </Loaded>
          }
          onEndReached={onEndReached}
          onViewableItemsChanged={props.onViewableItemsChanged}
          tabIndex={props.isTextOnly && Platform.OS === 'web' ? 0 : undefined}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.content}
        />
      </Edges>
    </Base>
  )
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: GUTTER, paddingTop: spacing.sm, paddingBottom: spacing.md },
  above: { gap: spacing.md, marginBottom: spacing.md },
})

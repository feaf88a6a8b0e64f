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
    /** The rows are cards, separated by a gap instead of a line. */
    cards?: boolean
    onEndReached?: () => void
    /** See `OnceSeen`. */
    onViewableItemsChanged?: FlatListProps<Item>['onViewableItemsChanged']
    /** The rows have no controls, so the list takes the focus itself to be scrolled by keyboard. */
    isTextOnly?: boolean
    /** Shown above the rows: a search field, filters, a total. */
    children?: ReactNode
  }

type Rows<Item> =
  | { state: { response?: readonly Item[] | null }; items?: undefined }
  /** The rows, if they aren't the whole response: a part of it, or the results of a search. */
  | { items: readonly Item[] | undefined }

const noItems: never[] = []
const Gap = () => <Spacer size="md" />
const Line = () => <LineSeparator />

/** A page with one list of any length, and its loading, empty and error states. */
export function ListPage<Item>(props: Props<Item>) {
  const { state, onRetry, failed, empty, skeleton, row, cards, onEndReached, heading, intro, children } = props
  const { listeners, edges } = useScrollEdges()
  const latest = props.items ?? (Array.isArray(state.response) ? (state.response as Item[]) : noItems)
  // Deferred, so that a search field shows the typed letter before the rows are filtered. The first rows and an empty
  // result aren't deferred.
  const deferred = useDeferredValue(latest)
  const items = latest.length && deferred.length ? deferred : latest
  const footer = footerOf(props)
  const renderRow = ({ item, index }: { item: Item; index: number }) => <SafeRow draw={() => row(item, index)} />
  return (
    <Base appbody={false} header={<PageHeader {...props} />} footer={footer}>
      <Edges ref={edges} below={Boolean(footer)}>
        <FlatList
          {...listeners}
          {...smallSteps}
          data={items}
          renderItem={(info) => <ListCell {...info} render={renderRow} />}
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

import { SectionList, type SectionListProps } from 'react-native'
import { smallSteps } from './smallSteps'

export type LongSectionListProps<Item, Section> = Pick<
  SectionListProps<Item, Section>,
  'keyExtractor' | 'style' | 'contentContainerStyle' | 'keyboardShouldPersistTaps' | 'keyboardDismissMode' | 'onScroll'
> & {
  sections: readonly (Section & { key?: string; data: readonly Item[] })[]
  renderItem: (item: Item) => React.ReactElement
  /** Sticks to the top while its section scrolls by. */
  renderSectionHeader: (section: Section) => React.ReactElement
  header: React.ReactElement
  footer: React.ReactElement
  /** Shown if there are no sections. */
  empty: React.ReactElement
  /** Called some screens before the end of the list, to load more. */
  onEndReached: () => void
}

/** Thousands of rows in sections. Browsers have their own version, because this one loses its scroll position there. */
export const LongSectionList = <Item, Section>({
  renderItem,
  renderSectionHeader,
  header,
  footer,
  empty,
  ...list
}: LongSectionListProps<Item, Section>) => (
  <SectionList
    {...list}
    {...smallSteps}
    // Enough to fill a screen: headings and section ends count as rows, too, and the header usually takes half of it.
    initialNumToRender={12}
    renderItem={({ item }) => renderItem(item)}
    renderSectionHeader={({ section }) => renderSectionHeader(section)}
    stickySectionHeadersEnabled
    onEndReachedThreshold={2}
    ListHeaderComponent={header}
    ListFooterComponent={footer}
    ListEmptyComponent={empty}
  />
)

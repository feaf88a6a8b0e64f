import { SectionList, type SectionListProps } from 'react-native'
import { smallSteps } from './smallSteps'

export type LongSectionListProps<Item, Section> = Pick<
  SectionListProps<Item, Section>,
  'keyExtractor' | 'style' | 'contentContainerStyle' | 'keyboardShouldPersistTaps' | 'keyboardDismissMode' | 'onScroll'
> & {
  sections: readonly (Section & { key?: string; data: readonly Item[] })[]
  renderItem: (item: Item) => React.ReactElement
  /** Stays at the top while its section scrolls by. */
  renderSectionHeader: (section: Section) => React.ReactElement
  header: React.ReactElement
  footer: React.ReactElement
  /** Stands in the place of the sections when there are none. */
  empty: React.ReactElement
  /** Asks for more, some screens before the customer comes to the end. */
  onEndReached: () => void
}

/** Thousands of rows under their headings. A browser has a list of its own, as it loses its place in this one. */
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
    // These fill a screen, as headings and the ends of sections count too; the header takes half of it mostly.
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

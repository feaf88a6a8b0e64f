import { SectionList, type SectionListData, type SectionListProps, StyleSheet, View } from 'react-native'

type Section<Item> = { data: readonly Item[]; sectionLabel?: string; title?: string }

export type SectionedActionListProps<Item, Part extends Section<Item>> = Omit<
  SectionListProps<Item, Part>,
  'sections' | 'renderItem'
> & {
  data?: readonly Part[] | null
  renderItem?: SectionListProps<Item, Part>['renderItem']
  separatorRequired?: boolean
  /** lines between rows run from the row's edge, not from its text */
  fullBottomBorder?: boolean
}

/** Rows under headers that stay in sight while their rows scroll by. */
export function SectionedActionList<Item, Part extends Section<Item> = Section<Item>>({
  data,
  renderItem = () => null,
  renderSectionHeader = () => null,
  separatorRequired = true,
  fullBottomBorder = false,
  ...rest
}: SectionedActionListProps<Item, Part>) {
  const separator = () => <View style={[styles.line, !fullBottomBorder && styles.besideIcon]} />
  return (
    <SectionList
      keyExtractor={(_, index) => String(index)}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      ItemSeparatorComponent={separatorRequired ? separator : undefined}
      {...rest}
      sections={(data ?? []) as SectionListData<Item, Part>[]}
      renderItem={renderItem}
      renderSectionHeader={renderSectionHeader}
    />
  )
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderBottomColor: '#e3e7ea' },
  besideIcon: { marginStart: 52 },
})

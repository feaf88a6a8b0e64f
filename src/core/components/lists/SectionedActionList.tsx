import { SectionList, type SectionListData, type SectionListProps, StyleSheet, View } from 'react-native'
import { ListCell } from './ListCell'
import { smallSteps } from './smallSteps'

type Item<Section extends { data: readonly unknown[] }> = Section['data'][number]
type ListProps<Section extends { data: readonly unknown[] }> = SectionListProps<Item<Section>, Section>

type SectionedActionListProps<Section extends { data: readonly unknown[] }> = Omit<
  ListProps<Section>,
  'sections' | 'renderItem'
> & {
  data?: readonly Section[] | null
  renderItem?: ListProps<Section>['renderItem']
  separatorRequired?: boolean
  /** lines between rows start at the row's edge, not at its text */
  fullBottomBorder?: boolean
}

/** Rows in sections, with sticky headers. */
export function SectionedActionList<Section extends { data: readonly unknown[] }>({
  data,
  renderItem,
  renderSectionHeader = () => null,
  separatorRequired = true,
  fullBottomBorder = false,
  ...rest
}: SectionedActionListProps<Section>) {
  const separator = () => <View style={[styles.line, !fullBottomBorder && styles.besideIcon]} />
  return (
    <SectionList
      keyExtractor={(_, index) => String(index)}
      stickySectionHeadersEnabled
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      ItemSeparatorComponent={separatorRequired ? separator : undefined}
      {...smallSteps}
      {...rest}
      sections={(data ?? []) as SectionListData<Item<Section>, Section>[]}
      renderItem={(row) => <ListCell render={renderItem} extraData={rest.extraData} {...row} />}
      renderSectionHeader={renderSectionHeader}
    />
  )
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderBottomColor: '#e3e7ea' },
  besideIcon: { marginStart: 52 },
})

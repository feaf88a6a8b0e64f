import { StyleSheet, View } from 'react-native'
import { LineSeparator, ListRow, Text } from '@/core/components'
import { BankIcon, BanknoteIcon, InfoIcon, WarningIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { Agreement } from '@/core/journey/Agreement'
import { QUESTIONTYPES } from '../localEquitiesConstants'
import type { Terms, TermsItem } from '../types'

const icons: Record<string, typeof InfoIcon | undefined> = { RISK: WarningIcon, FEES: BanknoteIcon, ACCOUNT: BankIcon }

/** The key facts, followed by the agreement's sections. */
export function TermsContent({ terms: { keyFacts = [], sections } }: { terms: Terms }) {
  return (
    <View>
      {keyFacts.map(({ icon, primarytxt, secondarytxt }) => {
        const Drawing = icons[icon] ?? InfoIcon
        return <ListRow key={primarytxt} icon={<Drawing />} title={primarytxt} text={secondarytxt} />
      })}
      <Agreement
        sections={sections.map(({ id, title = '', items = [] }) => ({
          id,
          title: title.replace('\n', ''),
          content: (
            <View style={styles.items}>
              {items.map((item, at) =>
                item.type === QUESTIONTYPES.TABLE ? <Table key={at} {...item} /> : <Item key={at} {...item} />,
              )}
            </View>
          ),
        }))}
      />
    </View>
  )
}

const Item = ({ title, content, hint, labelContent = [] }: TermsItem) => (
  <View style={styles.item}>
    {!!title && <Text variant="subtitle3">{title}</Text>}
    {!!content && (
      <Text grey heighted>
        {content}
      </Text>
    )}
    {!!hint && <Text variant="subtitle3">{hint}</Text>}
    {labelContent.map((entry) => (
      <View key={entry.label} accessible>
        <Text grey variant="paragraph5">
          {entry.label}
        </Text>
        <Text variant="subtitle3">{entry.value}</Text>
        {!!entry.hint && <Text variant="paragraph5">{entry.hint}</Text>}
      </View>
    ))}
  </View>
)

/** Rendered row by row, so that cells stay side by side when one wraps. */
function Table({ tableContent: { headers = [], values = [] } = {} }: TermsItem) {
  const height = Math.max(0, ...values.map((column) => column.length))
  const rows = [headers, ...Array.from({ length: height }, (_, at) => values.map((column) => column[at]))]
  return (
    <View>
      {rows.map((cells, row) => (
        <View key={row}>
          <View accessible style={styles.row}>
            {cells.map((cell, at) => (
              <Text
                key={at}
                variant="paragraph5"
                grey={row === 0}
                align={at === 1 ? 'end' : undefined}
                style={styles.cell}
              >
                {cell}
              </Text>
            ))}
          </View>
          <LineSeparator />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  items: { gap: spacing.md },
  item: { gap: spacing.sm },
  row: { flexDirection: 'row', gap: spacing.md, paddingVertical: spacing.sm },
  cell: { flex: 1 },
})

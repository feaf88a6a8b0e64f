import { FlatList } from 'react-native'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { smallSteps } from '@/core/components/lists/smallSteps'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { titleCasedString } from '@/core/utils/texts'
import type { Entry } from './searchList'

type CardProps = { entry: Entry; searchItemKey: string; onSelect: (entry: Entry) => void }

export const ListCard = ({ entry, searchItemKey, onSelect }: CardProps) => (
  <ActionItem
    size="sm"
    middle={
      <Text bold>{typeof entry === 'string' ? entry : titleCasedString(String(entry[searchItemKey] ?? ''))}</Text>
    }
    onSelect={() => onSelect(entry)}
  />
)

type Props = Omit<CardProps, 'entry'> & {
  entries: Entry[]
  listType?: 'object' | 'string'
  /** The input, offered as an entry if there are no others. */
  freeText?: string
}

export function SearchResultList({ entries, listType, freeText, searchItemKey, onSelect }: Props) {
  const own: Entry[] = freeText ? [listType === 'string' ? freeText : { [searchItemKey]: freeText }] : []
  const shown = entries.length ? entries : own
  if (!shown.length) return null
  return (
    <FlatList
      {...smallSteps}
      data={shown}
      keyExtractor={(_, index) => String(index)}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ paddingBottom: spacing.lg }}
      ItemSeparatorComponent={LineSeparator}
      renderItem={({ item }) => <ListCard entry={item} searchItemKey={searchItemKey} onSelect={onSelect} />}
    />
  )
}

import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, StyleSheet, useWindowDimensions } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { AppTitledHeader } from '@/core/components/headers/AppTitledHeader'
import { Base } from '@/core/components/layouts/Base'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { SearchField } from '@/core/lists/SearchField'
import { makeStyles } from '@/core/theme/theme'

type Props<Item> = {
  data?: readonly Item[]
  /** The field with an entry's text. */
  itemKey?: string
  title?: string
  searchInputLabel?: string
  onBackPressed?: () => void
  onInputItemSelected?: (text: string) => void
}

/** A page with a long list, and a search field above it. */
export function SearchInput<Item extends object>({
  data = [],
  itemKey = '',
  title,
  searchInputLabel = '',
  onBackPressed,
  onInputItemSelected,
}: Props<Item>) {
  const { t } = useTranslation()
  const styles = useStyles()
  const height = 56 * Math.max(1, useWindowDimensions().fontScale)
  const [search, setSearch] = useState('')
  const texts = data.map((item) => String((item as Record<string, unknown>)[itemKey] ?? ''))
  const found = texts.filter((text) => text.toLowerCase().includes(search.toLowerCase()))
  return (
    <Base header={<AppTitledHeader hideRight title={title} handleLeft={onBackPressed} />}>
      <SearchField label={searchInputLabel} placeholder={t('common.search')} value={search} onChangeText={setSearch} />
      <Spacer />
      <FlatList
        data={found}
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: height, offset: height * index, index })}
        initialNumToRender={15}
        updateCellsBatchingPeriod={50}
        windowSize={3}
        removeClippedSubviews
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.list}
        ListEmptyComponent={
          <Text grey align="center" style={styles.empty}>
            {t('common.noResults')}
          </Text>
        }
        renderItem={({ item }) => (
          <Touchable
            onPress={() => {
              setSearch(item)
              onInputItemSelected?.(item)
            }}
            style={[styles.row, { height }]}
          >
            <Text numberOfLines={2}>{item}</Text>
          </Touchable>
        )}
      />
    </Base>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    list: { flex: 1 },
    empty: { paddingVertical: spacing.lg },
    row: {
      justifyContent: 'center',
      paddingHorizontal: spacing.md,
      borderBottomWidth: StyleSheet.hairlineWidth,
      borderBottomColor: theme.get('neutral.GrayishGray'),
    },
  }),
)

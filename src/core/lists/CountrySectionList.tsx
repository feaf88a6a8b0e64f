import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/core/components/lists/Loaded'
import { SectionedActionList } from '@/core/components/lists/SectionedActionList'
import { Text } from '@/core/components/typography/Text'
import { spacing } from '@/core/components/spacing/Spacer'
import type { Country, CountrySection } from './countries'
import { CountryCard } from './CountryCard'

type Props = {
  sections: CountrySection[]
  onSelectCountry: (country: Country) => void
  fullBottomBorder?: boolean
}

export function CountrySectionList({ sections, onSelectCountry, fullBottomBorder }: Props) {
  const { t } = useTranslation()
  if (!sections.length) return null
  return (
    <SectionedActionList
      data={sections}
      fullBottomBorder={fullBottomBorder}
      stickySectionHeadersEnabled={false}
      initialNumToRender={12}
      keyExtractor={({ code, name }) => `${code}${name}`}
      contentContainerStyle={{ paddingBottom: spacing.lg }}
      renderSectionHeader={({ section }) =>
        section.data.length === 0 ? null : (
          <Text role="heading" grey variant="caption1" style={{ paddingTop: spacing.md, paddingBottom: spacing.sm }}>
            {t(`global.${section.title}`, { defaultValue: section.title })}
          </Text>
        )
      }
      ListFooterComponent={
        sections.some(({ data }) => data.length) ? undefined : <EmptyState title={t('common.noResults')} />
      }
      renderItem={({ item }) => <CountryCard country={item} onSelectCountry={onSelectCountry} />}
    />
  )
}

import { useTranslation } from 'react-i18next'
import { ChoicePage } from '@/core/lists/ChoicePage'
import type { PickListProps } from '@/core/lists/PickList'

type ListProps<Entry> = Omit<PickListProps<Entry>, 'titleOf'> & { title?: string; searchRequired?: boolean }

export function EntryList<Entry extends { title: string }>({ searchRequired, ...list }: ListProps<Entry>) {
  const { t } = useTranslation()
  const searchLabel = searchRequired ? t('common.search') : undefined
  return <ChoicePage {...list} searchLabel={searchLabel} titleOf={(entry) => entry.title ?? ''} />
}

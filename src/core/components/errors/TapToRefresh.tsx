import { useTranslation } from 'react-i18next'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { Text } from '@/core/components/typography/Text'

type Props = { onTap?: () => void; title?: string; desc?: string; icon?: unknown }

/** Stands in place of a list that could not be loaded; a tap anywhere on it asks again. */
export function TapToRefresh({ onTap, title, desc }: Props) {
  const { t } = useTranslation()
  return (
    <ActionItem
      shadow
      paddingHorizontal
      onSelect={onTap}
      left={
        <Icon chip>
          <RefreshIcon />
        </Icon>
      }
      middle={
        <>
          <Text variant="subtitle3">{title ?? t('global.unableToLoadDetails')}</Text>
          <Text variant="paragraph5" grey>
            {desc ?? t('global.tapToRefresh')}
          </Text>
        </>
      }
    />
  )
}

import { useTranslation } from 'react-i18next'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { TitledText } from '@/core/components/typography/TitledText'

type Props = { onTap?: () => void; title?: string; desc?: string; icon?: unknown }

/** Shown in place of a list that couldn't be loaded. A tap anywhere on it refetches. */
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
      middle={<TitledText title={title ?? t('global.unableToLoadDetails')} text={desc ?? t('global.tapToRefresh')} />}
    />
  )
}

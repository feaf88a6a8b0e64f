import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CTAItem, Icon } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { testProps } from '@/core/utils/testProps'

type Props = {
  marginHorizontal?: number
  /** Loads them again. */
  onSelect?: () => void
  errorMessage?: string
  errorDetails?: string
}

/** Stands in place of entries that could not be loaded. */
export function TransactionLoadError({ marginHorizontal = 0, onSelect, errorMessage, errorDetails }: Props) {
  const { t } = useTranslation()
  return (
    <View style={{ marginHorizontal }}>
      <CTAItem
        {...testProps('ctaError')}
        noRight
        icon={
          <Icon chip>
            <RefreshIcon />
          </Icon>
        }
        text={errorMessage ?? t('errors.unableToLoadTransaction')}
        subText={errorDetails ?? t('errors.clickToRefresh')}
        onSelect={onSelect}
      />
    </View>
  )
}

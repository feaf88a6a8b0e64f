import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { CTAItem, Icon } from '@/core/components'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { testProps } from '@/core/utils/testProps'

type Props = {
  marginHorizontal?: number
  /** Retries. */
  onSelect?: () => void
  errorMessage?: string
  errorDetails?: string
}

/** Shown in place of transactions that failed to load. */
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

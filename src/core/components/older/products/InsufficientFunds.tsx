import { useTranslation } from 'react-i18next'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

/** Shown below an account with a balance that is lower than the amount. */
export function InsufficientFunds() {
  const { t } = useTranslation()
  return (
    <Text variant="caption2" color={useTheme().get('semantic.error')}>
      {t('global.insufficientFunds')}
    </Text>
  )
}

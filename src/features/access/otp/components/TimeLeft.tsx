import { useTranslation } from 'react-i18next'
import { Text } from '@/core/components/typography/Text'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

/** A number of seconds in words, for use within a sentence. */
export function TimeLeft({ seconds }: { seconds: number }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const inWords = (count: number, unit: 'resendMinute' | 'resendSecond') => t(`otpSetup.${unit}`, { count })
  const minutes = seconds > 60 ? Math.floor(seconds / 60) : 0
  const rest = seconds - minutes * 60
  const parts = [minutes && inWords(minutes, 'resendMinute'), rest && inWords(rest, 'resendSecond')]
  return (
    <Text variant="subtitle3" color={onPage(theme.get('primary'))}>
      {parts.filter(Boolean).join(t('otpSetup.and'))}
    </Text>
  )
}

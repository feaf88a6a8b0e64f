import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ThemedTag } from '@/core/components/chips/ThemedTag'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

/** Tells above the sign-in of a maintenance that does not keep anybody out. */
export function MaintenanceNotice({ message = '' }: { message?: string }) {
  const { t } = useTranslation()
  return (
    <View style={{ width: '100%', alignItems: 'flex-start' }}>
      <ThemedTag themeVariant="accent">{t('workInProgress.notice')}</ThemedTag>
      <Spacer size="sm" />
      <Text variant="paragraph5">{message}</Text>
    </View>
  )
}

import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View } from 'react-native'
import { CloseIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getMaintenanceBackground } from '../maintenanceBackground'

type Props = { message?: string; onCloseMessage?: () => void }

export function MaintenanceNoticeCard({ message = '', onCloseMessage }: Props) {
  const { t } = useTranslation()
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  const { background_image, background_color } = getMaintenanceBackground(segment)
  return (
    <View style={styles.shade}>
      <View style={[styles.card, { backgroundColor: background_color }]} role="status">
        <Image source={{ uri: background_image }} style={styles.picture} aria-hidden />
        <Text variant="subtitle2" align="center">
          {t('workInProgress.notice')}
        </Text>
        <Text variant="paragraph4" align="center" heighted>
          {message}
        </Text>
        <Icon touchable aria-label={t('common.close')} onPress={onCloseMessage} style={styles.close}>
          <CloseIcon />
        </Icon>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // White text on the plain colour would have too little contrast.
  shade: { borderRadius: radius.lg, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  card: { alignItems: 'center', gap: spacing.sm, padding: spacing.md, borderRadius: radius.lg },
  picture: { width: 96, height: 64, borderRadius: radius.sm },
  close: { position: 'absolute', top: spacing.sm, end: spacing.sm },
})

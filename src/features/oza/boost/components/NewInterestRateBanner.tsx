import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, OutlinedCard, Text } from '@/core/components'
import { CloseIcon } from '@/core/components/icons/drawings'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { useTheme } from '@/core/theme/theme'
import { STAMP } from '@/core/utils/pictureUrl'

export function NewInterestRateBanner({ message }: { message: string }) {
  const { t } = useTranslation()
  const theme = useTheme()
  const [isClosed, setClosed] = useState(false)
  if (isClosed) return null
  return (
    <OutlinedCard row style={{ borderColor: theme.get('accent') }}>
      <View style={styles.picture}>
        <SegmentPicture path={`oza/AE/mobile/oza-boost/groupHistory/new-interst-rate-banner.svg${STAMP}`} height={40} />
      </View>
      <Text variant="subtitle3" aria-live="polite" style={styles.words}>
        {message}
      </Text>
      <Icon touchable aria-label={t('common.close')} themeVariant="neutral.900" onPress={() => setClosed(true)}>
        <CloseIcon />
      </Icon>
    </OutlinedCard>
  )
}

const styles = StyleSheet.create({ picture: { width: 40 }, words: { flex: 1 } })

import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ExclamationIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { GUTTER, radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useSession } from '@/core/session/useSession'
import { setSuspendedShowModal } from '@/core/state/commonState'
import { useTheme } from '@/core/theme/theme'

/** A reminder for suspended customers near the top of a screen. A press opens the details. */
export function SuspendedUserTile({ extraPadding = true }: { extraPadding?: boolean }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const theme = useTheme()
  const { notActive } = useSession().sessionInfo
  // Evaluated once, when the screen opens.
  const [suspended] = useState(notActive)
  if (!suspended) return null

  const ink = theme.get('primary.900')
  return (
    <Touchable
      onPress={() => dispatch(setSuspendedShowModal(true))}
      style={[styles.tile, { backgroundColor: theme.get('primary.50') }, extraPadding && styles.inset]}
    >
      <Icon colour={ink}>
        <ExclamationIcon />
      </Icon>
      <View style={styles.words}>
        <Text variant="caption1" color={ink}>
          {t('suspendedInfo.tile.title')}
        </Text>
        <Text variant="paragraph5" color={ink}>
          {t('suspendedInfo.tile.info')}
        </Text>
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', gap: spacing.md, padding: spacing.md, borderRadius: radius.lg },
  inset: { marginHorizontal: GUTTER },
  words: { flex: 1, gap: spacing.xxs },
})

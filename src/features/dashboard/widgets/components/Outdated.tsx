import { useTranslation } from 'react-i18next'
import { StyleSheet } from 'react-native'
import { Icon, ICON_SIZE, Text, Touchable } from '@/core/components'
import type { TouchableProps } from '@/core/components/buttons/Touchable'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

/** Says that the figures are outdated because the refetch has failed. A press retries. */
export function Outdated({ onPress, style }: Pick<TouchableProps, 'onPress' | 'style'>) {
  const { t } = useTranslation()
  return (
    <Touchable onPress={onPress} style={[styles.row, style]}>
      <Icon size={ICON_SIZE.S} colour={useTheme().get('neutral.700')}>
        <RefreshIcon />
      </Icon>
      <Text variant="paragraph5" grey style={styles.text}>
        {t('global.outdated')}
      </Text>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    minHeight: TOUCH_TARGET,
    paddingHorizontal: spacing.md,
  },
  text: { flex: 1 },
})

import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon, Text, Touchable } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { spacing } from '@/core/components/spacing/Spacer'
import { inkOf } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { getFlags } from '@/core/utils/flags'

type Props = {
  label: string
  value: string
  note?: string
  icon?: ReactElement<DrawingProps>
  /** The code of a country, whose flag replaces the icon. */
  flagOf?: string
  /** Makes the row a button. `actionLabel` describes what it does. */
  onPress?: () => void
  actionLabel?: string
}

/** A value with a small label above it. */
export function DocumentInfoRow({ label, value, note, icon, flagOf, onPress, actionLabel }: Props) {
  const theme = useTheme()
  const Flag = getFlags(flagOf)?.flag.default
  const lines = (
    <>
      {Flag ? (
        <Flag width={24} height={24} />
      ) : (
        icon && (
          <Icon size={24} themeVariant="neutral.BlueishGray">
            {icon}
          </Icon>
        )
      )}
      <View style={styles.words}>
        <Text variant="paragraph5" grey>
          {label}
        </Text>
        <Text variant="subtitle3">{value}</Text>
        {!!note && (
          <Text variant="paragraph5" grey>
            {note}
          </Text>
        )}
      </View>
      {onPress && (
        <Text variant="subtitle3" color={inkOf(theme, 'action')}>
          {actionLabel}
        </Text>
      )}
    </>
  )
  return onPress ? (
    <Touchable role="button" onPress={onPress} style={styles.row}>
      {lines}
    </Touchable>
  ) : (
    <View accessible style={styles.row}>
      {lines}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  words: { flex: 1, gap: spacing.xxs },
})

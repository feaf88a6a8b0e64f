import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Touchable, type TouchableProps } from '@/core/components/buttons/Touchable'
import { RefreshIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { radius } from '@/core/components/scales'
import { Spacer, spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'

type Props = TouchableProps & {
  title?: string
  desc?: string
  icon?: ReactNode
  bgColor?: string
  iconBg?: unknown
  left?: unknown
  right?: unknown
}

/** A coloured tile with an icon and one or two lines, e.g. in place of a product that couldn't be loaded. */
export function IconTile({
  title = '',
  desc = '',
  icon,
  bgColor,
  iconBg: _iconBg,
  left: _left,
  right: _right,
  style,
  ...rest
}: Props) {
  const theme = useTheme()
  const ground = bgColor ?? theme.get('primary')
  const ink = readableOn(ground, theme.get('onPrimary'))
  return (
    <Touchable {...rest} style={[styles.tile, { backgroundColor: ground }, style]}>
      <View style={styles.icon}>
        {icon ?? (
          <Icon size={38} colour={ink}>
            <RefreshIcon />
          </Icon>
        )}
      </View>
      <View style={styles.texts}>
        <Text variant="subtitle3" color={ink}>
          {title}
        </Text>
        {!!desc && (
          <>
            <Spacer size="xs" />
            <Text variant="paragraph5" color={ink}>
              {desc}
            </Text>
          </>
        )}
      </View>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', alignItems: 'center', borderRadius: radius.lg, padding: spacing.md },
  icon: { minWidth: 20, marginEnd: spacing.sm },
  texts: { flex: 1 },
})

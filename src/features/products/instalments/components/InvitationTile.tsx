import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { Path } from 'react-native-svg'
import { Icon, ICON_SIZE, Touchable } from '@/core/components'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { leaves } from '@/core/components/logos/outlines'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles, useTheme } from '@/core/theme/theme'

type Props = { onPress: () => void; children: ReactNode }

/** A quiet invitation in the segment's lightest shade. */
export function InvitationTile({ onPress, children }: Props) {
  const theme = useTheme()
  const styles = useStyles()
  return (
    <Touchable onPress={onPress} style={styles.tile}>
      <View style={styles.leaves} pointerEvents="none">
        <Svg width={91} height={44} viewBox="0 0 91 44">
          {leaves.map((leaf) => (
            <Path key={leaf} d={leaf} fill={theme.get('primary.100')} fillOpacity={0.5} />
          ))}
        </Svg>
      </View>
      <View style={styles.texts}>{children}</View>
      <Icon size={ICON_SIZE.S} colour={theme.get('neutral.CopyGray')}>
        <ChevronForwardIcon />
      </Icon>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    tile: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      overflow: 'hidden',
      padding: 12,
      borderRadius: radius.md,
      backgroundColor: theme.get('primary.50'),
    },
    leaves: { position: 'absolute', end: spacing.xl, bottom: -spacing.sm },
    texts: { maxWidth: '80%' },
  }),
)

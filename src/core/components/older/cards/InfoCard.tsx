import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

type Props = {
  title?: string
  /** floats on the upper edge when there is no title */
  icon?: ReactNode
  left?: ReactNode
  separator?: ReactNode
  right?: ReactNode
  /** an outline in the segment's colour, or in a soft shade of it with `lighter` */
  outlined?: boolean
  lighter?: boolean
}

/** Two values side by side in a frame. */
export function InfoCard({ title, icon, left, separator, right, outlined, lighter }: Props) {
  const theme = useTheme()
  const accent = theme.get(lighter ? 'primary.200' : 'primary')
  return (
    <View style={[styles.card, outlined && { borderColor: accent }]}>
      {!!title && (
        <Text bold align="center" variant="subtitle2" style={styles.title}>
          {title}
        </Text>
      )}
      <View style={styles.row}>
        {!title && icon && <View style={styles.icon}>{icon}</View>}
        {left}
        {separator && <View style={styles.separator}>{separator}</View>}
        {right}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  card: {
    margin: 10,
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderWidth: 1,
    borderColor: '#dde0e9',
    borderRadius: radius.lg,
    backgroundColor: '#ffffff',
  },
  title: { marginTop: 5 },
  row: { flexDirection: 'row' },
  icon: { position: 'absolute', top: -25, bottom: 0, start: 0, end: 0, alignItems: 'center' },
  separator: { justifyContent: 'center', alignItems: 'center', zIndex: 1 },
})

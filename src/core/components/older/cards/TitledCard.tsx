import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { Base } from '@/core/components/cards/Base'

export type TitledCardProps = Omit<ViewProps, 'children'> & {
  title?: string
  subtitle?: string
  /** at the end of the title block */
  end?: ReactNode
  onPress?: () => void
  bgColor?: string
  children?: ReactNode
}

/** A raised card with a title block. */
export const TitledCard = ({ title, subtitle, end, children, style, ...card }: TitledCardProps) => (
  <Base {...card} style={[styles.card, style]}>
    <View style={styles.heading}>
      <View style={styles.texts}>
        <Text variant="subtitle1Bold">{title}</Text>
        {!!subtitle && <Text variant="paragraph3">{subtitle}</Text>}
      </View>
      {end}
    </View>
    {children}
  </Base>
)

const styles = StyleSheet.create({
  card: { borderRadius: 10, marginBottom: 15 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  texts: { flex: 1 },
})

import type { ReactNode } from 'react'
import { View } from 'react-native'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'

/** One entry of a list of cards: its head, a control beside that, and more beneath. */
export function OutlinedCard({
  head,
  control,
  children,
}: {
  head: ReactNode
  control: ReactNode
  children?: ReactNode
}) {
  const borderColor = useTheme().get('neutral.300')
  return (
    <View style={{ gap: spacing.sm, padding: spacing.md, borderWidth: 1, borderRadius: radius.lg, borderColor }}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spacing.md }}>
        <View style={{ flex: 1, gap: spacing.xxs, alignItems: 'flex-start' }}>{head}</View>
        {control}
      </View>
      {children}
    </View>
  )
}

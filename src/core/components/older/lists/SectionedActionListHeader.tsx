/*
 * Puts its children into a single text on a band in the theme's background colour. The heading
 * role is on the band, not on the text inside it.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useTheme } from '@/core/theme/theme'

/** The header above a section's rows. */
export function SectionedActionListHeader({ children }: { children?: ReactNode }) {
  const theme = useTheme()
  return (
    <View role="heading" style={{ paddingVertical: spacing.md, backgroundColor: theme.get('background') }}>
      <Text heighted variant="subtitle2">
        {children}
      </Text>
    </View>
  )
}

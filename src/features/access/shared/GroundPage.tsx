import { LinearGradient } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AboveKeyboard } from '@/core/components/layouts/AboveKeyboard'
import { LightStatusBar } from '@/core/components/layouts/LightStatusBar'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { ThemeProvider, useTheme } from '@/core/theme/theme'
import { BrandShadow } from './Brand'
import { groundOf, groundTheme } from './groundTheme'

type Props = {
  header?: ReactNode
  children?: ReactNode
  /** Fixed at the bottom of the screen. */
  footer?: ReactNode
}

/** The layout of the screens before sign-in: white text on the dark background of the customer's segment. */
export function GroundPage({ header, children, footer }: Props) {
  const theme = useTheme()
  const { top, bottom } = useSafeAreaInsets()
  const foot = { paddingBottom: Math.max(bottom + 12, spacing.lg) }
  return (
    <ThemeProvider theme={groundTheme(theme)}>
      <LightStatusBar />
      <View style={[styles.ground, { backgroundColor: groundOf(theme) }]}>
        <LinearGradient colors={['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.6)']} style={StyleSheet.absoluteFill} />
        <BrandShadow />
        <AboveKeyboard style={[styles.fill, { paddingTop: top }]}>
          {header}
          <ScrollView
            keyboardShouldPersistTaps="handled"
            alwaysBounceVertical={false}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={[styles.column, styles.grow, !footer && foot]}
          >
            <View style={styles.grow}>{children}</View>
          </ScrollView>
          {footer && <View style={[styles.column, foot]}>{footer}</View>}
        </AboveKeyboard>
      </View>
    </ThemeProvider>
  )
}

const styles = StyleSheet.create({
  // The shadow overflows at the side, which would widen an Arabic page in a browser.
  ground: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  column: { paddingHorizontal: GUTTER, maxWidth: 560, width: '100%', alignSelf: 'center' },
})

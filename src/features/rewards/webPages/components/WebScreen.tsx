import type { ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AppTitledHeader } from '@/core/components'
import type { AppHeaderProps } from '@/core/components/headers/AppHeader'
import { AboveKeyboard } from '@/core/components/layouts/AboveKeyboard'

/** A header above a web page that fills the rest of the screen. */
export const WebScreen = ({
  title,
  headerProps,
  children,
}: {
  title: string
  headerProps?: AppHeaderProps
  children: ReactNode
}) => (
  <SafeAreaView style={styles.page}>
    <AppTitledHeader title={title} hideRight {...headerProps} />
    <AboveKeyboard style={styles.page}>{children}</AboveKeyboard>
  </SafeAreaView>
)

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#ffffff' } })

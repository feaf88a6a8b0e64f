import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { AppBody, type AppBodyProps } from '@/core/components/containers/AppBody'
import { FadeInView } from '@/core/components/motion/FadeInView'
import { AboveKeyboard } from '@/core/components/layouts/AboveKeyboard'

type Props = AppBodyProps & { header?: ReactNode; appbody?: boolean }

/** A plain page without a background of its own. */
export const BaseLayoutWOFlex = ({ header, appbody = true, children, ...body }: Props) => (
  <FadeInView>
    <SafeAreaView style={styles.fill}>
      <AboveKeyboard style={styles.fill}>
        <View style={styles.grow}>
          {header}
          {appbody ? <AppBody {...body}>{children}</AppBody> : <View style={styles.grow}>{children}</View>}
        </View>
      </AboveKeyboard>
    </SafeAreaView>
  </FadeInView>
)

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1, flexShrink: 1 } })

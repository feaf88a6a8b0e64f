import type { ReactNode } from 'react'
import { Keyboard, Pressable, StyleSheet, View } from 'react-native'
import { AppContainer } from '@/core/components/containers/AppContainer'
import { AppSurface } from '@/core/components/containers/AppSurface'
import { FadeInView } from '@/core/components/motion/FadeInView'
import { AboveKeyboard } from '@/core/components/layouts/AboveKeyboard'

/** A page on which a tap outside the fields hides the keyboard. */
export const AuthBase = ({ header, children }: { header?: ReactNode; children?: ReactNode }) => (
  <FadeInView>
    <AppSurface style={styles.fill}>
      <AppContainer>
        <Pressable accessible={false} focusable={false} onPress={Keyboard.dismiss} style={styles.fill}>
          <AboveKeyboard style={styles.fill}>
            {header}
            <View style={styles.grow}>{children}</View>
          </AboveKeyboard>
        </Pressable>
      </AppContainer>
    </AppSurface>
  </FadeInView>
)

const styles = StyleSheet.create({ fill: { flex: 1, cursor: 'auto' }, grow: { flexGrow: 1, flexShrink: 1 } })

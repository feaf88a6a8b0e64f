import type { ReactNode } from 'react'
import { Keyboard, KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native'
import { AppContainer } from '@/core/components/containers/AppContainer'
import { AppSurface } from '@/core/components/containers/AppSurface'
import { FadeInView } from '@/core/components/motion/FadeInView'

/** A page on which a tap beside its fields hides the keyboard. */
export const AuthBase = ({ header, children }: { header?: ReactNode; children?: ReactNode }) => (
  <FadeInView>
    <AppSurface style={styles.fill}>
      <AppContainer>
        <Pressable accessible={false} focusable={false} onPress={Keyboard.dismiss} style={styles.fill}>
          <KeyboardAvoidingView behavior="padding" enabled style={styles.fill}>
            {header}
            <View style={styles.grow}>{children}</View>
          </KeyboardAvoidingView>
        </Pressable>
      </AppContainer>
    </AppSurface>
  </FadeInView>
)

const styles = StyleSheet.create({ fill: { flex: 1, cursor: 'auto' }, grow: { flexGrow: 1, flexShrink: 1 } })

import type { ReactNode } from 'react'
import { type KeyboardAvoidingViewProps, StyleSheet, useWindowDimensions, View } from 'react-native'
import { AppBody, type AppBodyProps } from '@/core/components/containers/AppBody'
import { AppContainer } from '@/core/components/containers/AppContainer'
import { AppSurface } from '@/core/components/containers/AppSurface'
import { FadeInView } from '@/core/components/motion/FadeInView'
import { AboveKeyboard } from './AboveKeyboard'
import { type ImageBgProps, PageBackground, useImageBackgroundLayout } from './imageBackground'

type Props = AppBodyProps & {
  header?: ReactNode
  footer?: ReactNode
  /** Adds the side padding. Without it the children have their own. */
  appbody?: boolean
  keyboardAvoidingProps?: KeyboardAvoidingViewProps
  imageBgProps?: ImageBgProps
}

/** A page without scrolling: for lists, and for content that fits on one screen. */
export function Base({
  header,
  footer,
  appbody = true,
  keyboardAvoidingProps,
  imageBgProps,
  children,
  ...body
}: Props) {
  const { height } = useWindowDimensions()
  const { appBodyProps, ...background } = useImageBackgroundLayout({
    headerHeight: height / 2,
    ...imageBgProps,
  })
  return (
    <FadeInView>
      <AppSurface style={styles.fill}>
        <PageBackground {...background}>
          <AppContainer>
            <AboveKeyboard {...keyboardAvoidingProps} style={[styles.fill, keyboardAvoidingProps?.style]}>
              <View style={styles.grow}>
                {header}
                {appbody ? (
                  <AppBody {...appBodyProps} {...body}>
                    {children}
                  </AppBody>
                ) : (
                  <View style={styles.grow}>{children}</View>
                )}
              </View>
            </AboveKeyboard>
            {footer}
          </AppContainer>
        </PageBackground>
      </AppSurface>
    </FadeInView>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1 }, grow: { flexGrow: 1, flexShrink: 1 } })

import type { ComponentProps, ReactNode } from 'react'
import { Keyboard, Platform, StyleSheet, TextInput, View, type ViewProps } from 'react-native'
import { AtFoot } from '@/core/components/layouts/pageParts'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Button } from './Button'

/** A button: `{ label, onPress, loading, disabled }`. */
export type Action = Omit<ComponentProps<typeof Button>, 'children'> & { label: string }

export type FooterProps = {
  /** The main button. While it is `loading`, both buttons are disabled. */
  action?: Action | false
  /** The second button, above the main one. */
  secondary?: Action | false
  /** Shown above the buttons: a consent, a total, a note. */
  footer?: ReactNode
}

export const ActionButton = ({ label, ...button }: Action) => <Button {...button}>{label}</Button>

/**
 * In a browser, a press on a disabled button takes the focus from the last field, which then says what is wrong. This does
 * the same on phones.
 */
const leavesField: ViewProps = {
  onStartShouldSetResponder: () => Platform.OS !== 'web' && Boolean(TextInput.State.currentlyFocusedInput()),
  onResponderRelease: () => Keyboard.dismiss(),
}

/** The fixed footer of a page or a sheet. */
export function Footer({ action, secondary, footer }: FooterProps) {
  const isWaiting = Boolean(action && action.loading)
  return (
    <View {...leavesField} style={styles.footer}>
      {footer}
      {secondary && <ActionButton transparent {...secondary} disabled={secondary.disabled || isWaiting} />}
      {action && <ActionButton {...action} />}
    </View>
  )
}

/** Sets the page's footer from a component further down in the page. */
export const PageFooter = (props: FooterProps) => (
  <AtFoot>
    <Footer {...props} />
  </AtFoot>
)

/** The footer, or undefined if it would be empty. */
export const footerOf = ({ action, secondary, footer }: FooterProps) =>
  action || secondary || footer ? <Footer action={action} secondary={secondary} footer={footer} /> : undefined

const styles = StyleSheet.create({
  footer: { gap: spacing.sm, paddingHorizontal: GUTTER, paddingTop: 12, paddingBottom: spacing.md },
})

import type { ComponentProps, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { AtFoot } from '@/core/components/layouts/pageParts'
import { GUTTER } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { Button } from './Button'

/** Something to do, as a button: `{ label, onPress, loading, disabled }`. */
export type Action = Omit<ComponentProps<typeof Button>, 'children'> & { label: string }

export type FooterProps = {
  /** The one thing to do. While it is `loading`, neither button can be pressed. */
  action?: Action | false
  /** The other way on; it stands above the main button. */
  secondary?: Action | false
  /** Stands above the buttons: a consent, a total, a note. */
  footer?: ReactNode
}

export const ActionButton = ({ label, ...button }: Action) => <Button {...button}>{label}</Button>

/** The foot of a page or a sheet, which stays in sight while the rest scrolls. */
export function Footer({ action, secondary, footer }: FooterProps) {
  const isWaiting = Boolean(action && action.loading)
  return (
    <View style={styles.footer}>
      {footer}
      {secondary && <ActionButton transparent {...secondary} disabled={secondary.disabled || isWaiting} />}
      {action && <ActionButton {...action} />}
    </View>
  )
}

/** The page's footer, given by a part deep in the page that knows what there is to do. */
export const PageFooter = (props: FooterProps) => (
  <AtFoot>
    <Footer {...props} />
  </AtFoot>
)

/** The footer, or nothing when it would be empty. */
export const footerOf = ({ action, secondary, footer }: FooterProps) =>
  action || secondary || footer ? <Footer action={action} secondary={secondary} footer={footer} /> : undefined

const styles = StyleSheet.create({
  footer: { gap: spacing.sm, paddingHorizontal: GUTTER, paddingTop: 12, paddingBottom: spacing.md },
})
